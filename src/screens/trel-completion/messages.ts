/*
 * Fits texts to the cards, with the student's short name and a line break put in; a missing text
 * becomes an empty one.
 */
import { getShortName } from '../../utils/students';

/** The first such word ends its line. */
const breakAfter = (text: string, word: string) => text.replace(word, () => `${word} \n`);

export const getChapterMessage = (text = '', studentName?: string) =>
  breakAfter(
    text.replace('{student_name}', () => getShortName(studentName)),
    'chapters',
  );

export const getLockedReason = (reason = '') => breakAfter(reason, 'has');
