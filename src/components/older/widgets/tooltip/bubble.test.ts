/*
 * Checks that a bubble's place and its outline agree: the arrow drawn in the path has to end at
 * the middle of the anchor, whichever side it is on.
 */
import { expect, test } from 'vitest';
import { type Align, getOutline, placeBubble } from './bubble';

/** Where the arrow's tip stands, by walking along the outline. */
function tip(outline: string) {
  let [x, y] = [0, 0];
  for (const [, command = '', numbers = ''] of outline.matchAll(/([Mhvla])([^a-zM]*)/g)) {
    const values = numbers.trim().split(/\s+/).map(Number);
    // `h` and `v` move along one axis; the other commands end with their shift. `M` counts as a
    // shift too, as the walk begins at 0, 0.
    const [dx = 0, dy = 0] = { h: [values[0], 0], v: [0, values[0]] }[command] ?? values.slice(-2);
    x += dx;
    y += dy;
    if (command === 'l') return { x, y };
  }
}

// At 700 the anchor ends at 720, and 720 + 80 is more than 800 - 60, so the bubble goes above.
test.each<[Align, number, 'top' | 'bottom']>([
  ['center', 100, 'top'],
  ['center', 700, 'bottom'],
  ['right', 100, 'top'],
  ['right', 700, 'bottom'],
])('a bubble aligned to the %s of an anchor at %i points at it', (align, y, pointerPosition) => {
  const anchor = { x: 200, y, width: 20, height: 20 };
  const bubble = placeBubble(anchor, { width: 150, height: 80 }, { align, windowHeight: 800 });
  expect(bubble).toMatchObject({ pointerPosition, y: pointerPosition === 'top' ? y + 20 : y - 90 });
  const arrow = tip(getOutline({ ...bubble, radius: 12, align }));
  expect(arrow?.y).toBe(pointerPosition === 'top' ? -10 : 78.5 + 10);
  expect(Math.abs(bubble.x + (arrow?.x ?? 0) - 210)).toBeLessThan(2);
});
