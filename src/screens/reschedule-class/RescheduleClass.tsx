/*
 * Lets a parent choose classes and guards the way out while some are chosen. The selection comes
 * from `useRescheduleClassInfo`: the view gets it within `info`, and the footer hands it on to the
 * submit screen with the student and the id of the pipe for the reason.
 */
import { usePreventRemove } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ScrollViewScreen } from '../../components/screens/ScrollViewScreen';
import type { StudentRecord } from '../../constants/records';
import { useOpenRoute } from '../../hooks/openRoute';
import { useDataPipe } from '../../hooks/useDataPipe';
import { useDisableDeeplinks } from '../../hooks/useDisableDeeplinks';
import { useZone } from '../../hooks/useZone';
import { type RESCHEDULE_CLASS_SCREEN, RESCHEDULE_EXIT_MODAL, RESCHEDULE_SUBMIT_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { useTheme } from '../../theme/useTheme';
import { BackgroundShapes } from './comps/BackgroundShapes';
import { Footer } from './comps/Footer';
import { RescheduleView } from './comps/RescheduleView';
import { useRescheduleClassInfo } from './useRescheduleClassInfo';

/** Where a parent chooses the classes that the teacher is to move. In another time zone they may be on other days. */
export function RescheduleClass({ route }: ScreenProps<typeof RESCHEDULE_CLASS_SCREEN>) {
  // A change of zone changes the key, so React mounts `Choosing` anew, and state kept in it isn't
  // carried over to days that no longer fit.
  return <Choosing key={useZone()} student={route.params.student} />;
}

function Choosing({ student }: { student: StudentRecord }) {
  const { CLRS } = useTheme();
  const info = useRescheduleClassInfo(student);
  const { selectedSlots } = info;
  // Made here and not on the submit screen, which gets only the id: so the typed reason doesn't
  // hang on that screen's own state.
  const { uuid: reasonPipeId } = useDataPipe<string>({ cleanup: true });
  const open = useOpenRoute();
  // From the first chosen class on, going back opens the modal instead of removing the screen.
  // Opening the submit screen on top isn't a removal, so it isn't held up.
  usePreventRemove(selectedSlots.length > 0, () => open(RESCHEDULE_EXIT_MODAL));
  useDisableDeeplinks(selectedSlots.length > 0);
  return (
    <View style={[styles.screen, { backgroundColor: CLRS.WHITE }]}>
      <BackgroundShapes />
      <ScrollViewScreen
        resource={info.rescheduleResource}
        onRefresh={info.fetchRescheduleData}
        background="WHITE"
        bounces={false}
        contentContainerStyle={styles.content}
        renderScreen={() => <RescheduleView info={info} />}
        renderSiblings={() => (
          <Footer
            disabled={selectedSlots.length === 0}
            onPress={() => open(RESCHEDULE_SUBMIT_SCREEN, { student, selectedSlots, reasonPipeId })}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, content: { flexGrow: 1 } });
