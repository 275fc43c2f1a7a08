/*
 * Measures practice in its sky of planets: the frames and drawings of a fling between planets, the
 * frames while rewards run up, and the time from "Play now" to the first question. openSky opens
 * the sky by a link and returns the planet to touch, and flings supplies the finger's moves.
 * pagingFrames and rewardFrames gather the lengths of frames, from which the rows take the share
 * of late ones or the longest.
 */
import type { Bench, Row } from '../bench.ts';
import { countDrawings } from '../drawings.ts';
import { touchToText } from '../measures.ts';
import { framesOf, isLate } from './sheets.ts';

async function openSky({ page, open }: Bench) {
  await open({ as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///numdojo' });
  const planet = page.getByRole('button', { name: 'Addition: Carry over', exact: true });
  await planet.click({ trial: true });
  return planet;
}

/** A finger in the sky below the planet that flings the path up by one, and one that flings it back. */
async function flings({ page }: Bench) {
  // Playwright's touchscreen only taps, so the moves of the finger go through Chromium's own
  // protocol.
  const phone = await page.context().newCDPSession(page);
  const fling = async (way: 1 | -1) => {
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
      phone.send('Input.dispatchTouchEvent', { type, touchPoints });
    await touch('touchStart', { x: 195, y: 650 });
    // Five steps of 30 pixels: way 1 goes from 650 down to 800, and way -1 up to 500. No pause
    // lies between the last move and the lifting, so the finger is still moving as it leaves.
    for (let step = 1; step <= 5; step += 1) await touch('touchMove', { x: 195, y: 650 + way * step * 30 });
    // The protocol wants a touchEnd without any points.
    await touch('touchEnd');
  };
  return [() => fling(1), () => fling(-1)] as const;
}

async function pagingFrames(bench: Bench) {
  await openSky(bench);
  const [on, back] = await flings(bench);
  // One fling on and one back at full speed show both planets before the slowed frames are taken,
  // and return the path to its start. The pauses let it come to rest, so that one fling doesn't
  // run into the next.
  await on();
  await bench.page.waitForTimeout(1000);
  await back();
  await bench.page.waitForTimeout(1000);
  await bench.slow(4);
  const frames = await framesOf(bench.page, on);
  await bench.page.waitForTimeout(1000);
  // Comes after the fling on, as only then is there a planet to go back to. The frames of both
  // ways are judged together.
  return [...frames, ...(await framesOf(bench.page, back))];
}

/** From the game's end on, while the numbers run up and the stars turn golden. */
async function rewardFrames({ page, slow, open }: Bench) {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await open({ as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///numdojo', game: 'buttons' });
  await button('Addition: Carry over').tap();
  await button('Play now').tap();
  await button('GAME_FINISHED').tap();
  await page.getByText('closeEvent').waitFor();
  await slow(4);
  // Two seconds rather than the usual half, as the numbers take longer to run up than a sheet to
  // open.
  const frames = await framesOf(page, () => button('GAME_OVER').tap(), 2000);
  // isVisible doesn't wait, so this asks whether the final numbers stand as the frames end. If
  // they don't, the frames missed part of the run, and an error is better than a flattering
  // figure.
  for (const number of ['73', '18'])
    if (!(await page.getByText(number, { exact: true }).last().isVisible())) throw new Error(`No ${number} yet`);
  return frames;
}

export const rows: Row[] = [
  {
    name: 'Practice: the rewards of a task, slowed 4 times: late frames',
    aim: 10,
    unit: '%',
    async measure(bench) {
      const frames = await rewardFrames(bench);
      return (100 * frames.filter(isLate).length) / frames.length;
    },
  },
  {
    name: 'Practice: a fling to the next planet, slowed 4 times: late frames',
    aim: 10,
    unit: '%',
    async measure(bench) {
      const frames = await pagingFrames(bench);
      return (100 * frames.filter(isLate).length) / frames.length;
    },
  },
  {
    name: 'Practice: a fling to the next planet, slowed 4 times: longest frame',
    aim: 100,
    unit: 'ms',
    // Takes both ways together, so one long frame in either decides the result.
    measure: async (bench) => Math.max(...(await pagingFrames(bench))),
  },
  {
    name: 'Practice: drawn again by a fling',
    aim: 0,
    unit: 'drawings',
    async measure(bench) {
      const drawn = await countDrawings(bench.page);
      await openSky(bench);
      // No phone has a pointer that hovers over the planets as they pass.
      await bench.page.mouse.move(0, 0);
      // One planet after the other gets its surface, a second apart.
      await bench.page.waitForTimeout(5000);
      // Only the fling on is needed here, as the sky is freshly opened at its start.
      const [on] = await flings(bench);
      return drawn(async () => {
        await on();
        await bench.page.waitForTimeout(1000);
      });
    },
  },
  {
    name: 'Practice: "Play now" to the first question, slowed 4 times',
    aim: 200,
    unit: 'ms',
    async measure(bench) {
      const { page, slow } = bench;
      await (await openSky(bench)).tap();
      const play = page.getByRole('button', { name: 'Play now' }).last();
      // The game is started and left once at full speed, so that the slowed touch doesn't meet it
      // for the first time.
      await play.tap();
      await page.getByRole('button', { name: 'Leave the game' }).tap();
      await page.getByRole('button', { name: 'Leave', exact: true }).last().tap();
      // Waits until the game is gone and "Play now" can be touched again.
      await play.click({ trial: true });
      await slow(4);
      return touchToText(page, play, '1/10');
    },
  },
];
