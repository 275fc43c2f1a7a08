import { writeFile } from 'node:fs/promises';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { type Browser, chromium } from '@playwright/test';
import { findBrowser } from '../scripts/browser.ts';

/** As large as the played phones, and in the same place. */
export const PHONE_VIEW = {
  viewport: { width: 390, height: 844 },
  deviceScaleFactor: 2,
  locale: 'en-GB',
  timezoneId: 'Europe/London',
};

export const viewOf = ({ screen }: { screen: { width: number; height: number } }) => ({
  ...PHONE_VIEW,
  viewport: screen,
});

/** Writes a picture of a page, and the page beside it: from a file it may read the fonts. */
export async function shoot(page: string, path: string, browser?: Browser, view = PHONE_VIEW) {
  const file = resolve(path.replace(/png$/, 'html'));
  await writeFile(file, page);
  const own = browser ?? (await chromium.launch({ executablePath: findBrowser() }));
  try {
    const tab = await own.newPage(view);
    await tab.goto(pathToFileURL(file).href, { waitUntil: 'networkidle' });
    await tab.screenshot({ path });
    await tab.close();
  } finally {
    if (!browser) await own.close();
  }
}
