import type { ImageSourcePropType } from 'react-native';
import { remoteFile } from './remoteFile';
import type { PictureName, SIZES } from './sizes';
import { thumbnail } from './thumbnail';

export type PictureRecord = {
  url: { x1: string; x2: string; x3: string };
  thumbnail: ImageSourcePropType;
  width: number;
  height: number;
};

/**
 * For the few pictures that the start needs: the table of sizes only checks theirs, and comes with the screens. Of the
 * hundreds in the catalogue few are ever drawn: addresses are worked out, and thumbnails loaded, for those alone.
 */
export function picture<Name extends PictureName>(
  name: Name,
  [width, height]: (typeof SIZES)[Name],
): Readonly<PictureRecord> {
  let url: PictureRecord['url'] | undefined;
  return {
    get url() {
      url ??= { x1: remoteFile(`${name}.png`), x2: remoteFile(`${name}@2x.png`), x3: remoteFile(`${name}@3x.png`) };
      return url;
    },
    get thumbnail() {
      return thumbnail(name);
    },
    width,
    height,
  };
}
