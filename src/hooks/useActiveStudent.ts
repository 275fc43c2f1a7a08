import type { StudentRecord } from '../constants/records';
import { NO_STUDENT } from './placeholders';
import { useGetActiveStudent } from './useGetActiveStudent';

/** The active child; without one a placeholder, never nothing. */
export const useActiveStudent = (): StudentRecord => useGetActiveStudent() ?? NO_STUDENT;
