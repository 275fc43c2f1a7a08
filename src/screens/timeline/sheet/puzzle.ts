import { uuid1 } from '../../../device/random';

type Puzzle = {
  signedRequest: unknown;
  learnosityActivityRef: string;
  name: string;
  widgets: readonly { data: object }[];
};

/** What the question player starts with. It knows a question by its `response_id`, so each gets a new one every time. */
export const getInitialization = ({ widgets, ...puzzle }: Puzzle): string =>
  JSON.stringify({
    ...puzzle,
    questions: widgets.map(({ data }) => ({ ...data, response_id: uuid1() })),
    messageId: 'INITIALIZE',
  });

const SMALLEST = 100;

/** How high the page says it is; nothing for all else it says. */
export function readHeight(message: string): number | undefined {
  try {
    const { messageId, height } = JSON.parse(message) ?? {};
    return messageId === 'HEIGHT_CHANGED' && Number.isFinite(height) && height > SMALLEST ? height : undefined;
  } catch {
    return undefined;
  }
}

const RESULTS = new Map([
  ['NO_JUSTIFY', 'Solved without Valid Justification'],
  ['COMPLETED', 'Solved with Valid Justification'],
  ['SKIPPED', 'Skipped'],
]);
export const getResult = (lastAttemptState = '') => RESULTS.get(lastAttemptState);
