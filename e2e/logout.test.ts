/*
 * Follows a parent out of the app: logging out, also when the service refuses, is slow or has
 * ended the session already, and asking for the account to be deleted. The tests prepare the
 * service's answers through `control`, press the buttons, and then compare what the page shows
 * with the requests sent and the calls that the device recorded. An answer has to be set before
 * the press that needs it. The Google sign-in is played through in a group with its own time zone;
 * the other tests start signed in.
 */
import type { Page } from '@playwright/test';
import { argsOf, button, expectMessage, skipSplash, toAccount } from './calls.ts';
import { expect, test } from './test.ts';

const LOGOUT = '/api/v1.3/logout/';
const MAYA = { as: 'par-1', child: 'st-101' } as const;

const onboarding = (page: Page) => button(page, 'Lets go!');

/** Maya signs in with Google, and takes Asha along; Sam has one child. */
async function signInWithGoogle(page: Page, as = 'maya@example.com') {
  await onboarding(page).click();
  await page.evaluate((as) => window.device?.signIn('google', as), as);
  await button(page, 'Login with Google').click();
  if (as.startsWith('maya')) await button(page, /^Asha/).click();
}

test.describe('where parents sign in with Google', () => {
  // The sign-in tests share this time zone, and the Google button is expected under it.
  test.use({ timezoneId: 'Europe/Berlin' });

  // Each system is paired with the query that its push requests must carry. On iOS that includes
  // an environment and a topic, of which just a word character is asked.
  for (const [os, gateway] of [
    ['android', { type: 'gcm' }],
    ['ios', { type: 'apns2', environment: 'production', topic: expect.stringMatching(/\w/) }],
  ] as const)
    test(`logout on ${os}: refused, then done once; nothing of the family stays`, async ({
      open,
      page,
      control,
      requests,
    }) => {
      await open({ os });
      await signInWithGoogle(page);
      // The token comes after the sign-in; it has to turn up again in the path of the removal
      // below.
      await page.evaluate(() => window.device?.pushToken('push:1'));
      await toAccount(page);
      await button(page, 'Logout').click();
      // With `times: 1` the refusal is used up by the first press, and the second one reaches the
      // usual answer.
      await control('answers', { method: 'POST', path: LOGOUT, status: 500, body: { message: 'Not now' }, times: 1 });
      await button(page, 'OK').click();
      await expect(page.getByText('Not now')).toBeVisible();
      await expect(page.getByText('Are you sure you want to logout?')).toBeVisible();
      // The order matters: Google is left after the service has agreed, so a refused logout keeps
      // the parent signed in on both sides.
      expect(await argsOf(page, 'signInKits.google.signOut')).toEqual([]);

      await page.clock.fastForward(300);
      await button(page, 'OK').dblclick();
      await expect(onboarding(page)).toBeVisible();
      await expect.poll(() => argsOf(page, 'signInKits.google.signOut')).toHaveLength(1);
      // The kit that wasn't used for signing in isn't called.
      expect(await argsOf(page, 'signInKits.facebook.signOut')).toEqual([]);
      // The refused request and a single further one, though OK was pressed twice.
      expect(await requests(LOGOUT)).toHaveLength(2);
      const removed = (await requests()).filter(({ path, query }) => path.includes('/push/') && query.remove);
      expect(removed[0]).toMatchObject({ path: expect.stringMatching(/push:1$/), query: gateway });
      // Both chat channels go in one request, each made of a teacher's and the parent's id.
      expect(removed[0]?.query.remove).toBe('t-7_par-1,t-8_par-1');

      // Analytics keeps what the collector has not taken yet.
      const kept = await page.evaluate(() =>
        JSON.stringify({ ...localStorage, 'storage/TOVALEN_ANALYTICS': '', ...sessionStorage }),
      );
      // The stores are searched as one text, so a value nested in some other entry is found too.
      for (const secret of ['Maya', 'Asha', 'maya@example.com', '7400123456']) expect(kept).not.toContain(secret);
      // A fresh load reads what was stored, so it shows that the logout lasts.
      await page.goto('/');
      await expect(onboarding(page)).toBeVisible();
    });

  test('who closes the card while the service thinks is signed out of Google as well', async ({
    open,
    page,
    control,
  }) => {
    await open();
    await signInWithGoogle(page);
    await toAccount(page);
    await button(page, 'Logout').click();
    // The answer is held back until its rule is deleted below, which gives the test time to close
    // the card while the request is on its way.
    const { id } = (await control('answers', { method: 'POST', path: LOGOUT, delay: 'hold' })) as { id: number };
    await button(page, 'OK').click();
    await page.evaluate(() => window.device?.back());
    await expect(page.getByText('Are you sure you want to logout?')).toHaveCount(0);
    // Lets the held answer go. The card is gone by now, so the rest of the logout can't depend on
    // it.
    await control(`answers/${id}`, undefined, 'DELETE');
    await expect(onboarding(page)).toBeVisible();
    await expect.poll(() => argsOf(page, 'signInKits.google.signOut')).toHaveLength(1);
  });

  test('who signs in again right after the session has ended finds a full learn tab', async ({
    open,
    page,
    control,
  }) => {
    await open({ as: 'par-3', child: 'st-301' });
    await skipSplash(page);
    // The session ends at the service while the app still believes in it; the reload that follows
    // is when the app finds out.
    await control('session', { expire: 'both' });
    await page.goto('/');
    await signInWithGoogle(page, 'sam@example.com');
    await expect(page.getByRole('tab', { name: 'Learn' })).toBeVisible();
    // A tab that kept the ended session's failed or empty data would lack this text.
    await expect(page.getByText('Master Math with Tovalen’s live classes').first()).toBeVisible();
  });

  test('a session that is over already counts as logged out', async ({ open, page, control }) => {
    await open();
    await signInWithGoogle(page);
    await toAccount(page);
    await button(page, 'Logout').click();
    // The session ends between opening the card and pressing OK, so the logout itself meets a
    // session that is no more. It must still finish, and sign out of Google too.
    await control('session', { expire: 'both' });
    await button(page, 'OK').click();
    await expect(onboarding(page)).toBeVisible();
    await expect.poll(() => argsOf(page, 'signInKits.google.signOut')).toHaveLength(1);
  });
});

