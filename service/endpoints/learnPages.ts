/*
 * Serves the learn pages' details from the data and their films from a folder on disk. A film goes
 * out whole with 200, in part with 206, or not at all with 416 when the range starts past its end.
 */
import { readFile } from 'node:fs/promises';
import { Answer, file, Refusal } from '../core/answers.ts';
import { type Call, main, outside } from '../core/endpoint.ts';

const FOLDER = new URL('../static/films/', import.meta.url);
const TYPES: Record<string, string> = { mp4: 'video/mp4', gif: 'image/gif' };

/** A film, or the piece of it that is asked for: iPhones play none without. */
async function film({ params, headers }: Call) {
  const name = String(params.name);
  // A name without a known ending finds no type and is refused before the disk is touched.
  const type = TYPES[name.split('.').at(-1) ?? ''];
  if (!type || name.includes('/')) throw new Refusal(404, 'No such film');
  // Encoding keeps a "?" or "#" as part of the file's name instead of ending the path. A failed
  // read counts as a missing film.
  const bytes = await readFile(new URL(encodeURIComponent(name), FOLDER)).catch(() => null);
  if (!bytes) throw new Refusal(404, 'No such film');
  // Only a single range with a start is understood; other forms, such as "bytes=-500", get the
  // whole film.
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(headers.range ?? '') ?? [];
  if (from === undefined) return file(type, bytes, { 'accept-ranges': 'bytes' });
  const start = Number(from);
  // The end is inclusive and cut to the last byte. Of 1000 bytes, "bytes=900-" gives 900 to 999,
  // and "bytes=1000-" starts past 999 and gets 416.
  const end = Math.min(to ? Number(to) : bytes.length - 1, bytes.length - 1);
  if (start > end) return new Answer(416, '', { 'content-range': `bytes */${bytes.length}` });
  return new Answer(206, bytes.subarray(start, end + 1), {
    'content-type': type,
    'accept-ranges': 'bytes',
    'content-range': `bytes ${start}-${end}/${bytes.length}`,
  });
}

const details = ({ data, query }: Call) => {
  const page = data.learnPages[query.page as keyof typeof data.learnPages];
  if (!page) throw new Refusal(400, 'No such page');
  return page;
};

export const learnPages = [
  ...main({ 'GET /students/{st}/details': details }),
  ...outside({
    'GET /static/website_2_0/videos/{name}': film,
    'GET /static/next/_next/static/images/{name}': film,
  }),
];
