import type { IncomingMessage } from 'node:http';
import { buffer } from 'node:stream/consumers';
import { unzipSync } from 'node:zlib';
import { Refusal } from './answers.ts';
import type { Fields } from './endpoint.ts';

// The chat's client says "deflate" on phones as well, where it packs by gzip: the bytes tell.
const unpack = { deflate: unzipSync, gzip: unzipSync } as Record<string, (bytes: Buffer) => Buffer>;

// React Native's types know a form that can only be written.
const formIn = async (response: Response) => (await response.formData()) as unknown as FormData;

/** A form's fields in their order; a name that comes twice gives a list. */
const fieldsOf = (form: FormData) =>
  Object.fromEntries([...new Set(form.keys())].map((key) => [key, form.getAll(key)] as const).map(single));
const single = ([key, values]: readonly [string, unknown[]]) => [key, values.length === 1 ? values[0] : values];

export async function readBody(request: IncomingMessage): Promise<Fields> {
  const sent = await buffer(request);
  if (!sent.length) return {};
  const type = request.headers['content-type'] ?? '';
  try {
    const bytes = unpack[request.headers['content-encoding'] ?? '']?.(sent) ?? sent;
    if (/^(multipart\/form-data|application\/x-www-form-urlencoded)/.test(type))
      return fieldsOf(await formIn(new Response(new Uint8Array(bytes), { headers: { 'content-type': type } })));
    return JSON.parse(bytes.toString()) ?? {};
  } catch {
    throw new Refusal(400, 'The body can not be read');
  }
}

/** As the log shows it: files by name, type and size. */
export const readable = (body: Fields): unknown =>
  JSON.parse(
    JSON.stringify(body, (_, value) =>
      value instanceof File ? { name: value.name, type: value.type, size: value.size } : value,
    ),
  );
