/*
 * Lets a viewer set a simulated record by hand: a switch says whether there is one, radio buttons
 * put it in a state. The record is held here and reported to the parent by an effect, both on
 * mount and after each change.
 */
import { useEffect, useState } from 'react';
import { FlexView, RadioInput, Switch, Text } from '../../../components';
import { useTheme } from '../../../theme/useTheme';
import { DEFAULT_RESOURCE, getUpdatedState, type Simulated, STATES, type State } from './records';

const OPTIONS = STATES.map((id) => ({ id, label: id.charAt(0).toUpperCase() + id.slice(1) }));

type Props = {
  /** Whether there is a record at first. */
  enabled: boolean;
  dataLength: number;
  onChange: (record?: Simulated) => void;
};

/** Sets by hand what else the service would bring about. */
export function ResourceWidget({ enabled, dataLength, onChange }: Props) {
  const [on, setOn] = useState(enabled);
  const [record, setRecord] = useState(enabled ? DEFAULT_RESOURCE : undefined);
  const [state, setState] = useState<State>();
  // `onChange` must keep its identity between renders, as a state setter does; a new function each
  // time would run this effect on every render.
  useEffect(() => onChange(record), [record, onChange]);

  // Turning off drops record and state. Turning on creates nothing yet: the record stays undefined
  // until a state is picked.
  const turn = (next: boolean) => {
    setOn(next);
    if (next) return;
    setRecord(undefined);
    setState(undefined);
  };
  // dataLength counts only at this moment, so a new length shows in the rows when 'processed' is
  // next picked.
  const pick = (next: State) => {
    setState(next);
    setRecord(getUpdatedState(record ?? DEFAULT_RESOURCE, next, dataLength));
  };
  return (
    <FlexView alignItems="flex-start" style={{ gap: useTheme().LAYOUT.GUTTER / 4 }}>
      <Text renderAs="cta3">enabled</Text>
      <Switch aria-label="enabled" value={on} onChange={turn} />
      <Text renderAs="cta3">state</Text>
      <FlexView alignSelf="stretch" pointerEvents={on ? 'auto' : 'none'} opacity={on ? 1 : 0.5}>
        <RadioInput options={OPTIONS} value={state} onChange={pick} analyticsLabel="Resource states" />
      </FlexView>
    </FlexView>
  );
}
