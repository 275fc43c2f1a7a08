/*
 * Shows sample questions as cards in a paginated carousel on a tinted band, under a shared section
 * heading. `SampleQuestions` draws the band and gives the carousel its data, and `Question` draws
 * one card. A course without questions gets no band at all.
 */
import { StyleSheet, View } from 'react-native';
import { CarouselPaginated } from '../../../../components/lists/CarouselPaginated';
import { Text } from '../../../../components/older/Text';
import { useTheme } from '../../../../theme/useTheme';
import { Cake } from '../drawings';
import { SectionHeading } from './SectionHeading';

/**
 * Places for the four dots in the question mark's tile. Each entry names a different pair of
 * sides, and those names, such as "top,left", serve as its React key, so no pair may occur twice.
 */
const CORNERS = [
  { top: 4, left: 4 },
  { top: 4, right: 4 },
  { bottom: 4, left: 4 },
  { bottom: 4, right: 4 },
];

export function SampleQuestions({ questions }: { questions: string[] }) {
  const { LAYOUT, COLORS } = useTheme();
  // This has to come after `useTheme`, since hooks must run on every render. The question's text
  // is its key in the carousel, so the questions must differ from one another.
  if (questions.length === 0) return null;
  return (
    <View style={{ backgroundColor: COLORS.LAVENDER_MAUVE_LIGHT, paddingVertical: 1.5 * LAYOUT.GUTTER }}>
      <SectionHeading picture={Cake} text="Sample questions that will soon seem like a piece of cake!" />
      <CarouselPaginated
        data={questions}
        keyExtractor={(question) => question}
        renderItem={({ item }) => <Question question={item} />}
      />
    </View>
  );
}

function Question({ question }: { question: string }) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const card = { marginHorizontal: GUTTER, padding: GUTTER, borderRadius: GUTTER, gap: GUTTER };
  return (
    <View style={[styles.card, card, { backgroundColor: COLORS.BG_MILK, borderColor: COLORS.LAVENDER_MAUVE }]}>
      <View style={[styles.tile, { width: 3 * GUTTER, height: 3 * GUTTER, borderColor: COLORS.HELIOTROPE }]}>
        {CORNERS.map((place) => (
          <View key={Object.keys(place).join()} style={[styles.dot, place, { backgroundColor: COLORS.HELIOTROPE }]} />
        ))}
        <Text size="large" weight="bold" color={COLORS.HELIOTROPE} aria-hidden>
          ?
        </Text>
      </View>
      <Text size="medium" style={styles.text}>
        {question}
      </Text>
    </View>
  );
}

/**
 * A dot is 3 by 3 with a radius of 1.5, which makes it round.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', borderWidth: 1, flexGrow: 1 },
  tile: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 4 },
  dot: { position: 'absolute', width: 3, height: 3, borderRadius: 1.5 },
  text: { flex: 1 },
});
