/*
 * Explains electives in a bottom sheet that scrolls. The words stand in constants at the top, and
 * `Sheet` lays them out in four parts, using `Heading`, `Point` and `Words` for one common look.
 * Nothing is loaded, so a change of content is mostly a change of these constants.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SheetScroll } from '../../components/bottom-sheet/SheetScroll';
import { withBottomSheet } from '../../components/bottom-sheet/withBottomSheet';
import { Bullet } from '../../components/marks';
import { Text } from '../../components/older/Text';
import { Separator } from '../../components/Separator';
import { SVGImage } from '../../components/SVGImage';
import { useTheme } from '../../theme/useTheme';

const ABOUT =
  'Tovalen Electives are optional short programs. They cover maths far beyond the normal school curriculum, on topics from financial literacy to the maths of the universe.';
/**
 * Each sentence is also the React key of its point, here and in PICK, so no two in a list may be
 * the same.
 */
const HOW = [
  'Electives are free for any maths student on a fee tenure of 12 months or more.',
  'Students work on the elective material in their own time, outside the Tovalen class.',
  'Their Tovalen teacher clears their doubts and queries during class.',
];
const PICK = ['You choose the next elective here, in the Tovalen app.', 'Sometimes the teacher recommends one, too.'];
/**
 * The order within a row counts: name, what it teaches, examples. The last two have no full stop,
 * as `Sheet` adds it. The number of kinds is written out in the heading there, so a new row needs
 * a new heading too.
 */
const KINDS = [
  ['Math In Life', 'Application of maths to the real world', 'financial literacy, cybermath, maths of pandemics'],
  ['Data Science', 'Fundamentals of data science', 'data visualisation, Venn diagrams, data inference'],
  ['Russian Math', 'Creative and advanced applications of maths', 'parity, the pigeonhole principle, truths and lies'],
  [
    'Olympiad Math',
    'Concepts of popular maths exams such as olympiads',
    'number series, non-verbal patterns, direction sense',
  ],
] as const;

function Sheet() {
  // A gap as high as the drag handle opens the content, which keeps the first heading clear of it.
  const { GUTTER, BOTTOM_SHEET_DRAG_HANDLER_HEIGHT } = useTheme().LAYOUT;
  return (
    <SheetScroll contentContainerStyle={{ paddingHorizontal: GUTTER, paddingBottom: GUTTER }}>
      <Separator height={BOTTOM_SHEET_DRAG_HANDLER_HEIGHT} />
      <Heading text="What are electives?" />
      <Words>{ABOUT}</Words>
      <Separator heightX={1} />
      <Heading text="How do electives work?" />
      {HOW.map((point) => (
        <Point key={point}>
          <Words>{point}</Words>
        </Point>
      ))}
      <Separator heightX={1} />
      <Heading text="How does the student pick an elective?" />
      {PICK.map((point) => (
        <Point key={point}>
          <Words>{point}</Words>
        </Point>
      ))}
      <Separator heightX={1} />
      <Heading text="Four kinds of electives are currently offered:" />
      {KINDS.map(([kind, teaches, examples]) => (
        <Point key={kind}>
          <Words weight="medium">{kind}</Words>
          <Words>{`${teaches}.`}</Words>
          <Words>{`For example: ${examples}.`}</Words>
        </Point>
      ))}
    </SheetScroll>
  );
}

/**
 * Takes one string only, which is why the callers build their sentences as templates: `{teaches}.`
 * in JSX would be two children and fail the type check.
 */
function Words({ children, weight }: { children: string; weight?: 'medium' }) {
  const { TEXT_REGULAR } = useTheme().COLORS;
  return (
    <Text size="medium" weight={weight} color={TEXT_REGULAR}>
      {children}
    </Text>
  );
}

/**
 * `accessible` joins the content into one element for screen readers, which then announce it as a
 * heading.
 */
const Heading = ({ text }: { text: string }) => (
  <View accessible role="heading">
    <Words weight="medium">{text}</Words>
    <Separator heightX={0.5} />
  </View>
);

/**
 * The bullet is moved down to sit by the first line rather than at the top edge. With a gutter of
 * 16 it is 8 wide and 8 down, 12 from the text.
 */
function Point({ children }: { children: ReactNode }) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  return (
    <View style={[styles.row, { gap: 0.75 * GUTTER, marginBottom: GUTTER / 2 }]}>
      <View style={{ marginTop: GUTTER / 2 }}>
        <SVGImage SVGComponent={Bullet} width={GUTTER / 2} fill={COLORS.SUN} />
      </View>
      <View style={styles.text}>{children}</View>
    </View>
  );
}

/**
 * `flex: 1` gives the text the width left beside the bullet, so long sentences wrap instead of
 * running out of the row.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row' }, text: { flex: 1 } });

/**
 * `contentScrollable` goes together with the `SheetScroll` inside; change them together.
 */
export const KnowMore = withBottomSheet(Sheet, { contentScrollable: true });
