/*
 * Lists the chapters of the curriculum under a heading and opens the chapter screen when one is
 * pressed. The rows come through useGrowingList, which is given a first count to start from. Each
 * row has a CardBoundary of its own inside a memo.
 */
import { type ComponentProps, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardBoundary } from '../../../components/boundary/CardBoundary';
import { Text } from '../../../components/older/Text';
import type { Id } from '../../../constants/records';
import { useOpenRoute } from '../../../hooks/openRoute';
import { useGrowingList } from '../../../hooks/useGrowingList';
import { TREL_CHAPTER_SCREEN } from '../../../routes';
import type { CurriculumChapter } from '../../../store/resources/trelCurriculum';
import { useTheme } from '../../../theme/useTheme';
import { TrelChapterItem } from './TrelChapterItem';

type Props = { chapters: CurriculumChapter[]; studentEnrollmentId: Id; chapterLockingEnabled?: boolean };

/** More than a phone shows. */
const FIRST = 6;

export function Chapters({ chapters, studentEnrollmentId, chapterLockingEnabled = false }: Props) {
  const { LAYOUT, COLORS } = useTheme();
  const open = useOpenRoute();
  const openChapter = ({ chapter_id: chapterId, title: chapterTitle = '' }: CurriculumChapter) => {
    // An id of 0 would still open, as only undefined is refused. A chapter that has a title but no
    // id is listed, yet a press on it does nothing.
    if (chapterId !== undefined) open(TREL_CHAPTER_SCREEN, { chapterId, studentEnrollmentId, chapterTitle });
  };
  // The list comes from a hook called within the JSX, so it must not be put under a condition. A
  // chapter with neither title nor id is skipped but keeps its number: if the second of three is
  // skipped, the others are 1 and 3. The place serves as key where there is no id.
  return (
    <View style={{ gap: 0.75 * LAYOUT.GAP }}>
      <View style={[styles.heading, { gap: LAYOUT.GUTTER / 2 }]}>
        <Text size="medium" weight="bold" italic color={COLORS.BLACK} role="heading">
          Chapters
        </Text>
        <View style={[styles.rule, { backgroundColor: COLORS.BLACK }]} />
      </View>
      {useGrowingList(chapters, FIRST).map(
        (chapter, place) =>
          (chapter.title || chapter.chapter_id !== undefined) && (
            <Row
              key={chapter.chapter_id ?? place}
              chapterIndex={place + 1}
              chapter={chapter}
              chapterLockingEnabled={chapterLockingEnabled}
              onPress={openChapter}
            />
          ),
      )}
    </View>
  );
}

/** Kept as long as its own chapter is the same: a reload draws the others not again. */
const Row = memo(function Row(props: ComponentProps<typeof TrelChapterItem>) {
  return (
    <CardBoundary>
      <TrelChapterItem {...props} />
    </CardBoundary>
  );
});

/**
 * The rule fills the width that the heading leaves, as thin as the screen can draw it.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center' },
  rule: { flex: 1, height: StyleSheet.hairlineWidth },
});
