/*
 * Shows DigitalInput at a chosen length of 4, 6 or 8. Length and typed value are separate states,
 * so choosing another length leaves the text held here as it was.
 */
import { useState } from 'react';
import { DigitalInput } from '../../../components';
import { Centered, Choice, Panel } from '../comps/controls';

export function DigitalInputStories() {
  const [length, setLength] = useState(4);
  const [value, setValue] = useState('4');
  return (
    <Panel>
      <Choice caption="length" options={[4, 6, 8]} value={length} onChange={setLength} />
      <Centered>
        <DigitalInput autoFocus length={length} value={value} onChange={setValue} />
      </Centered>
    </Panel>
  );
}
