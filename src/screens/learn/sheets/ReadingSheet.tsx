/*
 * Lays out a sheet for reading: a picture as wide as the container, the text below it, and the
 * demo bar after the scroll view. The bar reports its height, and the text gets that much more
 * room at its end. Titles and paragraphs are separate components, so a sheet can combine them as
 * it likes; their sizes come from the gutter.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import type { BottomSheetProps } from '../../../components/bottom-sheet/BottomSheet';
import { SheetScroll } from '../../../components/bottom-sheet/SheetScroll';
import { DemoStatusBar } from '../../../components/demo-status-bar/DemoStatusBar';
import { Text } from '../../../components/older/Text';
import { RemoteImage } from '../../../components/RemoteImage';
import type { PictureRecord } from '../../../img/picture';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';

type Props = { image: PictureRecord; closeBottomSheet: BottomSheetProps['closeBottomSheet']; children: ReactNode };

/** A picture and what there is to say about it, above the way to a free class. */
export function ReadingSheet({ image, closeBottomSheet, children }: Props) {
  const { GUTTER, CONTAINER_WIDTH } = useTheme().LAYOUT;
  // Zero until the bar has reported. With a gutter of 16 and a bar of 60, the padding below the
  // text is 40 + 60 = 100, so the last line can be scrolled clear of the bar.
  const [barHeight, setBarHeight] = useState(0);
  return (
    <>
      <SheetScroll bounces={false} showsVerticalScrollIndicator={false}>
        <RemoteImage {...image} {...getScaledImageByWidth(image, CONTAINER_WIDTH)} alt="" />
        <View style={{ paddingHorizontal: GUTTER, paddingTop: 1.5 * GUTTER, paddingBottom: 2.5 * GUTTER + barHeight }}>
          {children}
        </View>
      </SheetScroll>
      <DemoStatusBar homeTabs={false} closeBottomSheet={closeBottomSheet} onHeightChange={setBarHeight} />
    </>
  );
}

export function Title({ children }: { children: string }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <Text size="large" weight="bold" lineHeight={1.5 * GUTTER} role="heading">
      {children}
    </Text>
  );
}

/**
 * Takes one plain string, since it is turned into capitals here; text mixed with elements would
 * have no `toUpperCase`.
 */
export function Subtitle({ children }: { children: string }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <Text size="small" weight="bold" lineHeight={1.25 * GUTTER} role="heading" style={{ marginTop: 2 * GUTTER }}>
      {children.toUpperCase()}
    </Text>
  );
}

/**
 * `marginTopX` is in gutters: the usual 0.5 is 8 for a gutter of 16, and 0.75 is 12. The children
 * may be text with `Strong` pieces in between, as those are texts nested in this one.
 */
export function Paragraph({ children, marginTopX = 0.5 }: { children: ReactNode; marginTopX?: number }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <Text size="small" weight="medium" lineHeight={1.25 * GUTTER} style={{ marginTop: marginTopX * GUTTER }}>
      {children}
    </Text>
  );
}

/** Within a paragraph. */
export const Strong = ({ children }: { children: string }) => (
  <Text size="small" weight="bold">
    {children}
  </Text>
);
