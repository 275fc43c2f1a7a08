import type { UnknownAction } from 'redux';
import { uuid1 } from '../../device/random';

export const CATEGORIES = { NO_INTERNET: 'NO_INTERNET', LOG: 'LOG' } as const;

export const ACTIONS = { SHOW: 'SHOW_SNACK', RESET: 'RESET_SNACK' } as const;

export type Snack = {
  /** New for each showing. */
  id: string;
  type: 'success' | 'error';
  message: string;
  category: keyof typeof CATEGORIES;
  /** How long it stays, in milliseconds. */
  duration: number;
  /** Offers "DISMISS". */
  manualDismissal: boolean;
};

export const show = (payload: Partial<Snack> & Pick<Snack, 'message'>) => ({
  type: ACTIONS.SHOW,
  payload: { id: uuid1(), ...payload },
});
/** What became of a request: by its code, as the store may count the line as down until it hears of the answer itself. */
export const showFailure = (message: string, code = -1) => ({
  ...show({ type: 'error', message }),
  isUnanswered: code === -1,
});
export const reset = () => ({ type: ACTIONS.RESET });

export function snackReducer(state: Snack | null = null, action: UnknownAction): Snack | null {
  if (action.type === ACTIONS.RESET) return null;
  if (action.type !== ACTIONS.SHOW) return state;
  const { payload, isUnanswered } = action as ReturnType<typeof show> & { isUnanswered?: boolean };
  // That there is no connection says more than that a request has failed.
  if (state?.category === CATEGORIES.NO_INTERNET && isUnanswered) return state;
  const defaults = { type: 'success', category: CATEGORIES.LOG, duration: 3000, manualDismissal: false } as const;
  return { ...defaults, ...payload };
}
