/*
 * Shows IntervalLineProgress on a purple ground, at first with 5 of 20 intervals. The two fields
 * are independent strings, parsed at render; nothing here holds the value to the total, so 30 of
 * 20 reaches the component as typed.
 */
import { useState } from 'react';
import { FlexView, IntervalLineProgress } from '../../../components';
import { useTheme } from '../../../theme/useTheme';
import { Centered, Controls, Digits, Panel } from '../comps/controls';

export function LineProgressTimerStories() {
  const [intervals, setIntervals] = useState('20');
  const [value, setValue] = useState('5');
  return (
    <FlexView background="PURPLE_6">
      <Panel>
        <Controls>
          <Digits onDark caption="total intervals" value={intervals} onChange={setIntervals} maxLength={4} />
          <Digits onDark caption="value" value={value} onChange={setValue} maxLength={4} />
        </Controls>
        <Centered>
          <IntervalLineProgress
            width={15 * useTheme().LAYOUT.GUTTER}
            intervals={Number(intervals)}
            value={Number(value)}
          />
        </Centered>
      </Panel>
    </FlexView>
  );
}
