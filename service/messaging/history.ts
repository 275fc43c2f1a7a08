/*
 * Serves what was said before, and the actions put on messages, all from the hub's one `messages`
 * array. Both forms of history cut their page with `pageOf` and differ only in how they dress it.
 * Actions live inside their message, so adding or removing one first finds the message by channel
 * and token, changes it, and then tells the channel. Deleting a chat's messages is told to nobody.
 */
import { Answer } from '../core/answers.ts';
import { type Call, outside } from '../core/endpoint.ts';
import type { Hub } from './hub.ts';
import { type Action, KINDS, type Message } from './types.ts';

const PAGE = 100;
/** Pages with what was done to the messages are shorter. */
const PAGE_WITH_ACTIONS = 25;

/** The newest of those older than `start` and not older than `end`, in their order. */
const pageOf = (hub: Hub, channel: string, { query }: Pick<Call, 'query'>, longest: number) => {
  // `max` goes before `count`, and neither can exceed `longest`, which is also the length when
  // both are left out.
  const { start, end, max, count } = query;
  // Tokens are compared as BigInt, since they have more digits than a number keeps exactly. The
  // array runs from old to new, so a negative slice takes the newest. With messages 1 to 4 and a
  // count of 2, the page is 3 and 4; with `start` at the token of 3 it is 1 and 2.
  return hub.messages
    .filter((one) => one.channel === channel)
    .filter(({ token }) => !start || BigInt(token) < BigInt(String(start)))
    .filter(({ token }) => !end || BigInt(token) >= BigInt(String(end)))
    .slice(-Math.min(Number(max ?? count ?? longest), longest));
};

/** By type and value: who did it, and when. */
const grouped = (actions: Action[]) => {
  // One receipt by t-7 gives `{ receipt: { read: [{ uuid: 't-7', actionTimetoken }] } }`; a second
  // reader joins the same inner list.
  const groups: Record<string, Record<string, object[]>> = {};
  for (const { type, value, uuid, actionTimetoken } of actions) {
    groups[type] ??= {};
    groups[type][value] ??= [];
    groups[type][value].push({ uuid, actionTimetoken });
  }
  return groups;
};

/**
 * A condition that fails spreads nothing, so optional keys are absent rather than empty. Only
 * `message_type` is there in any case, as null for a plain message.
 */
const entryOf = ({ content, token, uuid, kind, meta, actions, customType }: Message, withActions: boolean) => ({
  message: content,
  timetoken: token,
  uuid,
  message_type: kind ?? null,
  ...(customType && { custom_message_type: customType }),
  ...(meta !== undefined && { meta }),
  ...(withActions && actions.length && { actions: grouped(actions) }),
});

/**
 * The flag is fixed when the route is set up. It decides both the page length and whether entries
 * carry their actions. Several channels come in one name, parted by commas, and each gets its own
 * page.
 */
const fetchMessages = (withActions: boolean) => (call: Call) => {
  const names = (call.params.channels ?? '').split(',');
  const pages = names.map((name) => {
    const page = pageOf(call.memory.hub, name, call, withActions ? PAGE_WITH_ACTIONS : PAGE);
    return [name, page.map((message) => entryOf(message, withActions))] as const;
  });
  // A channel without messages on its page has no key at all in the answer.
  const channels = Object.fromEntries(pages.filter(([, page]) => page.length));
  return { status: 200, error: false, error_message: '', channels };
};

const olderHistory = (call: Call) => {
  const page = pageOf(call.memory.hub, call.params.channel ?? '', call, PAGE);
  const messages = page.map(({ content, token }) => ({ message: content, timetoken: token }));
  // After the messages come the tokens of the oldest and the newest of them, or '0' twice for an
  // empty page.
  return [messages, page[0]?.token ?? '0', page.at(-1)?.token ?? '0'];
};

const deleteMessages = ({ memory: { hub }, params }: Call) => {
  const kept = hub.messages.filter((one) => one.channel !== params.channel);
  // The hub's field is readonly, so the array keeps its identity and is refilled in place.
  hub.messages.splice(0, hub.messages.length, ...kept);
  return { status: 200, error: false, error_message: '' };
};

const missing = (what: string) => new Answer(404, { status: 404, error: { message: `${what} not found` } });

const messageOf = ({ memory, params }: Call) =>
  memory.hub.messages.find((one) => one.channel === params.channel && one.token === params.token);

const tellAction = ({ memory, params }: Call, event: 'added' | 'removed', data: Action) =>
  memory.hub.tell({
    channel: params.channel ?? '',
    uuid: data.uuid,
    kind: KINDS.ACTION,
    content: { source: 'actions', version: '1.0', event, data },
  });

const addAction = (call: Call<{ type: string; value: string }>) => {
  const message = messageOf(call);
  if (!message) return missing('Message');
  const { type, value } = call.body;
  const uuid = String(call.query.uuid);
  // One person can add the same type and value to a message once; somebody else can still add it.
  if (message.actions.some((one) => one.type === type && one.value === value && one.uuid === uuid))
    return new Answer(409, { status: 409, error: { message: 'Already added' } });
  // The action gets a token of its own, and `removeAction` finds it by that.
  const data = { type, value, uuid, messageTimetoken: message.token, actionTimetoken: call.memory.hub.token() };
  message.actions.push(data);
  tellAction(call, 'added', data);
  return { status: 200, data };
};

const removeAction = (call: Call) => {
  const message = messageOf(call);
  const action = message?.actions.find((one) => one.actionTimetoken === call.params.action);
  if (!message || !action) return missing('Action');
  message.actions = message.actions.filter((one) => one !== action);
  tellAction(call, 'removed', action);
  return { status: 200, data: {} };
};

const listActions = ({ memory, params }: Call) => ({
  status: 200,
  data: memory.hub.messages.filter((one) => one.channel === params.channel).flatMap(({ actions }) => actions),
});

export const history = outside({
  'GET /v3/history/sub-key/{sub}/channel/{channels}': fetchMessages(false),
  'GET /v3/history-with-actions/sub-key/{sub}/channel/{channels}': fetchMessages(true),
  'DELETE /v3/history/sub-key/{sub}/channel/{channel}': deleteMessages,
  'GET /v2/history/sub-key/{sub}/channel/{channel}': olderHistory,
  'GET /v1/message-actions/{sub}/channel/{channel}': listActions,
  'POST /v1/message-actions/{sub}/channel/{channel}/message/{token}': addAction,
  'DELETE /v1/message-actions/{sub}/channel/{channel}/message/{token}/action/{action}': removeAction,
});
