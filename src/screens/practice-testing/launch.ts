/** All questions that there are. */
export const QUESTION_COUNT = 10_000;
export const TIME_ALLOTTED = 10_000;

/** From that position on, counted from 1; a position that doesn't exist plays them all. */
export function chooseQuestions<T>(questions: readonly T[], offset = 1): readonly T[] {
  const start = questions.length >= offset ? offset - 1 : 0;
  return start > 0 ? questions.slice(start) : questions;
}
