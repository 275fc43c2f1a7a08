import { StyleSheet, View } from 'react-native';
import { WebViewScreen } from '../../components/screens/WebViewScreen';
import { CLASS_WEB_URL } from '../../constants/config';
import { useInsets } from '../../device/insets';
import { StatusBar } from '../../device/StatusBar';
import { useOpenRoute } from '../../hooks/openRoute';
import { DEMO_FORM_SCREEN, type ORVA_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { getAssessmentId } from './message';

const PAGE = { uri: `${CLASS_WEB_URL}/perf/us/app/orva/#question/1` };

/** A few sums before the form, for families in the US. */
export function OrvaWebview({ student }: ScreenProps<typeof ORVA_SCREEN>) {
  const { top } = useInsets();
  const open = useOpenRoute();
  const hear = (text: string) => {
    const assessmentId = getAssessmentId(text);
    if (assessmentId !== null) open(DEMO_FORM_SCREEN, { studentId: student.id, assessmentId });
  };
  return (
    <View style={styles.fill}>
      <StatusBar content="light" />
      <View style={{ height: top, backgroundColor: 'black' }} />
      <WebViewScreen
        source={PAGE}
        title="A few questions before your free class"
        stays
        bounces
        showsVerticalScrollIndicator={false}
        onMessage={hear}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
