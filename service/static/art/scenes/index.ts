/*
 * Gathers the drawing functions of eight families, once grouped by family and once as a flat table
 * with a scene for each picture name.
 */
import type { PictureName } from '../../../../src/img/sizes.ts';
import { credibility } from './credibility.ts';
import { learn } from './learn.ts';
import { months } from './months.ts';
import { objects } from './objects.ts';
import { rewards } from './rewards.ts';
import type { Scene } from './scene.ts';
import { signs } from './signs.ts';
import { space } from './space.ts';
import { worksheets } from './worksheets.ts';

/** What stands on each picture of the static host, by family. */
export const FAMILIES = { signs, objects, rewards, space, worksheets, learn, credibility, months };

/**
 * A missing name fails type checking, but a name present in two families silently takes the
 * drawing spread later.
 */
export const SCENES: Record<PictureName, Scene> = {
  ...signs,
  ...objects,
  ...rewards,
  ...space,
  ...worksheets,
  ...learn,
  ...credibility,
  ...months,
};
