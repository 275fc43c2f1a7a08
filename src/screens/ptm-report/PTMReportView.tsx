import { StyleSheet, View } from 'react-native';
import { CardBoundary } from '../../components/boundary/CardBoundary';
import { Container } from '../../components/Container';
import { RemoteImage } from '../../components/RemoteImage';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import type { StudentRecord } from '../../constants/records';
import { VALUE_PROP_ICON_KEY_IMG } from '../../img';
import type { PTMReportRecord } from '../../store/resources/ptm';
import { useTheme } from '../../theme/useTheme';
import { getScaledImageByHeight } from '../../utils/sizes';
import { ObservationCard } from './comps/ObservationCard';
import { StrategyCard } from './comps/StrategyCard';
import { StudentInfo } from './comps/StudentInfo';
import { SupportCard } from './comps/SupportCard';
import { getFocusArea, getRemarks, getStrategies, getStrengths, getSupport } from './ptmReport';

export function PTMReportView({ ptmData, student }: { ptmData: PTMReportRecord; student: StudentRecord }) {
  const { GUTTER } = useTheme().LAYOUT;
  const { first_name, grade, key_need } = ptmData.report.student_data;
  const observations = [...getStrengths(ptmData), getFocusArea(ptmData), getRemarks(ptmData)].filter((card) => !!card);
  const support = getSupport(ptmData);
  return (
    <View>
      <StudentInfo student={student} name={first_name} grade={grade} />
      <Container inherit={false} gutterX={1} style={{ marginTop: -2 * GUTTER }}>
        {key_need?.key_need && <KeyNeed text={key_need.key_need} />}
        <Heading text="Teacher observations" />
        <View style={{ gap: 0.75 * GUTTER }}>
          {observations.map(({ id, ...card }) => (
            <CardBoundary key={id}>
              <ObservationCard {...card} />
            </CardBoundary>
          ))}
        </View>
        <Heading text="Strategies" />
        <View style={{ gap: GUTTER }}>
          {getStrategies(ptmData).map((card) => (
            <CardBoundary key={card.id}>
              <StrategyCard strategy={card} />
            </CardBoundary>
          ))}
        </View>
        {support.length > 0 && <Heading text="Parent support" />}
        <View style={{ gap: GUTTER }}>
          {support.map((card) => (
            <CardBoundary key={card.id}>
              <SupportCard support={card} />
            </CardBoundary>
          ))}
        </View>
        <Separator heightX={8} />
      </Container>
    </View>
  );
}

const Heading = ({ text }: { text: string }) => (
  <>
    <Separator heightX={2} />
    <Text renderAs="h4" role="heading">
      {text}
    </Text>
    <Separator heightX={1} />
  </>
);

function KeyNeed({ text }: { text: string }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const look = { gap: GUTTER, padding: GUTTER, borderRadius: GUTTER / 2, borderColor: CLRS.GREY_2 };
  return (
    <View style={[styles.need, look, { backgroundColor: CLRS.WHITE }]}>
      <RemoteImage
        {...VALUE_PROP_ICON_KEY_IMG}
        {...getScaledImageByHeight(VALUE_PROP_ICON_KEY_IMG, 2.625 * GUTTER)}
        alt=""
      />
      <View style={styles.text}>
        <Text renderAs="h6" role="heading">
          Key Need
        </Text>
        <Text renderAs="body2">{text}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  need: { flexDirection: 'row', alignItems: 'center', borderWidth: 1 },
  text: { flex: 1 },
});
