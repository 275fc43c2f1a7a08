import { type ComponentType, lazy } from 'react';
import type { RouteRecord } from '../../routes/define';
import { insist } from '../../utils/insist';

type Later = typeof import('./screens');
// biome-ignore lint/suspicious/noExplicitAny: each screen has props of its own, which the navigator gives.
type Screen = ComponentType<any>;

let here: Later | undefined;

/** Everything but the onboarding lies in one file; it is fetched once the first screen, or the splash, stands. */
export const fetchScreens = () =>
  import('./screens').then((file) => {
    here = file;
    return file;
  });

const made = new Map<string, Screen>();

/** React.lazy alone blinks for 300 ms at each first opening, also when the code is here: give it the screen at once. */
export function laterScreen(route: RouteRecord): Screen {
  const known = made.get(route.ROUTE);
  if (known) return known;
  const pick = (file: Later) => ({ default: file.screenOf(route) });
  const load = () =>
    here
      ? // biome-ignore lint/suspicious/noThenProperty: React takes it for a promise that has come true already.
        { then: (done: (picked: { default: Screen }) => void) => done(pick(here as Later)) }
      : insist(fetchScreens).then(pick);
  const screen = lazy(load as () => Promise<{ default: Screen }>);
  made.set(route.ROUTE, screen);
  return screen;
}

/** Follows the chats: nobody needs it before the first screen. */
export const ChatLine = lazy(() => insist(fetchScreens).then((file) => ({ default: file.ChatLine })));
