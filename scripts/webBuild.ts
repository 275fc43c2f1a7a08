import { createHash } from 'node:crypto';
import { existsSync, globSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { packWeb } from '../service/core/web.ts';
import { PlainError } from './plain.ts';
import { settingsText } from './settings.ts';
import { tool } from './tool.ts';

/** What Expo asks for to stay quiet and off the network. */
export const QUIET = { CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' };

const SOURCES = [
  'index.ts',
  'app.json',
  'app.config.ts',
  'package-lock.json',
  'public/**/*',
  'src/**/*',
  'modules/**/*.ts',
];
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
  const line = ['expo', 'export', '-p', platform, '--output-dir', folder];
  const { ok, said } = await tool(line, { ...QUIET, EXPO_PUBLIC_SETTINGS: settings });
  if (!ok) throw new PlainError(`The build for ${platform} failed:\n${said}`);
}

/** Where the browser build lies; two people who try different things at once each name their own. */
export const WEB_BUILD = process.env.WEB_BUILD ?? 'dist/web';

/** The browser build, made anew only when something changed; gives its folder. */
export async function webBuild(say: (line: string) => void = () => {}) {
  const folder = WEB_BUILD;
  const settings = settingsText('local');
  const wanted = fingerprint(settings);
  const mark = `${folder}/built-from`;
  if (existsSync(mark) && readFileSync(mark, 'utf8') === wanted) return folder;
  say('Building the app...');
  const fresh = `${folder}-${process.pid}`;
  try {
    await exportApp('web', fresh, settings);
    await packWeb(fresh);
    writeFileSync(`${fresh}/built-from`, wanted);
    // Two steps that take no time: a server may be giving out the former build.
    rmSync(folder, { recursive: true, force: true });
    renameSync(fresh, folder);
  } finally {
    rmSync(fresh, { recursive: true, force: true });
  }
  return folder;
}
