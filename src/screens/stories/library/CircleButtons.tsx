/*
 * Draws one circle button for each colour set, all under the same settings from the controls
 * above. The name of a set serves as key and as aria-label, since the visible label is the same
 * for all of them.
 */
import { useState } from 'react';
import { CircleButton, FlexView } from '../../../components';
import { useTheme } from '../../../theme/useTheme';
import { COLOR_SETS } from '../comps/buttons';
import { Choice, Controls, Flip, Panel } from '../comps/controls';
import { Mark } from '../comps/Mark';

export function CircleButtonStories() {
  const { GUTTER } = useTheme().LAYOUT;
  const [disabled, setDisabled] = useState(false);
  const [borderless, setBorderless] = useState(false);
  // Changes only the ground behind the buttons; their faces and marks keep the colours of their
  // sets.
  const [dark, setDark] = useState(false);
  // Has to equal one of the options offered below, which are multiples of the gutter: 32, 64 and
  // 96 for a gutter of 16. The mark inside takes half of it, so 16, 32 or 48.
  const [diameter, setDiameter] = useState(2 * GUTTER);
  return (
    <Panel>
      <Controls>
        <Flip caption="Disabled" value={disabled} onChange={setDisabled} />
        <Flip caption="Borderless" value={borderless} onChange={setBorderless} />
        <Flip caption="Dark" value={dark} onChange={setDark} />
      </Controls>
      <Choice
        caption="Diameter"
        options={[2 * GUTTER, 4 * GUTTER, 6 * GUTTER]}
        value={diameter}
        onChange={setDiameter}
      />
      <FlexView
        flexDirection="row"
        background={dark ? 'BLACK_50' : 'TRANSPARENT'}
        style={{ flexWrap: 'wrap', gap: GUTTER }}
      >
        {COLOR_SETS.map(({ name, bgColors, ink }) => (
          <CircleButton
            key={name}
            label="-"
            aria-label={name}
            disabled={disabled}
            borderless={borderless}
            diameter={diameter}
            bgColors={bgColors}
          >
            <Mark height={diameter / 2} color={ink} />
          </CircleButton>
        ))}
      </FlexView>
    </Panel>
  );
}
