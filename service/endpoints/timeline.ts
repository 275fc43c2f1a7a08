/*
 * Builds a child's activity timeline, and answers the due sheets and the puzzle questions.
 * timeline joins the stored entries with cards that practised makes on each call, keeps those in
 * the asked range and sorts them into maps by day. The maps point to one another by id: a lesson
 * card to its classroom, a log to its groups. Entry times are in seconds, call.now in
 * milliseconds.
 */
import { TZDate } from '@date-fns/tz/date';
import { format } from 'date-fns/format';
import { type Call, trel, trelV1, trelV22 } from '../core/endpoint.ts';
import { streakAt } from '../families/practice.ts';
import { chapterGroup, dueSheets, groupOf, PUZZLES, type Timeline } from '../families/timeline.ts';
import { todayAt } from '../families/today.ts';
import { learningOf } from './curriculum.ts';
import { practiceOf, sessionsOf } from './sessions.ts';

const PROGRAMS = {
  31: { name: 'Grade 5 Maths', program_filter: 'Maths' },
  40: { name: 'Coding 1', program_filter: 'Coding' },
};
/**
 * Every classroom in the answer names this id, so teachers_data needs its entry under the same
 * key.
 */
const TEACHER = 't-7';

/** Daily practice, with what was played a moment ago. */
function practised(call: Call): Timeline {
  const practice = practiceOf(call);
  const { session } = practice;
  const today = todayAt(call.now);
  const begun = session.tasks.filter((task) => task.submitted_on_ts);
  const isOver = begun.length === session.tasks.length;
  const now = {
    id: session.id,
    tasks: begun,
    submitted_on_ts: Math.max(0, ...begun.map((task) => task.submitted_on_ts ?? 0)),
  };
  // A session that is half played is shown with the tasks sent in so far. Once all of them are in,
  // nothing is added here and only what sessionsOf returns is used.
  const sessions = [...(begun.length > 0 && !isOver ? [now] : []), ...sessionsOf(call)];
  return sessions.flatMap(({ id, tasks, submitted_on_ts }) => {
    const streak = streakAt(today.dateOf(submitted_on_ts), practice, today);
    return tasks.map((task) => {
      const { coins = 0, badge_meta } = (task.rewards ?? {}) as { coins?: number; badge_meta?: object };
      const card_data = {
        accuracy: `${task.score_human}%`,
        node_status: 'COMPLETED',
        node_label: '',
        node_type: '',
        task_name: [task.pack_name, task.topic_name].filter(Boolean).join(': '),
        streak,
        task_stats: [
          {
            stats_type: 'COLOR_NUMBER',
            number: `${task.total_correct_answers}/${task.total_questions}`,
            text: ' correct',
          },
        ],
        task_rewards: task.rewards ? [{ badge: null, coins, type: 'STONE', task_stone: badge_meta ?? null }] : [],
      };
      // Cards of one session share a group_id. sub_group_id and achievement_ids stay empty, so
      // timeline looks up no group for them.
      const group = { card_type: 'NUM_DOJO_NODE', group_type: 'NUM_DOJO', group_id: `nd-${id}`, sub_group_id: '' };
      return { at: submitted_on_ts, log: { ...group, program_id: '31', achievement_ids: [], card_data } };
    });
  });
}

