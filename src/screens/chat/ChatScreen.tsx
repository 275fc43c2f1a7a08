/*
 * Looks up the route's teacher among those of the enrolled students and hands the chat view its
 * data, names and ids as plain strings. The lookup is repeated at each render, with the teacher
 * found at opening to fall back on. Without a teacher or a parent's id it draws nothing and closes
 * the route.
 */
import { useEffect, useState } from 'react';
import { useCloseRoute } from '../../hooks/openRoute';
import { useEnrolledStudents } from '../../hooks/useEnrolledStudents';
import type { CHAT_WITH_TEACHER_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { useAppSelector } from '../../store/hooks';
import { getTeacher } from '../../utils/chat/teachers';
import { listed } from '../../utils/words';
import { ChatView } from './ChatView';

export function ChatScreen({ route, student }: ScreenProps<typeof CHAT_WITH_TEACHER_SCREEN>) {
  const { teacherId = '' } = route.params ?? {};
  const students = useEnrolledStudents(useAppSelector(({ auth }) => auth.students));
  // The initializer runs at the first render alone, so this does not follow later changes to the
  // students.
  const [atOpening] = useState(() => getTeacher(students, teacherId));
  // Nobody is taken out of a chat: a teacher who has left since stays until the parent goes.
  const teacher = getTeacher(students, teacherId) ?? atOpening;
  const parentId = student.parent?.id;
  const close = useCloseRoute();
  // Compares with undefined, so an id of 0 would pass; a missing one would else reach the chat as
  // the text "undefined".
  const isStranger = !teacher || parentId === undefined;
  useEffect(() => {
    // A link may name anybody.
    if (isStranger) close();
  }, [isStranger, close]);
  // The effect runs only after this render, which therefore has to draw nothing already. Below
  // this line `teacher` is known to exist.
  if (isStranger) return null;
  return (
    <ChatView
      key={teacher.id}
      parentID={String(parentId)}
      teacherId={String(teacher.id)}
      teacherFName={teacher.first_name ?? ''}
      teacherLName={teacher.last_name}
      teacherImgUrl={teacher.profile_pic_url}
      studentName={listed(teacher.studentNames)}
      stream={listed(teacher.streams)}
    />
  );
}
