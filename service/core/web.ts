import { existsSync } from 'node:fs';
import { glob, readFile, writeFile } from 'node:fs/promises';
import type { IncomingMessage } from 'node:http';
import { extname, join } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { Answer } from './answers.ts';
import { decoded } from './paths.ts';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg',
  '.wav': 'audio/wav',
  '.wasm': 'application/wasm',
};

/** The build writes the content's hash into the names of all that never changes. Finer pictures end in "@2x" and "@3x". */
const HASHED = /[.-][0-9a-f]{32}(@\dx)?\.\w+$/;
const PACKED = '**/*.{js,css,ttf,json,svg}';

/** A file of the app's browser build; whatever names no file is an address inside the app. */
export async function webFile(folder: string, path: string, request: IncomingMessage): Promise<Answer> {
  const name = extname(path) ? path : '/index.html';
  // Joined to "/" first: no path leads out of the folder.
  const place = join(folder, join('/', decoded(name)));
  if (!existsSync(place)) return new Answer(404, `There is no ${name}\n`, { 'content-type': 'text/plain' });
  const isHashed = HASHED.test(name);
  const isPacked = isHashed && /gzip/.test(String(request.headers['accept-encoding'])) && existsSync(`${place}.gz`);
  return new Answer(200, await readFile(isPacked ? `${place}.gz` : place), {
    'content-type': TYPES[extname(name)] ?? 'application/octet-stream',
    'cache-control': isHashed ? 'public, max-age=31536000, immutable' : 'no-cache',
    ...(isPacked && { 'content-encoding': 'gzip' }),
  });
}

/** Packs a build's files once, so that a slow connection or phone gets them quickly. */
export async function packWeb(folder: string) {
  const pack = async (name: string) => {
    const place = join(folder, name);
    if (HASHED.test(name) && !existsSync(`${place}.gz`))
      await writeFile(`${place}.gz`, await promisify(gzip)(await readFile(place)));
  };
  await Promise.all(await Array.fromAsync(glob(PACKED, { cwd: folder }), pack));
}
