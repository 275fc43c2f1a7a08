import type { OpenedSession } from './openedSession.types';

/** Only a page's address can ask to start signed in. */
export const openSession = async (): Promise<OpenedSession | null> => null;
