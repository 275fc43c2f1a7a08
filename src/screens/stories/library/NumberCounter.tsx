/*
 * Shows NumberCounter running between two typed values over a typed duration, at first from 10
 * down to 0 over 1000. All three are kept as strings and parsed at render, so the component gets
 * numbers, and 0 for an emptied field.
 */
import { useState } from 'react';
import { NumberCounter } from '../../../components';
import { Centered, Controls, Digits, Panel } from '../comps/controls';

export function NumberCounterStories() {
  const [initial, setInitial] = useState('10');
  const [final, setFinal] = useState('0');
  const [duration, setDuration] = useState('1000');
  return (
    <Panel>
      <Controls>
        <Digits caption="initial value" value={initial} onChange={setInitial} maxLength={3} />
        <Digits caption="final value" value={final} onChange={setFinal} maxLength={3} />
        <Digits caption="duration" value={duration} onChange={setDuration} maxLength={5} />
      </Controls>
      <Centered>
        <NumberCounter
          renderAs="body1Medium"
          initialValue={Number(initial)}
          finalValue={Number(final)}
          duration={Number(duration)}
        />
      </Centered>
    </Panel>
  );
}
