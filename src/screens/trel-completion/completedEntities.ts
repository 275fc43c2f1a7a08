/*
 * Finds the modal for the next completed entity and returns it with the rest of the queue, which
 * useGoOn passes on to that modal.
 */
import { TREL_BLOCK_COMPLETED_MODAL, TREL_CHAPTER_COMPLETED_MODAL, TREL_GOAL_COMPLETED_MODAL } from '../../routes';
import type { RouteName } from '../../routes/define';
import type { CompletionParams } from '../../routes/params';
import type { CompletedEntity } from '../../store/resources/trelWorksheetAttempts';

const ROUTES: Record<string, RouteName<CompletionParams>> = {
  MASTERY: TREL_GOAL_COMPLETED_MODAL.ROUTE,
  BLOCK: TREL_BLOCK_COMPLETED_MODAL.ROUTE,
  CHAPTER: TREL_CHAPTER_COMPLETED_MODAL.ROUTE,
};

/**
 * Either all three fields are there or none, so a check of routeName narrows the other two as
 * well.
 */
type Next =
  | { routeName: RouteName<CompletionParams>; entity: CompletedEntity; remainingEntities: CompletedEntity[] }
  | { routeName?: undefined; entity?: undefined; remainingEntities?: undefined };

/** The next celebration. What has none is passed over. */
export function getRouteForCompletedEntities(entities: readonly CompletedEntity[] = []): Next {
  // Own keys only, or a card_type such as constructor would match an inherited one. Without a
  // match the place is -1, the entity is undefined and the result is empty.
  const place = entities.findIndex(({ card_type }) => Object.hasOwn(ROUTES, card_type));
  const entity = entities[place];
  const routeName = entity && ROUTES[entity.card_type];
  return entity && routeName ? { routeName, entity, remainingEntities: entities.slice(place + 1) } : {};
}
