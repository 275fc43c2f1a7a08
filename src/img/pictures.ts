/*
 * Builds a record for each name in `SIZES`, for looking pictures up by name.
 */
import { type PictureRecord, picture } from './picture';
import { type PictureName, SIZES } from './sizes';

const NAMES = Object.keys(SIZES) as PictureName[];

export const pictures = Object.fromEntries(NAMES.map((name) => [name, picture(name, SIZES[name])])) as Record<
  PictureName,
  Readonly<PictureRecord>
>;
