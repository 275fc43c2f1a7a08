/*
 * Shows the teaching methods as a carousel of cards and plays the animation of those wholly in
 * view. The list reports the visible items, TeacherStrategy keeps their titles in state, and the
 * Moving context carries them to each Picture, which looks for its own title. While the section is
 * off screen the context holds the empty list, so nothing plays.
 */
import { createContext, use, useState } from 'react';
import { type FlatListProps, StyleSheet, View } from 'react-native';
import { Carousel } from '../../../components/lists/Carousel';
import { Text } from '../../../components/older/Text';
import { Separator } from '../../../components/Separator';
import {
  type AnimationRecord,
  TEACHING_METHOD_DO_OVER_WATCH_LOTTIE,
  TEACHING_METHOD_MASTERY_OVER_COMPLETION_LOTTIE,
  TEACHING_METHOD_REAL_OVER_ABSTRACT_LOTTIE,
  TEACHING_METHOD_TOV_DONT_TELL_LOTTIE,
  TEACHING_METHOD_WHY_OVER_WHAT_LOTTIE,
} from '../../../lottie';
import { useTheme } from '../../../theme/useTheme';
import { PlayedLottie } from './PlayedLottie';

type Method = {
  /**
   * Serves as the list key and as the card's identity in Moving, so it must be unique among
   * METHODS.
   */
  title: string;
  subtitle: string;
  description: string;
  /**
   * A key into the theme's COLORS; Card looks the actual colour up.
   */
  labelColor: 'SUN' | 'SKY' | 'HEART' | 'FLOWER' | 'GRASS';
  lottie: AnimationRecord;
};

const METHODS: Method[] = [
  {
    title: 'MASTERY',
    subtitle: 'over completion',
    description: 'We stay with an idea until your child owns it. Only then do we turn the page.',
    labelColor: 'SUN',
    lottie: TEACHING_METHOD_MASTERY_OVER_COMPLETION_LOTTIE,
  },
  {
    title: 'WHY',
    subtitle: 'over what',
    description:
      'A rule that was understood can’t be forgotten. So the reason comes first, and the rule follows by itself.',
    labelColor: 'SKY',
    lottie: TEACHING_METHOD_WHY_OVER_WHAT_LOTTIE,
  },
  {
    title: 'DO',
    subtitle: 'over watch',
    description: 'Nobody learns to swim from a film. In class your child holds the pen, and the teacher looks on.',
    labelColor: 'HEART',
    lottie: TEACHING_METHOD_DO_OVER_WATCH_LOTTIE,
  },
  {
    title: 'TOV',
    subtitle: 'over tell',
    description:
      'The teacher asks the next small question and waits. The answer is your child’s own, and so is the joy.',
    labelColor: 'FLOWER',
    lottie: TEACHING_METHOD_TOV_DONT_TELL_LOTTIE,
  },
  {
    title: 'REAL WORLD',
    subtitle: 'over abstract',
    description: 'Pizza, pocket money, football tables: maths is everywhere already. We start from there.',
    labelColor: 'GRASS',
    lottie: TEACHING_METHOD_REAL_OVER_ABSTRACT_LOTTIE,
  },
];

type ViewabilityProps = Pick<FlatListProps<Method>, 'viewabilityConfig' | 'onViewableItemsChanged'>;

/**
 * One shared empty array for the initial state, the context's default and the off-screen value. As
 * the reference stays the same, going from one to another does not wake the context's readers.
 */
const NONE: readonly string[] = [];
/** The cards that move, told past the list: it would draw all of them again. */
const Moving = createContext(NONE);

/** How we teach; the card that is wholly in view moves. */
export function TeacherStrategy({ isInViewport = false }: { isInViewport?: boolean }) {
  const { GUTTER, CONTAINER_WIDTH, DEVICE_WIDTH } = useTheme().LAYOUT;
  // Kept while the section is off screen, so on return the same card can play at once, without a
  // new report from the list.
  const [inView, setInView] = useState(NONE);
  // The list wants both to stay the same.
  const [viewability] = useState(
    (): ViewabilityProps => ({
      viewabilityConfig: { itemVisiblePercentThreshold: 100, minimumViewTime: 600 },
      // Each report replaces the whole list of titles. The function is made only once, yet cannot
      // go stale, as it uses nothing but its argument and the state setter. A card counts once all
      // of it has been visible for 600 ms, so cards that are swiped past quickly do not start.
      onViewableItemsChanged: ({ viewableItems }) => setInView(viewableItems.map(({ item }) => item.title)),
    }),
  );
  // The card keeps its share of the container: 248 at a width of 375, 496 at 750. The inset below
  // is the margin beside a centred container, so 800 and 600 give 100.
  const width = (CONTAINER_WIDTH * 248) / 375;
  return (
    <Moving value={isInViewport ? inView : NONE}>
      <Carousel
        data={METHODS}
        keyExtractor={({ title }) => title}
        itemWidth={width}
        separatorWidth={GUTTER}
        leftInset={(DEVICE_WIDTH - CONTAINER_WIDTH) / 2}
        leftPadding={GUTTER}
        rightPadding={GUTTER}
        {...viewability}
        renderItem={({ item }) => <Card width={width} data={item} />}
      />
    </Moving>
  );
}

type CardProps = { width: number; data: Method };

function Card({ width, data }: CardProps) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const color = COLORS[data.labelColor];
  return (
    <View style={[styles.card, { width, borderRadius: 1.5 * GUTTER }]}>
      <View style={{ paddingHorizontal: 1.5 * GUTTER, paddingTop: 1.5 * GUTTER }}>
        <Text weight="bold" color={color} style={styles.spaced}>
          {data.title}
        </Text>
        <Text color={color}>{data.subtitle}</Text>
        <Separator heightX={0.5} />
        <Text size="small" color={COLORS.SUB_TEXT} lineHeight={GUTTER}>
          {data.description}
        </Text>
      </View>
      <Picture width={width} data={data} />
    </View>
  );
}

/**
 * Reads the context here and not in Card, so a change of the moving cards redraws the pictures and
 * leaves the text alone.
 */
const Picture = ({ width, data }: CardProps) => (
  <PlayedLottie {...data.lottie} width={width} plays={use(Moving).includes(data.title)} />
);

/**
 * The hidden overflow cuts the animation to the card's rounded corners. If the card is taller than
 * its content, space-between keeps the text at the top and the picture at the bottom.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: '#323232', overflow: 'hidden', justifyContent: 'space-between' },
  spaced: { letterSpacing: 1 },
});
