/*
 * Checks the numbers and colours that getBarsData hands to the drawing. A helper builds records
 * and a fixed scale, so each expectation can be worked out by hand: a value of 100 fills the plot
 * of 162, and slots are 80 apart with bars 40 wide.
 */
import { expect, test } from 'vitest';
import { linearScale } from '../linearScale';
import { type BarRecord, getBarsData } from './getBarsData';

const crown = { image: 1, width: 24, height: 20 };
const bars = (values: number[], options: Partial<Parameters<typeof getBarsData>[1]> = {}) => {
  const data = values.map((value, index): BarRecord => ({ id: `b${index}`, value, label: '', icon: crown }));
  return getBarsData(data, {
    barRadius: 4,
    barWidth: 40,
    height: 162,
    labelFontSize: 12,
    valueFontSize: 12,
    heightScale: linearScale([0, 100], [0, 162]),
    slotScale: linearScale([0, 4], [40, 360]),
    ...options,
  });
};

test('a value stands inside its bar where there is room, else above it and without its picture', () => {
  // The limit for a value inside is twice its font size, here 24. The first two bars are 1.62 and
  // 16.2 high, so their values stand 9 above the top; the third is 162 high and has its value 18
  // below.
  const [none, low, full] = bars([0, 10, 100]);
  expect(none).toMatchObject({ value: '0', barHeight: 1.62, valueY: 162 - 1.62 - 9 });
  // The radius shrinks to the bar's height, 1.62, and is rounded to 2, which leaves 40 - 4 = 36
  // for the straight edge and 0 for the sides.
  expect(none?.barPath).toBe('M2 162h36a2 2 0 0 0 2 -2v0a2 2 0 0 0 -2 -2h-36a2 2 0 0 0 -2 2v0a2 2 0 0 0 2 2z');
  expect(low).toMatchObject({ value: '10', valueY: 162 - 16.2 - 9 });
  expect(low).not.toHaveProperty('icon');
  expect(full).toMatchObject({ value: '100', barX: 160, valueY: 18, icon: 1, iconX: 168, iconY: -20 });
  // Just as high as two lines is not room enough.
  expect(bars([24], { heightScale: (value) => value })[0]).not.toHaveProperty('icon');
});

test.each([
  [{ empty: true, theme: 'light' }, 'GREY_3', 'GREY_3'],
  [{ theme: 'light', selectedBarId: 'b0' }, 'BLACK', 'BLACK'],
  [{ theme: 'dark', selectedBarId: 'b0' }, 'WHITE', 'BLACK'],
  [{ selectedBarId: 'other' }, 'WHITE', 'WHITE'],
] as const)('%o gives the values of a low and a high bar their colours', (options, low, high) => {
  // The two values go into separate charts, so both bars have the id b0 and are selected alike.
  // Their heights, 1.62 and 145.8, lie on either side of the limit.
  const both = [...bars([1], options), ...bars([90], options)];
  expect(both.map(({ valueColor }) => valueColor)).toEqual([low, high]);
});
