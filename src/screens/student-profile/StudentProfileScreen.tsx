import type { RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { AppBar } from '../../components/AppBar';
import { Container } from '../../components/Container';
import { FlexView } from '../../components/FlexView';
import type { Id } from '../../constants/records';
import { useCloseRoute } from '../../hooks/openRoute';
import { useAppSelector } from '../../store/hooks';
import { findActiveStudent } from '../../utils/students';
import { StudentInfo } from './comps/StudentInfo';

type Props = { route: RouteProp<{ route: { studentId?: Id } | undefined }> };

export function StudentProfileScreen({ route }: Props) {
  const studentId = route.params?.studentId;
  const student = useAppSelector(({ auth }) => findActiveStudent(auth.students, studentId));
  const close = useCloseRoute();
  const isGone = !student;
  useEffect(() => {
    if (isGone) close();
  }, [isGone, close]);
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
