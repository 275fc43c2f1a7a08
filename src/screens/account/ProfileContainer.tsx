/*
 * Draws the account page: a header that stays put above one scroll view with the parent's details,
 * the children, a column of entry rows and the footer. The active student comes in as a prop; the
 * parent and the list of students are read from the auth part of the store, so a change there
 * renders the page again. The list is narrowed to the enrolled students, and both lists then
 * decide which rows appear and which children they are about.
 */
import { useScrollToTop } from '@react-navigation/native';
import { type ComponentRef, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Container } from '../../components/Container';
import { ChatCTA } from '../../components/chat-cta/ChatCTA';
import { Separator } from '../../components/Separator';
import type { ActiveStudentProps } from '../../components/screens/withActiveStudent';
import { IS_PRODUCTION_BUILD } from '../../constants/config';
import { StatusBar } from '../../device/StatusBar';
import { useEnrolledStudents } from '../../hooks/useEnrolledStudents';
import { useParentsCountryCode } from '../../hooks/useParentsCountryCode';
import { useAppSelector } from '../../store/hooks';
import { useTheme } from '../../theme/useTheme';
import { Children } from './comps/Children';
import { Header } from './comps/Header';
import { ParentDetails } from './comps/ParentDetails';
import { ProfileFooter } from './comps/ProfileFooter';
import { ClassBalanceAndPayments, DeveloperTools, HelpSupport, ParentReferral, RescheduleClass } from './comps/rows';

export function ProfileContainer({ student }: ActiveStudentProps) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  // Ties the list to its tab: a press on the tab that is already open scrolls back to the top. It
  // works through the ref, so the ref must stay on the ScrollView.
  useScrollToTop(scroll);
  const students = useAppSelector(({ auth }) => auth.students);
  const parent = useAppSelector(({ auth }) => auth.parent);
  // ParentDetails needs this code as a string, so its block stays away until both the parent and
  // the code are there.
  const countryCode = useParentsCountryCode();
  // Rescheduling and class balance get this narrowed list and stay away when it is empty; Children
  // and HelpSupport get the full one. The balance row also wants show_attendance_flag on at least
  // one child of the full list. The conditions compare length with 0 because React Native throws
  // on a bare 0 outside a Text.
  const enrolled = useEnrolledStudents(students);
  return (
    <View style={[styles.screen, { backgroundColor: CLRS.WHITE }]}>
      <StatusBar content="dark" />
      <Container inherit={false} gutterX={1}>
        <Header />
      </Container>
      <ScrollView ref={scroll} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View>
          {parent && countryCode && (
            <Container inherit={false} gutterX={1} style={{ paddingTop: 1.5 * GUTTER }}>
              <ParentDetails parent={parent} student={student} countryCode={countryCode} />
            </Container>
          )}
          <Separator heightX={1.5} />
          <Children students={students} />
          <Separator heightX={1.5} />
          <Container inherit={false} gutterX={1} style={{ gap: GUTTER }}>
            {enrolled.length > 0 && <RescheduleClass students={enrolled} />}
            {enrolled.length > 0 && students.some((child) => child.show_attendance_flag) && (
              <ClassBalanceAndPayments students={enrolled} />
            )}
            {parent?.ref_link && <ParentReferral />}
            <ChatCTA renderAs="secondary" />
            <HelpSupport students={students} student={student} />
            {!IS_PRODUCTION_BUILD && <DeveloperTools />}
          </Container>
          <Separator heightX={2.5} />
        </View>
        <ProfileFooter />
      </ScrollView>
    </View>
  );
}

/**
 * With flexGrow the content fills at least the screen, and space-between then pushes the footer to
 * the bottom of a short page. Longer content simply scrolls, with the footer last.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'space-between' },
});
