/*
 * Measures how smoothly the celebration of a mastered goal, or of a new belt, runs on a slowed
 * processor. The service is told first to add a belt to a goal, then the app opens at the timeline
 * and a card is tapped. Frames are gathered for a fixed time, longer for the belt.
 */
import type { Bench, Row } from '../bench.ts';
import { framesOf, isLate } from './sheets.ts';

/** The share of late frames from the touch until both share buttons stand, some milliseconds later. */
const celebrate =
  (name: RegExp, length: number) =>
  async ({ page, open, slow, url }: Bench) => {
    // This goal has brought a belt, too.
    const belt = { belt_unlocked: true, belt_data: { current: { type: 'Green' }, previous: { type: 'Orange' } } };
    const answer = {
      method: 'GET',
      path: '/api/v2.2/user-timeline/enr-101/',
      merge: { group_data: { 'goal-0': belt } },
    };
    await page.request.post(`${url}/__control/answers`, { data: answer });
    await open({ as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///timeline' });
    await page.getByRole('button', { name: 'Activate Now' }).tap();
    const card = page.getByRole('button', { name }).first();
    // Waits until the card can be tapped, at full speed, so that loading stays out of the frames.
    await card.click({ trial: true });
    await slow(4);
    const frames = await framesOf(page, () => card.tap(), length);
    // 3 late frames of 60 give 5.
    return (100 * frames.filter(isLate).length) / frames.length;
  };

export const rows: Row[] = [
  {
    name: 'Achievement: from the touch to the last button, slowed 4 times: late frames',
    aim: 10,
    unit: '%',
    measure: celebrate(/^GOAL MASTERED/, 4500),
  },
  {
    name: 'Achievement of a belt, slowed 4 times: late frames',
    aim: 10,
    unit: '%',
    measure: celebrate(/^GREEN BELT ACHIEVED/, 7500),
  },
];
