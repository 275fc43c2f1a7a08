/*
 * Draws a row of tabs of which the caller holds the selection: `value` comes in, a press reports
 * the new id through `onChange`, and the look changes once the caller passes that id back. Each
 * press that changes the choice is also tracked.
 */
import { Pressable, StyleSheet } from 'react-native';
import { trackEvent } from '../analytics';
import { EVENTS } from '../analytics/vocabulary';
import { useTheme } from '../theme/useTheme';
import { Col } from './Col';
import type { SelectionOption } from './inputs/RadioInput';
import { Row } from './Row';
import { Text } from './Text';

type Props<Id> = {
  options: readonly SelectionOption<Id>[];
  value: Id;
  onChange: (id: Id) => void;
  analyticsLabel?: string;
};

/**
 * Ids are compared strictly, so 1 and "1" differ, and a `value` that no option has leaves all tabs
 * unselected. `rest` carries `onChange` and `analyticsLabel` to each tab.
 */
export const TabsFilter = <Id extends string | number>({ options, value, ...rest }: Props<Id>) => (
  <Row role="tablist" alignItems="center" justifyContent="center">
    {options.map((option) => (
      <Col key={option.id} uniform>
        <TabOption {...rest} option={option} selected={option.id === value} />
      </Col>
    ))}
  </Row>
);

type OptionProps<Id> = Pick<Props<Id>, 'onChange' | 'analyticsLabel'> & {
  option: SelectionOption<Id>;
  selected: boolean;
};

function TabOption<Id>({ option, selected, onChange, analyticsLabel }: OptionProps<Id>) {
  const { LAYOUT, CLRS } = useTheme();
  // The selected tab ignores a press, so neither the caller nor the analytics hear of a choice
  // that changes nothing.
  const press = () => {
    if (selected) return;
    onChange(option.id);
    trackEvent(EVENTS.TAB_FILTERS_SELECTION_CHANGE, { label: analyticsLabel, value: option.label });
  };
  const own = {
    minHeight: 2.5 * LAYOUT.GUTTER,
    borderRadius: 0.5 * LAYOUT.GUTTER,
    borderWidth: selected ? 1 : 0,
    borderColor: CLRS.REAL_BLACK,
    backgroundColor: selected ? CLRS.WHITE : CLRS.GREY_1,
  };
  return (
    <Pressable role="tab" aria-selected={selected} style={[styles.tab, own]} onPress={press}>
      <Text renderAs="cta1" numberOfLines={2} align="center">
        {option.label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ tab: { alignItems: 'center', justifyContent: 'center' } });
