import type { Id } from '../../constants/records';
import { photos } from '../../device/photos';
import { tokenNow } from './timeTokens';

/** A photo chosen for the teacher. */
export type PickedFile = { uri: string; name: string; mimeType: string };

/** The request for help with homework. The service reads its fields in this order. */
export async function createHWFormData(
  homeworkId: string,
  teacherId: Id,
  channel: string,
  comment: string,
  studentId: Id,
  files: readonly PickedFile[],
): Promise<FormData> {
  const form = new FormData();
  form.append('homework_id', homeworkId);
  form.append('teacher_id', String(teacherId));
  form.append('channel_id', channel);
  if (comment) form.append('problem_description', comment);
  form.append('student_id', String(studentId));
  form.append('state', 'CREATED');
  form.append('message_timestamp', String(tokenNow()));
  for (const { uri, mimeType } of files) {
    const name = uri.slice(uri.lastIndexOf('/') + 1);
    form.append('files', await photos.part({ uri, name, type: mimeType }), name);
  }
  return form;
}
