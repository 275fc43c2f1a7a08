/*
 * Shows the four maths offerings as a carousel of cards beneath a round stage whose picture and
 * colours follow the scrolling. The scroll handler writes the offset into one shared value; the
 * band, the disc and the four layers read it in animated styles, so scrolling needs no React
 * render. The exception is the film: a reaction sets React state when its card comes near or
 * leaves, and the film plays while that holds and the section is in the viewport. Cards, colours
 * and layers are matched by position, so their order and number must agree.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Container } from '../../../../components/Container';
import { Carousel } from '../../../../components/lists/Carousel';
import { Text } from '../../../../components/older/Text';
import { RemoteImage } from '../../../../components/RemoteImage';
import { Separator } from '../../../../components/Separator';
import { LEARN_MATH_OFFERINGS_RING_IMG } from '../../../../img';
import { useTheme } from '../../../../theme/useTheme';
import { getScaledImageByHeight } from '../../../../utils/sizes';
import { Heading, Lead } from '../../comps/texts';
import { BottomArc, TopArc } from './arcs';
import { OfferingCard } from './OfferingCard';
import { CompetitiveMathVisual, PracticalMathVisual } from './TileVisuals';
import { BG_COLORS, CIRCLE_COLORS, MATH_OFFERINGS } from './table';
import { MentalMathVisual, SchoolMathVisual } from './visuals';

/** Whose card has it. */
const FILM_AT = 1;

/** The four kinds of maths. Where the cards stand is all that moves colours and pictures, without a step. */
export function MathOfferings({ isInViewport }: { isInViewport: boolean }) {
  const { GUTTER, CONTAINER_WIDTH, DEVICE_WIDTH } = useTheme().LAYOUT;
  const scrollOffset = useSharedValue(0);
  // One card's width and also the distance between two stops: card i stands in place at an offset
  // of i * width.
  const width = CONTAINER_WIDTH - 3.5 * GUTTER;
  // One stop for each entry of MATH_OFFERINGS, written out by hand. The colour lists and the
  // layers' output ranges take their length from that table, so another offering needs another
  // stop here and a Layer of its own.
  const inputRange = [0, width, 2 * width, 3 * width];
  const disc = CONTAINER_WIDTH - 6 * GUTTER;
  // Lines the first card up with the container. Taken as padding, the insets let the last card
  // reach its stop: with a screen of 400, a container of 360 and a gutter of 20, width is 290, the
  // content 20 + 1160 + 70 + 20 = 1270, and the furthest offset 870 = 3 * 290.
  const inset = (DEVICE_WIDTH - CONTAINER_WIDTH) / 2;

  const [isFilmSeen, setFilmSeen] = useState(false);
  // True strictly between the stops of the neighbouring cards, which is where the film's layer has
  // any size. With a width of 290, offsets 0 and 580 give exactly 1 and count as away, while 1 to
  // 579 count as near.
  useAnimatedReaction(
    () => Math.abs(scrollOffset.get() / width - FILM_AT) < 1,
    (isNow, wasBefore) => {
      // The reaction runs on the UI thread, so the React setter has to be scheduled over to the RN
      // one. Comparing first keeps this to the moments of change instead of each scroll event.
      if (isNow !== wasBefore) scheduleOnRN(setFilmSeen, isNow);
    },
  );

  // Needs the Animated.ScrollView given to the carousel. There onScroll comes after the spread
  // props and so takes the place of one passed in them.
  const follow = useAnimatedScrollHandler(({ contentOffset }) => scrollOffset.set(contentOffset.x));
  const bandStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(scrollOffset.get(), inputRange, BG_COLORS),
  }));
  const discStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(scrollOffset.get(), inputRange, CIRCLE_COLORS),
  }));

  const round = { width: disc, height: disc, borderRadius: disc / 2 };
  const layer = { scrollOffset, inputRange, size: disc };
  return (
    <View style={styles.clipped}>
      <Animated.View style={bandStyle}>
        <TopArc />
        <Separator heightX={1} />
        <Container>
          <Heading>{'Our 360° curriculum ensures a\nstrong math-foundation'}</Heading>
          <Separator heightX={0.5} />
          <Lead>No other math curriculum is as comprehensive!</Lead>
          <Separator heightX={2} />
          <View style={[styles.stage, { width: disc, height: disc }]}>
            <Animated.View style={[styles.over, round, discStyle]} />
            <Layer {...layer} at={0}>
              <SchoolMathVisual width={0.75 * disc} />
            </Layer>
            <Layer {...layer} at={FILM_AT}>
              <MentalMathVisual width={0.45 * disc} height={disc} plays={isInViewport && isFilmSeen} />
            </Layer>
            <Layer {...layer} at={2}>
              <PracticalMathVisual width={0.42 * disc} />
            </Layer>
            <Layer {...layer} at={3}>
              <CompetitiveMathVisual width={0.52 * disc} />
            </Layer>
            <View style={styles.ring}>
              <RemoteImage
                {...LEARN_MATH_OFFERINGS_RING_IMG}
                {...getScaledImageByHeight(LEARN_MATH_OFFERINGS_RING_IMG, disc)}
                alt=""
              />
            </View>
            <Badge top={0.1 * disc} />
          </View>
        </Container>
        <Separator heightX={2} />
        <Carousel
          data={MATH_OFFERINGS}
          keyExtractor={({ id }) => id}
          itemWidth={width}
          leftInset={inset}
          rightPadding={3.5 * GUTTER + inset}
          renderScrollComponent={(props) => <Animated.ScrollView {...props} onScroll={follow} />}
          renderItem={({ item, index }) => <OfferingCard offering={item} index={index} width={width} />}
        />
        <Separator heightX={3} />
        <BottomArc />
      </Animated.View>
    </View>
  );
}

