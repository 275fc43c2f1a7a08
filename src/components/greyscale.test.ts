/*
 * Checks that both a still fill and a keyframed one come out grey, and that the document passed in
 * stays as it was.
 */
import { expect, test } from 'vitest';
import { getGreyscaleJSON } from './greyscale';

const document = (fill: unknown) => ({ layers: [{ shapes: [{ ty: 'gr', it: [{ ty: 'fl', c: { k: fill } }] }] }] });

test.each([
  { what: 'a constant colour', fill: [1, 0, 0, 1], grey: [1 / 3, 1 / 3, 1 / 3, 1] },
  {
    what: 'a moving colour',
    fill: [{ t: 0, s: [0, 0.6, 0.3, 1], e: [0.9, 0.3, 0.3, 0.5] }, { t: 9 }],
    grey: [{ t: 0, s: [0.3, 0.3, 0.3, 1], e: [0.5, 0.5, 0.5, 0.5] }, { t: 9 }],
  },
])('$what turns grey, in a copy', ({ fill, grey }) => {
  const colourful = document(fill);
  const text = JSON.stringify(colourful);
  // The layers stand both at the top and in an asset; the result is read from the asset, so its
  // layers must be walked too.
  const [layer] = getGreyscaleJSON({ ...colourful, assets: [colourful] }).assets;
  // Means such as (0 + 0.6 + 0.3) / 3 need not be exactly 0.3 in floating point.
  const round = (value: unknown) =>
    JSON.parse(JSON.stringify(value), (_, part) => (typeof part === 'number' ? +part.toFixed(6) : part));
  expect(round(layer)).toEqual(round(document(grey)));
  expect(JSON.stringify(colourful)).toBe(text);
});
