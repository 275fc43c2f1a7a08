/*
 * Compares regular classes with Tovalen's in a striped table on a card. ROWS holds the texts, and
 * Difference draws a row with its title above two equal halves. The Tovalen half is markup, since
 * link puts anchors into it, while the regular half is plain text. A tint behind the card covers
 * the upper part of the section.
 */
import { StyleSheet, View } from 'react-native';
import { Container } from '../../../components/Container';
import { Card } from '../../../components/older/Card';
import { Text } from '../../../components/older/Text';
import { MarkupText } from '../../../components/older/widgets/MarkupText';
import { Separator } from '../../../components/Separator';
import { TOVALEN_WEBSITE } from '../../../constants/config';
import { useTheme } from '../../../theme/useTheme';
import { Heading, Lead } from './texts';

/**
 * Both arguments go into the markup as they are, without escaping. The page must be a path segment
 * without slashes, because the slashes around it are added here, and the text must be valid as
 * markup.
 */
const link = (page: string, text: string) => `<a href="${TOVALEN_WEBSITE}/learn/${page}/">${text}</a>`;

/**
 * Titles double as React keys and must be unique. Markup works in the tovalen field, whereas
 * regular goes to Text and would show tags as written.
 */
type Row = { title: string; regular: string; tovalen: string };

const ROWS: Row[] = [
  {
    title: 'END GOAL',
    regular: 'Getting through the book',
    tovalen: `Real ${link('can-you-learn-swimming-by-watching-videos', 'mastery')}\nof every idea`,
  },
  {
    title: 'TEACHING APPROACH',
    regular: 'The teacher gives the answer',
    tovalen: `The teacher ${link('what-was-the-secret-of-the-worlds-greatest-teacher', 'asks')},\nyour child finds out`,
  },
  {
    title: 'STUDENT PARTICIPATION',
    regular: 'Learning by watching',
    tovalen: `Learning\n${link('what-makes-a-better-doctor-experience-or-gpa', 'actively by doing')}`,
  },
  {
    title: 'CONTENT EMPHASIS',
    regular: 'The what: facts and formulas',
    tovalen: `The ${link('can-you-learn-to-speak-french-by-memorizing-a-dictionary', 'WHY')}\nbehind the what`,
  },
  {
    title: 'PRACTICE STYLE',
    regular: 'The same drill again and again',
    tovalen: `Puzzles from\n${link('can-completing-a-course-win-you-a-gold-at-the-olympics', 'real-world')} life`,
  },
];

/**
 * Kept as a constant because the header compares against it to pick the light look; a changed
 * wording then still matches.
 */
const REGULAR = 'REGULAR CLASSES';

export function Differences() {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Given to the card and to the clipping View inside it. Without the inner one, the square
  // backgrounds of the rows would stick out at the card's rounded corners.
  const corners = { borderRadius: 1.5 * GUTTER };
  return (
    <View style={styles.clipped}>
      <View style={[styles.tint, { backgroundColor: COLORS.SUN_XXLIGHT }]} />
      <Container>
        <Separator heightX={2} />
        <View style={{ paddingHorizontal: GUTTER }}>
          <Heading>Tovalen is different. No, really!</Heading>
          <Separator heightX={0.5} />
          <Lead>The Tovalen Method rests on five learning principles. They set our classes apart.</Lead>
          <Separator heightX={1} />
          <Card {...corners}>
            <View style={[styles.clipped, corners]}>
              <View style={[styles.row, { paddingVertical: 1.5 * GUTTER }]}>
                {[REGULAR, 'TOVALEN CLASSES'].map((title) => (
                  <Text
                    key={title}
                    size="small"
                    weight="bold"
                    align="center"
                    renderAs={title === REGULAR ? 'light' : 'normal'}
                    style={[styles.half, styles.spaced]}
                  >
                    {title}
                  </Text>
                ))}
              </View>
              {ROWS.map((row, index) => (
                <Difference key={row.title} {...row} background={index % 2 ? 'transparent' : COLORS.BG_CLOUD} />
              ))}
            </View>
          </Card>
        </View>
        <Separator heightX={1} />
      </Container>
    </View>
  );
}

/**
 * The background comes from the caller, which knows the row's index: the rows at 0, 2 and 4 are
 * tinted, those at 1 and 3 transparent. MarkupText sits in a View that takes the half's flex, so
 * both columns stay equally wide whatever their text.
 */
function Difference({ title, regular, tovalen, background }: Row & { background: string }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  return (
    <View style={{ padding: 1.5 * GUTTER, backgroundColor: background }}>
      <Text align="center" lineHeight={1.25 * GUTTER} style={styles.spaced}>
        {title}
      </Text>
      <View style={[styles.row, { gap: GUTTER }]}>
        <Text renderAs="light" weight="medium" align="center" style={styles.half}>
          {regular}
        </Text>
        <View style={styles.half}>
          <MarkupText
            html={tovalen}
            weight="medium"
            lineHeight={1.25 * GUTTER}
            align="center"
            aTagProps={{ color: CLRS.BLUE_5, weight: 'bold' }}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * The tint is as high as the section but begins 40% above it, so it ends at 60% of the height. The
 * outer View's hidden overflow cuts off the part above; without it the tint would spill over what
 * comes before.
 */
const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  tint: { position: 'absolute', left: 0, right: 0, top: '-40%', height: '100%' },
  row: { flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1 },
  spaced: { letterSpacing: 1 },
});
