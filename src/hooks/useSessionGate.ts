import type { Id } from '../constants/records';
import { useAppSelector } from '../store/hooks';

/** The first session and the first tables game are free; for later ones the parent's number has to be checked. */
export function useSessionGate(studentId: Id) {
  const { numDojoCompletedCount: sessions = 0, tableGameCompletedCount: tables = 0 } = useAppSelector(
    ({ app }) => app.gamesCompletionRegistry?.[studentId] ?? NONE,
  );
  const isPhoneVerified = useAppSelector(({ auth }) => auth.parent?.is_phone_verified === true);
  return {
    isPhoneVerified,
    isOneOrMoreNDCompleted: sessions > 0,
    isFirstCompletion: sessions === 1,
    hasPlayedTables: tables > 0,
  };
}

const NONE: { numDojoCompletedCount?: number; tableGameCompletedCount?: number } = {};
