import { globSync, readFileSync } from 'node:fs';
import { exportApp, keepBuild } from './builds.ts';
import { PlainError } from './plain.ts';
import { settingsText } from './settings.ts';
import { tool } from './tool.ts';

const FOLDER = 'dist/phones';

/** Stands in the scripts for the service, which gets its port when it starts. */
const SERVICE = 'http://service.invalid';

/** Without an address, crash reports are not even written. The phone's native side sends none. */
const CRASHES = 'http://key@crashes.invalid/1';

/** The scripts of both phones' builds, readable, and made anew only when something changed. */
export async function phoneBuild(say: (line: string) => void = () => {}) {
  const asked = { ...process.env, SETTING_SERVICE_URL: SERVICE, SETTING_SENTRY_DSN: CRASHES };
  const settings = settingsText('local', asked);
  await keepBuild(FOLDER, settings, async (fresh) => {
    say('Building the app for both phones...');
    await exportApp(['android', 'ios'], fresh, settings, '--no-minify', '--no-bytecode');
    checkWorklets(readFileSync(scriptFile('android', fresh), 'utf8'));
  });
}

/** The one file that holds the whole app. */
const scriptFile = (os: string, folder = FOLDER) => globSync(`${folder}/_expo/static/js/${os}/*.js`)[0] ?? '';

/** The compiler takes small functions out of others, and names them `_temp`. Out of a worklet, the UI thread can't call them. */
function checkWorklets(script: string) {
  const broken = Array.from(script.matchAll(/(\w+)\.__closure = \[[^\]]*\b_temp\d*\b/g), ([, name]) => name);
  if (broken.length > 0)
    throw new PlainError(
      `On phones these worklets would end the app: ${broken.join(', ')}. What they call needs a 'worklet' of its own, at the top of the module.`,
    );
}

/** The whole app in one text, for the service at this address. */
export const phoneScript = (os: string, service: string) =>
  readFileSync(scriptFile(os), 'utf8').replaceAll(SERVICE, service);

/** Phones run bytecode. What their compiler refuses would end every release; optimising, which takes longest, is left out. */
export async function compileForHermes() {
  const [compiler = ''] = globSync(
    `node_modules/hermes-compiler/hermesc/${process.platform === 'darwin' ? 'osx' : 'linux64'}-bin/*`,
  );
  const compile = async (os: string) => {
    const { ok, said } = await tool([
      compiler,
      '-w',
      '-O0',
      '-emit-binary',
      '-out',
      `${FOLDER}/${os}.hbc`,
      scriptFile(os),
    ]);
    if (!ok) throw new PlainError(`Hermes refuses the scripts for ${os}:\n${said}`);
  };
  await Promise.all(['android', 'ios'].map(compile));
  return '';
}
