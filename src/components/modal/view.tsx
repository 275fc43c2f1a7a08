/*
 * Shows a route's component as a card over a darkened screen and handles the ways to leave it. The
 * content, the close button and the back key all end in `closeModal` from `useModalMotion`, which
 * fades the card out before the route goes. The measured height of the card decides where the
 * close button stands and how far the card moves for the keyboard.
 */
import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { backKey } from '../../device/backKey';
import { DoubleTapShield } from '../../device/DoubleTapShield';
import { useKeyboardListener } from '../../hooks/useKeyboardListener';
import { SYSTEM_ICON_CROSS_IMG } from '../../img';
import type { RouteRecord } from '../../routes/define';
import type { ScreenProps } from '../../routes/props';
import { useTheme } from '../../theme/useTheme';
import { Container } from '../Container';
import { IconButton } from '../IconButton';
import { useModalMotion } from './useModalMotion';

export type ModalOptions = {
  /** A round button below the card. */
  closeButton?: boolean;
  /** While the keyboard is up the card stands at the top of the screen. */
  keyboardAware?: boolean;
  /**
   * The back key is still taken, but nothing closes. It has no effect together with
   * `ignoreBackHandlerListener`, which is looked at first.
   */
  hardwareBackDisabled?: boolean;
  /** Leaves the back key to the content, and then to the navigator. */
  ignoreBackHandlerListener?: boolean;
};

/** What a card's content gets: `ModalProps<typeof LOGOUT_MODAL>`. It leaves through `closeModal` only, so that it fades out. */
export type ModalProps<Route extends RouteRecord = RouteRecord> = ScreenProps<Route> & {
  /**
   * Without `after` the route closes once the card has faded out. With it, `after` runs at that
   * moment instead, and the route is closed only if another one has become the current one by
   * then.
   */
  closeModal: (after?: () => void) => void;
};

/**
 * `closeModal` is left out because it is made here and handed to the component.
 */
type Props = ModalOptions & Omit<ModalProps, 'closeModal'> & { Component: ComponentType<ModalProps> };

export function Modal(props: Props) {
  const { Component, closeButton, keyboardAware, hardwareBackDisabled, ignoreBackHandlerListener, ...rest } = props;
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER, DEVICE_HEIGHT } = LAYOUT;
  const { top, bottom } = useSafeAreaInsets();
  // 0 until the card has been laid out. The close button waits for a height, as its place depends
  // on it. Cards that need neither the button nor the keyboard aren't measured.
  const [height, setHeight] = useState(0);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
  // The card is centred in the screen, so half of what it leaves free lies above it.
  const cardTop = (DEVICE_HEIGHT - height) / 2;
  // Below a tall card it comes closer, rather than leave the screen.
  const closeTop = Math.min(cardTop + height + 2.5 * GUTTER, DEVICE_HEIGHT - bottom - 3.5 * GUTTER);

  // `shift` takes the card from its centred place to a little below the top inset. With a screen
  // of 800, a card of 300, an inset of 40 and a gutter of 16 it is 40 + 24 - 250 = -186, which
  // leaves the card's top at 64.
  const { shadeStyle, cardStyle, closeModal, followKeyboard } = useModalMotion({
    navigation: props.navigation,
    routeKey: props.route.key,
    shift: top + 1.5 * GUTTER - cardTop,
  });
  useKeyboardListener({
    enabled: Boolean(keyboardAware),
    // Passes the keyboard's own duration on, so that both move together; `followKeyboard` takes
    // 300 if there is none.
    showListener: ({ duration }) => followKeyboard(true, duration),
    hideListener: ({ duration }) => followKeyboard(false, duration),
  });

  // Returning false leaves the key to others, which a card has to do while another route has the
  // focus. True keeps the key here, even if the card stays open.
  const back = useEffectEvent(() => {
    if (ignoreBackHandlerListener || !props.navigation.isFocused()) return false;
    if (!hardwareBackDisabled) closeModal();
    return true;
  });
  // Subscribes once, when the card mounts. The effect event sees the latest props at each press,
  // so changed options need no new subscription.
  useEffect(() => backKey.subscribe(() => back()), []);

  return (
    <View style={styles.screen}>
      <Animated.View
        pointerEvents="none"
        style={[StyleSheet.absoluteFill, { backgroundColor: CLRS.BLACK_75 }, shadeStyle]}
      >
        <View style={[styles.fill, { backgroundColor: CLRS.BLACK_75 }]} />
      </Animated.View>
      <Animated.View style={[styles.area, cardStyle]} aria-modal>
        <Container inherit={false} gutterX={1.5} onLayout={keyboardAware || closeButton ? measure : undefined}>
          <Component {...rest} closeModal={closeModal} />
        </Container>
        {closeButton && height > 0 && (
          <View style={[styles.below, { top: closeTop }]}>
            <IconButton
              icon={SYSTEM_ICON_CROSS_IMG}
              renderAs="secondary-inverted"
              label="Modal close button"
              aria-label="Close"
              onPress={closeModal}
            />
          </View>
        )}
      </Animated.View>
      <DoubleTapShield />
    </View>
  );
}

/**
 * `area` fills the screen, so `closeTop`, reckoned from the top of the screen, also holds inside
 * it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  fill: { flex: 1 },
  area: { flex: 1, justifyContent: 'center' },
  below: { position: 'absolute', left: 0, right: 0, flexDirection: 'row', justifyContent: 'center' },
});
