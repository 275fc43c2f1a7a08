import type { Locator, Page } from '@playwright/test';
import type { Bench, Row } from './bench.ts';

/** Watches from the first moment on; gives the time from the page's start to the first frame with a match. */
export async function firstFrameWith(page: Page, selector: string, open: () => Promise<void>) {
  await page.addInitScript((wanted) => {
    const look = () => {
      const found = [...document.querySelectorAll<HTMLElement>(wanted)].some((element) => element.checkVisibility());
      if (found) requestAnimationFrame(() => Object.assign(window, { firstFrame: performance.now() }));
      else requestAnimationFrame(look);
    };
    look();
  }, selector);
  await open();
  return (
    await page.waitForFunction(() => (window as { firstFrame?: number }).firstFrame)
  ).jsonValue() as Promise<number>;
}

/** What shows just this text. An upper-case letter counts: a button may be called almost like the screen it opens. */
function pathTo(text: string) {
  const words = JSON.stringify(text);
  // Of the innermost elements only: to put together the whole page's text at each frame slows down what is measured.
  return `//*[text()[normalize-space()=${words}] or (not(*/*) and normalize-space()=${words})]`;
}

/** From the finger's touch to the first frame that shows this text. */
export async function touchToText(page: Page, touched: Locator, text: string, press = (it: Locator) => it.tap()) {
  const watch = ([wanted, path]: [string, string]) =>
    new Promise<number>((done, fail) => {
      setTimeout(() => fail(new Error(`"${wanted}" never came`)), 20_000);
      const look = (start: number) => {
        const found = document.evaluate(path, document, null, XPathResult.FIRST_ORDERED_NODE_TYPE).singleNodeValue;
        if ((found as HTMLElement | null)?.checkVisibility())
          requestAnimationFrame(() => done(performance.now() - start));
        else requestAnimationFrame(() => look(start));
      };
      const start = ({ timeStamp }: Event) => {
        for (const type of STARTS) removeEventListener(type, start, true);
        look(timeStamp);
      };
      const STARTS = ['pointerdown', 'click'];
      for (const type of STARTS) addEventListener(type, start, true);
    });
  const shown = page.evaluate(watch, [text, pathTo(text)] as [string, string]);
  await press(touched);
  return shown;
}

type TraceEvent = { name: string; ts: number; pid: number; tid: number };

/** When the browser put a new picture of the page on the screen while this happened, in milliseconds. */
async function drawnFrames(page: Page, act: () => Promise<unknown>) {
  const cdp = await page.context().browser()?.newBrowserCDPSession();
  if (!cdp) throw new Error('The page has no browser of its own.');
  const drawn: TraceEvent[] = [];
  cdp.on('Tracing.dataCollected', ({ value }) => {
    drawn.push(...(value as unknown as TraceEvent[]).filter(({ name }) => name === 'DrawFrame'));
  });
  const traceConfig = {
    includedCategories: ['disabled-by-default-devtools.timeline.frame', 'devtools.timeline.frame'],
  };
  await cdp.send('Tracing.start', { transferMode: 'ReportEvents', traceConfig });
  await act();
  const told = new Promise((done) => cdp.once('Tracing.tracingComplete', done));
  await cdp.send('Tracing.end');
  await told;
  await cdp.detach();
  // The browser's own window draws too, now and then.
  const [own = []] = [...Map.groupBy(drawn, ({ pid, tid }) => `${pid} ${tid}`).values()].sort(
    (a, b) => b.length - a.length,
  );
  return own.map(({ ts }) => ts / 1000).sort((a, b) => a - b);
}

/**
 * Scrolls down a list, or along it; the share of frames that came late, in percent, and the longest one in
 * milliseconds. Frames are what the finger sees: scrolling goes on while the page's own code is busy.
 */
export async function scrollFrames(page: Page, list: Locator, distance = 6000, along: 'x' | 'y' = 'y') {
  const box = await list.boundingBox();
  if (!box) throw new Error('The list is not on screen.');
  const cdp = await page.context().newCDPSession(page);
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  const way = { [`${along}Distance`]: -distance };
  const scroll = () => cdp.send('Input.synthesizeScrollGesture', { x, y, ...way, speed: 3000 });
  const drawn = await drawnFrames(page, scroll);
  const frames = drawn.slice(1).map((time, place) => time - (drawn[place] ?? time));
  const late = frames.filter((length) => length > 25);
  return { late: (100 * late.length) / frames.length, longest: Math.max(...frames) };
}

type Again = { press?: (it: Locator) => Promise<void>; leave?: () => Promise<void> };

/** From the touch to the text. Once there and back before, so that the second opening has its data at hand. */
export async function touchAgain({ page, slow }: Bench, opener: Locator, text: string, how: Again = {}) {
  await opener.tap();
  await page.locator(pathTo(text)).filter({ visible: true }).first().click({ trial: true });
  await page.evaluate(() => window.device?.back());
  await how.leave?.();
  await opener.click({ trial: true });
  await slow(4);
  return touchToText(page, opener, text, how.press);
}

/** A button that is a key sinks and rises for 200 ms before it acts; a screen reader's press doesn't wait for that. */
export const AS_KEY: Again = { press: (key) => key.dispatchEvent('click') };

/** The project's aims for what scrolls; `open` gives something in it. */
export const scrollRows = (name: string, open: (bench: Bench) => Promise<Locator>, distance?: number): Row[] => {
  const measure = async (bench: Bench) => {
    const list = await open(bench);
    await bench.slow(4);
    return scrollFrames(bench.page, list, distance);
  };
  return [
    {
      name: `${name}, slowed 4 times: late frames`,
      aim: 10,
      unit: '%',
      measure: async (it) => (await measure(it)).late,
    },
    {
      name: `${name}, slowed 4 times: longest frame`,
      aim: 100,
      unit: 'ms',
      measure: async (it) => (await measure(it)).longest,
    },
  ];
};
