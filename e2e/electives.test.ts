/*
 * Follows an elective from its page to its assignment, and checks how elective pages stack, open
 * from links and recover from failures. Rules set through `control` refuse, delay or empty single
 * answers, so that a test can act in the moment between a request and its answer. Most checks read
 * the visible page; the recorded requests and engagement events show what was really sent and
 * which page took a press. Rules have to be in place before the step that triggers the request.
 */
import type { Page } from '@playwright/test';
import { argsOf, openLearnTab, skipSplash } from './calls.ts';
import { expect, test } from './test.ts';

const MAP = '/api/v2/students/enr-101/curriculum-map/';
const back = (page: Page) => page.evaluate(() => window.device?.back());
const assignable = (page: Page) => page.getByText(/Interesting course right/);

test('an elective is read about, and assigned once', async ({ open, page, control, requests }) => {
  // Both rules further down spread this pattern, so the refusal and the slow answer apply to the
  // same request.
  const assign = { method: 'PATCH', path: '/api/v2/students/*/programs/*' };
  await open({ as: 'par-1', child: 'st-101' });
  await openLearnTab(page);
  await page.getByRole('button', { name: /Secret codes/ }).click();
  await expect(page.getByText('What will Asha learn?')).toBeVisible();
  await expect(assignable(page)).toHaveText(/Assign it to Asha\./);

  await page.getByRole('button', { name: 'Assign' }).click();
  // Declining comes first: the sheet has to close again, and the page has to stay ready for
  // another try.
  await page.getByRole('button', { name: 'Not now' }).click();
  await expect(page.getByRole('button', { name: 'Not now' })).toHaveCount(0);

  // `times: 1` uses this rule up with the first attempt, so the next one isn't refused.
  await control('answers', { ...assign, status: 400, body: { message: 'Not today' }, times: 1 });
  await page.getByRole('button', { name: 'Assign' }).click();
  // With the sheet open there are two Assign buttons; the last one in the document is the sheet's.
  await page.getByRole('button', { name: 'Assign' }).last().click();
  await expect(page.getByText('Not today')).toBeVisible();
  await expect(assignable(page)).toBeVisible();

  // The answer is held back a little, so the second click of the double click comes while the
  // first request is still under way.
  await control('answers', { ...assign, delay: 300 });
  // Until the sheet has left the document, "Assign" matches two buttons, and Playwright refuses to
  // click a name that isn't unique.
  await page.getByRole('button', { name: 'Not now' }).waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Assign' }).click();
  await page.getByRole('button', { name: 'Assign' }).last().dblclick();
  await expect(page.getByText(/This elective has been assigned to Asha Rao\./)).toBeVisible();
  await expect(page.getByText('This one is under way already.')).toBeVisible();
  // The refused attempt was recorded too. Only those answered with 200 count, and the double click
  // may have produced just one of them.
  const sent = (await requests('/api/v2/students/enr-101/programs/el-3')).filter(({ status }) => status === 200);
  expect(sent.map(({ body }) => body)).toEqual([
    { action: 'assign', action_data: { course_stream: 'MATH', course_type: 'ELECTIVES' }, programId: 'el-3' },
  ]);

  // The page that leaves has a way to all electives as well.
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('What will Asha learn?')).toHaveCount(0);
  await page.getByRole('button', { name: 'All electives' }).click();
  await expect(page.getByText('1 ASSIGNED. 0 COMPLETED.')).toBeVisible();
});

