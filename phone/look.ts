// `npm run look -- Learn "01. Numbers to a million"` presses these texts, one after the other, on both phones and in the
// browser, and puts the three screens side by side. A link takes the texts' place: `npm run look -- pendra:///numdojo`.
// `--as par-2 --child st-201` is another family; `--as ""` nobody yet. With `--thin` the service answers the least it may.
// `--size 320x568` is another screen.
import { mkdirSync } from 'node:fs';
import { resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { type Browser, chromium, type Page } from '@playwright/test';
import { NOON } from '../e2e/served.ts';
import { findBrowser } from '../scripts/browser.ts';
import { phoneBuild, phoneScript } from '../scripts/phoneBuild.ts';
import { run } from '../scripts/plain.ts';
import { webBuild } from '../scripts/webBuild.ts';
import { startService } from '../service/index.ts';
import type { LoginResponse } from '../src/constants/records.ts';
import { PHONE_VIEW, shoot, viewOf } from './browser.ts';
import type { OS } from './host/nodes.ts';
import { startPhone } from './phone.ts';
import { signedIn } from './signedIn.ts';

/** Where phones and browser are; the machine may be anywhere. */
process.env.TZ = 'Europe/London';

const FOLDER = 'dist/look';
/** Long enough for what comes by itself: a sheet, a picture, the end of a fade; on the phones also for the splash. */
const REST = 2000;
const PHONE_REST = 5000;

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    as: { type: 'string', default: 'par-1' },
    child: { type: 'string', default: 'st-101' },
    thin: { type: 'boolean', default: false },
    size: { type: 'string', default: '390x844' },
  },
});
const link = positionals.find((text) => text.includes('://'));
const texts = positionals.filter((text) => text !== link);

const [width = 0, height = 0] = values.size.split('x').map(Number);
const size = { width, height };

type Place = { url: string; browser: Browser };

async function signIn({ url }: Place) {
  const options = { method: 'POST', body: JSON.stringify({ login: values.as, thin: values.thin }) };
  const answer = await fetch(`${url}/__control/session`, options);
  return (await answer.json()) as LoginResponse;
}

async function onPhone(os: OS, place: Place) {
  const { url, browser } = place;
  const storage = values.as ? signedIn(await signIn(place), values.child) : undefined;
  // Only a production build follows links.
  const phone = startPhone({
    script: phoneScript(os, url),
    os,
    now: NOON,
    storage,
    size,
    ...(link && { link, buildType: 'PRODUCTION' }),
  });
  let fault = '';
  try {
    for (const text of texts) {
      await phone.bring(text);
      await phone.press(text);
    }
  } catch (error) {
    fault = (error as Error).message;
  }
  await phone.pass(PHONE_REST);
  const errors = phone.errors.map(({ message }) => message);
  if (fault || errors.length) console.log(`${os}: ${[fault, ...errors].filter(Boolean).join('\n')}`);
  await shoot(phone.page(), `${FOLDER}/${os}.png`, browser, viewOf(phone));
  phone.stop();
  return phone.screen;
}

const find = (page: Page, text: string) =>
  page
    .getByText(text, { exact: true })
    .or(page.getByLabel(text, { exact: true }))
    .or(page.getByPlaceholder(text, { exact: true }))
    .filter({ visible: true })
    .last();

/** A list draws what comes near: what isn't there after a while may stand further down. */
async function bring(page: Page, text: string) {
  const found = find(page, text);
  const isThere = (timeout: number) =>
    found.waitFor({ timeout }).then(
      () => true,
      () => false,
    );
  for (let turns = 0; !(await isThere(turns ? REST / 10 : 2 * REST)); turns += 1) {
    if (turns === 50) throw new Error(`"${text}" is not there`);
    await page.evaluate(() => {
      const [x, y] = [window.innerWidth / 2, window.innerHeight / 2];
      const list = document
        .elementsFromPoint(x, y)
        .find((one) => one.scrollHeight > one.clientHeight && getComputedStyle(one).overflowY === 'auto');
      list?.scrollBy(0, y);
    });
  }
}

async function inBrowser({ url, browser }: Place) {
  const page = await browser.newPage({ ...PHONE_VIEW, viewport: size, isMobile: true, hasTouch: true });
  const { as, child, thin } = values;
  const start = { ...(as && { as, child, ...(thin && { thin: '' }) }), ...(link && { links: 'on', link }) };
  await page.goto(`${url}/?${new URLSearchParams(start)}`);
  await page.getByText(/./).first().waitFor();
  await page.evaluate(() => window.device?.insets({ top: 47, bottom: 34 }));
  try {
    for (const text of texts) {
      await bring(page, text);
      await page.waitForTimeout(REST / 4);
      // A finger doesn't ask what it hits.
      await find(page, text).click({ force: true });
    }
  } catch (error) {
    console.log(`browser: ${(error as Error).message}`);
  }
  await page.waitForTimeout(REST);
  if (await page.locator('.landscape').count()) {
    await page.setViewportSize({ width: height, height: width });
    await page.evaluate(() => window.device?.insets({ left: 47, right: 47, bottom: 21 }));
    await page.waitForTimeout(REST);
  }
  await page.screenshot({ path: `${FOLDER}/browser.png` });
}

run(async () => {
  mkdirSync(FOLDER, { recursive: true });
  const web = await webBuild(console.log);
  await phoneBuild(console.log);
  const browser = await chromium.launch({ executablePath: findBrowser() });
  /** Each has a service of its own: a sheet that one opens is begun. */
  const at = async <Seen>(visit: (place: Place) => Promise<Seen>) => {
    const service = await startService({ port: 0, now: NOON, web });
    const seen = await visit({ url: service.url, browser });
    await service.stop();
    return seen;
  };
  const [shown] = await Promise.all([
    at((place) => onPhone('android', place)),
    at((place) => onPhone('ios', place)),
    at(inBrowser),
  ]);

  const names = ['android', 'ios', 'browser'];
  const pictures = names.map(
    (name) => `<figure><img src="${name}.png" width="${shown.width}"><figcaption>${name}</figcaption></figure>`,
  );
  const style =
    'figure{margin:0 6px;font:14px sans-serif;text-align:center} body{display:flex;flex-wrap:wrap;margin:0;background:#ccc}';
  const [across, down] = shown.width > shown.height ? [1, 3] : [3, 1];
  const viewport = { width: across * (shown.width + 12), height: down * (shown.height + 22) };
  const view = { ...PHONE_VIEW, viewport, deviceScaleFactor: 1.5 };
  await shoot(`<style>${style}</style>${pictures.join('')}`, `${FOLDER}/all.png`, browser, view);
  console.log(resolve(FOLDER, 'all.png'));
  await browser.close();
});
