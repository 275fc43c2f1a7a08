/*
 * Puts the messaging routes together and answers the live part itself: publishing, listening,
 * presence, push channels and unread counts. The hub holds all state; handlers turn path and query
 * into its calls and its results into the short keys that the client reads. A listener first gets
 * a token, then asks again and again with the last token it was given, and each such call waits in
 * the hub until there is news or `PATIENCE` runs out.
 */
import { type Call, outside, type Query } from '../core/endpoint.ts';
import { channelData } from './channels.ts';
import { files } from './files.ts';
import { history } from './history.ts';
import { isNewer } from './hub.ts';

/** A listener is answered after this time, even if nothing has happened. */
const PATIENCE = 280_000;

const text = (value: Query[string] | undefined) => (value === undefined ? '' : String(value));
/**
 * Splitting an empty text gives one empty name; the filter drops it, so no names means an empty
 * list.
 */
const list = (names = '') => names.split(',').filter(Boolean);
const parsed = (json: Query[string] | undefined) => (json === undefined ? undefined : JSON.parse(String(json)));

/**
 * One handler for both routes: GET carries the message as JSON in the path, POST as the body.
 */
const publish = ({ memory, params, query, body }: Call) => {
  const message = {
    channel: params.channel ?? '',
    uuid: text(query.uuid),
    content: params.json === undefined ? body : JSON.parse(params.json),
    meta: parsed(query.meta),
    customType: query.custom_message_type && text(query.custom_message_type),
  };
  return [1, 'Sent', memory.hub.publish(message, query.store !== '0')];
};

const subscribe = async ({ memory: { hub }, params, query, closed }: Call) => {
  const channels = list(params.channels);
  const isFirst = !query.tt || query.tt === '0';
  // The token is taken before `mark`, so the join told by `mark` is newer than it and comes with
  // the listener's next call.
  const from = isFirst ? hub.token() : text(query.tt);
  hub.mark(text(query.uuid), channels, true);
  // A first call is answered at once, without events; it only fetches the token to go on from.
  const events = isFirst ? [] : await hub.since(from, channels, PATIENCE, closed);
  const messages = events.map(({ channel, token, kind, content, customType, uuid: i }) => ({
    a: '1',
    f: 0,
    i,
    p: { t: token, r: 1 },
    k: params.sub,
    c: channel,
    d: content,
    ...(kind && { e: kind }),
    ...(customType && { cmt: customType }),
  }));
  // With no events the old token goes back, so the next call starts from the same moment and
  // misses nothing.
  return { t: { t: events.at(-1)?.token ?? from, r: 1 }, m: messages };
};

const presence =
  (isHere: boolean) =>
  ({ memory, params, query }: Call) => {
    memory.hub.mark(text(query.uuid), list(params.channels), isHere);
    return { status: 200, message: 'OK', service: 'Presence' };
  };

const hereNow = ({ memory, params }: Call) => {
  const uuids = [...(memory.hub.present.get(params.channel ?? '') ?? [])];
  return { status: 200, message: 'OK', service: 'Presence', occupancy: uuids.length, uuids };
};

const registerPush = ({ memory, params, query }: Call) => {
  const { devices } = memory.hub;
  const held = devices.get(params.device ?? '') ?? new Set<string>();
  devices.set(params.device ?? '', held);
  // With neither `add` nor `remove` the same route lists the device's channels.
  if (!query.add && !query.remove) return [...held];
  for (const channel of list(text(query.add))) held.add(channel);
  // Removing comes second: a channel named in both lists ends up removed.
  for (const channel of list(text(query.remove))) held.delete(channel);
  return [1, 'Modified Channels'];
};

const forgetDevice = ({ memory, params }: Call) => {
  memory.hub.devices.delete(params.device ?? '');
  return [1, 'Removed Device'];
};

const counts = ({ memory, params, query }: Call) => {
  const since = list(text(query.channelsTimetoken ?? query.timetoken));
  const channels = list(params.channels).map((channel, i) => {
    // Tokens belong to channels by position. If there are fewer tokens, the first stands for the
    // rest, and without one everything counts. A message with exactly this token is not counted:
    // of four messages, the token of the second leaves 2.
    const from = since[i] ?? since[0] ?? '0';
    return [channel, memory.hub.messages.filter((one) => one.channel === channel && isNewer(one.token, from)).length];
  });
  return { status: 200, error: false, error_message: '', channels: Object.fromEntries(channels) };
};

/** The chat's messaging service, as its client knows it. */
export const messaging = [
  ...outside({
    'GET /time/0': ({ memory }) => [memory.hub.token()],
    'GET /v2/subscribe/{sub}/{channels}/0': subscribe,
    'GET /publish/{pub}/{sub}/0/{channel}/0/{json}': publish,
    'POST /publish/{pub}/{sub}/0/{channel}/0': publish,
    'GET /v2/presence/sub-key/{sub}/channel/{channels}/heartbeat': presence(true),
    'GET /v2/presence/sub-key/{sub}/channel/{channels}/leave': presence(false),
    'GET /v2/presence/sub-key/{sub}/channel/{channel}': hereNow,
    'GET /v3/history/sub-key/{sub}/message-counts/{channels}': counts,
    'GET /v1/push/sub-key/{sub}/devices/{device}': registerPush,
    'GET /v1/push/sub-key/{sub}/devices/{device}/remove': forgetDevice,
    'GET /v2/push/sub-key/{sub}/devices-apns2/{device}': registerPush,
    'GET /v2/push/sub-key/{sub}/devices-apns2/{device}/remove': forgetDevice,
  }),
  ...history,
  ...channelData,
  ...files,
];
