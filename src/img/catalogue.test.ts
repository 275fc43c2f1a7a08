/*
 * Checks that the catalogue of pictures and the table of sizes agree, and that no two files share
 * an address.
 */
import { expect, test } from 'vitest';
import * as animations from '../lottie/index';
import { ANIMATION_SIZES } from '../lottie/sizes';
import * as catalogue from './index';
import { SIZES } from './sizes';

const NAMES = Object.keys(SIZES);
/**
 * Captures the 40 digits of the hash, then the file's name.
 */
const ADDRESS = /\/static\/pendra\/shell\/([0-9a-f]{40})__(.+)$/;

test('names the pictures in the order of their files, and nothing else', () => {
  expect(NAMES).toEqual([...NAMES].sort());
  // `gold_coin` in the table has to be exported as `GOLD_COIN_IMG`; sets are compared, so the
  // order of exports is free.
  expect(new Set(Object.keys(catalogue))).toEqual(new Set(NAMES.map((name) => `${name.toUpperCase()}_IMG`)));
});

test('gives every density of every picture, and every animation, an address of its own', () => {
  const files = Object.values(catalogue).flatMap(({ url }) => [url.x1, url.x2, url.x3]);
  const all = [...files, ...Object.values(animations).map(({ url }) => url)].map((url) => ADDRESS.exec(url) ?? []);
  // Three files for each picture and one for each animation: two pictures and one animation would
  // make seven. Hashes that coincide make the set smaller.
  expect(new Set(all.map(([, hash]) => hash)).size).toBe(3 * NAMES.length + Object.keys(ANIMATION_SIZES).length);
  expect(ADDRESS.exec(catalogue.GOLD_COIN_IMG.url.x2)?.[2]).toBe('gold_coin@2x.png');
  expect(ADDRESS.exec(animations.POP_CONFETTI_LOTTIE.url)?.[2]).toBe('pop_confetti.json');
});

test('keeps the misspelt names: the files at the host are called so', () =>
  expect(NAMES).toEqual(expect.arrayContaining(['workseet_cross', 'worsheet_cross_circle'])));
