import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';
import { PlainError } from './plain.ts';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** `CHROMIUM`, one on the path, or the one that the test tool keeps; nothing where there is none. */
export function findBrowser(): string | undefined {
  const asked = process.env.CHROMIUM;
  if (asked && !existsSync(asked)) throw new PlainError(`There is no browser at CHROMIUM=${asked}.`);
  const folders: string[] = (process.env.PATH ?? '').split(delimiter);
  const onPath = NAMES.flatMap((name) => folders.map((folder) => join(folder, name)));
  return [asked ?? '', ...onPath, chromium.executablePath()].find((path) => path && existsSync(path));
}

/** Debian's package for root, the test tool's own browser for everybody else. */
export function ensureBrowser(say: (line: string) => void) {
  if (findBrowser()) return;
  say('Installing Chromium for the journeys...');
  const quiet = { encoding: 'utf8', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } } as const;
  const steps =
    process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')
      ? [
          ['apt-get', 'update'],
          ['apt-get', 'install', '-y', 'chromium', 'fonts-noto-color-emoji'],
        ]
      : [['playwright', 'install', 'chromium']];
  const results = steps.map(([tool = '', ...rest]) => spawnSync(tool, rest, quiet));
  if (!findBrowser()) {
    const reason = results.at(-1)?.stderr.trim().split('\n').at(-1);
    throw new PlainError(`No browser for the journeys: install Chromium or set CHROMIUM to its path (${reason}).`);
  }
}