test('who leaves before the answer finds the elective assigned', async ({ open, page, control, requests }) => {
  const assign = { method: 'PATCH', path: '/api/v2/students/*/programs/*' };
  // The answer waits until this rule is deleted, which lets the test decide when it arrives.
  const { id } = (await control('answers', { ...assign, delay: 'hold' })) as { id: number };
  await open({ as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///elective?id=el-3' });
  await skipSplash(page);
  await page.getByRole('button', { name: 'Assign' }).click();
  await page.getByRole('button', { name: 'Assign' }).last().click();
  // Going back makes sense only once the request is out; without this wait the test could leave
  // before anything was sent.
  await expect.poll(() => requests('/api/v2/students/enr-101/programs/el-3')).toHaveLength(1);
  // This step back closes only the sheet. The page beneath stays, and has to show the new state
  // when the answer is let go.
  await back(page);
  await expect(page.getByRole('button', { name: 'Not now' })).toHaveCount(0);
  await control(`answers/${id}`, undefined, 'DELETE');
  await expect(page.getByText('This one is under way already.')).toBeVisible();
});

test('pages lie on top of each other, and each step back shows the one before', async ({ open, page }) => {
  await open({ as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///elective?id=el-3' });
  await skipSplash(page);
  const question = page.getByRole('button', { name: 'Are electives free?' });
  await question.scrollIntoViewIfNeeded();
  await question.click();
  await expect(page.getByText('Yes.')).toBeVisible();
  const next = page.getByRole('button', { name: /Charts that tell the truth/ });
  await next.scrollIntoViewIfNeeded();
  await next.click();
  await expect(page.getByText(/catch the charts that lie/).first()).toBeVisible();
  // The second page lies on the first and has the same question, so the name matches twice; the
  // last match belongs to the upper page.
  await question.last().click();
  const clicks = async () =>
    (await argsOf<[string, { id?: string }]>(page, 'engagement.event')).filter(([name]) => name === 'Click');
  // The newest click must carry the id of the upper page, el-5, and not that of el-3 beneath it.
  expect((await clicks()).at(-1)?.[1].id).toBe('el-5');
  await back(page);
  // The first page comes back as it was left, with its answer still unfolded.
  await expect(page.getByText('Yes.').first()).toBeVisible();
  await back(page);
  await expect(page.getByRole('tab', { name: 'Play' })).toBeVisible();
});

test('a link to another elective begins at its top, and one step back leaves it', async ({ open, page }) => {
  await open({ as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///elective?id=el-3' });
  await skipSplash(page);
  const question = page.getByRole('button', { name: 'Are electives free?' });
  // Scrolling down first matters: a page that kept the old position would otherwise look the same
  // as one that starts at its top.
  await question.scrollIntoViewIfNeeded();
  await page.evaluate(() => window.device?.openLink('pendra:///elective?id=el-5'));
  await expect(page.getByText(/catch the charts that lie/).first()).toBeInViewport();
  await expect(question).not.toBeInViewport();
  await back(page);
  // One step is enough here, so the link has replaced el-3. In the test before, the press on a
  // card put el-5 on top of it, and two steps were needed.
  await expect(page.getByRole('tab', { name: 'Play' })).toBeVisible();
});

test('a link opens an elective that is newer than the list in the running app', async ({ open, page, control }) => {
  const answer = { method: 'GET', path: MAP, query: { course_type: 'ELECTIVES' }, times: 1 };
  // Only the first request for the list gets the empty answer. The link to el-3 then names an
  // elective that the loaded list lacks, and the page can be filled only by asking again.
  await control('answers', { ...answer, body: { unassigned_programs: [] } });
  await open({ as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///electives' });
  await skipSplash(page);
  await expect(page.getByText('All Electives')).toBeVisible();
  await page.evaluate(() => window.device?.openLink('pendra:///elective?id=el-3'));
  await expect(page.getByText('What will Asha learn?')).toBeVisible();
});

test('an unknown elective says so; a first load that fails can be repeated', async ({ open, page, control }) => {
  await open({ as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///elective?id=el-99' });
  await skipSplash(page);
  await expect(page.getByText('This elective is not available any more.')).toBeVisible();
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(page.getByRole('tab', { name: 'Play' })).toBeVisible();

  // Without `times` the rule fails each attempt, so "Retry" can't succeed until the rule is gone.
  const answer = { method: 'GET', path: MAP, query: { course_type: 'ELECTIVES' }, status: 500 };
  await control('answers', answer);
  await open({ as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///electives' });
  await skipSplash(page);
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  // With no id in the path, this clears the rules as a whole.
  await control('answers', undefined, 'DELETE');
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Olympiad Math', { exact: true })).toBeVisible();
  await back(page);
  await expect(page.getByRole('tab', { name: 'Learn', selected: true })).toBeVisible();
});
