import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';
import { PlainError } from './plain.ts';
import { tool } from './tool.ts';

/** The first has no windows to draw: journeys take half the time in it. */
const NAMES = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** `CHROMIUM`, or one on the path. Where there is none, the test tool takes its own. */
export function findBrowser(): string | undefined {
  const asked = process.env.CHROMIUM;
  if (asked && !existsSync(asked)) throw new PlainError(`There is no browser at CHROMIUM=${asked}.`);
  const folders: string[] = (process.env.PATH ?? '').split(delimiter);
  const onPath = NAMES.flatMap((name) => folders.map((folder) => join(folder, name)));
  return [asked ?? '', ...onPath].find((path) => path && existsSync(path));
}

const ownBrowser = () => [chromium.executablePath()].find(existsSync);

const DEBIAN = [
  ['apt-get', 'update'],
  ['apt-get', 'install', '-y', 'chromium-headless-shell', 'fonts-noto-color-emoji'],
];
const OWN = [['playwright', 'install', 'chromium']];

/** Debian's package for root, the test tool's own browser for everybody else. */
export async function ensureBrowser() {
  const isDebianRoot = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  let reason = '';
  for (const step of isDebianRoot ? DEBIAN : OWN) {
    if (findBrowser() ?? ownBrowser()) break;
    const { ok, said } = await tool(step, { DEBIAN_FRONTEND: 'noninteractive' });
    if (!ok) reason = said.split('\n').find((line) => /error|^E:/i.test(line)) ?? said;
  }
  const found = findBrowser() ?? ownBrowser();
  if (found) return found;
  throw new PlainError(`No browser for the journeys: install Chromium or set CHROMIUM to its path (${reason}).`);
}
