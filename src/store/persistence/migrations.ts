import { MEDIA_URL } from '../../constants/config';
import { student } from '../../constants/records';
import { list, maybe, UNFIT } from '../../utils/accept';
import { practiceAnswers } from '../practice/answers';
import { readChats } from './storedChats';
import type { Slice, Slices } from './storedForm';

type Migration = (stored: Slices) => Slices;

/** Every release that raised the version of the stored state: the first one is version 1. */
const RELEASES = `
  1.5.2 1.6.0 1.6.1 1.6.2 1.7.0 1.7.1 1.7.2 1.7.3 1.8.0 1.9.0 1.9.1 1.10.0 1.10.1 1.10.2 1.11.0 1.11.1 1.12.0 1.12.1
  1.13.0 1.13.1 1.14.0 1.15.0 1.16.0 1.17.0 1.18.0 1.19.0 1.20.0 1.21.0 1.22.0 1.23.0 1.24.0 1.25.0 1.26.0 1.27.0
  1.28.0 1.29.0 1.30.0 1.31.0 1.32.0 1.33.0 1.34.0 1.35.0 1.36.0 1.37.0 1.38.0 1.39.0 1.40.0 1.40.1 1.41.0 1.42.0
  1.43.0 2.0.0 2.0.0.1 2.1.0 2.2.0 2.3.0 2.4.0 2.5.0 2.6.0 2.7.0 2.7.1 2.8.0 2.9.0 2.10.0 2.10.1 2.10.2 3.0.0 3.0.1
  3.0.2 3.0.3 3.0.4 3.0.4.v2 3.0.5`
  .trim()
  .split(/\s+/);

export const VERSION = RELEASES.length;

/** Changes fields of one slice; `undefined` removes a field. A slice that is missing stays missing. */
const change = (stored: Slices, name: 'app' | 'auth', fields: (slice: Slice) => Slice): Slices => {
  const slice = stored[name];
  if (!slice) return stored;
  const changed = Object.entries({ ...slice, ...fields(slice) }).filter(([, value]) => value !== undefined);
  return { ...stored, [name]: Object.fromEntries(changed) };
};

/** The app renews the token with its first request, and so reads the family anew after an update. */
const clearAccessToken: Migration = (stored) => change(stored, 'auth', () => ({ accessToken: undefined }));

const mprFeedbacksAndGameCompletions: Migration = (stored) =>
  change(clearAccessToken(stored), 'app', () => ({
    numdojoSessionCounter: undefined,
    gamesCompletionRegistry: {},
    mprFeedbacks: {},
  }));

const DEFAULT_AVATAR = { avatar_name: 'Skyler', url: `${MEDIA_URL}/media/pendra_avatars/skyler.png` };

const studentAvatarMigration: Migration = (stored) =>
  change(stored, 'auth', ({ students }) => ({
    students: Array.isArray(students)
      ? students.map((child) => (child?.avatar ? child : { ...child, avatar: DEFAULT_AVATAR }))
      : students,
  }));

const removeProfileActiveSince: Migration = (stored) =>
  change(clearAccessToken(stored), 'auth', () => ({ profileActiveSince: undefined }));

const mprTabLastViewedMigration: Migration = (stored) =>
  change(clearAccessToken(stored), 'app', () => ({ mprTabLastViewed: {} }));

const classesInfoVisitedMigration: Migration = (stored) =>
  change(clearAccessToken(stored), 'app', () => ({ isClassesInfoScreenVisited: false }));

const chatMigrations: Migration = (stored) =>
  change(clearAccessToken(stored), 'auth', () => ({ deviceToken: undefined }));

const hwHepMigration: Migration = (stored) => change(stored, 'app', () => ({ hwHelpRequested: {} }));

/** By the release that brought the change; all others do `clearAccessToken`. */
const MIGRATIONS: Record<string, Migration> = {
  '1.41.0': mprFeedbacksAndGameCompletions,
  '2.0.0.1': studentAvatarMigration,
  '2.1.0': removeProfileActiveSince,
  '2.3.0': mprTabLastViewedMigration,
  '2.10.0': classesInfoVisitedMigration,
  '3.0.0': chatMigrations,
  '3.0.4.v2': hwHepMigration,
};

/**
 * Earlier releases stored the children as they came: null for nothing, and whatever else the service sent. Throws where
 * none of it is a child: the family would be asked to add its first one.
 */
const checkStudents: Migration = (stored) =>
  change(stored, 'auth', ({ loggedIn, students }) => {
    const accepted = list(student)(students);
    const isLost = accepted === UNFIT || (accepted.length === 0 && accepted !== students);
    if (loggedIn && isLost) throw new Error('A family without its children');
    return { students: isLost ? [] : accepted };
  });

const checkAnswers: Migration = (stored) =>
  change(stored, 'app', (app) => ({ practiceAnswers: maybe(list(practiceAnswers))(app.practiceAnswers) }));

const checkChats: Migration = ({ chats, ...stored }) => (chats ? { ...stored, chats: readChats(chats) } : stored);

/** Brings a state that any release has stored to today's shape. A state without a version counts as -1. */
export function migrate(stored: Slices, version: number): Slices {
  // Before the first release that counted stands version 0, so a release's place in this list is its version.
  const steps = ['', ...RELEASES].slice(version + 1);
  const migrated = steps.reduce((state, release) => (MIGRATIONS[release] ?? clearAccessToken)(state), stored);
  return checkChats(checkAnswers(checkStudents(migrated)));
}
