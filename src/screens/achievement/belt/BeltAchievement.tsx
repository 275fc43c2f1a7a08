/*
 * Plays the opening film over the previous belt, and on its end calls `swap`, which drives the
 * rest of the page. From then on `isAt` decides what is shown: first the burst and the current
 * belt, then the fan and certificate, and last the share buttons. The share card is handed to
 * `Celebration` from the start, and one `pointer` ref goes both there and to the buttons.
 */
import { type ComponentRef, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { LottieView } from '../../../components/LottieView';
import { SVGImage } from '../../../components/SVGImage';
import { useInsets } from '../../../device/insets';
import burst from '../../../lottie/packaged/belt-burst.lottie.json';
import gleaming from '../../../lottie/packaged/belt-gleaming.lottie.json';
import opening from '../../../lottie/packaged/belt-opening.lottie.json';
import swinging from '../../../lottie/packaged/belt-swinging.lottie.json';
import type { AchievementOf } from '../../../routes/params';
import { useTheme } from '../../../theme/useTheme';
import { ShareButtons } from '../share-out/ShareButtons';
import { Celebration } from '../stage/Celebration';
import { beltLook } from './BeltMap';
import { BeltShareout } from './BeltShareout';
import { Certificate } from './Certificate';
import { Wearer } from './drawings';
import { useUpgrade } from './useUpgrade';

/**
 * Last frame divided by frames per second gives seconds: 120 frames at 30 last 4. It counts from
 * frame 0.
 */
const secondsOf = ({ op, fr }: { op: number; fr: number }) => op / fr;

/** The old belt swings off, the new one comes with its certificate. */
export function BeltAchievement({ data }: { data: AchievementOf<'BELT'> }) {
  const { GAP, GUTTER } = useTheme().LAYOUT;
  const { top } = useInsets();
  const pointer = useRef<ComponentRef<typeof View>>(null);
  const { isAt, swap, moving } = useUpgrade();
  // Film, belt and the belt's own overlay all turn on this one flag, so they change in the same
  // render. The two films have different keys, which makes React mount a new player instead of
  // feeding the old one.
  const isSwapped = isAt('swapped');

  // `Worn` works out the same 7.3 gutters for itself; the two must agree or the films lose their
  // centre.
  const circle = 7.3 * GUTTER;
  // With `above` 40 and a circle of 90, the player starts at -30 and is 230 high, so its middle is
  // at 85, which is 40 + 45.
  const above = top + 2 * GAP;
  // Its middle is the circle's.
  const player = { top: -circle / 3, height: 2 * (above + circle / 2 + circle / 3) };
  return (
    <Celebration card={<BeltShareout data={data} />} pointer={pointer}>
      <View style={{ height: above }} />
      <View style={[styles.player, player]}>
        {isSwapped ? (
          <LottieView key="burst" source={burst} duration={secondsOf(burst)} {...ONCE} />
        ) : (
          <LottieView key="opening" source={opening} duration={secondsOf(opening)} {...ONCE} onFinish={swap} />
        )}
      </View>
      <Animated.View style={moving}>
        <Worn belt={isSwapped ? data.currentBelt : data.previousBelt} isNew={isSwapped} hasFan={isAt('revealed')} />
      </Animated.View>
      <View style={{ height: 2.5 * GAP }} />
      {isAt('revealed') && <Certificate data={data} />}
      {isAt('sharing') && <ShareButtons pointer={pointer} isCertificate />}
    </Celebration>
  );
}

type WornProps = { belt: string; isNew: boolean; hasFan: boolean };

function Worn({ belt: name, isNew, hasFan }: WornProps) {
  const { GUTTER } = useTheme().LAYOUT;
  const { belt, fan, bdColor } = beltLook(name);
  const circle = 7.3 * GUTTER;
  // The drawing is 240 by 100, so at 11.25 gutters wide the belt is about 4.68 high; 0.3 of that
  // hangs below the circle. `BORDER` is taken off as well because absolute offsets count from the
  // border's inner edge.
  const width = 11.25 * GUTTER;
  // The film's `nm` serves as key, so the two films need different names for the player to start
  // afresh. Its box keeps the film's proportions and grows upwards from the belt's bottom edge.
  const film = isNew ? gleaming : swinging;
  return (
    <View style={[styles.circle, { width: circle, height: circle, borderRadius: circle / 2, borderColor: bdColor }]}>
      {hasFan && (
        <View style={[styles.fan, { inset: -0.45 * circle - BORDER }]}>
          <LottieView source={fan} duration={secondsOf(fan)} autoPlay style={styles.fill} />
        </View>
      )}
      <View>
        <SVGImage SVGComponent={Wearer} width={7 * GUTTER} fill="none" />
      </View>
      <View style={[styles.belt, { right: -0.11 * width - BORDER, bottom: -0.3 * 4.68 * GUTTER - BORDER }]}>
        <SVGImage SVGComponent={belt} width={width} fill="none" />
        <View style={[styles.over, { height: (width * film.h) / film.w }]}>
          <LottieView key={film.nm} source={film} duration={secondsOf(film)} autoPlay style={styles.fill} />
        </View>
      </View>
    </View>
  );
}

const BORDER = 2;
const styles = StyleSheet.create({
  fill: { flex: 1 },
  player: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  circle: { borderWidth: BORDER, alignItems: 'center', justifyContent: 'center' },
  fan: { position: 'absolute', pointerEvents: 'none' },
  belt: { position: 'absolute' },
  over: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
});

/**
 * Has to stand after `styles`, which it reads while the module loads. The component may use it
 * earlier in the text, since it renders only later.
 */
const ONCE = { autoPlay: true, loop: false, resizeMode: 'cover', style: styles.fill } as const;
