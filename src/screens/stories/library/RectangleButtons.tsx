/*
 * Draws one RectangleButton for each entry of COLOR_SETS, all under the same switches and border
 * radius. The settings are independent, so autoWidth and the fixed width can be on together, which
 * shows how the component settles between them.
 */
import { useState } from 'react';
import { FlexView, RectangleButton, Text } from '../../../components';
import { useTheme } from '../../../theme/useTheme';
import { COLOR_SETS } from '../comps/buttons';
import { Choice, Controls, Flip, Panel } from '../comps/controls';

export function RectangleButtonStories() {
  const { GUTTER } = useTheme().LAYOUT;
  const [disabled, setDisabled] = useState(false);
  const [autoWidth, setAutoWidth] = useState(false);
  // On, it passes a width of 200; off, it passes undefined, which leaves the width to the
  // component instead of setting one.
  const [narrow, setNarrow] = useState(false);
  // Equal to the middle option of the Choice below, so one of the choices is current from the
  // start.
  const [borderRadius, setBorderRadius] = useState(GUTTER);
  return (
    <Panel>
      <Controls>
        <Flip caption="disabled" value={disabled} onChange={setDisabled} />
        <Flip caption="autoWidth" value={autoWidth} onChange={setAutoWidth} />
        <Flip caption="200px" value={narrow} onChange={setNarrow} />
      </Controls>
      <Choice
        caption="borderRadius"
        options={[0.5 * GUTTER, GUTTER, 4 * GUTTER]}
        value={borderRadius}
        onChange={setBorderRadius}
      />
      {COLOR_SETS.map(({ name, bgColors, ink }) => (
        <RectangleButton
          key={name}
          label="-"
          disabled={disabled}
          autoWidth={autoWidth}
          width={narrow ? 200 : undefined}
          borderRadius={borderRadius}
          bgColors={bgColors}
        >
          <FlexView gutterX={1} gapX={0.75}>
            <Text renderAs="body1" align="center" color={ink}>
              {name}
            </Text>
          </FlexView>
        </RectangleButton>
      ))}
    </Panel>
  );
}
