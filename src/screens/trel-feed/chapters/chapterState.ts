import { chapterLockingStates, chapterStates } from '../../../constants/curriculum';
import {
  CHAPTER_FINISHED_IMG,
  CHAPTER_LEARNT_IMG,
  CHAPTER_LOCKED_IMG,
  CHAPTER_MASTERED_IMG,
  CHAPTER_NOT_STARTED_IMG,
  CHAPTER_STARTED_IMG,
} from '../../../img';
import type { PictureRecord } from '../../../img/picture';
import type { CurriculumChapter } from '../../../store/resources/trelCurriculum';

const { SYSTEM_LOCKED, TEACHER_LOCKED } = chapterLockingStates;
const LOCKS: (string | null | undefined)[] = [SYSTEM_LOCKED, TEACHER_LOCKED];

type Chapter = Pick<CurriculumChapter, 'state' | 'lock_state'>;

/** A lock of the system or the teacher stands over the chapter's own state; being "unlocked" by them opens nothing. */
export const getShownState = ({ state = '', lock_state }: Chapter, isLockingEnabled: boolean): string =>
  isLockingEnabled && lock_state && LOCKS.includes(lock_state) ? lock_state : state;

export const isLocked = (shownState: string) => shownState === chapterStates.LOCKED || LOCKS.includes(shownState);

/** Picture and word of each state; a state that the app doesn't know yet has none. */
export const STATUS: Partial<Record<string, { picture: PictureRecord; text: string }>> = {
  LOCKED: { picture: CHAPTER_LOCKED_IMG, text: 'LOCKED' },
  UNLOCKED: { picture: CHAPTER_NOT_STARTED_IMG, text: 'UNLOCKED' },
  STARTED: { picture: CHAPTER_STARTED_IMG, text: 'STARTED' },
  LEARNT: { picture: CHAPTER_LEARNT_IMG, text: 'LEARNT' },
  FINISHED: { picture: CHAPTER_FINISHED_IMG, text: 'FINISHED' },
  MASTERED: { picture: CHAPTER_MASTERED_IMG, text: 'FINISHED' },
  SYSTEM_LOCKED: { picture: CHAPTER_LOCKED_IMG, text: 'LOCKED' },
  TEACHER_LOCKED: { picture: CHAPTER_LOCKED_IMG, text: 'LOCKED BY\nTEACHER' },
};
