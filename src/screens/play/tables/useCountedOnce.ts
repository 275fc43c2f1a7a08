import { useRef } from 'react';
import type { Id } from '../../../constants/records';
import type { Ask } from '../../../store/requests/request';
import { unlessThere } from '../../../store/requests/unlessThere';
import { around } from '../../../store/requests/writes';
import { getAll } from '../../../store/resources/feeds';
import { post, type TablesGameResult } from '../../../store/resources/games';
import type { TableStats } from '../../../store/resources/records/practice';
import type { OfKind } from '../tab/playCards';
import { isSameLevel, type TablesAttempt } from './summary';

/** By the figures that the feed last brought, those after the last game that was stored since: the feed may not be readable. */
const newer = new WeakMap<TableStats, TableStats>();
export const afterLastGame = (read: TableStats) => newer.get(read) ?? read;

/** A play-through, from its first try until it is stored. */
type Tried = {
  text: string;
  /** What the service knew before it went out. */
  before: TableStats;
  isSent: boolean;
};

type Heard = {
  /** It really goes out: where looking fails, it doesn't. */
  onSent: () => void;
  /** Also when the child has left the game. */
  onStored: (stats?: TableStats) => void;
};

const postTelling = ({ onSent, onStored }: Heard): typeof post =>
  around(post, (request) => async (dispatch, getState, context, ask = (send) => send()) => {
    const telling: Ask = (send) =>
      ask(() => {
        onSent();
        return send();
      });
    const record = await request(dispatch, getState, context, telling);
    if (record?.isProcessed) onStored(record.data?.table_stats);
    return record;
  });

/** The answer that was lost. */
function resultOf({ table_of, limit, modes = [] }: TablesAttempt, table_stats: TableStats): TablesGameResult {
  const has = (letter: string) => modes.some(({ mode }) => mode === letter);
  return { table_of, limit, forwardMode: has('F'), reverseMode: has('R'), dodgeMode: has('D'), table_stats };
}

/**
 * Gives what a play-through is sent with, so that it counts and is paid once, however many tries it takes: where an earlier
 * one may have arrived, the feed tells whether its table has changed since.
 */
export function useCountedOnce(studentId: Id) {
  const last = useRef<Tried>(undefined);
  return (attempt: TablesAttempt, read: TableStats): typeof post => {
    const text = JSON.stringify(attempt);
    if (last.current?.text !== text) last.current = { text, before: afterLastGame(read), isSent: false };
    const tried = last.current;
    const send = postTelling({
      onSent() {
        tried.isSent = true;
      },
      onStored(stats) {
        // The same may be played again, on purpose.
        last.current = undefined;
        if (stats) newer.set(read, stats);
      },
    });
    return unlessThere(send, getAll({ studentId }), (feed) => {
      const card = feed.find((item): item is OfKind<'PS_TABLE'> => item.card_type === 'PS_TABLE');
      if (!card) return undefined;
      const { table_stats: now } = card.data;
      const index = attempt.table_of - 1;
      if (tried.isSent && !isSameLevel(tried.before[index], now[index])) return resultOf(attempt, now);
      // What another game has changed is not this one's doing.
      tried.before = now;
      return undefined;
    });
  };
}
