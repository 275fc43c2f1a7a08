import { ScrollView } from 'react-native';
import { AppBar } from '../../components/AppBar';
import { Container } from '../../components/Container';
import { Separator } from '../../components/Separator';
import { useInsets } from '../../device/insets';
import { StudentsList } from '../../modals/student-selection/StudentsList';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { setActiveProfile } from '../../store/slices/profile';
import { useTheme } from '../../theme/useTheme';

/** Nothing works without an active child: once one is picked, the stack shows its home. */
export function ProfileSwitcherScreen() {
  const { GUTTER } = useTheme().LAYOUT;
  const { bottom } = useInsets();
  const dispatch = useAppDispatch();
  const students = useAppSelector(({ auth }) => auth.students);
  return (
    <Container inherit>
      <AppBar title="Select a Child" backButton={false} />
      <ScrollView contentContainerStyle={{ paddingHorizontal: GUTTER }}>
        <StudentsList
          students={students}
          onSelect={(id) => dispatch(setActiveProfile(id))}
          ListHeaderComponent={() => <Separator heightX={1} />}
          ListFooterComponent={() => <Separator height={GUTTER + bottom} />}
        />
      </ScrollView>
    </Container>
  );
}
