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

/** A phone asks for one of them, each time the picture is drawn. */
const addresses = (name: string): PictureRecord['url'] => ({
  get x1() {
    return remoteFile(`${name}.png`);
  },
  get x2() {
    return remoteFile(`${name}@2x.png`);
  },
  get x3() {
    return remoteFile(`${name}@3x.png`);
  },
});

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
      url ??= addresses(name);
      return url;
    },
    get thumbnail() {
      return thumbnail(name);
    },
    width,
    height,
  };
}
