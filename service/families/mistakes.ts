import { type Question, questionsOf } from './questions.ts';
import { type Answer, isRight } from './results.ts';

type Task = Parameters<typeof questionsOf>[0] & {
  total_questions_attempted: number;
  total_correct_answers: number;
  responses?: unknown;
};

/** Some wrong answer, where nobody knows what was given. */
const wrongOne = ({ answer, options = [] }: Question): unknown => {
  if (typeof answer === 'string') return String(Number(answer) - 10);
  const right = [answer].flat();
  const other = options.findIndex((_, place) => !right.includes(place));
  return Array.isArray(answer) ? [other] : other;
};

/** The questions that a child got wrong, as many as its summary counts, with what it had said. */
export function mistakesOf(task: Task) {
  const questions = questionsOf(task);
  const answers = Array.isArray(task.responses) ? (task.responses as Answer[]) : [];
  const wrong = questions.flatMap((question) => {
    const said = answers.find(({ question_id }) => question_id === question.id);
    return said && !isRight(question, said.response) ? { ...question, given: said.response } : [];
  });
  const count = task.total_questions_attempted - task.total_correct_answers;
  const others = questions.filter(({ id }) => !answers.some(({ question_id }) => question_id === id));
  return [...wrong, ...others.map((question) => ({ ...question, given: wrongOne(question) }))].slice(0, count);
}
