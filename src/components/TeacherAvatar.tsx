/*
 * Draws a teacher as a circle: the photo within a grey ring, or the initials on a coloured ground
 * when the address is missing or empty.
 */
import { StyleSheet, View } from 'react-native';
import { useTheme } from '../theme/useTheme';
import { FlexView } from './FlexView';
import { RemoteImage } from './RemoteImage';
import { Text } from './Text';

type Props = {
  imgUrl?: string;
  /** The teacher's initials, for one without a photo. */
  alias: string;
  size?: number;
};

export function TeacherAvatar({ imgUrl, alias, size: asked }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const size = asked ?? 3 * LAYOUT.GUTTER;
  // The ring is drawn inside `size`, so the photo is smaller by two rings: with a GUTTER of 16 the
  // ring is 1.5, and the default size of 48 leaves 45 for the photo. The circle with initials has
  // no ring.
  const ring = 0.09375 * LAYOUT.GUTTER;
  if (!imgUrl)
    return (
      <FlexView width={size} height={size} borderRadius={size / 2} background="BLUE_2" style={styles.middle}>
        <Text renderAs="h4" aria-hidden>
          {alias}
        </Text>
      </FlexView>
    );
  const circle = { width: size, height: size, borderRadius: size / 2, borderWidth: ring, borderColor: CLRS.GREY_3 };
  return (
    <View style={[styles.clipped, circle]}>
      <RemoteImage url={imgUrl} width={size - 2 * ring} height={size - 2 * ring} alt="" />
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
  clipped: { overflow: 'hidden' },
});
