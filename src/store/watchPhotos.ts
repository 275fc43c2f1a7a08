import { photos } from '../device/photos';
import type { AppStore } from './createStore';

/**
 * What pickers have left goes when a family signs out, and at each start: a form may have been left, or the app have ended.
 * Photos that its chats have yet to send stay.
 */
export function watchPhotos({ getState, subscribe }: AppStore) {
  let wasHere = getState().auth.loggedIn;
  subscribe(() => {
    const { auth, chats } = getState();
    if (auth.loggedIn === wasHere) return;
    wasHere = auth.loggedIn;
    const rows = Object.values(chats).flatMap((chat) => chat?.messages ?? []);
    const waiting = rows.flatMap(({ message, instead }) => [message.file?.uri, instead?.message.file?.uri]);
    photos.forgetAllBut(waiting.filter((uri) => uri !== undefined));
  });
}
