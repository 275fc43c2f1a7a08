/*
 * Fills its parent with a decorative picture, stretched without regard to its proportions.
 */
import { StyleSheet } from 'react-native';
import { Image } from '../../../components/Image';
import type { PictureRecord } from '../../../img/picture';
import { useTheme } from '../../../theme/useTheme';

/** Stretched over whatever it lies in. */
export function Backdrop({ image }: { image: PictureRecord }) {
  // Picks the file by screen density: a ratio of 2 reads `url.x2`, so the record needs a key for
  // each ratio in use.
  const { PIXEL_RATIO } = useTheme().LAYOUT;
  const { url } = image;
  return (
    <Image
      source={{ uri: url[`x${PIXEL_RATIO}`] }}
      width="100%"
      height="100%"
      resizeMode="stretch"
      alt=""
      style={StyleSheet.absoluteFill}
    />
  );
}
