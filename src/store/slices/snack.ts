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
/**
 * For who hears of an answer before the store does, as those do who send a change themselves: the line may still count as
 * down then, but a refusal is no part of that.
 */
export const showFailure = (message: string, code = -1) =>
  show({ type: 'error', message, ...(code !== -1 && { category: CATEGORIES.LOG }) });
export const reset = () => ({ type: ACTIONS.RESET });

export function snackReducer(state: Snack | null = null, action: UnknownAction): Snack | null {
  if (action.type === ACTIONS.RESET) return null;
  if (action.type !== ACTIONS.SHOW) return state;
  const { payload } = action as ReturnType<typeof show>;
  // A failed request tells of itself, too: that there is no connection says more.
  if (state?.category === CATEGORIES.NO_INTERNET && payload.type === 'error' && !payload.category) return state;
  const defaults = { type: 'success', category: CATEGORIES.LOG, duration: 3000, manualDismissal: false } as const;
  return { ...defaults, ...payload };
}
