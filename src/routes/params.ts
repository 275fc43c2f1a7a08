// What longer routes are opened with, and what sheets hand back.
import type { Id, ParentRecord, StudentProduct, StudentRecord, TeacherProfile } from '../constants/records';
import type { Photo, PhotoOptions } from '../device/photos.types';
import type { StoneBadge } from '../store/resources/records/practice';
import type { ElementReward } from '../store/resources/records/rewards';
import type { CompletedEntity, SheetSubmitResult } from '../store/resources/trelWorksheetAttempts';
import type { SelectedSlot, SlotDay } from '../utils/demoProducts';
import type { PipeId, RouteName } from './define';

export type CreateStudentParams = {
  isAddingSecondChild?: boolean;
  replaceActiveStudent?: boolean;
  /** Gets the new child's id. */
  studentPipeId?: PipeId<Id>;
};

/** What a date field and the iOS sheet tell each other. */
export type PickedDate = {
  mode?: 'date' | 'time';
  date?: Date;
  defaultDate?: Date;
  minimumDate?: Date;
  maximumDate?: Date;
};

/** Either part may be missing. */
export type SchoolBoardValue = { school?: string | null; board?: string | null };

export type StudentSelectionParams = {
  /** The screen that the picked child is for. */
  redirectTo: RouteName<{ student: StudentRecord }>;
  students: StudentRecord[];
};

export type PhotoSelectorParams = {
  studentId: Id;
  pickerOptions?: Omit<PhotoOptions, 'from'>;
  /** Gets the picture; without it the picture becomes the child's own. */
  uuid?: PipeId<Photo | undefined>;
};

/** The children's names as one text: "Asha and Ben". */
export type ChatPhotoParams = { channelName: string; studentName: string; parentId: string };

/** What a support ticket is about. */
export type TicketIssue = { category: string; subcategory: string };

/** A practice game that a tester starts. */
export type LaunchParams = {
  /** A tag's type and name: "FACTMUL_3:FACTMUL_3_1_1". */
  tag: string;
  layoutType: string;
  timeAllotted?: number;
  /** The first question's position, from 1. */
  offset?: number;
};

/** A thread of the practice plan; `name` is its pack's. */
export type ThreadParams = {
  id: Id;
  name: string;
  description: string[];
  timeAllotted?: number;
  layoutType: string;
};

export type WorksheetParams = {
  mode?: 'worksheet' | 'review';
  /** For a review the child's own node, else the sheet's. */
  nodeId: Id;
  nodeType?: string;
  title: string;
  isTimed?: boolean;
  /** In seconds. */
  sheetTime?: number;
  label: string;
  targetAccuracy?: number;
};

/** A celebration, and those that follow it. */
export type CompletionParams = {
  sheetData?: SheetSubmitResult;
  currentEntity: CompletedEntity;
  completedEntities: CompletedEntity[];
};

export type EmailVerificationParams = {
  parent: ParentRecord;
  email: string;
  studentId: Id;
  shouldSendOtp?: boolean;
  countryCode?: string;
};

export type PhoneVerificationParams = {
  parent: ParentRecord;
  /** Without the dial code. */
  phone: string;
  countryCode: string;
  studentId: Id;
  shouldSendOtp?: boolean;
  source?: string;
  /** The opener holds the number: to change it is to go back. */
  goBackOnEdit?: boolean;
};

/** The screen templates that developers can try. */
export type TemplateName = 'simple' | 'scroll-view' | 'flat-list' | 'section-list' | 'web-view';

/** An element or a chip, and how many of it the child has. */
export type WonReward = { metaInfo: ElementReward['meta']; count: number };

/** A stone of the daily practice, and what is said of it. "WhatsApp" takes it straight there. */
export type ShareStoneParams = { badge: StoneBadge; message: string; medium?: string };

export type DemoFormParams = {
  /** The active child when not given. */
  studentId?: Id;
  /** The class that is moved: its child can't be changed. */
  rescheduleProduct?: StudentProduct[];
  assessmentId?: string;
};

