/*
 * Draws a centred row of small fact tiles for an elective. `Info` takes values that are already
 * formatted and hands each to `Tile` with a picture and, for all but the duration, a fuller phrase
 * for screen readers. `Tile` alone decides whether anything is drawn, so `Info` builds its phrases
 * without checking for missing values.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../../components/older/Text';
import { SVGImage } from '../../../../components/SVGImage';
import type { SVGPicture } from '../../../../hooks/useSVGDimensions';
import { useTheme } from '../../../../theme/useTheme';
import { Clock, Grade, Star, Students } from '../drawings';

/**
 * A grade span such as "G3-G5" is shown as it stands and read out as "Grades 3-5".
 */
type Props = { duration?: string; rating?: string | number; usersEnrolled?: string; gradesSupported?: string };

/** Four facts at a glance; what the service doesn't know has no tile. */
export function Info({ duration, rating, usersEnrolled, gradesSupported }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={[styles.row, { gap: GUTTER }]}>
      <Tile picture={Clock} value={duration} />
      <Tile picture={Star} value={rating} words={`Rated ${rating}`} />
      <Tile picture={Students} value={usersEnrolled} words={`${usersEnrolled} students`} />
      <Tile picture={Grade} value={gradesSupported} words={`Grades ${gradesSupported?.replaceAll('G', '')}`} />
    </View>
  );
}

/** `words` say what the picture shows. */
function Tile({ picture, value, words }: { picture: SVGPicture; value?: string | number; words?: string }) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Only undefined drops the tile; a rating of 0 is still drawn. The check also keeps phrases such
  // as "Rated undefined", which `Info` has built by then, from being read out.
  if (value === undefined) return null;
  const box = { width: 4 * GUTTER, height: 4.6 * GUTTER, borderRadius: GUTTER / 2, gap: GUTTER / 2 };
  return (
    <View style={[styles.tile, box, { backgroundColor: COLORS.BG_CLOUD }]}>
      <SVGImage SVGComponent={picture} width={1.5 * GUTTER} fill={COLORS.ASH} />
      <Text size="small" weight="medium" numberOfLines={1} aria-label={words}>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  tile: { alignItems: 'center', justifyContent: 'center' },
});
