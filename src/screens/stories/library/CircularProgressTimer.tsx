/*
 * Shows CircularProgressTimer for a typed number of seconds, 20 at first. The text stays a string
 * in state and is parsed at render, so an emptied field means 0.
 */
import { useState } from 'react';
import { CircularProgressTimer } from '../../../components';
import { useTheme } from '../../../theme/useTheme';
import { Centered, Digits, Panel } from '../comps/controls';

export function CircularProgressTimerStories() {
  const [seconds, setSeconds] = useState('20');
  return (
    <Panel>
      <Digits caption="seconds" value={seconds} onChange={setSeconds} maxLength={4} />
      <Centered>
        <CircularProgressTimer seconds={Number(seconds)} diameter={1.5 * useTheme().LAYOUT.GUTTER} renderAs="body1" />
      </Centered>
    </Panel>
  );
}
