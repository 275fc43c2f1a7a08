/*
 * Takes files in and hands them out again, with the hub's `files` map as the shared state. A
 * file's entry is made first without content, under a fresh id; the upload then finds it by that
 * id and adds the bytes. Telling the channel is a separate call that publishes an ordinary message
 * of kind FILE. Listing and reading also serve the photos that `keepPhoto` has put into the map,
 * which have a picture's name instead of bytes.
 */
import { randomUUID } from 'node:crypto';
import { Answer, file as sendFile } from '../core/answers.ts';
import { type Call, outside } from '../core/endpoint.ts';
import { HERE } from '../core/origins.ts';
import { staticFile } from '../static/index.ts';
import { KINDS } from './types.ts';

/** Three steps send a file: ask where to, bring it there, tell the channel. */
const askForPlace = ({ memory, params, body, now }: Call<{ name: string }>) => {
  const id = randomUUID();
  const created = new Date(now).toISOString();
  memory.hub.files.set(id, { channel: params.channel ?? '', name: body.name, created });
  return {
    status: 200,
    data: { id, name: body.name },
    file_upload_request: {
      url: `${HERE}/messaging/uploads`,
      method: 'POST',
      expiration_date: new Date(now + 60_000).toISOString(),
      form_fields: [{ key: 'id', value: id }],
    },
  };
};

const bring = ({ memory, body }: Call<{ id: string; file: File }>) => {
  const held = memory.hub.files.get(body.id);
  // The id must come from `askForPlace`; an upload with an unknown one is refused and leaves
  // nothing behind.
  if (!held) return new Answer(403, { message: 'Ask for a place first' });
  held.content = body.file;
  return new Answer(204);
};

const tell = ({ memory, params, query }: Call) => {
  const message = {
    channel: params.channel ?? '',
    uuid: String(query.uuid),
    kind: KINDS.FILE,
    content: JSON.parse(params.json ?? ''),
    meta: query.meta && JSON.parse(String(query.meta)),
  };
  // Stored unless the query says `store=0`; listeners hear of it in both cases.
  return [1, 'Sent', memory.hub.publish(message, query.store !== '0')];
};

const list = ({ memory, params }: Call) => {
  // Entries that wait for their upload have neither content nor a picture, and stay out of the
  // list.
  const own = [...memory.hub.files].filter(([, one]) => (one.content ?? one.drawn) && one.channel === params.channel);
  const data = own.map(([id, { name, content, created }]) => ({ id, name, size: content?.size, created }));
  return { status: 200, data, next: null, count: data.length };
};

const read = async ({ memory, params }: Call) => {
  // For an unknown id the empty object leaves both undefined, and the call ends in the 404 below.
  const { content, drawn } = memory.hub.files.get(params.id ?? '') ?? {};
  if (drawn) return staticFile(drawn);
  return content ? sendFile(content.type, await content.bytes()) : new Answer(404, { message: 'File not found' });
};

export const files = outside({
  'POST /v1/files/{sub}/channels/{channel}/generate-upload-url': askForPlace,
  'POST /messaging/uploads': bring,
  'GET /v1/files/publish-file/{pub}/{sub}/0/{channel}/0/{json}': tell,
  'GET /v1/files/{sub}/channels/{channel}/files': list,
  'GET /v1/files/{sub}/channels/{channel}/files/{id}/{name}': read,
});
