/*
 * Shows a student's monthly report as a web page and, after it is left, may open the feedback
 * modal for that month. The month comes from the route's params and the time of opening, and the
 * address, the rating check and the modal all use the same one. Without an enrolment there is no
 * page: the screen shows an error and closes itself.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { FlexView } from '../../components/FlexView';
import { WebViewScreen } from '../../components/screens/WebViewScreen';
import { clock } from '../../device/clock';
import { useInsets } from '../../device/insets';
import { StatusBar } from '../../device/StatusBar';
import { useCloseRoute } from '../../hooks/openRoute';
import { useAfterLeave } from '../../hooks/useAfterLeave';
import { MPR_FEEDBACK_MODAL, type MPR_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { useAppDispatch, useAppStore } from '../../store/hooks';
import { show } from '../../store/slices/snack';
import { useTheme } from '../../theme/useTheme';
import { sameId } from '../../utils/sameId';
import { findActiveStudent } from '../../utils/students';
import { openURL } from '../../utils/urls';
import { getReportAddress, getReportMonth, saysClosed } from './monthlyReport';

/** The service's own page. Whoever leaves it is asked what it was worth, until that month is rated. */
export function MonthlyProgressReport({ route, student }: ScreenProps<typeof MPR_SCREEN>) {
  const { id: studentId, intel_enrollment_id: enrolmentId } = student;
  const { top } = useInsets();
  const { CLRS } = useTheme();
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  // Kept from the first drawing, so a month that ends while the page is open doesn't swap the
  // report.
  const [opened] = useState(clock.now);
  const { month, year } = getReportMonth(route.params, opened);

  // As an effect event it may use the current dispatch and close, while the effect below runs
  // again only if the enrolment changes.
  const leave = useEffectEvent(() => {
    dispatch(show({ type: 'error', message: 'Something went wrong' }));
    close();
  });
  useEffect(() => {
    if (!enrolmentId) leave();
  }, [enrolmentId]);

  // The store is read at the moment of leaving, so a rating or a change of profile made in the
  // meantime counts. A different active student means no question.
  useAfterLeave((open) => {
    const { app, auth } = store.getState();
    const isStillActive = sameId(findActiveStudent(auth.students, auth.activeProfileId)?.id, studentId);
    // Ratings are kept per student under upper-case keys: month 'mar' and year 2024 give
    // 'MAR_2024'. A missing entry counts as unrated.
    const isRated = app.mprFeedbacks?.[studentId]?.[`${month}_${year}`.toUpperCase()] === true;
    if (enrolmentId && isStillActive && !isRated) open(MPR_FEEDBACK_MODAL, { month, year });
  });

  // The black strip fills the top inset so that the light status bar can be read. The page can
  // close the screen itself with a message that saysClosed accepts.
  return (
    <FlexView inherit background="WHITE">
      <StatusBar content="light" />
      <View style={{ height: top, backgroundColor: CLRS.REAL_BLACK }} />
      {enrolmentId && (
        <WebViewScreen
          title="Monthly progress report"
          source={{ uri: getReportAddress(enrolmentId, { month, year }, clock.zone()) }}
          stays
          onLink={openURL}
          bounces={false}
          showsVerticalScrollIndicator={false}
          onMessage={(message) => saysClosed(message) && close()}
        />
      )}
    </FlexView>
  );
}
