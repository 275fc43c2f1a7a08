/*
 * Groups history entries by the stream of their course and puts each into words. Grouping and
 * filtering both read the stream through streamOf, so the id of a tab always finds the classes it
 * was made from.
 */
import type { RescheduleHistoryEntry } from '../../store/resources/rescheduleHistory';
import { formatClassTime } from '../../utils/dates';
import { capitalize } from '../../utils/words';

/**
 * Entries without a stream share one fallback value and so form a group of their own.
 */
const streamOf = ({ student_course_info }: RescheduleHistoryEntry) => student_course_info?.course?.stream ?? '';
const nameOf = (stream: string) => capitalize(stream.toLowerCase());

/** A tab for each stream, in the order of their first classes. */
export const getPrograms = (history: RescheduleHistoryEntry[]) =>
  [...new Set(history.map(streamOf))].map((id) => ({ id, label: nameOf(id) }));

export const getClassesOf = (history: RescheduleHistoryEntry[], stream?: string) =>
  history.filter((entry) => streamOf(entry) === stream);

/** 05:30 PM - 06:15 PM / Math with Priya Nair */
export function describe(entry: RescheduleHistoryEntry) {
  const { class_start_time: start, class_duration: minutes = 0, teacher_info } = entry;
  // Without a start there is no time, and without a duration only the start. 45 minutes add 60 *
  // 45 = 2700 seconds: 05:30 PM to 06:15 PM.
  const times = start === undefined ? [] : minutes ? [start, start + 60 * minutes] : [start];
  const subject = nameOf(streamOf(entry));
  const teacher = teacher_info?.name && `with ${teacher_info.name}`;
  // Missing parts are filtered out before joining, so no separator is left hanging.
  return [times.map((time) => formatClassTime(time * 1000)).join(' - '), [subject, teacher].filter(Boolean).join(' ')]
    .filter(Boolean)
    .join(' / ');
}
