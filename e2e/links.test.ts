/*
 * Opens the app through links, both from closed and while it runs, and checks which screen comes
 * up, which child is active and where the back key leads. One test is generated for each linked
 * route, so a new route with a link is covered without a change here unless it needs parameters of
 * its own. Before each test the service's state is patched so that no page is skipped. The checks
 * read the log of screens seen, which keeps growing during a test, so some look at its end or at
 * what was added since a given moment.
 */
import type { Page } from '@playwright/test';
import { activeChild, argsOf, screensSeen, skipSplash } from './calls.ts';
import { LINKED_ROUTES } from './linkedRoutes.ts';
import { expect, test } from './test.ts';

/**
 * Both prefixes end in a slash, so a route's `PATH` is appended as it is.
 */
const CUSTOM = 'pendra:///';
const UNIVERSAL = 'https://www.tovalen.example/apps/tovalen/';

/** What a page can't do without. */
const NEEDS: Record<string, string | undefined> = { 'ptm-report': '&ptmId=488', chat: '&teacherId=t-7' };

/**
 * The callback runs in the browser and can't see this file's variables, hence the URL is handed
 * over as an argument.
 */
const openLink = (page: Page, url: string) => page.evaluate((link) => window.device?.openLink(link), url);
const back = (page: Page) => page.evaluate(() => window.device?.back());

// Whoever has verified their number is led past that page, and a child without classes past some others.
test.beforeEach(({ control }) => {
  const parents = { 'par-1': { is_phone_verified: false } };
  const students = { 'st-102': { enrolled_in_intel: true, intel_enrollment_id: 'enr-102' } };
  return control('state', { parents, students }, 'PATCH');
});

for (const route of LINKED_ROUTES)
  test(`a link to ${route.PATH} opens the closed app there, and leads the running one back, for the child it names`, async ({
    open,
    page,
  }) => {
    // The log holds screens by their label in lower case, not by their path.
    const name = route.LABEL.toLowerCase();
    // A value starts with `&` because it is appended to a query that already has parameters;
    // routes without needs add nothing.
    const needs = NEEDS[route.PATH ?? ''] ?? '';
    // The app starts with st-102 while the link names st-101, so the check of the active child
    // can't pass without a switch.
    await open({
      as: 'par-1',
      child: 'st-102',
      links: 'on',
      link: `${CUSTOM}${route.PATH}?apid=st-101&studentId=st-101${needs}`,
    });
    await skipSplash(page);
    await expect.poll(() => screensSeen(page)).toContain(name);
    await expect.poll(() => activeChild(page)).toBe('st-101');
    // No link takes a child out of its practice.
    if (route.PATH === 'numdojo' || route.PATH === 'tables') return;

    const lastScreen = async () => (await screensSeen(page)).at(-1);
    // The detour has to be another screen than the one under test, so the account page takes
    // "learn" instead. The word serves both as path and as logged name.
    const elsewhere = name === 'account' ? 'learn' : 'account';
    // Going to the other child first makes the later return to st-101 visible.
    await openLink(page, `${CUSTOM}${elsewhere}?apid=st-102`);
    await expect.poll(lastScreen).toBe(elsewhere);
    await expect.poll(() => activeChild(page)).toBe('st-102');
    // The profile page shows whom `studentId` names.
    const before = (await screensSeen(page)).length;
    await openLink(page, `${UNIVERSAL}${route.PATH}?studentId=st-101${needs}`);
    // The screen is in the log from the first link already, so just the entries added after
    // `before` count.
    await expect.poll(async () => (await screensSeen(page)).slice(before)).toContain(name);

    // Open already, it changes to the child it names, and back leads where it led.
    await openLink(page, `${UNIVERSAL}${route.PATH}?apid=st-101&studentId=st-101${needs}`);
    await expect.poll(() => activeChild(page)).toBe('st-101');
    // A sheet or card comes up again.
    if (['sheet', 'card'].includes(route.kind))
      await expect.poll(async () => (await screensSeen(page)).slice(-2)).toEqual([elsewhere, name]);
    await back(page);
    // Behind a tab there is nothing to go back to, so the back key leaves the app, once.
    if (route.kind.endsWith('tab')) await expect.poll(() => argsOf(page, 'backKey.exit')).toHaveLength(1);
    // A report whose page has come by then asks for its rating on the way.
    else if (route.PATH === 'mpr') await expect.poll(lastScreen).toMatch(/^(mpr feedback|account)$/);
    else await expect.poll(lastScreen).toBe(elsewhere);
  });

test('another link to the open screen shows what that one names', async ({ open, page }) => {
  // Both links lead to the same route and differ in the id alone, so a screen that kept its first
  // parameters would still show the first child.
  const link = (id: string) => `${CUSTOM}student-profile?studentId=${id}`;
  await open({ as: 'par-1', child: 'st-102', links: 'on', link: link('st-101') });
  await skipSplash(page);
  await expect(page.getByRole('heading', { name: 'Asha Rao' })).toBeVisible();
  await openLink(page, link('st-102'));
  await expect(page.getByRole('heading', { name: 'Ben Rao' })).toBeVisible();
});

test('after an invitation for one child, the other one still has its own progress', async ({ open, page, control }) => {
  // Takes back the enrolment that the setup gave st-102, so that the two children differ in their
  // progress tab.
  await control('state', { students: { 'st-102': { enrolled_in_intel: false } } }, 'PATCH');
  await open({ as: 'par-1', child: 'st-102', links: 'on', link: `${CUSTOM}referral?apid=st-101` });
  await skipSplash(page);
  await expect.poll(() => screensSeen(page)).toEqual(['parent referral']);
  await back(page);
  await page.getByRole('button', { name: 'Asha, change child' }).click();
  await page.getByRole('radio', { name: /^Ben/ }).click();
  await page.getByRole('tab', { name: 'Progress' }).click();
  // This text belongs to a child that isn't enrolled; the invited child's state would not show it.
  await expect(page.getByText('unlock your progress report')).toBeVisible();
});

// An id that looks like a path, a redirect to a route that must not be run from a link, and a
// parameter given twice.
for (const odd of ['student-profile?studentId=../x', 'phone-verification?redirectTo=logout', 'elective?id=1&id=2']) {
  test(`the odd link ${odd} opens its screen without the value, and there is a way back`, async ({ open, page }) => {
    await open({ as: 'par-1', child: 'st-101', links: 'on', link: CUSTOM + odd });
    await skipSplash(page);
    // Exactly one screen: the odd value neither keeps the page from opening nor leads on to
    // another.
    await expect.poll(async () => (await screensSeen(page)).length).toBe(1);
    await back(page);
    await expect.poll(() => screensSeen(page)).toContain('play');
  });
}

test('a test build follows no link unless asked to', async ({ open, page }) => {
  // `links: 'on'` is left out on purpose, both for the link at the start and for the later one.
  await open({ as: 'par-1', child: 'st-101', link: `${CUSTOM}account` });
  await skipSplash(page);
  await expect.poll(() => screensSeen(page)).toEqual(['play']);
  await openLink(page, `${CUSTOM}account`);
  // Nothing is expected to happen, so there is nothing to wait for; the clock is moved on to give
  // a late navigation its chance before the log is read.
  await page.clock.fastForward(1000);
  expect(await screensSeen(page)).toEqual(['play']);
});