function timeline(call: Call) {
  const { data, child, query, now } = call;
  const zone = String(query.timezone ?? 'UTC');
  // The zone decides the day: a class at 22:00 UTC is filed under the next day for Asia/Tokyo,
  // where it is 07:00.
  const inZone = (seconds: number, form: string) => format(new TZDate(seconds * 1000, zone), form);
  const all = [...(data.timeline[child.intel_enrollment_id] ?? []), ...practised(call)];
  // Both ends count. If from_ts or to_ts is missing, Number gives NaN, the comparison is false and
  // no entry passes.
  const asked = all.filter(({ at }) => at >= Number(query.from_ts) && at <= Number(query.to_ts));

  const logs: Record<string, unknown[]> = {};
  const lessons: Record<string, unknown[]> = {};
  const classrooms: Record<string, object> = {};
  const groups: Record<string, object> = {};
  for (const { at, log, lesson, groups: own } of asked) {
    const day = inZone(at, 'dd-MM-yyyy');
    if (log) {
      logs[day] = [...(logs[day] ?? []), log];
      // The group saved with the entry wins, then the one from the chapter, then what groupOf
      // gives. Worksheet results save their groups with the entry in this way.
      for (const id of [log.sub_group_id, ...(log.achievement_ids ?? [])])
        if (id) groups[id] = own?.[id] ?? chapterGroup(learningOf(call), id) ?? groupOf(id);
    }
    if (lesson) {
      const { id, start, end, text } = lesson;
      const seconds = now / 1000;
      // A stored state wins over the clock. For a lesson from 100 to 200 without one, 99 gives
      // SCHEDULED, 100 to 199 ONGOING, and 200 ATTENDED.
      const state = lesson.state ?? (seconds < start ? 'SCHEDULED' : seconds < end ? 'ONGOING' : 'ATTENDED');
      const isAhead = state === 'SCHEDULED' || state === 'ONGOING';
      const time_text = inZone(start, 'h:mm a') + (isAhead ? ` - ${inZone(end, 'h:mm a')}` : '');
      const card_data = { card_text: text || 'Upcoming class', time_text, card_state: state };
      lessons[day] = [...(lessons[day] ?? []), { group_id: id, card_data }];
      classrooms[id] = { scheduled_start_time: start, scheduled_end_time: end, date: start, teacher_id: TEACHER };
    }
  }
  // oldest_log_ts looks at all entries, also those outside the asked range. Without entries it is
  // an empty text, where Math.min would give Infinity.
  return {
    oldest_log_ts: all.length > 0 ? Math.min(...all.map(({ at }) => at)) : '',
    student: { is_app_timeline_visited: data.timeline_visited[child.intel_enrollment_id] === true },
    programs_data: PROGRAMS,
    teachers_data: { [TEACHER]: { name: 'Priya Nair' } },
    teacher_classrooms_data: classrooms,
    student_classrooms_data: lessons,
    group_data: groups,
    user_logs: logs,
  };
}

const QUESTIONS: Record<string, { stimulus: string; options: string[] }> = {
  'puz-55': {
    stimulus:
      'Four friends cross a bridge at night with one torch. They need 1, 2, 5 and 10 minutes. Who should cross first?',
    options: ['The two quickest', 'The two slowest', 'The quickest and the slowest'],
  },
  'puz-12': {
    stimulus: 'A dark drawer holds ten blue and ten red socks. How many do you take out to be sure of a pair?',
    options: ['2', '3', '11'],
  },
  'puz-31': {
    stimulus:
      'Three children wear hats from a box of three red and two blue ones. The last one sees two blue hats. Which is hers?',
    options: ['Red', 'Blue', 'Nobody can tell'],
  },
  'puz-40': {
    stimulus: 'In a race you overtake the second. Which place are you in now?',
    options: ['First', 'Second', 'Third'],
  },
};

/**
 * Both puzzle routes end here. A reference that isn't in QUESTIONS gets the question of the first
 * of PUZZLES instead of a refusal.
 */
const question = (reference: unknown) => ({
  type: 'mcq',
  ...(QUESTIONS[String(reference)] ?? QUESTIONS[PUZZLES[0][0]]),
});

export const timelines = [
  ...trelV22({ 'GET /user-timeline/{enr}/': timeline }),
  ...trel({
    'GET /students/{enr}/disciplines/': (call) => dueSheets(learningOf(call), call.now),
    'GET /curriculum/learnosity-items/': ({ query }) => question(query.learnosity_reference),
    'GET /students/{st}/question-signed-key/': ({ child }) => ({
      signed_request: { security: { user_id: child.id }, signature: 'abc' },
    }),
  }),
  ...trelV1({
    'GET /curriculum/learnosity-widgets/': ({ query }) => ({ data: [{ data: question(query.item_reference) }] }),
  }),
];
