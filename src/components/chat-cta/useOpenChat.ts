import { useOpenRoute } from '../../hooks/openRoute';
import { CHAT_WITH_TEACHER_SCREEN, SELECT_TEACHER_BOTTOMSHEET } from '../../routes';
import type { ChatTeacher } from '../../utils/chat/teachers';

/** Leads to the chat; with several teachers it asks for which one. */
export function useOpenChat(teachers: ChatTeacher[]) {
  const open = useOpenRoute();
  return () => {
    if (teachers.length > 1) open(SELECT_TEACHER_BOTTOMSHEET, { teachers });
    else open(CHAT_WITH_TEACHER_SCREEN, { teacherId: teachers[0]?.id });
  };
}
