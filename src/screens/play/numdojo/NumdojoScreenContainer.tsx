/*
 * Loads the practice session of the active student and shows it on a black ground, with loading
 * and refreshing left to SimpleScreen.
 */
import { StyleSheet, View } from 'react-native';
import { SimpleScreen } from '../../../components/screens/SimpleScreen';
import { StatusBar } from '../../../device/StatusBar';
import { useDisableDeeplinks } from '../../../hooks/useDisableDeeplinks';
import type { NUM_DOJO_SCREEN } from '../../../routes';
import type { ScreenProps } from '../../../routes/props';
import { Numdojo } from './session/Numdojo';
import { useNumdojoDataHook } from './useNumdojoDataHook';

/** Where a child plays today's practice. */
export function NumdojoScreenContainer({ student }: ScreenProps<typeof NUM_DOJO_SCREEN>) {
  useDisableDeeplinks();
  // Nothing is drawn while there is no session. Its id is the key of Numdojo, so a different
  // session starts with fresh state instead of inheriting the last one's.
  const { session, resources, onRefresh } = useNumdojoDataHook({ studentId: student.id });
  return (
    <View style={styles.sky}>
      <StatusBar content="light" />
      <SimpleScreen
        background="BLACK"
        resource={resources}
        loaderDelay={0}
        onRefresh={onRefresh}
        wayOut="dark"
        renderScreen={() => session && <Numdojo key={session.id} studentId={student.id} session={session} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ sky: { flex: 1, backgroundColor: 'black' } });
