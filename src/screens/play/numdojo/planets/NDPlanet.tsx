/*
 * Places one planet by its distance from the path's current position and lets animated styles move
 * it, zoom it and fade its label on the UI thread. The owner passes in the shared values for path,
 * page and zoom; the planet itself holds only those for shaking and for the LOCKED text. A tap
 * either calls onPress or, when disabled, starts these two. The Lottie surface inside listens to
 * the page value and plays only while its own page is current.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  ReduceMotion,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { DelayedRenderer } from '../../../../components/DelayedRenderer';
import type { LottieViewHandle } from '../../../../components/LottieView';
import { Pressable } from '../../../../components/Pressable';
import { RemoteImage } from '../../../../components/RemoteImage';
import { RemoteLottie } from '../../../../components/RemoteLottie';
import { Text } from '../../../../components/Text';
import { useInsets } from '../../../../device/insets';
import { ND_PLANET_LINE_IMG } from '../../../../img';
import { useTheme } from '../../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../../utils/sizes';
import { LOCKED_HALO_URL } from '../files';

/**
 * bezierFn gives a plain function, which zoomStyle calls itself with the progress, unlike an
 * easing that is handed to withTiming.
 */
const ZOOM = Easing.bezierFn(0.64, 0, 0.78, 0);
/**
 * Pairs with SWINGS entry by entry, so both need the same length. The swings begin and end at 0,
 * which leaves the planet in its place before and after a shake.
 */
const SHAKE = [0, 0.1, 0.2, 0.3, 0.4, 0.5, 0.6, 0.7, 0.8, 0.9, 1];
const SWINGS = [0, -0.25, 0.5, -1, 1, -1, 1, -1, 0.5, -0.25, 0];

type Props = {
  index: number;
  /**
   * The farther a planet is from this index, the later its animation is mounted, so they don't all
   * load at once. Starting at 3, planet 5 gets a delay of 2 × 1000.
   */
  initialTaskIndex: number;
  haloUrl?: string;
  lottieUrl?: string;
  /** Says "LOCKED" when it is tapped. */
  locked: boolean;
  /** Shakes instead of opening. */
  disabled: boolean;
  /**
   * Picks the locked halo and is also the key of Surface, so a change mounts the animation anew
   * instead of updating it.
   */
  greyscale: boolean;
  /** Where the path is. */
  sharedValue: SharedValue<number>;
  indexSharedValue: SharedValue<number>;
  /** 0 at rest, 1 close to the child. */
  taskSharedValue?: SharedValue<number>;
  name: string;
  children: ReactNode;
  onPress?: () => void;
};

