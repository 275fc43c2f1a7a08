/*
 * Draws a chapter's card: title, goals, tests and a status picture with its word. The chapter's
 * own state and its lock are first merged into one shown state, which decides the status and has a
 * say in whether the card can be pressed. Goals and tests are turned into pictures for the eye and
 * into phrases for the label of a pressable card, so a change to one calls for a change to the
 * other.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '../../../components/older/Card';
import { Text } from '../../../components/older/Text';
import { Touchable } from '../../../components/older/Touchable';
import { RemoteImage } from '../../../components/RemoteImage';
import { BLUE_ARROW_IMG, GOAL_IMG } from '../../../img';
import type { CurriculumChapter } from '../../../store/resources/trelCurriculum';
import { useTheme } from '../../../theme/useTheme';
import { counted } from '../../../utils/words';
import { getShownState, isLocked, STATUS } from './chapterState';
import { TestItem } from './TestItem';

type Props = {
  /** From 1. */
  chapterIndex: number;
  chapter: CurriculumChapter;
  chapterLockingEnabled: boolean;
  onPress: (chapter: CurriculumChapter) => void;
};

/**
 * A missing state counts as not done, and so does anything but these two words; a goal in STARTED
 * stays half faint.
 */
const isDone = ({ state = '' }: { state?: string }) => ['COMPLETED', 'MASTERED'].includes(state);

export function TrelChapterItem(props: Props) {
  const { chapterIndex, chapter, chapterLockingEnabled, onPress } = props;
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const state = getShownState(chapter, chapterLockingEnabled);
  // A chapter without an id is treated as locked whatever its state: it loses the arrow and the
  // press, while its status still follows the shown state.
  const locked = isLocked(state) || chapter.chapter_id === undefined;
  const goals = chapter.goals ?? [];
  const tests = chapter.assessments ?? [];
  // The spoken counterpart of the goal and test pictures. Without goals the first entry is false
  // and drops out when the label is joined. Accuracies of 81.6 and undefined give "test 1: 81%"
  // and "test 2: not attempted".
  const results = [
    goals.length > 0 && `${goals.filter(isDone).length} of ${counted(goals.length, 'goal')} done`,
    ...tests.map(
      ({ accuracy }, place) =>
        `test ${place + 1}: ${accuracy === undefined ? 'not attempted' : `${Math.trunc(accuracy)}%`}`,
    ),
  ];

  const card = (
    <Card borderRadius={20} style={[styles.card, { borderColor: COLORS.SILVER_XDARK }]}>
      <View style={{ padding: 0.75 * GUTTER }}>
        <View style={[styles.row, { gap: GUTTER / 2 }]}>
          <Text color={COLORS.GRAY} style={styles.title}>
            {`${String(chapterIndex).padStart(2, '0')}. `}
            <Text weight="medium" color={COLORS.GRAY}>
              {chapter.title}
            </Text>
          </Text>
          {!locked && <RemoteImage {...BLUE_ARROW_IMG} alt="" />}
        </View>
        <View style={[styles.row, { gap: GUTTER / 2, marginTop: GUTTER / 2 }]}>
          <View style={[styles.left, { gap: GUTTER / 2 }]}>
            {goals.length > 0 && (
              <View style={[styles.wrap, { gap: GUTTER / 4 }]}>
                {goals.map((goal, place) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: a goal is nothing but its place.
                  <RemoteImage key={place} {...GOAL_IMG} opacity={isDone(goal) ? 1 : 0.5} alt="" />
                ))}
              </View>
            )}
            {tests.length > 0 && (
              <View style={[styles.wrap, { gap: GUTTER / 2 }]}>
                {tests.map(({ accuracy }, place) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: so is a test.
                  <TestItem key={place} index={place + 1} attempted={accuracy !== undefined} accuracy={accuracy} />
                ))}
              </View>
            )}
          </View>
          <Status state={state} />
        </View>
      </View>
    </Card>
  );
  // The bare card has no press handler, so onPress can count on a chapter that is unlocked and has
  // an id.
  if (locked) return card;
  return (
    <Touchable
      aria-label={[chapter.title, STATUS[state]?.text, ...results].filter(Boolean).join(', ')}
      onPress={() => onPress(chapter)}
    >
      {card}
    </Touchable>
  );
}

function Status({ state }: { state: string }) {
  const { COLORS } = useTheme();
  const status = STATUS[state];
  // A chapter with no state, or with one that the table lacks, keeps its card and just has no
  // status.
  if (!status) return null;
  return (
    <View style={styles.status}>
      <RemoteImage {...status.picture} alt="" />
      <Text size="small" weight="medium" align="center" color={COLORS.GRAY} style={styles.faint}>
        {status.text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderStyle: 'dashed', boxShadow: 'none', elevation: 0 },
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
  title: { flex: 1, minWidth: 0, opacity: 0.7 },
  left: { flex: 1 },
  wrap: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start' },
  status: { alignItems: 'center', alignSelf: 'flex-end' },
  faint: { opacity: 0.5 },
});
