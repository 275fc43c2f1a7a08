/*
 * Turns a chapter's report into a quoted message, a table of goals and a grid of rings for skills.
 * TimedReport fills the names into the message and leaves out a box whose list is empty. Goals and
 * Skills share their width and a HeaderBand, and both live off tag_result, the counts of correct,
 * incorrect and unattempted questions in that order. For a goal, getScores turns the counts into
 * one picture per question; for a skill, getSkillShares turns them into two percentages around and
 * inside a ring.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { CircularProgressBar } from '../../../components/older/widgets/CircularProgressBar';
import { RemoteImage } from '../../../components/RemoteImage';
import { useGrowingList } from '../../../hooks/useGrowingList';
import {
  GOAL_CORRECT_IMG,
  GOAL_INCORRECT_IMG,
  GOAL_UNATTEMPTED_IMG,
  QUOTE_END_IMG,
  QUOTE_START_IMG,
} from '../../../img';
import type { ChapterAssessmentReport } from '../../../store/resources/trelWorksheetAttempts';
import { useTheme } from '../../../theme/useTheme';
import { getShortName } from '../../../utils/students';
import { getSkillShares, inRows } from './summary';

/**
 * One entry of the goals list. Skills are passed under the same type, so both need a description
 * and a tag_result in the same order.
 */
type Tag = NonNullable<ChapterAssessmentReport['goals']>[number];
type Props = { report: ChapterAssessmentReport; chapterName?: string; studentName?: string };

/** What a chapter's test says about the child, in words, goals and skills. */
export function TimedReport({ report, chapterName = '', studentName }: Props) {
  const { GAP } = useTheme().LAYOUT;
  const { goals = [], skills = [], accuracy_message = '' } = report;
  // The replacements are functions because a plain replacement string gives signs such as $& a
  // special meaning, and a name that held them would come out garbled. With a string as the
  // pattern, replace changes the first match only, so each placeholder is filled once.
  const message = accuracy_message
    .replace('{student_name}', () => getShortName(studentName))
    .replace('{chapter_name}', () => chapterName);
  // The lengths are compared with 0 because a bare 0 would be rendered as text outside a Text,
  // which React Native doesn't accept.
  return (
    <View style={[styles.centre, { gap: GAP }]}>
      <View style={styles.quote}>
        <RemoteImage {...QUOTE_START_IMG} alt="" />
        <Text size="small" weight="bold" align="center" style={styles.words}>
          {message}
        </Text>
        <View style={styles.quoteEnd}>
          <RemoteImage {...QUOTE_END_IMG} alt="" />
        </View>
      </View>
      {goals.length > 0 && <Goals goals={goals} />}
      {skills.length > 0 && <Skills skills={skills} />}
    </View>
  );
}

/** The phone lies on its side: what was its height is now the width. */
const useBoxWidth = () => 0.8 * useTheme().LAYOUT.DEVICE_HEIGHT;

/**
 * The score heading uses the same width style and side padding as the marks in GoalItem, so the
 * two stand in one column. Without a score the title has the whole band.
 */
function HeaderBand({ title, score }: { title: string; score?: string }) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  return (
    <View style={[styles.row, { height: 2 * GUTTER, paddingHorizontal: GUTTER, backgroundColor: COLORS.CYAN_BLUE }]}>
      <Text size="small" weight="bold" style={styles.words}>
        {title}
      </Text>
      {score && (
        <Text size="small" weight="bold" style={styles.score}>
          {score}
        </Text>
      )}
    </View>
  );
}

/**
 * The rows are drawn from what useGrowingList hands back, not from goals directly. The place
 * serves as key and as number, so a row keeps its identity only while its place in the list stays
 * the same.
 */
function Goals({ goals }: { goals: readonly Tag[] }) {
  const { COLORS } = useTheme();
  const width = useBoxWidth();
  const shown = useGrowingList(goals, 6);
  return (
    <View style={[styles.box, { width, borderColor: COLORS.DUSTY_BLUE }]}>
      <HeaderBand title="Goals" score="Score" />
      {shown.map((goal, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a fixed list, where two may be alike
        <GoalItem key={place} place={place} goal={goal} />
      ))}
    </View>
  );
}

/**
 * Thanks to memo, a row already drawn is skipped when the list above it renders again with the
 * same goal object and place. Places count from 0, so the first row is numbered 1. The thumbnail
 * is set after the spread so that it overrides one that the picture may bring along.
 */
const GoalItem = memo(function GoalItem({ place, goal }: { place: number; goal: Tag }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={[styles.row, { padding: GUTTER / 2, paddingHorizontal: GUTTER }]}>
      <Text size="small" style={{ width: 1.5 * GUTTER }}>{`${place + 1}.`}</Text>
      <Text size="small" style={[styles.words, { paddingRight: GUTTER }]}>
        {goal.description}
      </Text>
      <View style={[styles.row, styles.score, styles.scores]}>
        {getScores(goal.tag_result).map((picture, question) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: pictures without a name of their own
          <View key={question} style={styles.mark}>
            <RemoteImage {...picture} thumbnail={undefined} alt="" />
          </View>
        ))}
      </View>
    </View>
  );
});

