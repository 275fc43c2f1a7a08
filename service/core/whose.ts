import type { Child } from '../families/types.ts';
import type { Memory } from './memory.ts';

/** What belongs to one child alone: its ids, and those of its courses, chapters and sheets. */
const idsOf = (data: Memory['data'], { id, intel_enrollment_id, enrolled_courses = [] }: Child) => {
  const chapters = data.learning[intel_enrollment_id]?.programs.flatMap((program) => program.chapters) ?? [];
  const sheets = chapters.flatMap((chapter) => chapter.sheets);
  return [
    ...[id, intel_enrollment_id, ...enrolled_courses.map((course) => course.id)].map(String),
    ...[...chapters.map(({ chapter_id }) => chapter_id), ...sheets.flatMap((sheet) => [sheet.id, sheet.node_id])],
  ];
};

function textsIn(value: unknown): string[] {
  if (typeof value === 'string' || typeof value === 'number') return [String(value)];
  return typeof value === 'object' && value ? Object.values(value).flatMap(textsIn) : [];
}

/** Those of the children whom a request speaks of, by any of their ids. */
export function childrenNamed(data: Memory['data'], children: Child[], path: string, ...more: unknown[]): string[] {
  const words = new Set([...path.split('/'), ...textsIn(more)]);
  return children.filter((child) => idsOf(data, child).some((id) => id && words.has(id))).map(({ name = '' }) => name);
}
