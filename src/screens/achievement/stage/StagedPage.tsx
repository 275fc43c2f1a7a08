/*
 * Plays a celebration as a chain of stages held in one state value. The badge's pop, the header's
 * rise, a timed pause, the rule's growth and the text's rise each set the next stage as they end,
 * and the last one brings the children and the buttons. Parts ask whether their stage has been
 * reached, not whether it is the current one, so what has appeared stays. Celebration frames it
 * all and holds the unseen card that the buttons take a picture of.
 */
import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { LottieView } from '../../../components/LottieView';
import { SVGImage } from '../../../components/SVGImage';
import { useInsets } from '../../../device/insets';
import type { SVGPicture } from '../../../hooks/useSVGDimensions';
import { COLORS } from '../../../theme/colors';
import { useTheme } from '../../../theme/useTheme';
import { isWebAddress } from '../../../utils/urls';
import { LaunchCode } from '../share-out/LaunchCode';
import { ShareButtons } from '../share-out/ShareButtons';
import { Celebration } from './Celebration';
import { Popping, Rising, useRun } from './motion';

/**
 * Two fields of a Lottie file, the frame it ends at and its frames per second: 90 over 30 gives a
 * duration of 3 seconds.
 */
type Film = { op: number; fr: number };

type Props = {
  badge: SVGPicture;
  /** Turns behind the badge. */
  fan: Film;
  /** Goes off once behind the texts. */
  burst: Film;
  /** At the badge's lower right corner, from the moment that the fan turns. */
  corner: ReactNode;
  header: ReactNode;
  text: ReactNode;
  /** In gaps: below the badge, and below the rule. */
  gapX?: number;
  /**
   * Replaces the text's usual rise of one gutter and its 300 ms fade. The next stage still comes
   * after 500 ms, since `useRun` keeps a length of its own.
   */
  textRises?: { by: number; fade: number };
  /** What comes last, with the buttons. */
  children?: ReactNode;
  /** Nothing comes after the text. */
  endsEarly?: boolean;
  /** Where the child's work can be started. */
  url?: string;
  card: ReactNode;
};

/**
 * The order carries the meaning, since `isAt` compares places in this list. A stage added here
 * also needs something that sets the one after it, or the chain stops there.
 */
const STAGES = ['badge', 'header', 'burst', 'rule', 'text', 'end'] as const;
/**
 * The end of the burst is not waited for: the rule follows after this pause, however long the film
 * lasts.
 */
const PAUSE = 1000;

/** The badge pops in, and each part follows when the one before has come to its end. */
export function StagedPage(props: Props) {
  const { badge, fan, burst, corner, header, text, gapX = 2.5, textRises, children, endsEarly, url, card } = props;
  const { GAP, GUTTER } = useTheme().LAYOUT;
  const { top } = useInsets();
  // Filled by Celebration with the card's view at mounting, long before the last stage draws a
  // button that needs it.
  const pointer = useRef<ComponentRef<typeof View>>(null);
  const [stage, setStage] = useState<(typeof STAGES)[number]>('badge');
  // True from the named stage on: at 'rule', `isAt('burst')` holds and `isAt('text')` does not.
  const isAt = (name: typeof stage) => STAGES.indexOf(stage) >= STAGES.indexOf(name);

  // The burst is the one stage left by a timer; the others are left through an `onEnd`. Clearing
  // it keeps a page that was closed during the pause from setting state.
  useEffect(() => {
    if (stage !== 'burst') return;
    const timer = setTimeout(setStage, PAUSE, 'rule');
    return () => clearTimeout(timer);
  }, [stage]);

  // With a gutter of 16 the badge is 96 wide. The fan's inset of -0.45 times that adds 43.2 at
  // each side, so it is 182.4 wide and centred behind the badge.
  const side = 6 * GUTTER;
  // One element, placed twice: with a GAP of 8 and the default `gapX` it is 20 high.
  const gap = <View style={{ height: gapX * GAP }} />;
  return (
    <Celebration card={card} pointer={pointer}>
      {isAt('burst') && (
        <View style={styles.burst}>
          <LottieView
            source={burst}
            duration={burst.op / burst.fr}
            autoPlay
            loop={false}
            resizeMode="cover"
            style={styles.fill}
          />
        </View>
      )}
      <View style={{ height: top + 2 * GAP }} />
      <Popping onEnd={() => setStage('header')}>
        <View style={{ width: side, height: side }}>
          {isAt('header') && (
            <View style={[styles.fan, { inset: -0.45 * side }]}>
              <LottieView source={fan} duration={fan.op / fan.fr} autoPlay style={styles.fill} />
            </View>
          )}
          <View>
            <SVGImage SVGComponent={badge} width={side} fill="none" />
          </View>
          {isAt('header') && corner}
        </View>
      </Popping>
      {gap}
      <Rising started={isAt('header')} by={GUTTER} onEnd={() => setStage('burst')}>
        <View style={{ paddingHorizontal: 2 * GUTTER }}>{header}</View>
      </Rising>
      <Rule started={isAt('rule')} onEnd={() => setStage('text')} />
      {gap}
      <Rising started={isAt('text')} by={GUTTER} {...textRises} onEnd={() => setStage('end')}>
        <View style={{ paddingHorizontal: 2 * GUTTER }}>{text}</View>
      </Rising>
      {isAt('end') && !endsEarly && (
        <>
          {children}
          {url && isWebAddress(url) ? <LaunchCode url={url} pointer={pointer} /> : <ShareButtons pointer={pointer} />}
        </>
      )}
    </Celebration>
  );
}

/**
 * Takes its full width and height in the layout from the beginning and is merely scaled to
 * nothing, so the text below does not move when the line grows out from its middle.
 */
function Rule({ started, onEnd }: { started: boolean; onEnd: () => void }) {
  const { GUTTER } = useTheme().LAYOUT;
  const progress = useRun(started, onEnd);
  const growing = useAnimatedStyle(() => ({ transform: [{ scaleX: progress.get() }] }));
  return <Animated.View style={[{ width: 4 * GUTTER, height: 2, backgroundColor: COLORS.GRAY_XXLIGHT }, growing]} />;
}

/**
 * Both films lie outside the flow, so they appear without pushing anything aside, and they let
 * touches through to what they overlap.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  burst: { position: 'absolute', top: -20, left: 0, right: 0, aspectRatio: 0.8, pointerEvents: 'none' },
  fan: { position: 'absolute', pointerEvents: 'none' },
});
