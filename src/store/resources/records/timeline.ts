import {
  type Accepted,
  byKey,
  flag,
  id,
  list,
  moment,
  must,
  number,
  part,
  record,
  text,
  textOrNumber,
} from '../../../utils/accept';

/** `color` is a colour value, `textWeight` a weight of the font: both of the text, not of the number. */
const stat = record({ stats_type: must(text), text, number: textOrNumber, color: text, textWeight: text });
export type TimelineStat = Accepted<typeof stat>;

const reward = record({
  badge: text,
  coins: number,
  type: text,
  task_stone: record({ badge_image_url: text }),
});

/** One thing the child did, or a report that came. What stands in `card_data` depends on `card_type`. */
const log = record({
  /** NUM_DOJO_NODE, WORKSHEET, MONTHLY_PROGRESS_REPORT, or one that this app doesn't know. */
  card_type: text,
  /** CW, HW or NUM_DOJO; absent for reports. */
  group_type: text,
  group_id: id,
  sub_group_id: id,
  program_id: id,
  achievement_ids: list(id),
  card_data: part(
    record({
      accuracy: text,
      /** COMPLETED, IN_PROGRESS or FAILED. */
      node_status: text,
      node_label: text,
      node_type: text,
      task_name: text,
      streak: textOrNumber,
      task_stats: list(stat),
      task_rewards: list(reward),
      worksheet_name: text,
      learnosity_activity_ref: text,
      last_attempt_state: text,
      sheet_stats: list(stat),
      sheet_rewards: list(reward),
      month: text,
      year: textOrNumber,
    }),
  ),
});
export type TimelineLog = Accepted<typeof log>;

const belt = record({ type: must(text) });

/** What logs refer to by id: a block of a chapter, or an achievement. */
const group = record({
  card_type: text,
  block_type: text,
  block_name: text,
  name: text,
  title: text,
  text,
  chapter_name: text,
  chapter_position: textOrNumber,
  block_description: text,
  worksheet_description: text,
  completed_goals_count: number,
  total_goals_count: number,
  belt_unlocked: flag,
  belt_data: record({ current: must(belt), previous: belt }),
  chapter_goals: list(record({ name: must(text) })),
  student_work_url: text,
});
export type TimelineGroup = Accepted<typeof group>;

const classroom = record({
  scheduled_start_time: moment,
  scheduled_end_time: moment,
  date: moment,
  teacher_id: id,
});

const studentClass = record({
  group_id: id,
  /** `card_state` is MISSED, TEACHER_ABSENT, SCHEDULED, ONGOING, ATTENDED or RESCHEDULED. */
  card_data: part(record({ card_text: text, time_text: text, card_state: text })),
});

/** Some days. A day's key is "12-03-2025", in the asked time zone. */
export const timelineData = record({
  /** Of all there is, not of these days; empty without any. */
  oldest_log_ts: textOrNumber,
  student: record({ is_app_timeline_visited: flag }),
  programs_data: byKey(record({ name: text, program_filter: text })),
  teachers_data: byKey(record({ name: text })),
  teacher_classrooms_data: byKey(classroom),
  student_classrooms_data: byKey(list(studentClass)),
  group_data: byKey(group),
  user_logs: byKey(list(log)),
});
export type TimelineData = Accepted<typeof timelineData>;
