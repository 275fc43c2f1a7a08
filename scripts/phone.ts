// `npm run phone -- android` runs the app on an emulator, against the service that `npm start` has running here.
// `npm run phone -- ios nightly --device` talks to the real services of that build type.
import { spawnSync } from 'node:child_process';
import { PlainError, run } from './plain.ts';
import { BUILDS, type Build, settingsText } from './settings.ts';

/** This machine, as each emulator calls it. */
const MACHINE: Record<string, string> = { android: 'http://10.0.2.2:4000', ios: 'http://localhost:4000' };

run(async () => {
  const [phone = '', ...rest] = process.argv.slice(2);
  const machine = MACHINE[phone];
  if (!machine) throw new PlainError('Which phone? npm run phone -- android, or: npm run phone -- ios');
  const build = BUILDS.includes(rest[0] as Build) ? (rest.shift() as Build) : 'local';
  const asked = build === 'local' ? { SETTING_SERVICE_URL: machine, ...process.env } : process.env;
  const settings = settingsText(build, asked);
  const env = { ...process.env, BUILD_TYPE: JSON.parse(settings).BUILD_TYPE, EXPO_PUBLIC_SETTINGS: settings };
  // The phone's project holds the build type too, so it is written anew.
  for (const line of [
    ['prebuild', '--no-install', '-p', phone],
    [`run:${phone}`, ...rest],
  ]) {
    const { status } = spawnSync('expo', line, { env, stdio: 'inherit' });
    if (status !== 0) process.exit(status ?? 1);
  }
});
