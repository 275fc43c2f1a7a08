/*
 * Celebrates a completed chapter and reports it to analytics. The chapter's name comes from the
 * sheet in the route, the message from the entity being celebrated, and the counts from the
 * curriculum. The button leads on through useGoOn, which reads the entities still to come from the
 * same route params.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EVENT_ATTRIBUTES, EVENTS, proxyStudentEvent } from '../../analytics';
import type { ModalProps } from '../../components/modal/view';
import { withModal } from '../../components/modal/withModal';
import { Text } from '../../components/older/Text';
import { useGetChapterStatsFromCurricullum } from '../../hooks/useGetChapterStatsFromCurricullum';
import { CHAPTER_COMPLETED_IMG } from '../../img';
import type { TREL_CHAPTER_COMPLETED_MODAL } from '../../routes';
import { useTheme } from '../../theme/useTheme';
import { CompletionCard, Footer, Header } from './comps';
import { getChapterMessage } from './messages';
import { useGoOn } from './useGoOn';

function Chapter(props: ModalProps<typeof TREL_CHAPTER_COMPLETED_MODAL>) {
  const { sheetData, currentEntity } = props.route.params;
  const { id, name } = props.student;
  const { LAYOUT, COLORS } = useTheme();
  const { GAP, GUTTER } = LAYOUT;
  const chapterName = sheetData?.chapter_name;
  // The hook may give nothing, in which case all three are undefined.
  const { board, chaptersCompleted, chaptersRemaining } = useGetChapterStatsFromCurricullum() ?? {};

  // Runs when the card mounts and again when one of the values below changes, for instance when
  // the counts arrive later. If either count is undefined, `counts` is false, and spreading false
  // adds no fields, so the event goes out without them. The test is against undefined because 0 is
  // a valid count. With 4 completed and 6 remaining, the event says 5 and 5.
  useEffect(() => {
    // The curriculum was read before: this chapter still counts as open there.
    const counts = chaptersCompleted !== undefined &&
      chaptersRemaining !== undefined && {
        [EVENT_ATTRIBUTES.CHAPTERS_COMPLETED]: chaptersCompleted + 1,
        [EVENT_ATTRIBUTES.CHAPTERS_REMAINING]: chaptersRemaining - 1,
      };
    proxyStudentEvent(String(id), EVENTS.CHAPTER_COMPLETED, { ...counts, chapterName, board });
  }, [id, board, chaptersCompleted, chaptersRemaining, chapterName]);

  const goOn = useGoOn(props);
  return (
    <CompletionCard
      widthOf={CHAPTER_COMPLETED_IMG}
      header={<Header img={CHAPTER_COMPLETED_IMG} title="CHAPTER COMPLETED!" />}
      footer={<Footer onPress={goOn} />}
    >
      <View style={{ paddingVertical: GAP / 2, paddingHorizontal: GUTTER, gap: GAP / 4 }}>
        <Text weight="bold" align="center">
          {chapterName}
        </Text>
        <View style={[styles.box, { padding: GUTTER / 2 }]}>
          <Text size="small" weight="medium" align="center" color={COLORS.GUN_POWDER}>
            {getChapterMessage(currentEntity.text, name)}
          </Text>
        </View>
      </View>
    </CompletionCard>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderStyle: 'dashed', borderColor: 'rgba(27, 61, 183, 0.4)' },
});

export const ChapterCompleted = withModal(Chapter);
