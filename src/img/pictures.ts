import type { ImageSourcePropType } from 'react-native';
import { remoteFile } from './remoteFile';
import { type PictureName, SIZES } from './sizes';
import { thumbnail } from './thumbnail';

export type PictureRecord = {
  url: { x1: string; x2: string; x3: string };
  thumbnail: ImageSourcePropType;
  width: number;
  height: number;
};

const picture = (name: PictureName): Readonly<PictureRecord> => ({
  url: { x1: remoteFile(`${name}.png`), x2: remoteFile(`${name}@2x.png`), x3: remoteFile(`${name}@3x.png`) },
  thumbnail: thumbnail(name),
  width: SIZES[name][0],
  height: SIZES[name][1],
});

const NAMES = Object.keys(SIZES) as PictureName[];

export const pictures = Object.fromEntries(NAMES.map((name) => [name, picture(name)])) as Record<
  PictureName,
  Readonly<PictureRecord>
>;
