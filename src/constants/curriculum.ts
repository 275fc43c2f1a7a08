/** What the curriculum platform calls its worksheets. */
export const NODE_TYPES = {
  DIAGNOSTIC: 'DIAGNOSTIC',
  REMEDIAL: 'REMEDIAL',
  RECAP: 'RECAP',
  LEARNING: 'LEARNING',
  PRACTICE: 'PRACTICE',
  ASSESSMENT: 'ASSESSMENT',
  REVISION: 'REVISION',
  CHAPTER_ASSESSMENT: 'CHAPTER_ASSESSMENT',
  LEVEL2: 'LEVEL2',
  LEVEL3: 'LEVEL3',
  SUBJECTIVE: 'SUBJECTIVE',
  PUZZLE: 'PUZZLE',
  PUZZLE_EASY: 'PUZZLE_EASY',
  PUZZLE_MEDIUM: 'PUZZLE_MEDIUM',
  PUZZLE_HARD: 'PUZZLE_HARD',
  TEST_SERIES: 'TEST_SERIES',
  EXTRA_PRACTICE: 'EXTRA_PRACTICE',
  EP_LEARNING: 'EP_LEARNING',
  EP_PRACTICE: 'EP_PRACTICE',
  EP_ADVANCED: 'EP_ADVANCED',
  EP_TEST: 'EP_TEST',
} as const;

/** What families read; the levels of a puzzle have no word of their own. */
export const NODE_LABELS: Partial<Record<string, string>> = {
  DIAGNOSTIC: 'Readiness',
  REMEDIAL: 'Brush up',
  RECAP: 'Recap',
  LEARNING: 'Learning',
  PRACTICE: 'Practice',
  ASSESSMENT: 'Assessment',
  REVISION: 'Revision',
  CHAPTER_ASSESSMENT: 'Assessment',
  LEVEL2: 'Advanced',
  LEVEL3: 'Advanced',
  SUBJECTIVE: 'Subjective',
  PUZZLE: 'Puzzle',
  TEST_SERIES: 'Test series',
  EXTRA_PRACTICE: 'Extra practice',
  EP_LEARNING: 'Learning',
  EP_PRACTICE: 'Practice',
  EP_ADVANCED: 'Advanced',
  EP_TEST: 'Assessment',
};

/** How far a child is with a sheet. */
export const SHEET_PEMISSION_CODE = {
  LOCKED: 'LOCKED',
  UNLOCKED: 'UNLOCKED',
  IN_PROGRESS: 'IN_PROGRESS',
  NOT_CLEARED: 'NOT_CLEARED',
  COMPLETED: 'COMPLETED',
} as const;

/** What a bought course waits for. */
export const COURSE_ACTIVATION_STATUS = {
  activated: 'activated',
  awaitingParent: 'awaiting_parent_preferences',
  awaitingTeacher: 'awaiting_teacher_activation',
} as const;

export const chapterStates = {
  MASTERED: 'MASTERED',
  FINISHED: 'FINISHED',
  LEARNT: 'LEARNT',
  STARTED: 'STARTED',
  UNLOCKED: 'UNLOCKED',
  LOCKED: 'LOCKED',
} as const;

/** Who locked or unlocked a chapter; counts only where the curriculum says so. */
export const chapterLockingStates = {
  SYSTEM_LOCKED: 'SYSTEM_LOCKED',
  SYSTEM_UNLOCKED: 'SYSTEM_UNLOCKED',
  TEACHER_LOCKED: 'TEACHER_LOCKED',
  TEACHER_UNLOCKED: 'TEACHER_UNLOCKED',
} as const;
