// `npm run size` notes the present size; the note is committed with what made the start grow.
import { readFileSync, writeFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { PlainError, run } from './plain.ts';
import { webBuild } from './webBuild.ts';

const LIMIT = 700;
const NOTE = new URL('./start-size.json', import.meta.url);

/** All scripts that the page loads before it shows anything, gzipped, in KB. */
export async function startSize() {
  const folder = await webBuild();
  const page = readFileSync(`${folder}/index.html`, 'utf8');
  const scripts = [...page.matchAll(/<script[^>]* src="([^"]+)"/g)].map(([, path]) => readFileSync(folder + path));
  if (!scripts.length) throw new PlainError('index.html names no script.');
  return Math.round(scripts.reduce((sum, script) => sum + gzipSync(script).length, 0) / 1000);
}

export async function checkStartSize() {
  const size = await startSize();
  const { KB } = JSON.parse(readFileSync(NOTE, 'utf8'));
  const most = Math.min(LIMIT, Math.floor(KB * 1.05));
  if (size <= most) return `${size} KB`;
  const cure = size > LIMIT ? 'let something load later' : 'if it has to be, note it: npm run size';
  throw new PlainError(`The start scripts have ${size} KB gzipped, ${most} KB are allowed: ${cure}.`);
}

if (import.meta.main) run(async () => writeFileSync(NOTE, `{ "KB": ${await startSize()} }\n`));
