/*
 * Draws a picture above a coloured pill and centres in the pill whatever the caller passes as
 * children. The whole column is one button, and it opens the same sheet whichever coin it shows.
 * All sizes are multiples of the theme's GUTTER, so the parts keep their proportions.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlexView } from '../../../components/FlexView';
import { Pressable } from '../../../components/Pressable';
import { RemoteImage } from '../../../components/RemoteImage';
import { useOpenRoute } from '../../../hooks/openRoute';
import type { PictureRecord } from '../../../img/picture';
import { DEZAROR_BSHEET } from '../../../routes';
import type { ColorName } from '../../../theme/clrs';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';

type Props = PropsWithChildren<{
  picture: PictureRecord;
  /** The click's name in analytics. */
  label: string;
  'aria-label': string;
  /**
   * Of the pill; the picture has none.
   */
  background: ColorName;
}>;

/** A coin that leans over the pill with its count. */
export function Coin({ picture, background, children, ...names }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  const open = useOpenRoute();
  return (
    <Pressable {...names} style={styles.column} onPress={() => open(DEZAROR_BSHEET)}>
      <View style={styles.coin}>
        <RemoteImage {...picture} {...getScaledImageByWidth(picture, 1.375 * GUTTER)} />
      </View>
      <View style={{ height: 1.25 * GUTTER }} />
      <FlexView
        background={background}
        width={2.5 * GUTTER}
        height={1.25 * GUTTER}
        borderRadius={1.5 * GUTTER}
        alignItems="center"
        justifyContent="center"
      >
        {children}
      </FlexView>
    </Pressable>
  );
}

/**
 * The coin takes no room, so the spacer above the pill stands in for it. With a GUTTER of 16, a
 * square coin is 22 high and the spacer 20, which leaves 2 of overlap. The zIndex keeps the coin
 * on top, though the pill is drawn later.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  coin: { position: 'absolute', top: 0, zIndex: 1 },
});
