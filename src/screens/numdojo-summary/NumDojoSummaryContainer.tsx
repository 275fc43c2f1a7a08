/*
 * Loads the student's progress record and shows it as the summary on a black screen under an app
 * bar. The route may name a session to start with. If the record doesn't hold it yet, the screen
 * stays in its loading state while a newer record may still come. From the summary, a review opens
 * as a modal for the session's id.
 */
import { StyleSheet, View } from 'react-native';
import { AppBar } from '../../components/AppBar';
import { SimpleScreen } from '../../components/screens/SimpleScreen';
import { RATING_PROMPT_LOCATION } from '../../constants/feedback';
import { StatusBar } from '../../device/StatusBar';
import { useOpenRoute } from '../../hooks/openRoute';
import { useResource } from '../../hooks/useResource';
import { useAppRating } from '../../modals/rate-app/useAppRating';
import { type NUM_DOJO_SUMMARY_SCREEN, PRACTICE_SESSION_REVIEW_MODAL } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { useTheme } from '../../theme/useTheme';
import { sameId } from '../../utils/sameId';
import { NumDojoSummary } from './NumDojoSummary';

/**
 * Given to SimpleScreen in place of the real resource. As a constant it remains the same object
 * from render to render.
 */
const ON_ITS_WAY = { isProcessing: true };

/** How the last five sessions went. */
export function NumDojoSummaryContainer({ route, student }: ScreenProps<typeof NUM_DOJO_SUMMARY_SCREEN>) {
  const { sessionId, enableAppRating = false } = route.params ?? {};
  const { data, resource, load, isStale, isProcessing } = useResource('progress', student.id, { reads: 'once' });
  useAppRating({ studentId: student.id, promptLocation: RATING_PROMPT_LOCATION.NUMDOJO }, enableAppRating);
  const open = useOpenRoute();
  const review = (id: string | number) => open(PRACTICE_SESSION_REVIEW_MODAL, { sessionId: id });
  const { BLACK } = useTheme().CLRS;

  // A session just played isn't in the record that was read before it.
  const isMissing = sessionId !== undefined && !data?.previous_sessions?.some(({ id }) => sameId(id, sessionId));
  // Say the route names session 9 and the record holds 8 and 7. While that record is stale or
  // being read, the screen waits. Once it is neither, the summary shows whatever there is: 9 if it
  // has arrived, otherwise the newest, 8. So a session that never turns up doesn't block the
  // screen.
  const isAwaited = isMissing && !!data && (isStale || isProcessing);
  return (
    <View style={[styles.fill, { backgroundColor: BLACK }]}>
      <StatusBar content="light" />
      <AppBar title="Num Dojo summary" theme="dark" />
      <SimpleScreen
        resource={isAwaited ? ON_ITS_WAY : resource}
        onRefresh={load}
        background="WHITE"
        renderScreen={() =>
          data?.previous_sessions?.length ? (
            // Another link may name another session while this one is looked at.
            <NumDojoSummary key={sessionId} data={data} initialSessionId={sessionId} onReview={review} />
          ) : null
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
