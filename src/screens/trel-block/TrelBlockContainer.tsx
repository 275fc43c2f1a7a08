/*
 * Loads a chapter and shows one of its blocks under an app bar. The resource is kept by chapter,
 * so the sheets of this block are picked out by `blockId` on each render, and pulling to refresh
 * loads the whole chapter again.
 */
import { StyleSheet } from 'react-native';
import { AppBar } from '../../components/AppBar';
import { ScrollViewScreen } from '../../components/screens/ScrollViewScreen';
import { useResource } from '../../hooks/useResource';
import type { TREL_BLOCK_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { getBlockSheets } from '../trel-chapter/sections';
import { TrelBlock } from './TrelBlock';

export function TrelBlockContainer({ route }: ScreenProps<typeof TREL_BLOCK_SCREEN>) {
  const { studentEnrollmentId, chapterId, blockId, blockTitle, blockType } = route.params;
  const { resource, data, load } = useResource('trelChapters', chapterId, { query: { studentEnrollmentId } });
  return (
    <>
      <AppBar title={blockTitle} />
      <ScrollViewScreen
        resource={resource}
        refreshable
        onRefresh={load}
        contentContainerStyle={styles.content}
        renderScreen={() => <TrelBlock blockType={blockType} sheets={getBlockSheets(data?.sheets ?? [], blockId)} />}
      />
    </>
  );
}

/**
 * Lets the content fill the screen, which `TrelBlock` needs to push its picture to the bottom.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 } });
