/*
 * Checks what happens to screens, choices and used links when the active child changes in a family
 * with two children. Tables of places, routes and forms are turned into tests that share one
 * course: open the app as a parent, go somewhere, let a link or a choice switch the child, then go
 * back or wait. The outcome is read from the page, from the list of screens the app reported and
 * from the requests made after a counted point, so the count has to be taken before the step under
 * test.
 */
import type { Page } from '@playwright/test';
import { activeChild, argsOf, button, screensSeen, skipSplash, toAccount } from './calls.ts';
import { LINKED_ROUTES } from './linkedRoutes.ts';
import { expect, test } from './test.ts';

const IDA = { as: 'par-4', child: '40001', links: 'on' } as const;
const ASHA = { as: 'par-1', child: 'st-101', links: 'on' } as const;
/**
 * The apid in a link names the child it is for; following this one makes Max, 40002, the active
 * child.
 */
const TO_MAX = 'pendra:///classes-info?apid=40002';
/**
 * The function given to evaluate runs inside the page, where url doesn't exist, so it is handed
 * over as an argument.
 */
const openLink = (page: Page, url: string) => page.evaluate((link) => window.device?.openLink(link), url);
const back = (page: Page) => page.evaluate(() => window.device?.back());
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const lastScreen = async (page: Page) => (await screensSeen(page)).at(-1);

type Way = (page: Page) => Promise<unknown>;

const toChapter: Way = async (page) => {
  await tab(page, 'Learn').click();
  await button(page, /^Fractions/).click();
  await expect(page.getByText('Adding fractions')).toBeVisible();
};

test.describe('what belongs to one child is gone when a link has led to the other one', () => {
  const PLACES: [string, Way][] = [
    ['a chapter', toChapter],
    [
      'a block',
      async (page) => {
        await toChapter(page);
        await button(page, /Parts of a whole/).click();
        await expect(button(page, /^Resume/).first()).toBeVisible();
      },
    ],
    [
      'the hours of a new course',
      async (page) => {
        await tab(page, 'Learn').click();
        await button(page, 'Pick a start date').click();
        await button(page, 'Cancel').click();
      },
    ],
  ];
  for (const [place, go] of PLACES)
    test(place, async ({ open, page, control, requests }) => {
      // A course that waits for the parent's preferences, for the sake of the third place; the
      // other two don't touch it.
      const course = { id: 41, course_type: 'math', course_activation_status: 'awaiting_parent_preferences' };
      const waits = { enrolled_courses_awaiting_preferences: true, enrolled_courses: [course] };
      await control('state', { students: { '40001': waits } }, 'PATCH');
      await open(IDA);
      await skipSplash(page);
      await go(page);
      await openLink(page, TO_MAX);
      await expect(page.getByText('classes left')).toBeVisible();
      // Counted once Max's page is shown. What Ida's screens asked for earlier is left out, and
      // the rest comes from going back.
      const before = (await requests()).length;
      const told = (await argsOf(page, 'engagement.event')).length;
      await back(page);
      await expect(button(page, 'Max, change child')).toBeVisible();
      await expect(page.getByText(/Ida|Fractions|Parts of a whole|Launch weekly/)).toHaveCount(0);
      const asked = (await requests())
        .slice(before)
        // What the app tells of its use comes late, and in batches.
        .filter(({ path }) => path.startsWith('/api/'))
        .map(({ path, query, body, headers }) => ({ path, query, body, child: headers['current-student-id'] }));
      const events = (await argsOf(page, 'engagement.event')).slice(told);
      // Ida's ids could turn up in a path, a query, a body, the child header or an event, so each
      // entry is searched as text. Comparing with an empty list makes a failure print the entries
      // found.
      expect([...asked, ...events].filter((one) => /(st|enr)-401/.test(JSON.stringify(one)))).toEqual([]);
    });
});

