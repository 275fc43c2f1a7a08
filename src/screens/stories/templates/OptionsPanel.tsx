/*
 * Lays a foldable panel over the bottom of a screen, with a round button above it. Folding changes
 * just the height of the body: the children stay mounted, so the state they hold outlives it. With
 * "box-none", the outer view and the button's row take no touches themselves, and the screen
 * beneath stays usable beside the button.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AbsoluteFlexView, CircleButton, FlexView, RemoteImage, Separator } from '../../../components';
import { MORE_DOTS_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByHeight } from '../../../utils/sizes';

/** Lies over the lower part of the screen; its button folds it away. */
export function OptionsPanel({ children }: { children: ReactNode }) {
  const { LAYOUT, CLRS } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const [open, setOpen] = useState(true);
  // A layer of its own behind the children, since an opacity on the body would fade them too.
  const backdrop = { backgroundColor: CLRS.BLUE_1, opacity: 0.8 };
  return (
    <AbsoluteFlexView left={0} right={0} bottom={0} pointerEvents="box-none">
      <FlexView gapX={0.5} pointerEvents="box-none">
        <CircleButton
          label="Options"
          aria-label="Options"
          aria-expanded={open}
          diameter={3 * LAYOUT.GUTTER}
          onPress={() => setOpen(!open)}
        >
          <RemoteImage {...MORE_DOTS_IMG} {...getScaledImageByHeight(MORE_DOTS_IMG, 1.25 * LAYOUT.GUTTER)} />
        </CircleButton>
      </FlexView>
      <FlexView style={[styles.body, !open && styles.closed]}>
        <FlexView style={[StyleSheet.absoluteFill, backdrop]} />
        <FlexView gutterX={1} gapX={0.5} style={{ gap: LAYOUT.GUTTER / 2 }}>
          {children}
        </FlexView>
      </FlexView>
      <Separator height={bottom} color={open ? 'GREY_3' : 'TRANSPARENT'} />
    </AbsoluteFlexView>
  );
}

/**
 * Both are needed to fold: height 0 alone would leave the children drawn outside the body, and
 * `overflow` cuts them off.
 */
const styles = StyleSheet.create({ body: { overflow: 'hidden' }, closed: { height: 0 } });
