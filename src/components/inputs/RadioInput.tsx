/*
 * Draws a group of radio buttons for a choice that the parent holds. An option is selected when
 * its id equals `value`, and a press goes from `RadioOption` to `onChange`. The ring and the label
 * change only when the new `value` comes back.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { trackEvent } from '../../analytics';
import { EVENTS } from '../../analytics/vocabulary';
import { useTheme } from '../../theme/useTheme';
import { Col } from '../Col';
import { Row } from '../Row';
import { Text } from '../Text';

/**
 * The id is also the React key in the groups, so it must be unique among their options.
 */
export type SelectionOption<Id = string | number> = { id: Id; label: string };

type Props<Id> = {
  options: readonly SelectionOption<Id>[];
  /**
   * While this is undefined, no option is selected.
   */
  value?: Id;
  onChange: (id: Id) => void;
  /**
   * The width of a cell is 100% divided by this: 2 columns give 50% each.
   */
  numColumns?: number;
  analyticsLabel?: string;
};

export function RadioInput<Id extends string | number>({
  options,
  value,
  onChange,
  numColumns = 1,
  analyticsLabel,
}: Props<Id>) {
  return (
    <Row wrap role="radiogroup">
      {options.map((option) => (
        <Col key={option.id} width={`${100 / numColumns}%`}>
          <RadioOption
            option={option}
            selected={option.id === value}
            onChange={onChange}
            analyticsLabel={analyticsLabel}
          />
        </Col>
      ))}
    </Row>
  );
}

type OptionProps<Id> = Pick<Props<Id>, 'onChange' | 'analyticsLabel'> & {
  option: SelectionOption<Id>;
  selected: boolean;
};

export function RadioOption<Id>({ option, selected, onChange, analyticsLabel }: OptionProps<Id>) {
  const { GUTTER } = useTheme().LAYOUT;
  // A press on the selected option does not call `onChange` but is still tracked, so analytics
  // counts presses, not changes. It gets the option's label as the value, not its id.
  const press = () => {
    if (!selected) onChange(option.id);
    trackEvent(EVENTS.RADIO_SELECTION_CHANGE, { label: analyticsLabel, value: option.label });
  };
  return (
    <Pressable role="radio" aria-checked={selected} aria-label={option.label} onPress={press}>
      <Row gap={GUTTER / 4}>
        <Col style={{ paddingTop: 0.375 * GUTTER }}>
          <Ring selected={selected} />
        </Col>
        <Col auto>
          <Text renderAs={selected ? 'body1Medium' : 'body1'} color={selected ? 'BLACK' : 'BLACK_75'}>
            {option.label}
          </Text>
        </Col>
      </Row>
    </Pressable>
  );
}

function Ring({ selected }: { selected: boolean }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Half the size as radius makes a circle. With a GUTTER of 16 the ring is 16 wide with a border
  // of 2, and the dot inside is 8.
  const circle = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });
  return (
    <View style={[styles.ring, circle(GUTTER), { borderWidth: GUTTER / 8, borderColor: CLRS.BLACK }]}>
      {selected && <View style={[circle(GUTTER / 2), { backgroundColor: CLRS.BLACK }]} />}
    </View>
  );
}

const styles = StyleSheet.create({ ring: { alignItems: 'center', justifyContent: 'center' } });