/** A planet on the path, a parabola through the middle of the screen. It moves without being drawn again. */
export function NDPlanet(props: Props) {
  const { index, initialTaskIndex, haloUrl, lottieUrl, locked, disabled, greyscale, name, children, onPress } = props;
  const { sharedValue, indexSharedValue, taskSharedValue } = props;
  const { GUTTER, DEVICE_WIDTH: width, DEVICE_HEIGHT: height } = useTheme().LAYOUT;
  const { bottom } = useInsets();
  const halo = (width * 280) / 375;
  // Neighbours lie half a screen height apart on the path. At a height of 800, planet 2 is centred
  // when sharedValue is 800.
  const place = (index * height) / 2;
  const shake = useSharedValue(0);
  const lockText = useSharedValue(0);

  const pathStyle = useAnimatedStyle(() => {
    // Zero when the planet is centred, negative while it is still ahead. Ahead means above the
    // middle, passed means below, and both sides drift to the right. With a width of 375 and x at
    // −400, the planet stands 400 to the right and √(1.6 × 375 × 400) ≈ 490 up, out of sight.
    const x = sharedValue.get() - place;
    const swing = (interpolate(shake.get(), SHAKE, SWINGS) * GUTTER) / 4;
    const climb = Math.sqrt(4 * width * 0.4 * Math.abs(x));
    return {
      transform: [
        { translateX: (width - halo) / 2 + Math.abs(x) + swing },
        { translateY: (height - halo) / 2 + (x > 0 ? climb : -climb) },
      ],
    };
  });
  const zoomStyle = useAnimatedStyle(() => {
    // Without a taskSharedValue the planet stays at rest. Otherwise it first shrinks to 0.8, then
    // grows to 3 while it sinks. The shift stands before the scale in the list, so it isn't
    // multiplied by it.
    const near = taskSharedValue?.get() ?? 0;
    return {
      transform: [
        { translateY: ZOOM(near) * (height / 2 + 1.5 * GUTTER - bottom) },
        { scale: interpolate(near, [0, 0.1875, 1], [1, 0.8, 3]) },
      ],
    };
  });
  const labelStyle = useAnimatedStyle(() => {
    const x = sharedValue.get() - place;
    const isNear = (taskSharedValue?.get() ?? 0) !== 0;
    // The label runs away much faster than the planet. With a GUTTER of 16 and x at 4, it has
    // moved 16 both ways and is half faded; from x = 8 on it is gone, and the clamp keeps its
    // opacity from going below 0.
    const away = 64 * (x / GUTTER);
    return {
      opacity: isNear ? 0 : interpolate(Math.abs(x), [0, GUTTER / 2], [1, 0], 'clamp'),
      transform: [{ translateX: away }, { translateY: away }],
    };
  });
  // Two factors must both be above 0: the planet lies within 2 points of the centre, and the
  // text's timer is running. Of its 2700 ms, the text appears in the first 27, holds until 2295
  // and then fades. It is hidden at 0 and at 1, so a finished timer needs no reset.
  const lockStyle = useAnimatedStyle(() => ({
    opacity:
      interpolate(Math.abs(sharedValue.get() - place), [0, 2], [1, 0], 'clamp') *
      interpolate(lockText.get(), [0, 0.01, 0.85, 1], [0, 1, 1, 0]),
  }));

  const press = () => {
    // Disabled and locked are separate: a planet that is disabled but not locked shakes without
    // showing any text.
    if (!disabled) return onPress?.();
    // Back to 0 first, since a finished shake rests at 1 and animating from 1 to 1 would move
    // nothing. A tap during a shake starts it over.
    shake.set(0);
    shake.set(withTiming(1, { duration: 900, easing: Easing.linear }));
    lockText.set(0);
    // Also with reduced motion: it is the only answer to the tap.
    lockText.set(withTiming(1, { duration: 2700, easing: Easing.linear, reduceMotion: ReduceMotion.Never }));
  };
  const line = getScaledImageByWidth(ND_PLANET_LINE_IMG, 2.5 * GUTTER);
  // Measured from the halo's left edge, from which the screen's right edge is (width + halo) / 2
  // away. At a width of 375 and a GUTTER of 16 the label keeps its full 188, as 191.5 are free; at
  // 320 it is cut to about 163.
  const left = (halo * 136) / 280;
  // On the narrowest phones its texts would run off the screen.
  const label = { left, top: (halo * 232) / 280, width: Math.min(11.75 * GUTTER, (width + halo) / 2 - left) };
  return (
    <Animated.View style={[styles.planet, { height }, pathStyle]} pointerEvents="box-none">
      <Animated.View style={[{ width: halo, height: halo }, zoomStyle]}>
        <Pressable label="Planet" aria-label={locked ? `${name}, locked` : name} onPress={press}>
          <RemoteImage url={greyscale || !haloUrl ? LOCKED_HALO_URL : haloUrl} width={halo} height={halo} alt="" />
          {lottieUrl && (
            <DelayedRenderer delay={Math.abs(index - initialTaskIndex) * 1000}>
              <Surface
                key={String(greyscale)}
                url={lottieUrl}
                greyscale={greyscale}
                page={index}
                indexSharedValue={indexSharedValue}
                halo={halo}
              />
            </DelayedRenderer>
          )}
          {locked && (
            <Animated.View style={[styles.locked, { top: -2 * GUTTER }, lockStyle]}>
              <Text renderAs="h5" color="WHITE">
                LOCKED
              </Text>
            </Animated.View>
          )}
        </Pressable>
      </Animated.View>
      <Animated.View style={[styles.label, label, labelStyle]} pointerEvents="box-none">
        <View style={styles.untouched}>
          <RemoteImage {...ND_PLANET_LINE_IMG} {...line} alt="" />
        </View>
        <View style={[styles.texts, { marginTop: -GUTTER / 4, paddingHorizontal: 0.75 * GUTTER }]}>{children}</View>
      </Animated.View>
    </Animated.View>
  );
}

type SurfaceProps = {
  url: string;
  greyscale: boolean;
  page: number;
  indexSharedValue: SharedValue<number>;
  halo: number;
};

/** Plays and pauses without a state: a fling draws no planet again. */
function makeMover() {
  // Player and page state can arrive in either order, so both are remembered: a player attached
  // while its page is current starts at once, and one attached earlier waits for setHere.
  let player: LottieViewHandle | null = null;
  let isHere = false;
  return {
    attach(next: LottieViewHandle | null) {
      // React passes null when the animation unmounts, so the old player is paused and let go
      // before the next one is taken.
      player?.pause();
      player = next;
      if (isHere) player?.play();
    },
    setHere(now: boolean) {
      isHere = now;
      if (isHere) player?.play();
      else player?.pause();
    },
  };
}

/** The planet's animation: it moves while the path is at its page. */
function Surface({ url, greyscale, page, indexSharedValue, halo }: SurfaceProps) {
  const { DEVICE_WIDTH } = useTheme().LAYOUT;
  const size = (DEVICE_WIDTH * 200) / 375;
  // Kept in state so that attach stays the same function. A new ref callback on each render would
  // make React detach and attach the player every time.
  const [{ attach, setHere }] = useState(makeMover);
  useAnimatedReaction(
    () => indexSharedValue.get() === page,
    (isNow, wasBefore) => {
      // On the first run wasBefore is null, so the starting state is reported as well. The
      // reaction runs on the UI thread, while the player's handle belongs to the React Native one,
      // hence the scheduling.
      if (isNow !== wasBefore) scheduleOnRN(setHere, isNow);
    },
  );
  // Centres the animation in the halo. At a width of 375 that is (280 − 200) / 2 = 40 from the
  // left and top.
  const place = (halo - size) / 2;
  return (
    <View style={[styles.surface, { left: place, top: place }]}>
      <RemoteLottie
        ref={attach}
        url={url}
        originalWidth={400}
        originalHeight={400}
        width={size}
        greyscale={greyscale}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  planet: { position: 'absolute', top: 0, left: 0 },
  surface: { position: 'absolute', pointerEvents: 'none' },
  locked: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  /** It lies partly over the planet, which the touch is for. */
  label: { position: 'absolute' },
  texts: { pointerEvents: 'box-none' },
  untouched: { pointerEvents: 'none' },
});