test('a phone that is refused at the chats, and stays on them, is reported without token and keys', async ({
  open,
  page,
  control,
}) => {
  // The token stands here twice, plain and with its colon written as `%3A`, because both forms
  // must be cut from the report.
  const message = 'No device push:1 (push%3A1)';
  // Without `times` the refusal lasts, so it meets both the adding of the channels and their
  // removal at logout.
  await control('answers', {
    method: 'GET',
    path: '/v1/push/sub-key/*/devices/*',
    status: 400,
    body: { error: true, status: 400, service: 'Push', message },
  });
  await open(MAYA);
  await skipSplash(page);
  await page.evaluate(() => window.device?.pushToken('push:1'));
  await toAccount(page);
  await button(page, 'Logout').click();
  await button(page, 'OK').click();
  await expect(onboarding(page)).toBeVisible();
  // Reduces the recorded events to pairs of name and message, and drops those that aren't about
  // push.
  const reports = async () => {
    const events = await argsOf<[string, { name?: string; errorMessage?: string }]>(page, 'engagement.event');
    return events.flatMap(([, { name, errorMessage }]) => (name?.startsWith('PUSH_') ? [[name, errorMessage]] : []));
  };
  // Exactly two reports, the adding before the removal. "No device push:1 (push%3A1)" has become
  // "No device … (…)", with each form of the token replaced.
  await expect
    .poll(reports)
    .toEqual(
      ['PUSH_CHANNEL_ADD_ANDROID_ERROR', 'PUSH_CHANNEL_REMOVE_ANDROID_ERROR'].map((name) => [
        name,
        expect.stringContaining('No device … (…)'),
      ]),
    );
});

