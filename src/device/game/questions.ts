// The one place that knows the form in which the service sends questions and gets answers: nothing else reads them.

/** `answer`: the place of the right option, or of all right ones, or what belongs into the gap. */
export type Question = {
  id: string;
  text: string;
  options: string[];
  answer: number | number[] | string;
  /** Stands above the text, which is then a large one. */
  kind?: string;
};

export type Look = 'planets' | 'rockets' | 'cards';
export type Theme = 'sky' | 'terminal' | 'mountain' | 'plain-mountain' | 'field';

export type Play = {
  questions: Question[];
  seconds: number;
  look: Look;
  columns: number;
  theme: Theme;
  multiple: boolean;
};

const LOOKS: Record<string, { look: Look; columns: number }> = {
  clozetext: { look: 'cards', columns: 1 },
  spacepop: { look: 'planets', columns: 2 },
  rocket: { look: 'rockets', columns: 2 },
  'generic-mcq': { look: 'cards', columns: 2 },
  'mc-mcq': { look: 'cards', columns: 2 },
};

const isText = (value: unknown): value is string => typeof value === 'string';

export function readQuestion(given: unknown): Question {
  const { id, text, options = [], answer } = (given ?? {}) as Record<string, unknown>;
  const places = Array.isArray(answer) ? answer : [answer];
  const fits = isText(answer)
    ? answer !== ''
    : Array.isArray(options) && places.length > 0 && places.every((place) => isText(options[Number(place)]));
  if (!isText(text) || !Array.isArray(options) || !options.every(isText) || !fits)
    throw new Error(`A question that can't be read: ${JSON.stringify(given)}`);
  return { id: String(id), text, options, answer: answer as Question['answer'] };
}

/** Throws when there is nothing to play. */
export function readGame(game: string, params: Record<string, unknown>): Play {
  const known = LOOKS[game];
  if (!known) throw new Error(`There is no game "${game}"`);
  const { questions, timeAllotted, gameMode, theme = 'sky', multipleSelect = false } = params;
  if (!Array.isArray(questions) || questions.length === 0) throw new Error('There are no questions');
  return {
    ...known,
    ...(gameMode === '4x1' && { columns: 1 }),
    questions: questions.map(readQuestion),
    seconds: Number(timeAllotted) > 0 ? Number(timeAllotted) : 120,
    theme: theme as Theme,
    multiple: multipleSelect === true,
  };
}

/** What the child has given: a text for a gap, else the places of the options. */
export type Given = string | number[];

/** As the service gets it: one place where only one can be right. */
export const responseOf = ({ question, given }: { question: Question; given: Given }, { multiple }: Play) => ({
  question_id: question.id,
  response: Array.isArray(given) && !multiple ? (given[0] ?? -1) : given,
});

/** As a review brings it back. */
export const readGiven = (value: unknown): Given =>
  typeof value === 'string' ? value : ([value].flat().map(Number) as number[]);

export const isRight = ({ answer }: Question, given: Given): boolean => {
  if (isText(answer)) return given === answer;
  const right = Array.isArray(answer) ? answer : [answer];
  return Array.isArray(given) && given.length === right.length && right.every((place) => given.includes(place));
};

export const solutionOf = ({ answer, options }: Question): string =>
  isText(answer)
    ? answer
    : [answer]
        .flat()
        .map((place) => options[place])
        .join(', ');
