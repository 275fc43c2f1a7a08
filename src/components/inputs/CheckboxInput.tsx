/*
 * Draws a wrapping group of checkboxes whose selection belongs to the parent. A press in
 * `CheckboxOption` reports the id and the state it asks for to `toggle`, which builds a new array
 * for `onChange`. The boxes change only when the parent passes that array back as `value`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { CHECKBOX_TICK_IMG } from '../../img';
import type { ColorName } from '../../theme/clrs';
import { useTheme } from '../../theme/useTheme';
import { Col } from '../Col';
import { RemoteImage } from '../RemoteImage';
import { Row } from '../Row';
import { Text } from '../Text';
import type { SelectionOption } from './RadioInput';

/**
 * Names of theme colours, looked up in `CLRS` when drawn. `boxColor` serves the border and, once
 * ticked, the filling as well.
 */
type Colors = { boxColor?: ColorName; checkColor?: ColorName };

type Props<Id> = Colors & {
  /** An option's own colours go before the group's. */
  options: readonly (SelectionOption<Id> & Colors)[];
  value: readonly Id[];
  onChange: (ids: Id[]) => void;
  /**
   * Counts only while `uniform` is on: 4 columns give cells 25% wide.
   */
  numColumns?: number;
  /** Cells of equal width; otherwise each is as wide as its content. */
  uniform?: boolean;
};

export function CheckboxInput<Id extends string | number>(props: Props<Id>) {
  const { options, value, onChange, numColumns = 1, uniform = true, boxColor = 'BLACK', checkColor = 'WHITE' } = props;
  // A newly ticked id goes to the end, so `value` keeps the order of ticking, not that of the
  // options. Unticking drops the first place that holds the id: from ['coding', 'math'], 'coding'
  // stands at 0 and ['math'] is left. Both ways make a new array and leave the parent's untouched.
  const toggle = (id: Id, selected: boolean) =>
    onChange(selected ? [...value, id] : value.filter((_, place) => place !== value.indexOf(id)));
  return (
    <Row wrap offsetX={0.625} role="group">
      {options.map((option) => (
        <Col key={option.id} gutterX={0.625} width={uniform ? `${100 / numColumns}%` : undefined}>
          <CheckboxOption
            option={option}
            selected={value.includes(option.id)}
            boxColor={option.boxColor ?? boxColor}
            checkColor={option.checkColor ?? checkColor}
            onChange={toggle}
          />
        </Col>
      ))}
    </Row>
  );
}

/**
 * Both colours are required here because the group has settled them: the option's own, then the
 * group's, then BLACK and WHITE.
 */
type OptionProps<Id> = Required<Colors> & {
  option: SelectionOption<Id>;
  selected: boolean;
  onChange: (id: Id, selected: boolean) => void;
};

export function CheckboxOption<Id>({ option, selected, boxColor, checkColor, onChange }: OptionProps<Id>) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // With a GUTTER of 16 the box is 18 wide with a border of 2 and corners of 4. The tick is 16, a
  // little more than the 14 inside the border, and is centred over it.
  const size = 1.125 * GUTTER;
  const box = {
    width: size,
    height: size,
    marginTop: 0.22 * size,
    borderRadius: GUTTER / 4,
    borderWidth: GUTTER / 8,
    borderColor: CLRS[boxColor],
    backgroundColor: selected ? CLRS[boxColor] : undefined,
  };
  return (
    <Pressable
      role="checkbox"
      aria-checked={selected}
      aria-label={option.label}
      onPress={() => onChange(option.id, !selected)}
    >
      <Row gap={GUTTER / 4} offsetX={0.375}>
        <Col gutterX={0.375}>
          <View style={[styles.box, box]}>
            {selected && (
              <RemoteImage {...CHECKBOX_TICK_IMG} width={GUTTER} height={GUTTER} tintColor={CLRS[checkColor]} />
            )}
          </View>
        </Col>
        <Col gutterX={0.375} auto>
          <Text renderAs={selected ? 'body1Medium' : 'body1'} color={selected ? 'BLACK' : 'BLACK_75'}>
            {option.label}
          </Text>
        </Col>
      </Row>
    </Pressable>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