export type DemoChildParams = { studentPipeId: PipeId<Id>; selectedSlotPipeId: PipeId<SelectedSlot> };

export type DemoTimeParams = {
  slotsData: SlotDay[];
  selectedSlotPipeId: PipeId<SelectedSlot>;
  /** Whether the day was asked for, not the time. */
  isDateSelected: boolean;
};

/** A booked free class, and who will give it. */
export type BookedClass = { teacherProfile?: TeacherProfile; activeProduct: StudentProduct };

/** One dated class that may be moved. The first eight fields are what the request for it sends back. */
export type RescheduleOccurrence = {
  student_id: unknown;
  teacher_slot_id: unknown;
  student_slot_id: Id;
  /** Without a course the class can't be chosen. */
  student_course_id?: Id;
  slot_type: 'REC' | 'SNG';
  /** The start of the class, in Unix seconds. */
  reschedule_timestamp: number;
  type: 'STUDENT_RESCHEDULE';
  source: 'APP';
  courseType?: string;
  courseLabel?: string;
  reschedulesAvailable?: number;
  /** The day of the class here, as "2027-01-18". */
  date: string;
};

/** A drawing of the timeline by its name, with what it is drawn with: plain data. */
export type IconRef = {
  icon: string;
  props?: {
    val?: string | number;
    programType?: string;
    fill?: string;
    type?: string;
    url?: string;
    coinType?: string;
  };
};

export type TimelineReward = { rewardIcon: IconRef; containsCoins?: boolean; coinIcon?: IconRef };

export type SheetStat = {
  stats_type: string;
  text?: string;
  number?: string | number;
  color?: string;
  textWeight?: string;
};

/** One sheet or task of a day. */
export type TimelineSheetItem = {
  nodeLabel: string;
  sheetName: string;
  icon?: IconRef;
  subTitles: SheetStat[];
  /** Of a sheet that waits, in seconds: its sheet may stay open until that has passed. */
  dueDate?: number;
  /** "85%" */
  accuracy?: string;
  rewards: TimelineReward[];
  learnosityActivityRef?: string;
  lastAttemptState?: string;
};
export type TimelineSheetGroup = { chapterTitle: string; sheets: TimelineSheetItem[] };
export type TimelineSheetHeader = { title: string; dateTimeLabel: string; mainIcon?: IconRef };

export type TimelineSheetParams = {
  data: { [group: string]: TimelineSheetGroup };
  headerData: TimelineSheetHeader;
  type?: 'primary' | 'secondary' | 'alert' | 'puzzle' | 'numDojo';
  sessionAccuracy?: number;
  streak?: number;
};

/** What a child has reached. `achievedOn` is a day, as "12-03-2025", `subject` "Maths" or "Coding". */
export type Achievement = { achievedOn: string; subject: string } & (
  | {
      achievementType: 'BELT';
      currentBelt: string;
      previousBelt: string;
      programName: string;
      completedGoalsCount?: number;
      totalGoalsCount?: number;
      text?: string;
    }
  | {
      achievementType: 'GOAL';
      goalName: string;
      blockDescription?: string;
      completedGoalsCount?: number;
      totalGoalsCount?: number;
      chapterName?: string;
    }
  | { achievementType: 'CHAPTER'; chapterName: string; chapterGoals?: { name: string }[]; studentWorkUrl?: string }
  | { achievementType: 'PROJECT_CREATED'; chapterName?: string; worksheetDescription?: string; studentWorkUrl?: string }
);

export type AchievementOf<Type extends Achievement['achievementType']> = Extract<
  Achievement,
  { achievementType: Type }
>;

/** Who would no longer give the class if it is moved. */
export type ReplacedTeacher = {
  activeProduct: StudentProduct;
  teacherFirstName: string;
  genderPronoun: 'her' | 'him';
};
