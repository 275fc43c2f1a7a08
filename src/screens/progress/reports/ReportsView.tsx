import { format } from 'date-fns/format';
import { StyleSheet, View } from 'react-native';
import { Container } from '../../../components/Container';
import { Pressable } from '../../../components/Pressable';
import { RemoteImage } from '../../../components/RemoteImage';
import { Text } from '../../../components/Text';
import { useOpenRoute } from '../../../hooks/openRoute';
import { SYSTEM_ICON_CHART_IMG, SYSTEM_ICON_HEALTH_CHECK_IMG, SYSTEM_ICON_RIGHT_IMG } from '../../../img';
import type { PictureRecord } from '../../../img/picture';
import { MPR_SCREEN, PTM_REPORT } from '../../../routes';
import { useTheme } from '../../../theme/useTheme';
import { getMonthColors, type MonthlyReportRow } from './rows';

export function ReportsView({ monthData }: { monthData: MonthlyReportRow }) {
  const { GUTTER } = useTheme().LAYOUT;
  const open = useOpenRoute();
  const { month, year, start, ptmId } = monthData;
  const title = format(start, 'MMM yyyy');
  return (
    <Container inherit={false} gutterX={1} style={{ gap: GUTTER / 2 }}>
      <Text renderAs="body3">{title}</Text>
      {ptmId === undefined ? (
        <Card
          title="Monthly Progress"
          name={`Monthly Progress, ${title}`}
          icon={SYSTEM_ICON_CHART_IMG}
          start={start}
          onPress={() => open(MPR_SCREEN, { month: month.toUpperCase(), year: String(year) })}
        />
      ) : (
        <Card
          title="PTM"
          name={`PTM, ${title}`}
          icon={SYSTEM_ICON_HEALTH_CHECK_IMG}
          start={start}
          analyticsLabel="PTM Report"
          analyticsParams={{ ptmId }}
          onPress={() => open(PTM_REPORT, { ptmId })}
        />
      )}
    </Container>
  );
}

type Props = {
  title: string;
  /** With the month, for those who can't see where the card stands. */
  name: string;
  icon: PictureRecord;
  start: Date;
  onPress: () => void;
  analyticsLabel?: string;
  analyticsParams?: object;
};

function Card({ title, name, icon, start, ...press }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const { background, stroke } = getMonthColors(start);
  const look = {
    padding: GUTTER,
    gap: 0.75 * GUTTER,
    borderRadius: GUTTER / 2,
    backgroundColor: CLRS[background],
    borderLeftColor: CLRS[stroke],
  };
  return (
    <Pressable {...press} label={title} aria-label={name} feedback>
      <View style={[styles.card, look]}>
        <RemoteImage {...icon} width={1.5 * GUTTER} height={1.5 * GUTTER} alt="" />
        <View style={styles.title}>
          <Text renderAs="h6">{title}</Text>
        </View>
        <RemoteImage {...SYSTEM_ICON_RIGHT_IMG} width={1.25 * GUTTER} height={1.25 * GUTTER} alt="" />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', borderLeftWidth: 4 },
  title: { flex: 1 },
});
