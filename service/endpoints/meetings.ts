/*
 * Shows a child's parent-teacher meetings and their reports, and lets a parent cancel the planned
 * one or ask for another time. A child has at most one upcoming meeting; cancelling moves it to
 * the past ones, while a request for a new time leaves it in place with a changed state. Changes
 * name a meeting by its two classrooms and not by a child, so it is searched for among all of the
 * parent's children.
 */
import { TZDate } from '@date-fns/tz/date';
import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { startOfMonth } from 'date-fns/startOfMonth';
import { Refusal } from '../core/answers.ts';
import { byAction, type Call, main, trel } from '../core/endpoint.ts';
import type { Meetings } from '../families/meetings.ts';

/**
 * Shared by all children without meetings, and only for reading: the changes below work on stored
 * records alone.
 */
const NONE: Meetings = { upcoming: null, past: [], reports: {} };

const meetingsOf = ({ data, child }: Call<unknown>) => data.meetings[child.intel_enrollment_id] ?? NONE;

type Change = { teacher_classroom_id?: unknown; student_classroom_id?: unknown; reschedule_reason?: string };

/** The planned meeting that the two classrooms name, among those of the parent's children. */
function plannedMeeting({ data, parent, body }: Call<Change>) {
  const own = Object.values(data.students).filter((child) => child.parent_id === parent.id);
  const found = own
    .map((child) => data.meetings[child.intel_enrollment_id])
    .find(
      (meetings) =>
        meetings?.upcoming &&
        meetings.upcoming.teacher_classroom_id === body.teacher_classroom_id &&
        meetings.upcoming.student_classroom_id === body.student_classroom_id,
    );
  // Covers a meeting already cancelled as well as one of another family, as only the parent's own
  // children were searched.
  if (!found?.upcoming) throw new Refusal(400, 'This meeting is not planned any more.');
  // Both are the stored objects, so what the callers change in them lasts.
  return { meetings: found, upcoming: found.upcoming };
}

const REPORTS_SINCE = 5;

/** The months with a report: from the last one back. */
function months({ now, query, child }: Call) {
  if (!child.enrolled_in_intel) return [];
  // Months begin at midnight in the asked time zone, so the same moment can fall into different
  // months for different callers.
  const here = startOfMonth(new TZDate(now, String(query.timezone ?? 'Europe/London')));
  return Array.from({ length: REPORTS_SINCE }, (_, i) => {
    // The running month is left out. In March, i = 0 gives February and i = 4 gives October.
    const [start, end] = [addMonths(here, -i - 1), addMonths(here, -i)];
    // In seconds, with both ends included: one second is taken off so that a month doesn't overlap
    // the next.
    const range = [start.getTime() / 1000, end.getTime() / 1000 - 1];
    return { month: format(start, 'MMM').toUpperCase(), year: format(start, 'yyyy'), range };
  });
}

export const meetings = [
  ...main({
    'GET /ptm/student/{enr}/': (call) => {
      const { upcoming, past } = meetingsOf(call);
      return { upcoming_ptm: upcoming, past_ptms: past };
    },
    'GET /ptm/{meeting}/': ({ data, parent, params }) => {
      const own = Object.values(data.students).filter((child) => child.parent_id === parent.id);
      const report = own
        .map((child) => data.meetings[child.intel_enrollment_id]?.reports[params.meeting ?? ''])
        .find(Boolean);
      // A report of another family's child gets the same answer as one that doesn't exist.
      if (!report) throw new Refusal(404, 'There is no such report.');
      return report;
    },
    'PATCH /ptm/classroom/': byAction({
      PTM_CANCELLED: (call) => {
        const { meetings, upcoming } = plannedMeeting(call);
        // Put at the front of the past meetings, with the time of cancelling in whole seconds.
        meetings.past.unshift({ id: upcoming.id, updated_on_ts: Math.floor(call.now / 1000) });
        meetings.upcoming = null;
      },
      RESCHEDULE_REQUESTED: (call) => {
        const { upcoming } = plannedMeeting(call);
        const { reschedule_reason = '' } = call.body;
        // From 1 to 64 characters; a missing reason counts as an empty one and is refused.
        if (reschedule_reason.length < 1 || reschedule_reason.length > 64)
          throw new Refusal(400, 'Please give a reason.');
        Object.assign(upcoming, { ptm_state: 'RESCHEDULE_REQUESTED', reschedule_reason });
      },
    }),
    'POST /feedbacks/': ({ data, body }) => void data.feedbacks.push(body),
  }),
  ...trel({ 'GET /mpr-months/{enr}/': months }),
];
