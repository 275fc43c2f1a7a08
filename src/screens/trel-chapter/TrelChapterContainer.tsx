/*
 * Loads a chapter, shows its sections under an app bar and opens the screen of a block when it is
 * pressed. Until there are data, `TrelChapter` gets `undefined` for its sheets.
 */
import { AppBar } from '../../components/AppBar';
import { ScrollViewScreen } from '../../components/screens/ScrollViewScreen';
import { useOpenRoute } from '../../hooks/openRoute';
import { useResource } from '../../hooks/useResource';
import { TREL_BLOCK_SCREEN, type TREL_CHAPTER_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import type { ChapterBlock } from '../../store/resources/trelChapters';
import { useTheme } from '../../theme/useTheme';
import { TrelChapter } from './TrelChapter';

export function TrelChapterContainer({ route }: ScreenProps<typeof TREL_CHAPTER_SCREEN>) {
  const { studentEnrollmentId, chapterId, chapterTitle } = route.params;
  const { GAP, GUTTER } = useTheme().LAYOUT;
  const { resource, data, load } = useResource('trelChapters', chapterId, { query: { studentEnrollmentId } });
  const open = useOpenRoute();
  // Passes ids and not the sheets. With `chapterId` and `studentEnrollmentId` the block's screen
  // asks for the same resource with the same query, and finds its part by `blockId`. A block
  // without a name gets an empty title.
  const openBlock = ({ id: blockId, name: blockTitle = '', block_type: blockType }: ChapterBlock) =>
    open(TREL_BLOCK_SCREEN, { chapterId, studentEnrollmentId, blockId, blockTitle, blockType });
  return (
    <>
      <AppBar title={chapterTitle} />
      <ScrollViewScreen
        resource={resource}
        refreshable
        onRefresh={load}
        contentContainerStyle={{ paddingTop: GUTTER, paddingBottom: GAP, gap: GUTTER }}
        renderScreen={() => <TrelChapter sheets={data?.sheets} onPress={openBlock} />}
      />
    </>
  );
}
