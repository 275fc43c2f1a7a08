import { createHash } from 'node:crypto';
import { existsSync, globSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { PlainError } from './plain.ts';
import { tool } from './tool.ts';

/** What Expo asks for to stay quiet and off the network. */
export const QUIET = { CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' };

const SOURCES = [
  'index.ts',
  'app.json',
  'app.config.ts',
  'metro.config.ts',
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

/** Exports the app with these settings. What the tool says is shown only when it fails. */
export async function exportApp(platforms: string[], folder: string, settings: string, ...options: string[]) {
  const line = ['expo', 'export', ...platforms.flatMap((name) => ['-p', name]), '--output-dir', folder, ...options];
  const { ok, said } = await tool(line, { ...QUIET, EXPO_PUBLIC_SETTINGS: settings });
  if (!ok) throw new PlainError(`The build for ${platforms.join(' and ')} failed:\n${said}`);
}

/** Bundles another app than ours for Android, with a configuration of its own. */
export async function exportOne(entry: string, config: string, file: string) {
  const parts = ['--entry-file', entry, '--platform', 'android', '--bundle-output', file];
  const plain = ['--dev', 'false', '--minify', 'false', '--bytecode', 'false'];
  const env = { ...QUIET, EXPO_OVERRIDE_METRO_CONFIG: resolve(config) };
  const { ok, said } = await tool(['expo', 'export:embed', ...parts, ...plain], env);
  if (!ok) throw new PlainError(`The build of ${entry} failed:\n${said}`);
}

/** Makes the build in a folder anew when something changed that it is made of. */
export async function keepBuild(folder: string, settings: string, make: (fresh: string) => Promise<void>) {
  const wanted = fingerprint(settings);
  const mark = `${folder}/built-from`;
  if (existsSync(mark) && readFileSync(mark, 'utf8') === wanted) return;
  const fresh = `${folder}-${process.pid}`;
  try {
    await make(fresh);
    writeFileSync(`${fresh}/built-from`, wanted);
    // Two steps that take no time: a server may be giving out the former build.
    rmSync(folder, { recursive: true, force: true });
    renameSync(fresh, folder);
  } finally {
    rmSync(fresh, { recursive: true, force: true });
  }
}
