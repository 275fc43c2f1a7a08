import type { StudentRecord } from '../constants/records';
import { useAppSelector } from '../store/hooks';
import { findActiveStudent } from '../utils/students';

/** The active child, or null. */
export const useGetActiveStudent = (): StudentRecord | null =>
  useAppSelector(({ auth }) => findActiveStudent(auth.students, auth.activeProfileId));