test.describe('what the parent chose for one child stays with it when a link has led to the other one', () => {
  // The text is what marks the screen as Ida's; it is looked for before, during and after the
  // visit to Max.
  const PLACES: [string, Way, string | RegExp][] = [
    ['the profile', (page) => button(page, /^Ida/).click(), 'Ida Berg'],
    [
      'the balance',
      async (page) => {
        await button(page, 'Class balance & payments').click();
        await button(page, /^Ida Berg/).click();
      },
      'Ida',
    ],
    [
      'the classes to be moved',
      async (page) => {
        await button(page, 'Reschedule class').click();
        await button(page, /^Ida Berg/).click();
      },
      /^Select the class/,
    ],
    [
      'a ticket',
      async (page) => {
        await button(page, 'Helpdesk').click();
        await button(page, /^Ida Berg/).click();
        await button(page, 'Classes').click();
        await button(page, 'Sound or picture').click();
      },
      'Ida Berg',
    ],
  ];
  for (const [place, go, text] of PLACES)
    test(place, async ({ open, page, requests }) => {
      // A string has to match in full, or Ida would also find Ida Berg.
      const shown = page.getByText(text, typeof text === 'string' ? { exact: true } : {}).last();
      await open(IDA);
      await skipSplash(page);
      await toAccount(page);
      await go(page);
      // The text must be seen first, because toBeHidden also passes for something that was not
      // there at all.
      await expect(shown).toBeVisible();
      await openLink(page, 'pendra:///chat?teacherId=t-7&apid=40002');
      await expect(shown).toBeHidden();
      expect(await activeChild(page)).toBe('40002');
      const before = (await requests()).length;
      await back(page);
      await expect(shown).toBeVisible();
      const paths = (await requests()).slice(before).map(({ path }) => path);
      // Max is the active child by now, yet the screen gone back to was opened for Ida and must
      // load nothing under the other child's ids.
      expect(paths.filter((path) => /(st|enr)-402/.test(path))).toEqual([]);
    });
});

test.describe('a link that was opened once', () => {
  /** What a page can't do without. */
  const NEEDS: Record<string, string | undefined> = {
    'ptm-report': '&ptmId=488',
    chat: '&teacherId=t-7',
    'student-profile': '&studentId=st-101',
  };
  /** From wherever a link has led. */
  async function toLearn(page: Page) {
    // One pass takes one step: it confirms the question about leaving, or goes back if the Learn
    // tab can't be seen, and then tries the tab. The short timeout ends a click that is blocked,
    // so that the next pass can take another step.
    await expect(async () => {
      if (await button(page, 'Yes, exit').isVisible()) await button(page, 'Yes, exit').click();
      else if (!(await tab(page, 'Learn').isVisible())) await back(page);
      await tab(page, 'Learn').click({ timeout: 1000 });
    }).toPass();
  }

  const staysAt = async (page: Page, screen: string) => {
    // Moving the page's clock gives a link that would open again the chance to do so; a check made
    // at once could pass too early.
    await page.clock.fastForward(1000);
    expect(await lastScreen(page)).toBe(screen);
  };

  // With an unverified parent and an enrolled Ben, linked pages have something to show. The
  // promise is returned so that the test waits for the state.
  test.beforeEach(({ control }) => {
    const parents = { 'par-1': { is_phone_verified: false } };
    const students = { 'st-102': { enrolled_in_intel: true, intel_enrollment_id: 'enr-102' } };
    return control('state', { parents, students }, 'PATCH');
  });

  for (const { PATH = '', LABEL } of LINKED_ROUTES)
    test(`stays away when another child is chosen: ${PATH}`, async ({ open, page }) => {
      // For chat the query becomes from=mail&teacherId=t-7. It is open already, which is why the
      // entries of NEEDS start with an ampersand.
      await open({ ...ASHA, link: `pendra:///${PATH}?from=mail${NEEDS[PATH] ?? ''}` });
      await skipSplash(page);
      // The page must have opened once, or its staying away later would say nothing.
      await expect.poll(() => screensSeen(page)).toContain(LABEL.toLowerCase());
      await toLearn(page);
      await button(page, 'Asha, change child').click();
      await page.getByRole('radio', { name: /^Ben/ }).click();
      await expect(button(page, 'Ben, change child')).toBeVisible();
      await staysAt(page, 'learn');
    });

  for (const path of ['set-reminder', 'orva-screen', 'monthly-reports', 'achievement'])
    test(`stays away when a child is added: ${path}`, async ({ open, page }) => {
      await open({ ...ASHA, link: `pendra:///${path}` });
      await skipSplash(page);
      await toLearn(page);
      await button(page, 'Asha, change child').click();
      await button(page, 'Add New').click();
      await page.getByLabel('Child’s name*').fill('Cara');
      await button(page, 'Child’s grade*').click();
      await page.getByRole('radio', { name: 'Grade 3' }).click();
      await button(page, 'Continue').click();
      await expect(button(page, 'Cara, change child')).toBeVisible();
      await staysAt(page, 'learn');
    });

  test('waits for the choice of a child after a sign-in, and stays away at the next one', async ({ open, page }) => {
    // No child is given, so the link has to wait until Asha is chosen, and is used up by that: the
    // change to Ben must not open it again.
    await open({ as: 'par-1', links: 'on', link: 'pendra:///set-reminder' });
    await skipSplash(page);
    await button(page, /^Asha Rao/).click();
    await expect.poll(() => lastScreen(page)).toBe('num dojo reminder');
    await toLearn(page);
    await button(page, 'Asha, change child').click();
    await page.getByRole('radio', { name: /^Ben/ }).click();
    await expect(button(page, 'Ben, change child')).toBeVisible();
    await staysAt(page, 'learn');
  });

  test('stays away when a class is booked for another child', async ({ open, page, control }) => {
    const free = { enrolled_in_intel: false, intel_enrollment_id: '', enrolled_courses: [] };
    // Read before the patches below: Asha is given the products that Ben has, and both are left
    // without a course. The phone is set back to verified, against beforeEach.
    const { students } = (await control('state')) as { students: Record<string, { products: unknown }> };
    const asha = { ...free, products: students['st-102']?.products };
    await control('state', { parents: { 'par-1': { is_phone_verified: true } } }, 'PATCH');
    await control('state', { students: { 'st-101': asha, 'st-102': free } }, 'PATCH');
    await open({ ...ASHA, link: 'pendra:///orva-screen' });
    await skipSplash(page);
    await toLearn(page);
    await button(page, 'Book a Free Class').click();
    await button(page, /^Child/).click();
    await button(page, /^Ben Rao/).click();
    await button(page, /^Day/).click();
    await button(page, /^Thu/).first().click();
    await button(page, /09:30 am/).click();
    await page.getByRole('textbox', { name: 'School' }).fill('Elm Park');
    await page.getByRole('radio', { name: 'Yes' }).click();
    await button(page, 'Submit').click();
    await expect(button(page, 'Ben, change child')).toBeVisible();
    await expect(page.getByText('Math class booked!')).toBeVisible();
    await staysAt(page, 'learn');
  });

  test('for a child without its page leaves the next choice alone', async ({ open, page, control }) => {
    // Against beforeEach, Ben isn't enrolled here, so the link to his reports comes to nothing. It
    // must not be kept for Asha, who is chosen next.
    await control('state', { students: { 'st-102': { enrolled_in_intel: false } } }, 'PATCH');
    await open({ ...ASHA, link: 'pendra:///monthly-reports?apid=st-102' });
    await skipSplash(page);
    await expect(tab(page, 'Progress')).toBeVisible();
    await toLearn(page);
    await button(page, 'Ben, change child').click();
    await page.getByRole('radio', { name: /^Asha/ }).click();
    await tab(page, 'Progress').click();
    await expect(page.getByText('TODAY', { exact: true })).toBeVisible();
    expect(await activeChild(page)).toBe('st-101');
  });
});

