/*
 * Shows PowerScale for a typed power and total, at first 2 of 5. The fields don't limit each
 * other: a power above the total is passed on as it is.
 */
import { useState } from 'react';
import { PowerScale } from '../../../components';
import { Controls, Digits, Panel } from '../comps/controls';

export function StarsStories() {
  const [power, setPower] = useState('2');
  const [totalPower, setTotalPower] = useState('5');
  return (
    <Panel>
      <Controls>
        <Digits caption="Power" value={power} onChange={setPower} maxLength={3} />
        <Digits caption="Total Power" value={totalPower} onChange={setTotalPower} maxLength={3} />
      </Controls>
      <PowerScale power={Number(power)} totalPower={Number(totalPower)} justifyContent="center" />
    </Panel>
  );
}
