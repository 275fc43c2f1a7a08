import type { Id, StudentRecord } from '../../constants/records';

/** The line between one teacher and one parent. Ids have no "_". */
export const channelOf = (teacherId: Id, parentId?: Id) => `${teacherId}_${parentId ?? ''}`;

/** Who talks on a line. */
export function sidesOf(channel: string) {
  const [teacherId = '', parentId = ''] = channel.split('_');
  return { teacherId, parentId };
}

/** The chat lines of the children's teachers, one for each course; a teacher of two courses stands twice. */
export const getChannelList = (students: readonly StudentRecord[]): string[] =>
  students.flatMap(({ enrolled_courses, parent }) =>
    (enrolled_courses ?? []).flatMap(({ teacher }) =>
      teacher?.chat_enabled ? [channelOf(teacher.id, parent?.id)] : [],
    ),
  );