test.describe('the deletion of the account', () => {
  // The child is part of the path, so a request for another child wouldn't be found.
  const ticket = (child: string) => `/api/v1.3/students/${child}/ticket/`;
  async function ask(page: Page) {
    await skipSplash(page);
    await toAccount(page);
    await button(page, 'Edit parent').click();
    await button(page, 'Delete account').click();
  }

  test('is asked for once on an iPhone, and the app says so', async ({ open, page, requests }) => {
    await open({ ...MAYA, os: 'ios' });
    await ask(page);
    await expect(page.getByText('You will not be able to attend the classes.')).toBeVisible();
    // Two presses must send one request, which the list of bodies below confirms.
    await button(page, 'Yes, delete').dblclick();
    await expectMessage(page, 'Your account deletion request will be processed');
    await expect(page.getByText('Do you want to permanently')).toHaveCount(0);
    expect((await requests(ticket('st-101'))).map(({ body }) => body)).toEqual([
      { category: 'Account Deletion', sub_category: 'Delete my account', description: 'Delete this account' },
    ]);
  });

  test('names what a child without classes loses; a failure leaves the parent signed in', async ({
    open,
    page,
    control,
  }) => {
    // The test names no child when it opens the app, so the path takes any.
    await control('answers', { method: 'PATCH', path: '/api/v1.3/students/*/ticket/', status: 500 });
    await open({ as: 'par-3', os: 'ios' });
    await ask(page);
    // The list has one entry, so exactly one sentence may begin with "You will": the one about
    // lost classes must not appear for this child.
    await expect(page.getByText(/^You will/)).toHaveText([/^You will lose all your Num Dojo related data/]);
    await button(page, 'Yes, delete').click();
    await expect(page.getByText('Try again or raise a helpdesk ticket')).toBeVisible();
    // The button is still there, so the failure has left the parent on the page and signed in.
    await expect(button(page, 'Delete account')).toBeVisible();
  });

  test('is told of also to who closes the card at once', async ({ open, page, control }) => {
    // The delay leaves time to close the card before the answer comes.
    await control('answers', { method: 'PATCH', path: ticket('st-101'), delay: 1000 });
    await open({ ...MAYA, os: 'ios' });
    await ask(page);
    await button(page, 'Yes, delete').click();
    await button(page, "No, don't delete").click();
    await expect(page.getByText('Do you want to permanently')).toHaveCount(0);
    // The message has to come from outside the card, which is closed by now.
    await expectMessage(page, 'Your account deletion request will be processed');
    await expect(button(page, 'Delete account')).toBeVisible();
  });

  test('is not offered on Android', async ({ open, page }) => {
    await open(MAYA);
    await skipSplash(page);
    await toAccount(page);
    await button(page, 'Edit parent').click();
    // Waiting for Save shows that the page has been drawn; otherwise the missing button could just
    // be one that hasn't come yet.
    await expect(button(page, 'Save')).toBeVisible();
    await expect(button(page, 'Delete account')).toHaveCount(0);
  });
});

test('a thumb that lands beside the letters presses them all the same', async ({ open, page }) => {
  await open(MAYA);
  await toAccount(page);
  const letters = button(page, 'Logout');
  await letters.scrollIntoViewIfNeeded();
  const { x, y, width } = (await letters.boundingBox()) ?? { x: 0, y: 0, width: 0 };
  // Six pixels above the button's box, in the middle of its width: a box at x 100, y 500 and 60
  // wide is clicked at 130, 494. The area that takes the press must therefore reach beyond the
  // box.
  await page.mouse.click(x + width / 2, y - 6);
  await expect(page.getByText('Are you sure you want to logout?')).toBeVisible();
});
