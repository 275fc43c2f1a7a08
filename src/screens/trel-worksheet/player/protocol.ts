/*
 * Defines the events that the app and the worksheet page exchange, and turns them into text and
 * back. On the way out, an event becomes a script that dispatches a DOM event, with its data as
 * escaped JSON. On the way in, a string is parsed, checked against the records below and matched
 * with the known names; what doesn't fit becomes null. The types are mostly derived from the
 * checkers, so a field is changed in one place for both.
 */
import {
  type Accepted,
  anything,
  every,
  flag,
  list,
  maybe,
  must,
  number,
  record,
  text,
  UNFIT,
} from '../../../utils/accept';

// What the app and the worksheet page tell each other.

const named = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Key in Name]: Key };

/** The page hears them as a DOM event of this name. */
export const APP_EVENT = 'TLAPP_EVENT';

export const RN_EVENTS = named(
  'INIT',
  'CHANGE_QUESTION',
  'SUBMIT_QUESTION',
  'ENABLE_QUESTION',
  'SCROLL_QUESTION',
  'SHOW_HINTS',
  'SUBMIT_SHEET',
);
export type AppEventName = keyof typeof RN_EVENTS;

/**
 * `readPageEvent` looks names up here, so an event that isn't listed is dropped before `pageAfter`
 * or the channel can see it.
 */
export const WV_EVENTS = named(
  'READY',
  'INITIALIZED',
  'FULLY_LOADED',
  'QUESTION_CHANGED',
  'QUESTION_SUBMITTED',
  'QUESTION_TOUCHED',
  'QUESTION_ENABLED',
  'QUESTION_READ',
  'QUESTION_SCROLLED',
  'HINTS_SHOWN',
  'SHEET_SUBMITTED',
  'SHEET_SUBMISSION_FAILED',
  'ITEM_CHANGED',
);
type PageEventName = keyof typeof WV_EVENTS;

/**
 * Padded to a fixed length, because the reader takes a fixed number of digits: 10 becomes 0A, not
 * A.
 */
const hex = (code: number, digits: number) => code.toString(16).toUpperCase().padStart(digits, '0');

/** As the page's `unescape` reads it: nothing that could end the text it stands in is left. */
export const escaped = (value: string) =>
  value.replace(/[^A-Za-z\d@*_+\-./]/g, (unit) => {
    // One UTF-16 unit at a time. An emoji arrives as two halves, each of which fits in four
    // digits, and `unescape` puts them side by side again.
    const code = unit.charCodeAt(0);
    return code < 256 ? `%${hex(code, 2)}` : `%u${hex(code, 4)}`;
  });

/**
 * Only the data is escaped; the name goes in as it is and has to be one of the listed events. The
 * page receives the data as text, which it has to unescape and then parse.
 */
export const getEventScript = (name: AppEventName, data: object = {}) =>
  `document.dispatchEvent(new CustomEvent('${APP_EVENT}', { detail: { name: '${name}', data: '${escaped(JSON.stringify(data))}' } })); true;`;

/**
 * `pageAfter` replaces this set as a whole: a button that an event leaves out isn't carried over
 * from the event before.
 */
const playerControls = record({
  checkButton: flag,
  checkButtonEnabled: flag,
  retryButton: flag,
  hintsButton: flag,
  hintsRemaining: number,
  scrollButton: flag,
  nextQuestionButton: flag,
  submitSheetButton: flag,
});
export type PlayerControls = Accepted<typeof playerControls>;

const question = record({ loaded: flag, completed: flag });
export type PlayerQuestion = Accepted<typeof question>;

/**
 * Both indexes and the list belong together, as `getPosition` needs all three. When the navigation
 * is refused, the page's last one stays in use.
 */
const playerNavigation = record({
  itemIndex: must(number),
  questionIndex: must(number),
  /** An item is a page of the sheet. */
  items: must(every(record({ completed: flag, questions: must(every(question)) }))),
});
export type PlayerNavigation = Accepted<typeof playerNavigation>;

const questionAttempt = record({
  isCorrect: flag,
  /** It may be tried again. */
  canAttempt: flag,
  attemptsCount: number,
  canRevealAnswer: flag,
});
export type QuestionAttempt = Accepted<typeof questionAttempt>;

const questionRecord = record({ response_id: must(text), metadata: record({ dynamic_content: anything }) });
/**
 * The checker doesn't look at these four, so they are typed as unknown. The app only hands them
 * on, in `getDynamicContentQuestions`.
 */
export type QuestionRecord = Accepted<typeof questionRecord> & {
  stimulus?: unknown;
  options?: unknown;
  validation?: unknown;
  template?: unknown;
};

/**
 * The answers themselves aren't read by the app: `submitPayload` passes the map on, with the two
 * counts beside it.
 */
const sheetAttemptData = record({
  questionsMap: must(record({})),
  attemptedQuestions: number,
  correctAnswers: number,
});
export type SheetAttemptData = Accepted<typeof sheetAttemptData>;

const pageData = record({
  questions: list(questionRecord),
  controls: playerControls,
  navigation: playerNavigation,
  attempt: questionAttempt,
  attemptData: sheetAttemptData,
  message: text,
});

export type PageEvent = { name: PageEventName; data: Accepted<typeof pageData> };

/**
 * A failed parse gives undefined, which JSON itself can't produce. The checkers then refuse it
 * like any other misfit, so no caller has to catch anything.
 */
const readJson = (said: string): unknown => {
  try {
    return JSON.parse(said);
  } catch {
    return undefined;
  }
};
const envelope = record({ name: must(text), data: maybe(pageData) });

/** Nothing for what isn't one of the page's events. */
export function readPageEvent(said: string): PageEvent | null {
  const event = envelope(readJson(said));
  // Asks for the list's own names only, since "constructor" would be found by inheritance.
  if (event === UNFIT || !Object.hasOwn(WV_EVENTS, event.name)) return null;
  // The data is always an object, so `pageAfter` can take it apart without a check.
  return { name: event.name as PageEventName, data: event.data ?? {} };
}

/** The server's request for the question player, which passes through unread. */
export function readSignedRequest(signed: unknown): object | null {
  // Takes the request as JSON text or as an object already parsed. Text that can't be parsed ends
  // as null, like anything else that is no record.
  const request = record({})(typeof signed === 'string' ? readJson(signed) : signed);
  return request === UNFIT ? null : request;
}
