import type { Id } from '../../constants/records';

export const ACTIONS = {
  SET_ACTIVE_PROFILE: 'SET_ACTIVE_PROFILE',
  SET_NUMDOJO_REMINDER: 'SET_NUMDOJO_REMINDER',
} as const;

/** Switches the whole app to another child. */
export const setActiveProfile = (profileId: Id) => ({ type: ACTIONS.SET_ACTIVE_PROFILE, payload: { profileId } });

/** When to remind of the daily practice, as an ISO date and time. */
export const setNumdojoReminder = (numdojoReminder: string) => ({
  type: ACTIONS.SET_NUMDOJO_REMINDER,
  payload: { numdojoReminder },
});
