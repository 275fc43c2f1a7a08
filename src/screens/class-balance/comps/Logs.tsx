import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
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
import { getClassTime, getPaymentDate, isPayment } from '../months';

/** Between two rows, in gutters. */
const GAP = 0.75;

type Props = { logs?: readonly ClassBalanceEvent[]; isOpen: boolean };

/** A closed month only keeps the room that its rows will take: years of them would hold up each touch. */
export function Logs({ logs = [], isOpen }: Props) {
  const { LAYOUT, TXT } = useTheme();
  const { GUTTER } = LAYOUT;
  const ends = { paddingTop: GUTTER, paddingBottom: GUTTER };
  if (!isOpen) {
    const payment = 1.5 * GUTTER + 2 + TXT.body1.lineHeight + TXT.h4.lineHeight;
    const heights = logs.map((event) => (isPayment(event) ? payment : 1.5 * GUTTER));
    const height = heights.reduce((sum, one) => sum + one + GAP * GUTTER, -GAP * GUTTER);
    return <View style={[ends, { height: 2 * GUTTER + (logs.length ? height : TXT.body2.lineHeight) }]} />;
  }
  return <Rows logs={logs} style={[ends, { gap: GAP * GUTTER }]} />;
}

function Rows({ logs, style }: { logs: readonly ClassBalanceEvent[]; style: StyleProp<ViewStyle> }) {
  const keys = uniqueKeys(logs, ({ events_key }) => String(events_key));
  return (
    <View style={style}>
      {logs.length === 0 && (
        <Text renderAs="body2" opacity={0.75}>
          No class info to show this month
        </Text>
      )}
      {logs.map((event, place) => {
        const Log = isPayment(event) ? Payment : ClassStatus;
        return <Log key={keys[place]} event={event} />;
      })}
    </View>
  );
}

function ClassStatus({ event }: { event: ClassBalanceEvent }) {
  const { GUTTER } = useTheme().LAYOUT;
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
          <Text renderAs="h4">
            {`${event.currency_symbol ?? ''} ${event.amount ?? ''} for ${event.no_of_classes ?? ''} classes`}
          </Text>
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { flex: 1, borderWidth: 1 },
});
