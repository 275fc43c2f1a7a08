/*
 * Draws one month as a dropdown: its header holds the name, what was paid and how many classes
 * were used, and its body holds the month's events. Whether it is open lives in the row's own
 * state, so a press draws this row and not the whole list. Each press is also noted in
 * `openedMonths`, a set shared with the other rows, from which a row that is mounted again takes
 * its first state.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dropdown } from '../../../components/dropdown/Dropdown';
import { RemoteImage } from '../../../components/RemoteImage';
import { Separator } from '../../../components/Separator';
import { Text } from '../../../components/Text';
import { SYSTEM_ICON_CROSS_IMG, SYSTEM_ICON_PLUS_IMG } from '../../../img';
import type { ClassBalanceEvent } from '../../../store/resources/classBalanceAndPayments';
import type { ColorName } from '../../../theme/clrs';
import type { TextTypeName } from '../../../theme/textTypes';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';
import { classesText, type MonthSum } from '../months';
import { Logs } from './Logs';

type Props = {
  month: string;
  course: string;
  /** Of all courses, as "math-Jun 2026". */
  openedMonths: Set<string>;
  /** Both are missing for a month in which nothing happened. */
  sum?: MonthSum;
  logs?: readonly ClassBalanceEvent[];
};

/** One month: its sums, and what they are made of. */
export const MonthList = memo(({ month, course, openedMonths, sum, logs }: Props) => {
  // The course belongs in the key: otherwise June opened for math would be open for coding too.
  const key = `${course}-${month}`;
  // Read at mount only, so a later change to the set or to the key doesn't open or close a mounted
  // row. As the state sits outside the dropdown, it survives when a new number of logs mounts that
  // one afresh.
  const [isOpen, setOpen] = useState(() => openedMonths.has(key));
  const toggle = () => {
    // The set is changed in place and keeps its identity: that alone draws nothing, and `memo`
    // sees the same prop as before. It takes `setOpen` to show the change.
    if (isOpen) openedMonths.delete(key);
    else openedMonths.add(key);
    setOpen(!isOpen);
  };
  const { GUTTER } = useTheme().LAYOUT;
  const icon = isOpen ? SYSTEM_ICON_CROSS_IMG : SYSTEM_ICON_PLUS_IMG;
  // A month without `sum` has no paid chip and reads "No classes". A fee of 0 gets no chip either,
  // so a month with only free payments shows its classes alone.
  return (
    <>
      <Dropdown
        // Its header is measured once, and may get a second line when the month's events arrive.
        key={logs?.length}
        frameless
        open={isOpen}
        onPress={toggle}
        label={isOpen ? 'Month Collapsed' : 'Month Expanded'}
        analyticsParams={{ month }}
      >
        <View style={[styles.header, { paddingTop: 0.75 * GUTTER, paddingBottom: GUTTER / 2, gap: GUTTER / 2 }]}>
          <Text renderAs="eyebrow2" opacity={isOpen ? 1 : 0.75} style={styles.month}>
            {month}
          </Text>
          {sum && sum.fee > 0 && <Chip color="YELLOW_4" renderAs="eyebrow2" text={`${sum.currency}${sum.fee} PAID`} />}
          <Chip color="GREY_1" renderAs="body2" text={classesText(sum?.attendance)} />
          <RemoteImage {...icon} {...getScaledImageByWidth(icon, 1.5 * GUTTER)} alt="" />
        </View>
        <Logs logs={logs} isOpen={isOpen} />
      </Dropdown>
      <Separator height={1} color="BLACK" />
    </>
  );
});

function Chip({ color, renderAs, text }: { color: ColorName; renderAs: TextTypeName; text: string }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const chip = {
    backgroundColor: CLRS[color],
    borderRadius: GUTTER / 4,
    paddingHorizontal: GUTTER / 2,
    paddingVertical: GUTTER / 8,
  };
  return (
    <View style={chip}>
      <Text renderAs={renderAs}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ header: { flexDirection: 'row', alignItems: 'center' }, month: { flexGrow: 1 } });
