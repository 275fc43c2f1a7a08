/*
 * Draws a row of equal marks and tints the first ones white and the rest grey, while a screen
 * reader meets the row as one image with a label such as "3 of 5".
 */
import { View } from 'react-native';
import { RemoteImage } from '../../../../components/RemoteImage';
import { POWER_RATING_IMG } from '../../../../img';
import { useTheme } from '../../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../../utils/sizes';

/** `rating` of `maxRating` marks are lit. */
export function PowerRating({ maxRating, rating }: { maxRating: number; rating: number }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Worked out once for all the marks. It is spread after the picture's own properties, so that
  // its measures win over the original ones.
  const size = getScaledImageByWidth(POWER_RATING_IMG, 0.75 * GUTTER);
  return (
    <View
      style={{ flexDirection: 'row', gap: GUTTER / 4 }}
      accessible
      role="img"
      aria-label={`${rating} of ${maxRating}`}
    >
      {Array.from({ length: maxRating }, (_, place) => (
        <RemoteImage
          // biome-ignore lint/suspicious/noArrayIndexKey: a mark is nothing but its place.
          key={place}
          {...POWER_RATING_IMG}
          {...size}
          tintColor={place < rating ? CLRS.WHITE : CLRS.GREY_4}
          alt=""
        />
      ))}
    </View>
  );
}
