import { gradeLabel } from '../../constants/grades';
import { getShortName } from '../../utils/students';

export type Piece = { text: string; isName?: boolean };

/**
 * The service's text, with the child's first name in its first place, and what was achieved in each of its own. A name
 * may hold anything: what it says is never looked through for places.
 */
export function describe(text = '', place: `{${string}}`, achieved = '', student = ''): Piece[] {
  let isNamed = false;
  return text.split(/(\{\w+\})/).map((piece) => {
    if (piece === place) return { text: achieved, isName: true };
    if (piece !== '{student_name}' || isNamed) return { text: piece };
    isNamed = true;
    return { text: getShortName(student) };
  });
}

/** "Maths / Grade 3", "Maths / K", or "Maths" alone where no grade is known. */
export function withGrade(subject: string, grade?: string | number, between = ' / ') {
  const label = gradeLabel(grade);
  return label ? subject + between + label : subject;
}
