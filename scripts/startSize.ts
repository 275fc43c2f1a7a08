// `npm run size` notes what the start takes at present; the note is committed with what made it grow.
import { readFileSync, writeFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { modulesUntil, telling } from '../phone/modules.ts';
import { phoneBuild, phoneScript } from './phoneBuild.ts';
import { PlainError, run } from './plain.ts';
import { webBuild } from './webBuild.ts';

const LIMIT = 700;
const NOTE = new URL('./start-size.json', import.meta.url);

const readNote = (): { KB: number; modules: number } => JSON.parse(readFileSync(NOTE, 'utf8'));
const withRoom = (noted: number) => Math.floor(noted * 1.05);

/** All scripts that the page loads before it shows anything, gzipped, in KB. */
export async function startSize() {
  const folder = await webBuild();
  const page = readFileSync(`${folder}/index.html`, 'utf8');
  const scripts = [...page.matchAll(/<script[^>]* src="([^"]+)"/g)].map(([, path]) => readFileSync(folder + path));
  if (!scripts.length) throw new PlainError('index.html names no script.');
  return Math.round(scripts.reduce((sum, script) => sum + gzipSync(script).length, 0) / 1000);
}

/** All modules that a phone runs before somebody who is signed out sees a button. Nobody answers it: it needs no service. */
async function startModules() {
  await phoneBuild();
  return modulesUntil({ text: 'Lets go!', script: telling(phoneScript('android', 'http://localhost:9')) });
}

export async function checkStartSize() {
  const size = await startSize();
  const most = Math.min(LIMIT, withRoom(readNote().KB));
  if (size <= most) return `${size} KB`;
  const cure = size > LIMIT ? 'let something load later' : 'if it has to be, note it: npm run size';
  throw new PlainError(`The start scripts have ${size} KB gzipped, ${most} KB are allowed: ${cure}.`);
}

export async function checkStartModules() {
  const modules = await startModules();
  const most = withRoom(readNote().modules);
  if (modules <= most) return `${modules} modules`;
  throw new PlainError(
    `On phones ${modules} modules run before the first button, ${most} may: import late what is needed late, or note it: npm run size.`,
  );
}

if (import.meta.main)
  run(async () => {
    const note = { KB: await startSize(), modules: await startModules() };
    writeFileSync(NOTE, `${JSON.stringify(note, null, 1).replace(/\n\s*/g, ' ')}\n`);
  });
