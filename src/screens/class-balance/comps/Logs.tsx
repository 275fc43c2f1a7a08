/*
 * Draws what happened in one month as a column of rows, each a class with its outcome or a payment
 * that opens its details. A closed month gets a single empty view of the rows' reckoned height
 * instead. An open one draws a first batch of rows with such a view for the rest, which then gives
 * way to the remaining rows.
 */
import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '../../../components/Pressable';
import { RemoteImage } from '../../../components/RemoteImage';
import { uniqueKeys } from '../../../components/screens/keys';
import { Text } from '../../../components/Text';
import { useOpenRoute } from '../../../hooks/openRoute';
import {
  VALUE_PROP_ICON_FAILURE_IMG,
  VALUE_PROP_ICON_PRICING_YELLOW_IMG,
  VALUE_PROP_ICON_SUCCESS_IMG,
} from '../../../img';
import { PLAN_RENEWAL_DETAILS_BSHEET } from '../../../routes';
import type { ClassBalanceEvent } from '../../../store/resources/classBalanceAndPayments';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';
import { getClassTime, getPaymentDate, getPaymentText, isPayment } from '../months';

/** Between two rows, in gutters. */
const GAP = 0.75;
/** Rows that a high phone shows at once. */
const SCREENFUL = 14;

type Props = { logs?: readonly ClassBalanceEvent[]; isOpen: boolean };

/** A month's classes and payments, newest first. Only an open month draws them: years of them lie in the list. */
export function Logs({ logs = [], isOpen }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={{ paddingVertical: GUTTER, gap: GAP * GUTTER }}>
      {logs.length === 0 && (
        <Text renderAs="body2" opacity={0.75}>
          No class info to show this month
        </Text>
      )}
      {isOpen ? <Rows logs={logs} /> : <Room logs={logs} />}
    </View>
  );
}

function Rows({ logs }: { logs: readonly ClassBalanceEvent[] }) {
  // The others follow when the month is open: nobody sees them yet.
  const shown = logs.slice(0, useDeferredValue(logs.length, SCREENFUL));
  // Events without a key all become the text "undefined", and 9 and "9" become the same one, so
  // these texts alone could clash as React keys.
  const keys = uniqueKeys(shown, ({ events_key }) => String(events_key));
  return (
    <>
      {shown.map((event, place) => {
        // The capital letter matters: JSX takes a lower-case name for a built-in element, not for
        // this variable.
        const Log = isPayment(event) ? Payment : ClassStatus;
        return <Log key={keys[place]} event={event} />;
      })}
      <Room logs={logs.slice(shown.length)} />
    </>
  );
}

/** What rows will take that aren't drawn: the month opens to its full height at once. */
function Room({ logs }: { logs: readonly ClassBalanceEvent[] }) {
  const { LAYOUT, TXT } = useTheme();
  const { GUTTER } = LAYOUT;
  // Needed before the sum below: `reduce` without a start value throws on an empty list. An empty
  // view would also add one more gap to the column.
  if (logs.length === 0) return null;
  // Mirrors the box in `Payment`: 0.75 gutters of padding above and below, a border of 1 on both
  // sides, and one line each of `body1` and `h4`. Change them together, or the month's height
  // jumps when the rows replace this view.
  const payment = 1.5 * GUTTER + 2 + TXT.body1.lineHeight + TXT.h4.lineHeight;
  const heights = logs.map((event) => (isPayment(event) ? payment : 1.5 * GUTTER));
  // The first height starts the sum, so gaps are added only between rows. With a gutter of 16,
  // three classes take 24 + 12 + 24 + 12 + 24 = 96. The gap to the rows drawn above comes from the
  // column itself.
  return <View style={{ height: heights.reduce((sum, one) => sum + GAP * GUTTER + one) }} />;
}

function ClassStatus({ event }: { event: ClassBalanceEvent }) {
  const { GUTTER } = useTheme().LAYOUT;
  // Only "A" counts as missed; any other status, or none, shows the class as held.
  const wasMissed = event.status === 'A';
  const picture = wasMissed ? VALUE_PROP_ICON_FAILURE_IMG : VALUE_PROP_ICON_SUCCESS_IMG;
  return (
    <View style={[styles.row, { gap: 0.75 * GUTTER }]}>
      <RemoteImage {...picture} {...getScaledImageByWidth(picture, 1.5 * GUTTER)} alt={wasMissed ? 'Missed' : 'Held'} />
      <Text renderAs="body1" color={wasMissed ? 'RED' : 'BLACK'}>
        {getClassTime(event)}
      </Text>
    </View>
  );
}

/**
 * The whole event travels in the route's params, which is all that the details sheet reads.
 */
function Payment({ event }: { event: ClassBalanceEvent }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const open = useOpenRoute();
  const picture = VALUE_PROP_ICON_PRICING_YELLOW_IMG;
  const box = { borderColor: CLRS.GREY_3, borderRadius: GUTTER / 2, padding: 0.75 * GUTTER };
  return (
    <Pressable
      label="Payment Information"
      feedback
      onPress={() => open(PLAN_RENEWAL_DETAILS_BSHEET, { eventData: event })}
    >
      <View style={[styles.row, { gap: 0.75 * GUTTER }]}>
        <RemoteImage {...picture} {...getScaledImageByWidth(picture, 1.625 * GUTTER)} alt="" />
        <View style={[styles.box, box]}>
          <Text renderAs="body1">{getPaymentDate(event)}</Text>
          <Text renderAs="h4">{getPaymentText(event)}</Text>
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { flex: 1, borderWidth: 1 },
});
