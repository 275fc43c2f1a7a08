import { photos } from '../device/photos';
import type { AppStore } from './createStore';

/** What pickers have left of a family goes when it signs out, but not photos that its chats have yet to send. */
export function watchPhotos({ getState, subscribe }: AppStore) {
  let wasHere = getState().auth.loggedIn;
  subscribe(() => {
    const { auth, chats } = getState();
    const hasLeft = wasHere && !auth.loggedIn;
    wasHere = auth.loggedIn;
    if (!hasLeft) return;
    const rows = Object.values(chats).flatMap((chat) => chat?.messages ?? []);
    const waiting = rows.flatMap(({ message, instead }) => [message.file?.uri, instead?.message.file?.uri]);
    photos.forgetAllBut(waiting.filter((uri) => uri !== undefined));
  });
}
