import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebViewScreen } from '../../components/screens/WebViewScreen';
import { CLASS_WEB_URL } from '../../constants/config';
import { clock } from '../../device/clock';
import { useInsets } from '../../device/insets';
import { StatusBar } from '../../device/StatusBar';
import { useOpenRoute, useReplaceRoute } from '../../hooks/openRoute';
import { useResource } from '../../hooks/useResource';
import { DEMO_FORM_SCREEN, LEARN_SCREEN, type ORVA_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { WITH_PRODUCTS } from '../../store/resources/students';
import { getAvailableProducts } from '../../utils/demoProducts';
import { getAssessmentId } from './message';

const PAGE = { uri: `${CLASS_WEB_URL}/perf/us/app/orva/#question/1` };

/** A few sums before the form, for families in the US. */
export function OrvaWebview({ student }: ScreenProps<typeof ORVA_SCREEN>) {
  const { top } = useInsets();
  const open = useOpenRoute();
  const replace = useReplaceRoute();
  const isFocused = useIsFocused();
  const { data } = useResource('students', student.id, { query: WITH_PRODUCTS, reads: 'due' });

  const [isDone, setDone] = useState(false);
  const skip = useEffectEvent(() => {
    // Nobody comes back from the form who still wants a class: the learn tab shows one that was booked.
    if (isDone) return open(LEARN_SCREEN);
    // Nobody does sums for a class that can't be booked: the form says why.
    if (data && getAvailableProducts(data, clock.now()).length === 0)
      replace(DEMO_FORM_SCREEN, { studentId: student.id });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever more is known of the child.
  useEffect(() => {
    if (isFocused) skip();
  }, [isFocused, data]);

  const hear = (text: string) => {
    const assessmentId = getAssessmentId(text);
    if (assessmentId === null) return;
    setDone(true);
    open(DEMO_FORM_SCREEN, { studentId: student.id, assessmentId });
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
