import type { RouteProp } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { AppBar } from '../../components/AppBar';
import { ScrollViewScreen } from '../../components/screens/ScrollViewScreen';
import type { Id } from '../../constants/records';
import { useResource } from '../../hooks/useResource';
import { getBlockSheets } from '../trel-chapter/sections';
import { TrelBlock } from './TrelBlock';

type Params = { studentEnrollmentId: Id; chapterId: Id; blockId: Id; blockTitle: string; blockType?: string };

export function TrelBlockContainer({ route }: { route: RouteProp<{ route: Params }> }) {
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

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
