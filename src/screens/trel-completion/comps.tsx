/*
 * Provides the parts of the completion cards: a frame with slots for header and footer, the
 * picture header, the names and the button. The frame and the header compute the picture's size
 * with the same function, so a card given its own header picture as widthOf is exactly as wide as
 * that picture. What goes between header and footer can scroll, while these two stay put.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../components/Button';
import { Text } from '../../components/older/Text';
import { RemoteImage } from '../../components/RemoteImage';
import type { PictureRecord } from '../../img/picture';
import { COLORS } from '../../theme/colors';
import { toRGBA } from '../../theme/toRGBA';
import { useTheme } from '../../theme/useTheme';
import { getScaledImageByHeight } from '../../utils/sizes';

/**
 * The height is 45% of the container's width and the picture's width follows from it: in a
 * container of 400 the picture is 180 high.
 */
const headerSize = (img: PictureRecord, containerWidth: number) => getScaledImageByHeight(img, 0.45 * containerWidth);

type CardProps = PropsWithChildren<{
  header: ReactNode;
  footer: ReactNode;
  /** The card is as wide as this picture at the header's height. */
  widthOf?: PictureRecord;
}>;

/** Above a sheet the phone lies on its side: whatever the names, the button stays in reach. */
export function CompletionCard({ header, footer, widthOf, children }: CardProps) {
  const { CONTAINER_WIDTH, DEVICE_WIDTH, GAP } = useTheme().LAYOUT;
  // Undefined without widthOf, which leaves the width to the layout.
  const width = widthOf && headerSize(widthOf, CONTAINER_WIDTH).width;
  // DEVICE_WIDTH limits the height, not the width, because the phone lies on its side; one GAP of
  // it stays free. The footer is outside the ScrollView, so long content cannot push it away.
  return (
    <View style={[styles.card, { width, maxHeight: DEVICE_WIDTH - GAP }]}>
      {header}
      <ScrollView style={styles.body} bounces={false}>
        {children}
      </ScrollView>
      {footer}
    </View>
  );
}

/** Dark enough below for the title. */
const SKY = {
  colors: [COLORS.SKY_XXLIGHT, COLORS.SKY_XLIGHT, COLORS.DEEP_KOAMARU, COLORS.DEEP_KOAMARU],
  locations: [0, 0.8, 0.87, 1],
} as const;

type HeaderProps = { img: PictureRecord; title?: string; titleColor?: string };

/**
 * The title brings the gradient and the band with it; without one only the picture is drawn. The
 * order sets the layers: the gradient lies under the picture, the band over its lower edge.
 */
export function Header({ img, title, titleColor = COLORS.WHITE }: HeaderProps) {
  const size = headerSize(img, useTheme().LAYOUT.CONTAINER_WIDTH);
  return (
    <View style={styles.header}>
      {title && <LinearGradient {...SKY} style={StyleSheet.absoluteFill} />}
      <RemoteImage {...img} {...size} alt="" />
      {title && (
        <View style={styles.band}>
          <Text role="heading" size="small" weight="bold" align="center" color={titleColor}>
            {title}
          </Text>
        </View>
      )}
    </View>
  );
}

/** What was completed. */
export function Names({ chapter, block }: { chapter?: string; block?: string }) {
  const { GAP, GUTTER } = useTheme().LAYOUT;
  return (
    <View style={{ paddingVertical: GAP, paddingHorizontal: GUTTER }}>
      <Text size="small" weight="medium" align="center" color={COLORS.SHARK}>
        {chapter}
      </Text>
      <Text weight="bold" align="center" color={COLORS.SHARK}>
        {block}
      </Text>
    </View>
  );
}

export function Footer({ label = 'Continue', onPress }: { label?: string; onPress: () => void }) {
  const { GAP, CONTAINER_WIDTH } = useTheme().LAYOUT;
  return (
    <View style={[styles.footer, { paddingVertical: GAP / 2 }]}>
      <Button label={label} renderAs="secondary" size="xsmall" width={0.3 * CONTAINER_WIDTH} onPress={onPress} />
    </View>
  );
}

/**
 * The body grows no taller than its content, and shrinks and scrolls once the card reaches its
 * maxHeight. The card clips its overflow, so the header follows the rounded corners. In the band,
 * `?? undefined` turns a null into a value the style accepts.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'center', borderRadius: 5, overflow: 'hidden', backgroundColor: COLORS.WHITE },
  body: { flexGrow: 0, flexShrink: 1 },
  header: { alignItems: 'center' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingVertical: 4,
    backgroundColor: toRGBA(COLORS.BLACK_PEARL, 0.3) ?? undefined,
  },
  footer: { borderTopWidth: 1, borderColor: 'rgba(27, 61, 183, 0.1)' },
});
