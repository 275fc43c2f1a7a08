/*
 * Turns three files of settings and the environment into one JSON text for a build. The names in
 * production.json are the measure for the others. Names are checked before the environment is laid
 * over the files and values after it, so a variable can replace a wrong value but can't add a
 * missing key. The first mistake ends everything with a `PlainError`.
 */
import { readFileSync } from 'node:fs';
import { PlainError } from './plain.ts';

export const BUILDS = ['local', 'debug', 'nightly', 'production'] as const;
export type Build = (typeof BUILDS)[number];
export type Settings = Record<string, string>;
export type Files = { production: Settings; nightly: Settings; local: Settings };

/** An environment variable with this prefix replaces the setting of that name. */
const PREFIX = 'SETTING_';

/** Where a phone finds the service of a local run. */
const LOCAL_ONLY = 'SERVICE_URL';

const values = ({ production, nightly, local }: Files, build: Build): Settings => {
  if (build === 'local') return local;
  if (build !== 'nightly') return production;
  // An empty value in nightly means "as in production"; left in, it would cover production's
  // value.
  const own = Object.entries(nightly).filter(([, value]) => value !== '');
  return { ...production, ...Object.fromEntries(own) };
};

/** The settings of one build: its files, and the environment over them. */
export function mergeSettings(build: Build, files: Files, environment: Record<string, string | undefined>): Settings {
  // A copy, because `values` may hand out the file's own object and the environment is written
  // into this one.
  const settings = { ...values(files, build) };
  // Only local can fail here: the other builds start from production's keys. So the message can
  // name its file outright.
  for (const key of Object.keys(files.production))
    if (!(key in settings)) throw new PlainError(`settings/local.json has no ${key}.`);
  // In nightly a misspelt key would otherwise go unnoticed, with production's value still in force
  // under the right name.
  for (const key of Object.keys(settings))
    if (!(key in files.production || key === LOCAL_ONLY))
      throw new PlainError(
        `${key} in settings/${fileOf(build)}.json is no setting: production.json has none of that name.`,
      );
  for (const [name, value] of Object.entries(environment)) {
    // A variable that is set but empty goes on: it replaces the value, and outside local it is
    // then refused as empty.
    if (!name.startsWith(PREFIX) || value === undefined) continue;
    const key = name.slice(PREFIX.length);
    if (!(key in settings)) throw new PlainError(`${name} names no setting: see settings/${fileOf(build)}.json.`);
    settings[key] = value;
  }
  for (const [key, value] of Object.entries(settings)) {
    const fault = faultIn(key, value, build === 'local');
    if (fault) throw new PlainError(`The setting ${key} ${fault} (settings/${fileOf(build)}.json or ${PREFIX}${key}).`);
  }
  return { BUILD_TYPE: typeOf(build, environment.BUILD_TYPE), ...settings };
}

/**
 * Debug has no file of its own, so messages point to production's.
 */
const fileOf = (build: Build) => (build === 'debug' ? 'production' : build);

function typeOf(build: Build, asked: string | undefined) {
  // Outside local the type follows from the build, and `BUILD_TYPE` in the environment has no
  // effect.
  if (build !== 'local') return build.toUpperCase();
  if (asked && !['DEBUG', 'NIGHTLY', 'PRODUCTION'].includes(asked))
    throw new PlainError(`BUILD_TYPE is ${asked}: it can be DEBUG, NIGHTLY or PRODUCTION.`);
  return asked || 'DEBUG';
}

/** Locally an address may be empty or a path: the service that the page came from. */
function faultIn(key: string, value: unknown, local: boolean) {
  // The files are parsed without a check, so a number can get here in spite of the type. An empty
  // answer means no fault.
  if (typeof value !== 'string') return 'is not a text';
  if (value === '') return local ? '' : 'is empty';
  if (!/_(URL|WEBSITE)$/.test(key) || (local && value.startsWith('/'))) return '';
  // Parsing alone is not enough: `localhost:4000` parses, with `localhost:` as its protocol.
  if (!URL.canParse(value) || !/^https?:$/.test(new URL(value).protocol)) return `is no web address: ${value}`;
  return value.endsWith('/') ? `must not end in "/": ${value}` : '';
}

const read = (name: string): Settings => {
  const path = new URL(`../settings/${name}.json`, import.meta.url);
  try {
    return JSON.parse(readFileSync(path, 'utf8'));
  } catch (error) {
    throw new PlainError(`settings/${name}.json can't be read: ${(error as Error).message}`);
  }
};

/** The one text by which settings reach the code, as EXPO_PUBLIC_SETTINGS. */
export const settingsText = (build: Build, environment: Record<string, string | undefined> = process.env) => {
  // All three are read for any build, so one broken file stops them all.
  const files = { production: read('production'), nightly: read('nightly'), local: read('local') };
  return JSON.stringify(mergeSettings(build, files, environment));
};
