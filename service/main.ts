/*
 * Starts the service from the command line. It reads the options and PORT, ends with a plain
 * message if one of them can't work, and prints how to sign in once the page answers.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { parseArgs } from 'node:util';
import { packWeb } from './core/web.ts';
import { startService } from './index.ts';

/** Ends the process with one line that says what to do. */
const giveUp = (line: string): never => {
  console.error(line);
  process.exit(1);
};

function readOptions() {
  try {
    return parseArgs({ options: { web: { type: 'string' }, fallback: { type: 'string' } } }).values;
  } catch (error) {
    return giveUp(`${(error as Error).message}\nUse: node service/main.ts --web <folder> [--fallback <origin>]`);
  }
}

function readPort(text = '4000') {
  const port = Number(text);
  // The pattern is needed because `Number` also accepts "1e3" or "0x50". 0 is ruled out since it
  // would mean any free port.
  const isPort = /^\d+$/.test(text) && port > 0 && port < 65536;
  return isPort ? port : giveUp(`PORT is "${text}": it has to be a number from 1 to 65535.`);
}

const { web, fallback } = readOptions();
/**
 * An empty PORT counts as not set and gives 4000, since a default replaces only undefined.
 */
const port = readPort(process.env.PORT || undefined);
if (web && !existsSync(join(web, 'index.html'))) giveUp(`There is no browser build in ${web}.`);
if (fallback && !URL.canParse(fallback)) giveUp(`--fallback is no web address: ${fallback}`);

if (web) await packWeb(web);
const service = await startService({ port, web, fallback }).catch((error: NodeJS.ErrnoException) =>
  giveUp(
    error.code === 'EADDRINUSE'
      ? `Port ${port} is in use. Stop what runs there, or choose another: PORT=${port + 1} ${fallback ? 'npm run dev' : 'npm start'}`
      : `The service can't listen on port ${port}: ${error.message}`,
  ),
);

// With `once`, a second Ctrl+C ends the process at once, even if `stop` still hangs.
for (const signal of ['SIGINT', 'SIGTERM'] as const)
  process.once(signal, () => service.stop().then(() => process.exit(0)));

const page = () => fetch(service.url, { headers: { accept: 'text/html' } }).then(({ ok }) => ok);
// A refused connection or an error status means "not yet". Without `web` and `fallback` the page
// would stay a 404, so there is no waiting then.
while ((web || fallback) && !(await page().catch(() => false))) await sleep(200);

console.log(`
  Tovalen runs at ${service.url}

  Sign in with a phone number, the code is 1234:
    +44 7400123456   Maya Rao, with Asha (takes classes) and Ben
    +91 9876543210   a new parent, no child yet
    +1  2025550143   Sam Hall, with Leo (no classes yet)
    +44 7400654321   Lena Berg, with Ida (maths and coding) and Max (maths): both have the same maths teacher,
                     who sits at ${service.url}/teacher?id=t-7

  Stop with Ctrl+C.
`);
