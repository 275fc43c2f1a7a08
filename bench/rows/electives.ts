/*
 * Measures electives in two ways: the time from a touch to an elective's page, and the scrolling
 * of a catalogue far longer than usual. openCatalogue merges its made-up offers into the answer
 * for electives, then opens the app there by a link. The first row plants nothing and works with
 * the answers as they are.
 */
import type { Bench, Row } from '../bench.ts';
import { scrollRows, touchAgain } from '../measures.ts';

const range = (length: number) => Array.from({ length }, (_, place) => place + 1);
const course = (n: number) => ({ course_hashtag: `Course${n}`, course_name: `Course ${n}` });
/**
 * The outer number is the course, the inner one the elective in it: 20 times 30 gives 600, from
 * el-1-1 to el-20-30.
 */
const offered = range(20).flatMap((of) =>
  range(30).map((n) => ({
    tov_program: { id: `el-${of}-${n}`, name: `Elective ${of}.${n}`, description: 'A month of sums.', rating: 4.8 },
    course: course(of),
    user_program: { state: '', is_assigned: false, is_completed: false, is_recommended: false },
    permissions: { can_assign: { access: true, code: '', reason: '' } },
  })),
);

async function openCatalogue({ page, open, control }: Bench) {
  const asked = { method: 'GET', path: '/api/v2/students/*/curriculum-map/', query: { course_type: 'ELECTIVES' } };
  await control('answers', { ...asked, merge: { unassigned_programs: offered } });
  await open({ as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///electives' });
  // Without exact, "Elective 1.1" would also match 1.10 to 1.19.
  const first = page.getByText('Elective 1.1', { exact: true });
  await first.click({ trial: true });
  return first;
}

export const rows: Row[] = [
  {
    name: 'Elective: touch to its page, slowed 4 times, data at hand',
    aim: 200,
    unit: 'ms',
    async measure(bench) {
      await bench.open({ as: 'par-1', child: 'st-101' });
      await bench.page.getByRole('tab', { name: 'Learn' }).tap();
      return touchAgain(bench, bench.page.getByRole('button', { name: /Secret codes/ }).first(), '12 hrs');
    },
  },
  ...scrollRows('Electives: 20 courses of 30 each', openCatalogue, 4000),
];
