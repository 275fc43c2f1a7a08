/*
 * Reads a student's feed as a list of cards told apart by `card_type`, and patches a demo request
 * to the same path. The answer passes through `feed`, which looks at the status code before the
 * cards are checked.
 */
import type { Id } from '../../constants/records';
import { type Accepted, anything, id, list, must, number, oneOf, record, type Shape } from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';
import { afterAwaited } from '../requests/awaited';
import { practiceTask, tableStats } from './records/practice';

export const ACTIONS = actionTypes('FEEDS', ['GET_ALL', 'PATCH', 'INVALIDATE_LIST']);

const practiceSession = record({ id, max_coins_per_task: number, tasks: must(list(practiceTask)) });
export type PracticeSession = Accepted<typeof practiceSession>;

/** Kinds that this app doesn't know are left out. */
const feedItem = oneOf('card_type', {
  PS_SESSION: record({ data: must(practiceSession) }),
  PS_SESSION_DETAIL: record({ data: record({ id, session_score: number }) }),
  PS_TABLE: record({ data: must(record({ table_stats: must(tableStats) })) }),
  PS_DOB_UPDATE: record({}),
});
export type FeedItem = Accepted<typeof feedItem>;

/**
 * Under this status a body that isn't an array becomes an empty list. An array is still checked by
 * `cards`, and so is each body under another status: 200 with an object isn't turned into an empty
 * feed here.
 */
const PREPARING = 206;
const cards = list(feedItem);

/** While the day's practice is being prepared, there may be no list yet. */
const feed: Shape<FeedItem[]> = (answer, code) => (code === PREPARING && !Array.isArray(answer) ? [] : cards(answer));

type DemoRequest = { action: string; source: string; appsflyer_id?: string; mob_device_platform?: string };

export const getAll = afterAwaited(
  api.getAll(({ studentId }: { studentId: Id }) => main`/students/${studentId}/feed/`, ACTIONS, feed),
);
/**
 * The feed isn't marked stale by this write, as its row in `OUTDATES` is empty.
 */
export const patch = api.patch(
  (studentId, _body: DemoRequest) => main`/students/${studentId}/feed/`,
  ACTIONS,
  anything,
);

/**
 * Takes no student id, so the action can't single out one child's feed.
 */
export const invalidateList = () => ({ type: ACTIONS.INVALIDATE_LIST });
