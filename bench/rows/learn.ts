/*
 * Measures the learn tab and the sheets behind it with a very long curriculum of made-up chapters,
 * blocks and sheets. openFeed plants these answers, opens the app and returns the button of the
 * first chapter, from which the rows go on. changeSheet goes further: it opens a block, swaps the
 * planted answer for one with a single new title and counts what a pull to refresh draws again.
 */
import { pull } from '../../e2e/calls.ts';
import type { Bench, Row } from '../bench.ts';
import { countDrawings } from '../drawings.ts';
import { scrollRows, touchAgain } from '../measures.ts';

const range = (length: number) => Array.from({ length }, (_, place) => place + 1);

/** As long a curriculum as there may ever be. */
const chapters = range(60).map((n) => ({
  chapter_id: `ch-${n}`,
  title: `Chapter ${n}`,
  state: n % 5 ? 'STARTED' : 'LOCKED',
  completed_on: null,
  goals: range(4).map((id) => ({ id, state: id % 2 ? 'COMPLETED' : 'STARTED' })),
  assessments: [
    { id: 1, accuracy: 88.8 },
    { id: 2, accuracy: null },
  ],
}));
/**
 * Four blocks share a section: blocks 1 to 4 are in Part 1, and block 5 begins Part 2.
 */
const blockOf = (n: number) => ({
  id: `b-${n}`,
  name: `Block ${n}`,
  block_type: 'GOAL',
  tab_code: 'MASTERY',
  section_code: `Part ${Math.ceil(n / 4)}`,
});
/** Sheet 1 is in block 1, and so on; four blocks make a section. */
const sheet = (n: number, blocks: number) => ({
  id: `s-${n}`,
  worksheet_id: `w-${n}`,
  node_id: `n-${n}`,
  node_type: 'PRACTICE',
  title: `Sheet ${n}`,
  block: blockOf(((n - 1) % blocks) + 1),
  attempt_location: 'ANY',
  accuracy: 62,
  can_start: true,
  started_on: 1,
  rewards: [{ badge: 'HEXO' }],
  permissions: {
    can_do: { access: true, code: 'NOT_CLEARED', reason: 'Try again to reach 80%.' },
    can_access_mobile: { access: true, code: '' },
  },
});
/**
 * Sheets go round the blocks: with 40 sheets and 10 blocks, sheet 11 is in block 1 again, as (10 %
 * 10) + 1 is 1. With one block, all sheets land in it.
 */
const sheets = (count: number, blocks: number) => range(count).map((n) => sheet(n, blocks));

const answer = ({ control }: Bench, path: string, merge: object, query = {}) =>
  control('answers', { method: 'GET', path, query, merge });

/**
 * Both answers are planted before the app opens. Without a second argument, there are 40 sheets in
 * 10 blocks, four in each.
 */
async function openFeed(bench: Bench, shown = sheets(40, 10)) {
  const { page, open } = bench;
  const query = { is_mobile_coding_enabled: 'true' };
  await answer(bench, '/api/v2/students/*/curriculum-map/', { chapters }, query);
  await answer(bench, '/api/v2/students/*/chapters/*/', { sheets: shown });
  await open({ as: 'par-1', child: 'st-101' });
  await page.getByRole('tab', { name: 'Learn' }).tap();
  // The comma keeps Chapter 10 and those after it from matching.
  const chapter = page.getByRole('button', { name: /^Chapter 1,/ });
  await chapter.click({ trial: true });
  return chapter;
}

/** What is drawn again when the first of so many sheets has another title. */
async function changeSheet(bench: Bench, drawn: Awaited<ReturnType<typeof countDrawings>>, count: number) {
  const { page } = bench;
  // A single block holds all sheets, so the button matched by /Block/ below is the only one of its
  // kind.
  const few = sheets(count, 1);
  await (await openFeed(bench, few)).tap();
  await page.getByRole('button', { name: /Block/ }).tap();
  await page.getByText(/Sheet 10$/).waitFor({ state: 'attached' });
  await page.waitForTimeout(1000);
  // Only place 0 is falsy, so just the first sheet gets the new title and the others keep their
  // content.
  const changed = few.map((one, place) => (place ? one : { ...one, title: 'Sheet changed' }));
  // Planted while the block is open: the new title shows only after the pull below, inside the
  // count.
  await answer(bench, '/api/v2/students/*/chapters/*/', { sheets: changed });
  return drawn(async () => {
    // The end of the pattern matters, as "Sheet 1" also begins Sheet 10 to Sheet 19.
    const box = await page.getByText(/Sheet 1$/).boundingBox();
    await pull(page, box?.x ?? 0, box?.y ?? 0);
    await page.getByText(/Sheet changed$/).waitFor();
    await page.waitForTimeout(1000);
  });
}

export const rows: Row[] = [
  {
    name: 'Touch to the next screen, slowed 4 times, data at hand',
    aim: 200,
    unit: 'ms',
    measure: async (bench) => touchAgain(bench, await openFeed(bench), 'Block 1'),
  },
  {
    name: 'Touch to a block of 40 sheets, slowed 4 times, data at hand',
    aim: 200,
    unit: 'ms',
    async measure(bench) {
      await (await openFeed(bench, sheets(40, 1))).tap();
      return touchAgain(bench, bench.page.getByRole('button', { name: /Block 1/ }), 'Sheet 1');
    },
  },
  ...scrollRows('Learn tab of 60 chapters', openFeed),
  {
    name: 'One sheet changes: drawn again among 40 sheets rather than 10',
    aim: 0,
    unit: 'drawings',
    async measure(bench) {
      const drawn = await countDrawings(bench.page);
      const few = await changeSheet(bench, drawn, 10);
      // Subtracting leaves only what the 30 further sheets add: 12 drawings among 10 and 12 among
      // 40 give 0, while 42 among 40 would give 30. The same counter serves both runs.
      return (await changeSheet(bench, drawn, 40)) - few;
    },
  },
];
