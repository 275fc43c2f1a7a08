/*
 * Compares the chat that a link leads to with the current screen of the main stack, by route and
 * by teacher.
 */
import type { NavigationState } from '@react-navigation/native';
import { CHAT_WITH_TEACHER_SCREEN, MAIN_STACK } from '../../routes';
import type { RootState } from '../../store/rootReducer';
import { sameId } from '../../utils/sameId';
import { findTarget } from '../links/target';

/** Whether this link leads to the chat that is open: sheets may lie above it. */
export function isOpenChat(link: string, auth: RootState['auth'], root?: NavigationState) {
  const target = findTarget(link, auth);
  // Sheets are routes of the root, so the stack is looked up by name. Without its state there is
  // no screen to compare, and the answer is false.
  const main = root?.routes.findLast(({ name }) => name === MAIN_STACK.ROUTE)?.state;
  const { name, params } = main?.routes[main.index ?? 0] ?? {};
  return (
    target?.route === CHAT_WITH_TEACHER_SCREEN &&
    name === target.route.ROUTE &&
    sameId((params as { teacherId?: string })?.teacherId, (target.params as { teacherId?: string }).teacherId)
  );
}