type LayerProps = {
  scrollOffset: SharedValue<number>;
  inputRange: number[];
  size: number;
  /**
   * Position in MATH_OFFERINGS of the card this layer belongs to.
   */
  at: number;
  children: ReactNode;
};

/** One visual in the disc: whole while its card stands in place, gone when the next one does. */
function Layer({ scrollOffset, inputRange, size, at, children }: LayerProps) {
  // One at this layer's own stop and zero at the others, so at = 1 gives [0, 1, 0, 0]. It is
  // worked out once on mounting; a later change of "at" would have no effect.
  const [outputRange] = useState(() => MATH_OFFERINGS.map((_, index) => (index === at ? 1 : 0)));
  const style = useAnimatedStyle(() => {
    // Halfway between two cards both layers have a share of 0.5, one shrinking as the other grows.
    // The clamp matters when the list is pulled past its ends: at an offset of -29 with a width of
    // 290, the first layer would otherwise grow to 1.1.
    const share = interpolate(scrollOffset.get(), inputRange, outputRange, 'clamp');
    return { opacity: share, transform: [{ scale: share }] };
  });
  return (
    <Animated.View style={[styles.over, styles.centred, { width: size, height: size, borderRadius: size / 2 }, style]}>
      {children}
    </Animated.View>
  );
}

/**
 * Sits at the left edge of the stage and is rendered last there, so it covers the ring picture
 * where they meet.
 */
function Badge({ top }: { top: number }) {
  const { LAYOUT, CLRS } = useTheme();
  const size = 3.75 * LAYOUT.GUTTER;
  const round = { top, width: size, height: size, borderRadius: size / 2, backgroundColor: CLRS.YELLOW_5 };
  return (
    <View style={[styles.badge, round]}>
      <Text size="small" weight="medium" renderAs="white" align="center">
        <Text size="large" weight="bold" renderAs="white">
          360°
        </Text>
        {'\nMaths'}
      </Text>
    </View>
  );
}

/**
 * The point of top padding makes room for TopArc, which is drawn one point higher than its place
 * and would otherwise be clipped. In "over", the hidden overflow together with the round corners
 * cuts the visuals to the disc.
 */
const styles = StyleSheet.create({
  clipped: { overflow: 'hidden', paddingTop: 1 },
  stage: { alignSelf: 'center' },
  over: { position: 'absolute', top: 0, left: 0, overflow: 'hidden' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center' },
  badge: { position: 'absolute', left: 0, alignItems: 'center', justifyContent: 'center' },
});
