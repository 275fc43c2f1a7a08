/*
 * Measures how smoothly sheets and cards come and go, and lends its way of timing frames to other
 * rows. framesOf installs a watch in the page, performs the action and collects the length of each
 * frame from the touch or key on; isLate then judges each length. lateFrames opens and closes a
 * thing once for warming up, slows the page and turns the frames of a second round into a
 * percentage.
 */
import type { Page } from '@playwright/test';
import type { Bench, Row } from '../bench.ts';

/** The frames while something comes or goes, from the touch or the key on. */
export async function framesOf(page: Page, act: () => Promise<unknown>, duration = 500) {
  // Installed before the touch: a slowed page hears of that sooner than of a question.
  await page.evaluate((lasts) => {
    const frames = new Promise<number[]>((done) => {
      const lengths: number[] = [];
      // The first length runs from the event to the first frame, the others from frame to frame.
      // An event at 1000 with frames at 1010, 1026 and 1060 gives 10, 16 and 34. The first frame
      // at or past the duration is still noted and ends the watch.
      const start = () => {
        const first = performance.now();
        let last = first;
        const note = (now: number) => {
          lengths.push(now - last);
          last = now;
          if (now - first < lasts) requestAnimationFrame(note);
          else done(lengths);
        };
        requestAnimationFrame(note);
      };
      // A tap ends in pointerup and Escape begins with keydown, so either can start the watch.
      // Capturing on the window hears the event before the handlers of the elements do.
      for (const event of ['pointerup', 'keydown']) addEventListener(event, start, { once: true, capture: true });
    });
    // The promise is put on the window and not returned: evaluate would wait for it, and it can't
    // end before the action below has happened.
    Object.assign(window, { frames });
  }, duration);
  await act();
  return page.evaluate(() => (window as unknown as { frames: Promise<number[]> }).frames);
}

/**
 * At 60 frames a second a frame lasts about 16.7 ms, and one that is missed makes it 33.3. The
 * limit of 25 lies between the two.
 */
export const isLate = (length: number) => length > 25;

/** In percent. The first opening doesn't count: it runs the screen's code. */
async function lateFrames({ page, open, slow }: Bench, times: number, opener: string) {
  const show = () => page.getByRole('button', { name: opener }).tap();
  const hide = () => page.keyboard.press('Escape');
  await open({ as: 'par-1', child: 'st-101' });
  await page.getByRole('tab', { name: 'Account' }).tap();
  await show();
  await page.waitForTimeout(500);
  await hide();
  await page.getByRole('button', { name: opener }).click({ trial: true });
  await slow(times);
  // The order matters, as only what was shown can be hidden.
  const frames = [await framesOf(page, show), await framesOf(page, hide)];
  // All frames of both ways count alike: 3 late ones among 60 give 5.
  return (100 * frames.flat().filter(isLate).length) / frames.flat().length;
}

const THINGS = { sheet: 'Helpdesk', card: 'Logout' };

export const rows: Row[] = Object.entries(THINGS).flatMap(([thing, opener]): Row[] => [
  {
    name: `Sheets: a ${thing} comes and goes: late frames`,
    aim: 0,
    unit: '%',
    measure: (bench) => lateFrames(bench, 1, opener),
  },
  {
    name: `Sheets: a ${thing} comes and goes, slowed 4 times: late frames`,
    aim: 10,
    unit: '%',
    measure: (bench) => lateFrames(bench, 4, opener),
  },
]);
