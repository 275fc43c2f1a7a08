/*
 * Measures the home of a signed-in child: how long it takes from the last frame of the splash
 * until it stands, and whether an action without visible effect draws anything again. The first
 * row times frames inside the page, with a script installed before the app opens; the second
 * counts drawings around a single call.
 */
import type { Row } from '../bench.ts';
import { countDrawings } from '../drawings.ts';

export const rows: Row[] = [
  {
    name: 'Signed in: home complete after the splash, slowed 4 times',
    aim: 300,
    unit: 'ms',
    async measure({ page, slow, open }) {
      await slow(4);
      // The splash shows no tabs. From its last frame on, the finger waits.
      await page.addInitScript(() => {
        let splash = 0;
        // Runs once a frame and keeps the time of the last frame without a visible tab. Once a tab
        // is there, the following frame ends the measure: no tab at 1000, a tab seen at 1016 and
        // the next frame at 1080 give 80 ms.
        const look = (now: number) => {
          if (document.querySelector('[role=tab]')?.checkVisibility())
            requestAnimationFrame((shown) => Object.assign(window, { home: shown - splash }));
          else {
            splash = now;
            requestAnimationFrame(look);
          }
        };
        requestAnimationFrame(look);
      });
      await open({ as: 'par-1', child: 'st-101' });
      const home = await page.waitForFunction(() => (window as { home?: number }).home);
      return home.jsonValue() as Promise<number>;
    },
  },
  {
    name: 'Drawn again by an action that changes nothing shown',
    aim: 0,
    unit: 'drawings',
    async measure({ page, open }) {
      const drawn = await countDrawings(page);
      await open({ as: 'par-1', child: 'st-101' });
      await page.getByRole('tab', { name: 'Learn' }).tap();
      await page.getByRole('heading', { name: 'Chapters' }).waitFor();
      // Whatever the opening still draws late should be over before the count starts.
      await page.waitForTimeout(2000);
      return drawn(() => page.evaluate(() => window.device?.pushToken('a-new-token')));
    },
  },
];
