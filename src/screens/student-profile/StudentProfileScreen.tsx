/*
 * Shows the profile of one child under an app bar with the child's name. The child is looked up in
 * the store on each render, so edits made elsewhere appear here, and the screen closes itself once
 * the lookup finds nobody.
 */
import { useEffect } from 'react';
import { AppBar } from '../../components/AppBar';
import { Container } from '../../components/Container';
import { FlexView } from '../../components/FlexView';
import { useCloseRoute } from '../../hooks/openRoute';
import type { STUDENT_PROFILE_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { useAppSelector } from '../../store/hooks';
import { findActiveStudent } from '../../utils/students';
import { StudentInfo } from './comps/StudentInfo';

export function StudentProfileScreen({ route }: ScreenProps<typeof STUDENT_PROFILE_SCREEN>) {
  // The route may be opened without params; the lookup then gets undefined as the id.
  const studentId = route.params?.studentId;
  const student = useAppSelector(({ auth }) => findActiveStudent(auth.students, studentId));
  const close = useCloseRoute();
  const isGone = !student;
  useEffect(() => {
    if (isGone) close();
  }, [isGone, close]);
  // Covers the render between losing the child and the effect that closes the route.
  if (!student) return null;
  return (
    <Container>
      <AppBar title={student.name} />
      <FlexView gutterX={1} gapX={1}>
        <StudentInfo student={student} />
      </FlexView>
    </Container>
  );
}
