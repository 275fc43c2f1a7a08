/*
 * Chooses a child's progress tabs: all three need both the enrolment flag and an enrolment id that
 * isn't empty or zero; otherwise, even without a child, one remains.
 */
import { MONTHLY_REPORTS_SCREEN, ND_PROGRESS_SCREEN, TIMELINE_SCREEN } from '../../routes';
import type { RouteRecord } from '../../routes/define';

type Enrolment = { enrolled_in_intel?: boolean; intel_enrollment_id?: string | number | null };

/** A child without live classes has the practice alone. */
export const tabsOf = (student?: Enrolment | null): RouteRecord[] =>
  student?.enrolled_in_intel && student.intel_enrollment_id
    ? [TIMELINE_SCREEN, ND_PROGRESS_SCREEN, MONTHLY_REPORTS_SCREEN]
    : [ND_PROGRESS_SCREEN];
