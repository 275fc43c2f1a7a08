import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useResourceList } from '../../hooks/useResource';
import { useSameHandler } from '../../hooks/useSameHandler';
import { RATE_APP_BSHEET } from '../../routes';
import { useAppStore } from '../../store/hooks';
import { askForRating, type Prompt, queryOf } from './askForRating';

/** Fetches what the service has decided; the function it gives acts on that, also when the screen has gone. */
export function useAppRating(prompt: Prompt) {
  const store = useAppStore();
  useResourceList('appRating', queryOf(prompt), { reads: 'once' });
  // The screen's own navigation ends with it; that of the stack around it goes on.
  const around = useNavigation<NavigationProp<ParamListBase>>().getParent();
  return useSameHandler(() => {
    const { promptLocation } = prompt;
    void askForRating(store, prompt, () => around?.navigate(RATE_APP_BSHEET.ROUTE, { promptLocation }));
  });
}
