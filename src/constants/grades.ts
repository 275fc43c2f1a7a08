export type GradeOption = { value: string; label: string };

const numbers = Array.from({ length: 12 }, (_, i) => String(i + 1));

/** In the order of the grade sheet. */
export const NUMERIC_GRADES: GradeOption[] = [
  { value: '-1', label: 'Pre-K' },
  { value: '0', label: 'K' },
  ...numbers.map((grade) => ({ value: grade, label: grade })),
];

/** The label of a grade, by its number. */
export const GRADES: Record<string, string> = Object.fromEntries(
  NUMERIC_GRADES.map(({ value, label }) => [value, label]),
);

/** "Grade 4", or the name that a grade below the first has; nothing where none is known. */
export const gradeLabel = (grade: string | number = ''): string =>
  Number(grade) > 0 ? `Grade ${grade}` : (GRADES[grade] ?? '');
