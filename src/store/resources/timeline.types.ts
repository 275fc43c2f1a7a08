import type { Id } from '../../constants/records';

/** "12-03-2025" in the asked time zone. */
type Day = string;

export type LogStat = { stats_type: string; text?: string; number?: string };
export type LogReward = {
  badge: string | null;
  coins: number;
  type: string;
  task_stone: { badge_image_url: string } | null;
};

/** One thing the child did, or a report that came. Fields depend on `card_type`. */
export type UserLog = {
  /** NUM_DOJO_NODE, WORKSHEET, MONTHLY_PROGRESS_REPORT, or one that this app doesn't know. */
  card_type: string;
  /** CW, HW or NUM_DOJO; absent for reports. */
  group_type?: string;
  group_id?: Id;
  sub_group_id?: Id;
  program_id: Id;
  achievement_ids?: Id[];
  card_data: {
    accuracy?: string;
    /** COMPLETED, IN_PROGRESS or FAILED. */
    node_status?: string;
    node_label?: string;
    node_type?: string;
    task_name?: string;
    streak?: number;
    task_stats?: LogStat[];
    task_rewards?: LogReward[];
    worksheet_name?: string;
    learnosity_activity_ref?: string;
    last_attempt_state?: string;
    sheet_stats?: LogStat[];
    sheet_rewards?: LogReward[];
    month?: string;
    year?: string;
  };
};

/** What logs refer to by id: a block of a chapter, or an achievement. */
export type TimelineGroup = {
  card_type?: string;
  block_type?: string;
  name?: string;
  title?: string;
  text?: string;
  chapter_name?: string;
  chapter_position?: number;
  block_description?: string;
  worksheet_description?: string;
  completed_goals_count?: number;
  total_goals_count?: number;
  belt_unlocked?: boolean;
  belt_data?: { current: { type: string }; previous: { type: string } | null };
  chapter_goals?: { name: string }[];
  student_work_url?: string;
};

export type Classroom = {
  scheduled_start_time: number;
  scheduled_end_time: number;
  date: number;
  teacher_id: Id;
};

export type StudentClass = {
  group_id: Id;
  /** MISSED, TEACHER_ABSENT, SCHEDULED, ONGOING, ATTENDED or RESCHEDULED. */
  card_data: { card_text: string; time_text: string; card_state: string };
};

export type TimelinePage = {
  /** Of all there is, not of this page. */
  oldest_log_ts?: number | '';
  student: { is_app_timeline_visited: boolean };
  programs_data: { [programId: string]: { name: string; program_filter: string } };
  teachers_data: { [teacherId: string]: { name: string } };
  teacher_classrooms_data: { [groupId: string]: Classroom };
  student_classrooms_data: { [day: Day]: StudentClass[] };
  group_data: { [id: string]: TimelineGroup };
  user_logs: { [day: Day]: UserLog[] };
};

export type DueSheet = {
  /** PENDING, URGENT or OVERDUE. */
  punctuality_state: string;
  chapter_id: Id;
  chapter_name: string;
  title: string;
  due_date: number;
  block: { program_id: Id };
};

export type Discipline = { sheets?: DueSheet[] };
