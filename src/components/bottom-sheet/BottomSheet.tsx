/*
 * Lays out a sheet over a shaded screen and connects it to the hook that moves it. The panel
 * starts just below the screen; once its content is measured, the hook lifts it by that height,
 * and does so again when the height changes. Overlay presses, drags and the content's own close
 * call all end in the hook, which slides the panel out before the route is left. Which parts can
 * be dragged depends on `contentScrollable`.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DoubleTapShield } from '../../device/DoubleTapShield';
import { useKeyboardHeight } from '../../hooks/useKeyboardHeight';
import type { RouteRecord } from '../../routes/define';
import type { ScreenProps } from '../../routes/props';
import { useTheme } from '../../theme/useTheme';
import { Container } from '../Container';
import { FlexView } from '../FlexView';
import { Pressable } from '../Pressable';
import { Separator } from '../Separator';
import { BottomSheetHeader } from './BottomSheetHeader';
import { DragArea } from './DragArea';
import { useBottomSheetHook } from './hook';
import { DragsSheet } from './SheetScroll';
import { StepBack } from './stepBack';

export type BottomSheetOptions = {
  headerTitle?: string;
  /** The content scrolls by itself, in a `SheetScroll` or `SheetList`: only the header and the handle drag the sheet. */
  contentScrollable?: boolean;
  /**
   * Governs the overlay alone: the back key and a drag still send the sheet away when this is
   * false.
   */
  closeOnOverlayPress?: boolean;
  /** Stands over the sheet's upper edge, uncut; it raises itself. */
  Crown?: ComponentType;
};

/**
 * What a sheet's content gets: `BottomSheetProps<typeof GRADE_SELECTION_BSHEET>`. It leaves through `closeBottomSheet`
 * only, so that the sheet slides out.
 */
export type BottomSheetProps<Route extends RouteRecord = RouteRecord> = ScreenProps<Route> & {
  /**
   * Without a callback the sheet just slides out and its route is left. With one, the callback is
   * handed on after the slide, but the call is dropped if the sheet has already been dismissed.
   */
  closeBottomSheet: (after?: () => void) => void;
};

type Props = BottomSheetOptions &
  Omit<BottomSheetProps, 'closeBottomSheet'> & { Component: ComponentType<BottomSheetProps> };

export function BottomSheet(props: Props) {
  // The options are taken out here, so `rest` passes only the screen's own props, such as
  // `navigation` and `route`, to the content.
  const { Component, headerTitle, contentScrollable = false, closeOnOverlayPress = true, Crown, ...rest } = props;
  const { LAYOUT, CLRS } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  // An open keyboard's height replaces the bottom inset in the spacer under the content instead of
  // adding to it: 300 over an inset of 34 gives 300. The taller content is measured again, which
  // lifts the sheet.
  const keyboard = useKeyboardHeight();
  // Keeps the app bar's height free above the sheet. With a screen of 800, an inset of 40 and a
  // bar of 56 the limit is 704: content of 300 rises by 300, content of 900 is cut to 704.
  const maxHeight = Math.floor(LAYOUT.DEVICE_HEIGHT - top - LAYOUT.APP_BAR_HEIGHT);
  const { overlayStyle, contentStyle, gestureHandler, handleOnLayout, closeBottomSheet, sendAway, setStepBack } =
    useBottomSheetHook({
      maxHeight,
      navigation: props.navigation,
      routeKey: props.route.key,
    });
  // `top` puts the panel's upper edge at the screen's lower one, so the hook's offset of 0 means
  // hidden and minus the height means open. Changing one without the other would misplace the
  // sheet.
  const place = {
    top: LAYOUT.DEVICE_HEIGHT,
    left: (LAYOUT.DEVICE_WIDTH - LAYOUT.CONTAINER_WIDTH) / 2,
    width: LAYOUT.CONTAINER_WIDTH,
  };
  const corners = {
    borderTopLeftRadius: LAYOUT.BOTTOM_SHEET_BORDER_RADIUS,
    borderTopRightRadius: LAYOUT.BOTTOM_SHEET_BORDER_RADIUS,
  };
  // The header also keeps room for the drag handle, which lies over the panel's top. Without a
  // title the content itself starts under the handle.
  const header = headerTitle ? <BottomSheetHeader title={headerTitle} /> : null;

  return (
    <View style={styles.screen}>
      <Pressable
        label="Bottom Sheet Overlay"
        aria-label="Close"
        aria-hidden={!closeOnOverlayPress}
        style={StyleSheet.absoluteFill}
        onPress={() => closeOnOverlayPress && sendAway()}
      >
        <Animated.View style={[styles.fill, { backgroundColor: CLRS.BLACK_75 }, overlayStyle]} />
      </Pressable>
      <DragArea drag={gestureHandler} enabled={!contentScrollable}>
        <Animated.View style={[styles.panel, place, contentStyle]} aria-modal>
          <Container
            inherit={false}
            background="WHITE"
            style={[styles.clipped, corners, { maxHeight }]}
            onLayout={handleOnLayout}
          >
            {header && contentScrollable ? (
              <DragArea drag={gestureHandler} enabled>
                <View>{header}</View>
              </DragArea>
            ) : (
              header
            )}
            <StepBack value={setStepBack}>
              <DragsSheet value={!contentScrollable}>
                <Component {...rest} closeBottomSheet={closeBottomSheet} />
              </DragsSheet>
            </StepBack>
            <View style={{ height: keyboard || bottom, pointerEvents: 'none' }} />
            <DragHandle drag={gestureHandler} own={contentScrollable} />
          </Container>
          {Crown && (
            <View style={styles.crown}>
              <Crown />
            </View>
          )}
        </Animated.View>
      </DragArea>
      <DoubleTapShield />
    </View>
  );
}

type HandleProps = { drag: ReturnType<typeof useBottomSheetHook>['gestureHandler']; own: boolean };

/**
 * When the whole panel drags, the handle's own gesture is off and it lets touches through to what
 * lies below. With scrolling content the panel's gesture is off, so the handle must take the
 * finger itself.
 */
function DragHandle({ drag, own }: HandleProps) {
  const { GUTTER, BOTTOM_SHEET_DRAG_HANDLER_HEIGHT } = useTheme().LAYOUT;
  return (
    <DragArea drag={drag} enabled={own}>
      <View style={[styles.handle, { height: BOTTOM_SHEET_DRAG_HANDLER_HEIGHT }]} pointerEvents={own ? 'auto' : 'none'}>
        <Separator heightX={0.375} />
        <FlexView width={5 * GUTTER} height={0.25 * GUTTER} borderRadius={0.125 * GUTTER} background="GREY_2" />
      </View>
    </DragArea>
  );
}

const styles = StyleSheet.create({
  // The panel waits below the edge, where nothing may scroll to it.
  screen: { flex: 1, overflow: 'hidden' },
  fill: { flex: 1 },
  crown: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  panel: { position: 'absolute' },
  clipped: { overflow: 'hidden' },
  handle: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center' },
});
