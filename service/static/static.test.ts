/*
 * Checks the drawn pictures and animations through the same function that answers requests for
 * them, and through the functions that draw them. Sizes are read from the bytes of a PNG or from
 * the fields of an animation's JSON, and compared with the tables that the app uses.
 */
import { expect, test } from 'vitest';
import { SIZES } from '../../src/img/sizes.ts';
import { ANIMATION_SIZES } from '../../src/lottie/sizes.ts';
import { picture } from './art/draw.ts';
import { staticFile } from './index.ts';
import { loaderRocket, onboarding, splashRocket, stardust } from './motion/packaged.ts';

const HASH = 'a'.repeat(40);
const bytesOf = async (file: string) => {
  const answer = await staticFile(`/static/pendra/shell/${HASH}__${file}`);
  return Buffer.from(answer.body as Uint8Array);
};
/**
 * The width stands after 8 bytes of signature, 4 of length and 4 of chunk name, so at 16; the
 * height follows at 20.
 */
const sizeOf = (png: Buffer) => [png.readUInt32BE(16), png.readUInt32BE(20)];

test.each([
  ['more_dots.png', 4, 12],
  ['february@2x.png', 750, 322],
  ['belt_black@3x.png', 306, 240],
  ['learn_math_offerings_vovevivoz_card@3x.png', 600, 903],
])('draws %s with %i by %i pixels', async (file, width, height) => {
  expect(sizeOf(await bytesOf(file))).toEqual([width, height]);
});

test('has a drawing for every picture, and one for whatever else data names', () => {
  for (const name of [...Object.keys(SIZES), 'locked_halo', 'stone-seven', 'skyler']) {
    const svg = picture(name);
    expect(svg, name).toMatch(/<(path|circle|rect|ellipse) /);
    expect(svg, name).not.toMatch(/NaN|undefined/);
  }
});

type Layer = { ind: number; parent?: number; ip: number; op: number };

test.each(Object.entries(ANIMATION_SIZES))('moves %s at its size', async (name, [width, height]) => {
  const text = (await bytesOf(`${name}.json`)).toString();
  // JSON writes NaN and Infinity as null, so a sum that went wrong anywhere in a film shows up
  // here.
  expect(text).not.toContain('null');
  const film = JSON.parse(text);
  expect(film).toMatchObject({ w: width, h: height, ip: 0 });
  expect(film.op / film.fr).toBeGreaterThanOrEqual(1);
  const layers: Layer[] = film.layers;
  // A layer that hangs on another needs that other one in the same film.
  for (const { parent } of layers) if (parent) expect(layers.map(({ ind }) => ind)).toContain(parent);
});

test('packs animations of the length that their screens play them in', () => {
  const seconds = ({ op, fr }: { op: number; fr: number }) => op / fr;
  expect(seconds(stardust())).toBe(3.6);
  // 149 frames at 90 a second.
  expect(seconds(splashRocket())).toBeCloseTo(1.6555555, 6);
  expect(seconds(loaderRocket())).toBeCloseTo(1.71, 2);
  expect(onboarding()).toMatchObject({ fr: 60, ip: 0, op: 204, w: 710, h: 710 });
});
