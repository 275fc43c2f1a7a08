/*
 * Finds the teacher of the student's active product and shows the profile, or closes the screen
 * when loading has finished and no teacher was ever found. The resource is matched against a clock
 * value, so the active product can change while the screen is open. A teacher once found is kept
 * in state and outlasts later answers that name none.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppBar } from '../../components/AppBar';
import { SafeAreaMask } from '../../components/SafeAreaMask';
import { ScrollViewScreen } from '../../components/screens/ScrollViewScreen';
import type { TeacherProfile as Profile } from '../../constants/records';
import { useCloseRoute } from '../../hooks/openRoute';
import { useNow } from '../../hooks/useNow';
import { useResource } from '../../hooks/useResource';
import type { TEACHER_PROFILE_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { WITH_PRODUCTS } from '../../store/resources/students';
import { getActiveProduct } from '../../utils/demoProducts';
import { TeacherProfileView } from './TeacherProfileView';

/**
 * The view may read teacher without a check, because hasTeacher lets no profile through that lacks
 * one.
 */
export type Teacher = Profile & { teacher: NonNullable<Profile['teacher']> };
const hasTeacher = (profile?: Profile | null): profile is Teacher => !!profile?.teacher;

/** Who will give the booked class. Without one there is nothing to see. */
export function TeacherProfile({ student }: ScreenProps<typeof TEACHER_PROFILE_SCREEN>) {
  const { data, resource, load } = useResource('students', student.id, { query: WITH_PRODUCTS, reads: 'once' });
  const close = useCloseRoute();
  const profile = getActiveProduct(data?.products, useNow(30_000))?.activeProduct.teacher_profile;
  const found = hasTeacher(profile) ? profile : null;
  // Whoever reads when the class begins, and the service names nobody any more, reads on.
  const [teacher, setTeacher] = useState(found);
  // Setting state during render makes React render again at once, before the children. The
  // comparison ends the loop once state holds the same object. A null never replaces a teacher,
  // while a newly loaded profile does.
  if (found && found !== teacher) setTeacher(found);

  // As an effect event it calls the latest close without being a dependency, so the effect below
  // runs again only when isNobody changes.
  const leave = useEffectEvent(close);
  // Both flags are needed: before the first answer, and during a reload, a missing teacher proves
  // nothing yet and must not close the screen.
  const isNobody = resource.isProcessed && !resource.isProcessing && !teacher;
  useEffect(() => {
    if (isNobody) leave();
  }, [isNobody]);
  return (
    <View style={styles.fill}>
      <ScrollViewScreen
        resource={resource}
        onRefresh={load}
        bounces={false}
        wayOut="light"
        renderScreen={() =>
          teacher && (
            <>
              <AppBar />
              <TeacherProfileView teacherData={teacher} />
            </>
          )
        }
      />
      <SafeAreaMask />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
