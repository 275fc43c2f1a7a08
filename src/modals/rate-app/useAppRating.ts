import { useAfterLeave } from '../../hooks/useAfterLeave';
import { useResourceList } from '../../hooks/useResource';
import { RATE_APP_BSHEET } from '../../routes';
import { useAppStore } from '../../store/hooks';
import { askForRating, type Prompt, queryOf } from './askForRating';

/** The screen is gone by then. */
const DELAY = 300;

/** Fetches whether and how to ask for a rating; asks after the screen has left, if it is `enabled`. */
export function useAppRating(prompt: Prompt, enabled: boolean) {
  const store = useAppStore();
  useResourceList('appRating', queryOf(prompt), { reads: 'once' });
  useAfterLeave((open) => {
    const { promptLocation } = prompt;
    if (enabled) void askForRating(store, prompt, () => open(RATE_APP_BSHEET, { promptLocation }));
  }, DELAY);
}
