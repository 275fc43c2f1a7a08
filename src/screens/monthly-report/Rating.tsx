/*
 * Draws a row of five stars to press and keeps no state of its own. A press hands the star's
 * number to onRate, and the choice shows once the parent passes it back as the rating.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '../../components/Pressable';
import { RemoteImage } from '../../components/RemoteImage';
import { RemoteLottie } from '../../components/RemoteLottie';
import { STAR_ICON_IMG } from '../../img';
import { LOVE_STAR_LOTTIE, SAD_STAR_LOTTIE } from '../../lottie';
import { useTheme } from '../../theme/useTheme';
import { counted } from '../../utils/words';

const STARS = [1, 2, 3, 4, 5];

/** Up to three stars are sad, more are in love. */
export function Rating({ rating, onRate }: { rating: number; onRate: (rating: number) => void }) {
  const size = 2.5 * useTheme().LAYOUT.GUTTER;
  // A rating of 3 plays three sad stars, one of 4 plays four loving ones. The url of the mood is
  // the key of each animation, so going from 3 to 4 mounts them anew, while going from 4 to 5
  // leaves the first four playing.
  const mood = rating > 3 ? LOVE_STAR_LOTTIE : SAD_STAR_LOTTIE;
  // For a screen reader just the star equal to the rating is checked, though the lower ones are
  // filled too. At 0 none is.
  return (
    <View role="radiogroup" aria-label="Rating" style={styles.row}>
      {STARS.map((star) => (
        <Pressable
          key={star}
          role="radio"
          aria-checked={star === rating}
          aria-label={counted(star, 'star')}
          label="Rating"
          alignSelf="center"
          onPress={() => onRate(star)}
        >
          <View style={{ width: size, height: size }}>
            {star <= rating ? (
              <RemoteLottie key={mood.url} {...mood} width={size} autoPlay />
            ) : (
              <RemoteImage {...STAR_ICON_IMG} width={size} height={size} alt="" />
            )}
          </View>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'space-between' } });
