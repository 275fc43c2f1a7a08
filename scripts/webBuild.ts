import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, globSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { PlainError } from './plain.ts';
import { settingsText } from './settings.ts';

/** What Expo asks for to stay quiet and off the network. */
export const QUIET = { CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' };

const SOURCES = ['index.ts', 'app.json', 'app.config.ts', 'package-lock.json', 'src/**/*', 'modules/**/*.ts'];
const isTest = (name: string) => /\.test\.tsx?$/.test(name);

/** Changes with every file that the build is made of, and with the settings. */
function fingerprint(settings: string) {
  const hash = createHash('sha256').update(settings);
  const files = globSync(SOURCES, { withFileTypes: true }).filter((entry) => entry.isFile() && !isTest(entry.name));
  for (const path of files.map((entry) => `${entry.parentPath}/${entry.name}`).sort())
    hash.update(path).update(readFileSync(path));
  return hash.digest('hex');
}

/** Exports the app for one platform with these settings. What the tool says is shown only when it fails. */
export async function exportApp(platform: string, folder: string, settings: string) {
  const env = { ...process.env, ...QUIET, EXPO_PUBLIC_SETTINGS: settings };
  const expo = spawn('expo', ['export', '-p', platform, '--output-dir', folder], { env });
  let said = '';
  for (const stream of [expo.stdout, expo.stderr]) stream.on('data', (text) => (said += text));
  const code = await new Promise((done) => expo.on('error', done).on('close', done));
  if (code !== 0) throw new PlainError(`The build for ${platform} failed:\n${said.trim() || code}`);
}

/** The browser build, made anew only when something changed; gives its folder. */
export async function webBuild(say: (line: string) => void = () => {}) {
  const folder = 'dist/web';
  const settings = settingsText('local');
  const wanted = fingerprint(settings);
  const mark = `${folder}/built-from`;
  if (existsSync(mark) && readFileSync(mark, 'utf8') === wanted) return folder;
  say('Building the app...');
  const fresh = `dist/web-${process.pid}`;
  try {
    await exportApp('web', fresh, settings);
    writeFileSync(`${fresh}/built-from`, wanted);
    // Two steps that take no time: a server may be giving out the former build.
    rmSync(folder, { recursive: true, force: true });
    renameSync(fresh, folder);
  } finally {
    rmSync(fresh, { recursive: true, force: true });
  }
  return folder;
}