test.describe('no link takes away what a parent has begun', () => {
  const openForm: Way = (page) => button(page, 'Book a Free Class').click();
  const openCalendar: Way = async (page) => {
    await toAccount(page);
    await button(page, 'Reschedule class').click();
  };
  // Name, child, the way to the form, the first input, and the screen's name as the app reports
  // it.
  const FORMS: [string, string, Way, Way, string][] = [
    [
      'a booking',
      'st-102',
      openForm,
      (page) => page.getByRole('textbox', { name: 'School' }).fill('Elm Park'),
      'demo form',
    ],
    [
      'a choice of classes',
      'st-101',
      openCalendar,
      (page) => button(page, '18 January 2027').click(),
      'reschedule class',
    ],
  ];
  for (const [name, child, go, begin, screen] of FORMS)
    test(name, async ({ open, page }) => {
      await open({ ...ASHA, child });
      await skipSplash(page);
      await go(page);
      // With nothing entered yet, a link is still followed. This shows that the second one is
      // stopped by the input and not by the screen.
      await openLink(page, 'pendra:///chat?teacherId=t-7');
      await expect.poll(() => lastScreen(page)).toBe('chat with teacher');
      await back(page);
      await expect.poll(() => lastScreen(page)).toBe(screen);
      await begin(page);
      await openLink(page, 'pendra:///account');
      // That nothing happens can't be polled for, since the first look would pass. So the clock
      // goes on a second, and then the screen is read once.
      await page.clock.fastForward(1000);
      expect(await lastScreen(page)).toBe(screen);
    });
});
