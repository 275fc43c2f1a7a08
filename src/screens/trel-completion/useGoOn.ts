import { closeRoute, useOpenRoute } from '../../hooks/openRoute';
import { TREL_WORKSHEET_MODAL } from '../../routes';
import type { CompletionParams } from '../../routes/params';
import type { Navigation } from '../../routes/props';
import { getRouteForCompletedEntities } from './completedEntities';

type Card = {
  navigation: Navigation;
  route: { key: string; params: CompletionParams };
  closeModal: (after?: () => void) => void;
};

/** From one celebration to the next; the last one takes the worksheet along. */
export function useGoOn({ navigation, route, closeModal }: Card) {
  const open = useOpenRoute();
  const { sheetData, completedEntities } = route.params;
  return () =>
    closeModal(() => {
      // Its own route first: two blocks in a row are two cards.
      closeRoute(navigation, route.key);
      const { routeName, entity, remainingEntities } = getRouteForCompletedEntities(completedEntities);
      if (routeName) {
        open(routeName, { sheetData, currentEntity: entity, completedEntities: remainingEntities });
        return;
      }
      const worksheet = navigation.getState().routes.findLast(({ name }) => name === TREL_WORKSHEET_MODAL.ROUTE);
      if (worksheet) closeRoute(navigation, worksheet.key);
    });
}
