/*
 * Draws one HexagonButton for each entry of COLOR_SETS, with a single disabled flag and a single
 * width shared by them all.
 */
import { useState } from 'react';
import { FlexView, HexagonButton, Text } from '../../../components';
import { useTheme } from '../../../theme/useTheme';
import { COLOR_SETS } from '../comps/buttons';
import { Choice, Flip, Panel } from '../comps/controls';

export function HexagonButtonStories() {
  const { GUTTER } = useTheme().LAYOUT;
  const [disabled, setDisabled] = useState(false);
  // The same product as the middle option below, so the starting value equals one of the choices.
  // It is read on the first render only: a later change of GUTTER doesn't move it.
  const [width, setWidth] = useState(6 * GUTTER);
  return (
    <Panel>
      <Flip caption="Disabled" value={disabled} onChange={setDisabled} />
      <Choice caption="width" options={[4 * GUTTER, 6 * GUTTER, 8 * GUTTER]} value={width} onChange={setWidth} />
      <FlexView flexDirection="row" style={{ flexWrap: 'wrap', gap: GUTTER }}>
        {COLOR_SETS.map(({ name, bgColors, ink }) => (
          <HexagonButton key={name} label="-" disabled={disabled} width={width} bgColors={bgColors}>
            <Text renderAs="body1" color={ink}>
              {name}
            </Text>
          </HexagonButton>
        ))}
      </FlexView>
    </Panel>
  );
}
