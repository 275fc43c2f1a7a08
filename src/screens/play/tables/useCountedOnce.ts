import { useRef } from 'react';
import type { Id } from '../../../constants/records';
import { unlessThere } from '../../../store/requests/unlessThere';
import { around } from '../../../store/requests/writes';
import { getAll } from '../../../store/resources/feeds';
import { post } from '../../../store/resources/games';
import type { TableStats } from '../../../store/resources/records/practice';
import type { OfKind } from '../tab/playCards';
import { isSameLevel, type TablesAttempt } from './summary';

type Tried = {
  text: string;
  /** What the app knew when the attempt was handed over: an answer brings others. */
  stats: TableStats;
  /** What the service knew before the attempt went out. */
  before: TableStats;
  isSent: boolean;
};

/**
 * Gives what a play-through is sent with, so that it counts and is paid once, however many tries it takes: where an earlier
 * one may have arrived, the feed tells whether its table has changed since.
 */
export function useCountedOnce(studentId: Id) {
  const last = useRef<Tried>(undefined);
  return (attempt: TablesAttempt, stats: TableStats): typeof post => {
    const text = JSON.stringify(attempt);
    if (last.current?.text !== text || last.current.stats !== stats)
      last.current = { text, stats, before: stats, isSent: false };
    const tried = last.current;

    const noted = around(
      post,
      (request) =>
        (dispatch, getState, context, ask = (send) => send()) =>
          request(dispatch, getState, context, (send) =>
            ask(() => {
              tried.isSent = true;
              return send();
            }),
          ),
    );
    return unlessThere(noted, getAll({ studentId }), (feed) => {
      const card = feed.find((item): item is OfKind<'PS_TABLE'> => item.card_type === 'PS_TABLE');
      if (!card) return undefined;
      const { table_stats } = card.data;
      const { table_of, limit, modes = [] } = attempt;
      const has = (letter: string) => modes.some(({ mode }) => mode === letter);
      if (tried.isSent && !isSameLevel(tried.before[table_of - 1], table_stats[table_of - 1]))
        return { table_of, limit, forwardMode: has('F'), reverseMode: has('R'), dodgeMode: has('D'), table_stats };
      // What another game has changed is not this one's doing.
      tried.before = table_stats;
      return undefined;
    });
  };
}
