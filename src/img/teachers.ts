import { TEACHER_FEMALE_IMG, TEACHER_MALE_IMG } from '.';

/** By the teacher's gender: the photo, or else a drawing. */
export const getTeacherAssetsMap = (photo?: string) => ({
  MALE: { avatar: photo ? { url: photo } : TEACHER_MALE_IMG },
  FEMALE: { avatar: photo ? { url: photo } : TEACHER_FEMALE_IMG },
});

export const teacherAvatar = ({ gender, photo }: { gender?: string; photo?: string }) =>
  getTeacherAssetsMap(photo)[gender === 'FEMALE' ? 'FEMALE' : 'MALE'].avatar;
