import type { SignedInState } from './api';
import type { Request } from './request';

/** Where the line is bad, what was known before is better than nothing. */
const PATIENCE = 3000;

/** Reads what practice answers change only after those on their way: a day whose last planet is brought now isn't lost. */
export const afterAnswers =
  <Args extends unknown[], T>(read: (...args: Args) => Request<T, SignedInState>) =>
  (...args: Args): Request<T, SignedInState> =>
  (dispatch, getState, context) =>
    read(...args)(dispatch, getState, context, async (post) => {
      const answers = [...(context.session.answers?.values() ?? [])];
      if (answers.length > 0)
        await Promise.race([Promise.all(answers), new Promise((passed) => setTimeout(passed, PATIENCE))]);
      return post();
    });
