import type { Session } from './middleware';
import type { Entry } from './reducer';

/**
 * Reads of the same record can overtake each other, as when the first one hangs and the screen is opened anew. Gives what
 * tells, at the answer, whether a newer read has the last word, and whether one is still to come.
 */
export function takeTurn(session: Session, type: string, { id, query }: Entry) {
  session.turns ??= new Map();
  const name = [type, id, query].join(' ');
  const turns = session.turns.get(name) ?? { asked: 0, answered: 0 };
  session.turns.set(name, turns);
  turns.asked += 1;
  const own = turns.asked;
  return {
    isOvertaken(isFailure: boolean) {
      if (isFailure) return own < turns.asked;
      if (own < turns.answered) return true;
      turns.answered = own;
      return false;
    },
    isLast: () => own === turns.asked,
  };
}