/**
 * The order is a rule: a picture's index here is the index of its count in tag_result. [2, 0, 1]
 * gives two correct marks, no incorrect one and one unattempted. Missing or negative counts give
 * no mark.
 */
const SCORES = [GOAL_CORRECT_IMG, GOAL_INCORRECT_IMG, GOAL_UNATTEMPTED_IMG];

/** A picture for each question: first the correct ones, then the incorrect, then those left out. */
const getScores = (tagResult: readonly number[] = []) =>
  SCORES.flatMap((picture, kind) => Array.from({ length: Math.max(tagResult[kind] ?? 0, 0) }, () => picture));

/** In a smaller ring the numbers would lie on its colours. */
const LEAST_RING = 7;

/**
 * The number of rings in a row follows from the least size of a ring. With a width of 560 and a
 * GUTTER of 16 a ring needs 112, so five fit; seven skills then take two rows, which inRows evens
 * out to four and three.
 */
function Skills({ skills }: { skills: readonly Tag[] }) {
  const { LAYOUT, COLORS } = useTheme();
  const width = useBoxWidth();
  const rows = inRows(skills, Math.floor(width / (LEAST_RING * LAYOUT.GUTTER)));
  // The first row is the fullest, so its length gives the narrowest cell, here 560 / 4 = 140, and
  // the rings of all rows get the same size. The 1 covers an empty list, which has no first row.
  const room = width / (rows[0]?.length ?? 1);
  return (
    <View style={[styles.box, { width, borderColor: COLORS.DUSTY_BLUE }]}>
      <HeaderBand title="Analysis of Skills" />
      <View style={{ gap: LAYOUT.GAP / 2, paddingVertical: LAYOUT.GAP / 2 }}>
        {rows.map((row, nth) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a fixed list, where two may be alike
          <View key={nth} style={{ flexDirection: 'row' }}>
            {row.map((skill, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: as above
              <View key={place} style={[styles.centre, styles.fill]}>
                <SkillItem skill={skill} room={room} />
              </View>
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}

/** A ring, smaller where many stand side by side. */
function SkillItem({ skill, room }: { skill: Tag; room: number }) {
  const { LAYOUT, COLORS } = useTheme();
  // The ring takes the room it has, up to 11 GUTTER: with a GUTTER of 16 the limit is 176, so a
  // room of 140 is used in full.
  const side = Math.min(11 * LAYOUT.GUTTER, room);
  // Somewhat less than half the side, so the circle stays inside its square: a side of 140 gives a
  // radius of about 63.6 and a diameter of about 127.
  const radius = side / 2.2;
  const { share, rest } = getSkillShares(skill.tag_result);
  // share and rest add up to 100 as soon as there is a question, so a sum of 0 means there was
  // none. The ring's ground is then grey instead of red, and a single 0 stands in it rather than a
  // pair.
  const isEmpty = share + rest === 0;
  // Ring and numbers are two layers over the same square. Only the ring's layer is turned by a
  // quarter, so the numbers stay upright. The red ground stands for everything not correct,
  // unattempted questions included.
  return (
    <>
      <View style={{ width: side, height: side }}>
        <View style={[StyleSheet.absoluteFill, styles.turned]}>
          <CircularProgressBar
            progress={share}
            radius={radius}
            strokeColor={COLORS.GRASS_DARK}
            bgColor={isEmpty ? COLORS.GRAY_XXLIGHT : COLORS.LIGHT_RED}
            direction="anticlockwise"
          />
        </View>
        <View style={[StyleSheet.absoluteFill, styles.middle]}>
          <Text size="small" weight="bold" color={COLORS.GRASS_DARK}>
            {share}
            {!isEmpty && (
              <>
                <Text size="small" color={COLORS.DUSTY_GRAY}>
                  {' | '}
                </Text>
                <Text size="small" weight="bold" color={COLORS.LIGHT_RED}>
                  {rest}
                </Text>
              </>
            )}
          </Text>
        </View>
      </View>
      <Text size="small" align="center">
        {skill.description}
      </Text>
    </>
  );
}

/**
 * words both grows and shrinks, so a long description wraps instead of pushing the marks out of
 * the row. scores wraps too, for goals with many questions.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  centre: { alignItems: 'center' },
  middle: { alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  quote: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, maxWidth: '80%' },
  quoteEnd: { alignSelf: 'flex-end', marginBottom: -4 },
  words: { flexShrink: 1, flexGrow: 1 },
  box: { borderWidth: 1 },
  score: { width: '22%' },
  scores: { flexWrap: 'wrap' },
  mark: { margin: 2 },
  turned: { transform: [{ rotate: '-90deg' }] },
});
