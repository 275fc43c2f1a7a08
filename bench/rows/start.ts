/*
 * Measures a start while signed out: the size of the page's scripts and the time to the first
 * button.
 */
import { startSize } from '../../scripts/startSize.ts';
import type { Row } from '../bench.ts';
import { firstFrameWith } from '../measures.ts';

const firstButton =
  (times: number): Row['measure'] =>
  async ({ page, slow, open }) => {
    // Slowing comes before the opening, which firstFrameWith is handed as a function, so the whole
    // load is slowed.
    await slow(times);
    return firstFrameWith(page, 'button, [role=button]', open);
  };

export const rows: Row[] = [
  { name: 'Scripts that the page names, gzipped', aim: 700, unit: 'KB', measure: startSize },
  { name: 'Signed out: first button on screen', aim: 600, unit: 'ms', measure: firstButton(1) },
  { name: 'Signed out: first button, slowed 4 times', aim: 2500, unit: 'ms', measure: firstButton(4) },
];
