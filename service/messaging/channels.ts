/*
 * Answers the channel metadata calls from the hub's `channels` map: list, read, merge and delete.
 * Each handler takes the call and returns a plain body, or an `Answer` where the status is 404. A
 * change is also told on the channel itself, so its listeners hear the whole new state; a removal
 * is told to nobody.
 */
import { Answer } from '../core/answers.ts';
import { type Call, outside } from '../core/endpoint.ts';
import { type Channel, KINDS } from './types.ts';

/** The one filter that the chat uses: id like "*_par-1". */
const fits = (filter: unknown) => {
  // A missing filter, or one of another form, leaves `like` undefined and lets each channel pass.
  const like = /^id like ["'](.*)["']$/i.exec(String(filter ?? ''))?.[1];
  if (like === undefined) return () => true;
  // `*_par-1` becomes `^.*_par-1$`: it fits `t-7_par-1` but not `t-7_par-10`.
  const parts = like.split('*').map((part) => part.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  const form = new RegExp(`^${parts.join('.*')}$`);
  return ({ id }: Channel) => form.test(id);
};

const listChannels = ({ memory, query }: Call) => {
  const data = [...memory.hub.channels.values()].filter(fits(query.filter));
  return { status: 200, data, totalCount: data.length };
};

const readChannel = ({ memory, params }: Call) => {
  const data = memory.hub.channels.get(params.channel ?? '');
  return data ? { status: 200, data } : new Answer(404, { status: 404, error: { message: 'Channel not found' } });
};

const changeChannel = ({ memory: { hub }, params, query, body, now }: Call<Partial<Channel>>) => {
  const id = params.channel ?? '';
  // An unknown channel starts from nulls, so a PATCH creates it too.
  const held = hub.channels.get(id) ?? { name: null, custom: null };
  // Later parts win: the body over what is held, the path's id over both. `custom` is replaced
  // whole, not merged.
  const data = { ...held, ...body, id, updated: new Date(now).toISOString(), eTag: hub.token() };
  hub.channels.set(id, data);
  hub.tell({
    channel: id,
    uuid: String(query.uuid),
    kind: KINDS.OBJECT,
    content: { source: 'objects', version: '2.0', event: 'set', type: 'channel', data },
  });
  return { status: 200, data };
};

const removeChannel = ({ memory, params }: Call) => {
  memory.hub.channels.delete(params.channel ?? '');
  return { status: 200, data: null };
};

export const channelData = outside({
  'GET /v2/objects/{sub}/channels': listChannels,
  'GET /v2/objects/{sub}/channels/{channel}': readChannel,
  'PATCH /v2/objects/{sub}/channels/{channel}': changeChannel,
  'DELETE /v2/objects/{sub}/channels/{channel}': removeChannel,
});
