/**
 * What others may hear of an address. Queries hold what people have typed, and keys. At the messaging service paths do, too:
 * behind its own keys they name chats, photos and the phone's push token, and some hold a whole message.
 */
export const bareAddress = (url: string) => url.replace(/[?#].*/, '').replace(/\/(pub|sub)-c-.*/, '/…');
