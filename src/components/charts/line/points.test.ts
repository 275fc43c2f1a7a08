/*
 * Checks the geometry of the chart without drawing it: which part of the line stands still, and
 * where the grid lines lie. The scales are those of a plot 144 high with eight slots.
 */
import { expect, test } from 'vitest';
import { linearScale } from '../linearScale';
import { getGridLines, getPlaces, getPointsDataForShapeAndLine } from './points';

const yScale = linearScale([0, 1000], [144, 0]);
const places = (values: number[]) =>
  getPlaces(
    values.map((value) => ({ value, label: '' })),
    linearScale([0, 7], [60.8, 340.8]),
    yScale,
  );

test('the last segment is left out: it grows', () => {
  // 1100 lies above the upper boundary and is the last point, so it shows up in neither string.
  expect(getPointsDataForShapeAndLine(places([250, 500, 1100]), 144)).toEqual({
    linePoints: '61,108 101,72',
    shapePoints: '61,144 61,108 101,72 101,144',
  });
  for (const few of [[], [1], [1, 2]]) expect(getPointsDataForShapeAndLine(places(few), 144).linePoints).toBe('');
});

test('the lines cover the boundaries', () => {
  expect(getGridLines([0, 1000], 5, yScale).map(({ label }) => label)).toEqual(['0', '250', '500', '750', '1000']);
  expect(getGridLines([0, 1000], 5, yScale).map(({ lineY }) => lineY)).toEqual([144, 108, 72, 36, 0]);
  expect(getGridLines([500, 1000], 2, yScale).map(({ label }) => label)).toEqual(['500', '1000']);
  // A single line stays at the lowest value.
  expect(getGridLines([0, 1000], 1, yScale)).toEqual([{ lineY: 144, label: '0' }]);
});
