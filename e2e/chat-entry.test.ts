/*
 * Checks the way to the chat from outside it: the button with its count of unread messages, the
 * card of each teacher, and the phone's registration for pushes. Messages are put into a channel
 * with control, and the button's name shows whether the app has heard of them. The tests also cut
 * the line, by background, by sleep or by a missing network, and expect the count to catch up.
 * Where there is no chat, the recorded requests have to show none of its traffic.
 */
import type { Page } from '@playwright/test';
import { button, skipSplash, toAccount } from './calls.ts';
import { expect, test } from './test.ts';

const LENA = { as: 'par-4', child: '40001' } as const;
const fab = (page: Page) => button(page, /^Chat with teacher/);
/**
 * Knows chat traffic by the start of its path, for instance /v2/subscribe/ or /time/. Requests to
 * the app's other services don't fit.
 */
const isChat = ({ path }: { path: string }) =>
  /^\/(v[123]\/(subscribe|history|objects|push|message-actions)|time)\//.test(path);

test('new messages are counted on the way to the chat, and each teacher has their own', async ({
  open,
  page,
  control,
}) => {
  await open(LENA);
  await skipSplash(page);
  await control('chat', { channel: 't-7_par-4', count: 150 });
  await expect(button(page, 'Chat with teacher, 99 unread')).toBeVisible();
  // The phone cuts the line while the app is in the background.
  await page.evaluate(() => window.device?.background());
  await page.evaluate(() => window.device?.foreground());
  await control('chat', { channel: 't-8_par-4', count: 1 });
  await fab(page).click();
  const card = (name: string) => button(page, new RegExp(name));
  await expect(card('Priya Nair')).toContainText("(Ida Berg and Max Berg 's math teacher)");
  // The button stops at 99, the card does not: it shows the full number, here three digits.
  await expect(card('Priya Nair')).toContainText(/1\d\d/);
  // The count follows right behind the bracket that closes the teacher's description, so the text
  // of the card ends in ")1".
  await expect(card('Tom Hill')).toContainText(/\)1$/);
  await card('Priya Nair').click();
  await expect(page.getByText('Message 150')).toBeVisible();
  await page.evaluate(() => window.device?.back());
  // Whoever has left a chat doesn't read on.
  await expect(page.getByText('Message 150')).toHaveCount(0);
  // Priya's messages are read by now, which leaves Tom's single one. The next message to Priya's
  // channel makes it 2, because her chat has been left.
  await expect(button(page, 'Chat with teacher, 1 unread')).toBeVisible();
  await control('chat', { channel: 't-7_par-4', count: 1 });
  await expect(button(page, 'Chat with teacher, 2 unread')).toBeVisible();
});

for (const isOffline of [false, true])
  test(`what came while the app slept for hours is counted${isOffline ? ', once the phone has its network again' : ''}`, async ({
    open,
    page,
    context,
    control,
    requests,
  }) => {
    await open({ as: 'par-1', child: 'st-101' });
    await skipSplash(page);
    // Waits until the app listens. Sent to sleep earlier, it would have no line that could be
    // lost.
    await expect.poll(async () => (await requests()).some(({ path }) => path.startsWith('/v2/subscribe/'))).toBe(true);
    await page.evaluate(() => window.device?.background());
    await page.clock.fastForward(8 * 3_600_000);
    // By then the messaging service has forgotten whom it hasn't told.
    await control('chat', { channel: 't-7_par-1', count: 3, since: '2027-01-12T11:00:00Z' });
    await control('chat', { channel: 't-7_par-1', count: 1 });
    await context.setOffline(isOffline);
    await page.evaluate(() => window.device?.foreground());
    if (isOffline) await expect(page.getByRole('alert')).toBeVisible();
    await context.setOffline(false);
    // The 3 older messages and the 1 recent one make 4. The fifth, sent afterwards, shows that
    // live messages come through again.
    await expect(button(page, 'Chat with teacher, 4 unread')).toBeVisible();
    await control('chat', { channel: 't-7_par-1', count: 1 });
    await expect(button(page, 'Chat with teacher, 5 unread')).toBeVisible();
  });

test('after the logout, and without a chat teacher, there is no chat: no button, no request', async ({
  open,
  page,
  control,
  requests,
}) => {
  await open(LENA);
  await skipSplash(page);
  await expect(fab(page)).toBeVisible();
  await expect.poll(async () => (await requests()).filter(isChat).length).toBeGreaterThan(2);
  await toAccount(page);
  await button(page, 'Logout').click();
  await button(page, 'OK').click();
  await expect(button(page, 'Lets go!')).toBeVisible();
  // Marks where the requests stood after the logout. What follows it covers both the logged out
  // parent and the one without a chat teacher, and none of it may be chat traffic.
  const before = (await requests()).length;
  await control('chat', { channel: 't-7_par-4', count: 3 });

  await page.goto('/?as=par-3&child=st-301');
  await skipSplash(page);
  await toAccount(page);
  await expect(button(page, 'Helpdesk')).toBeVisible();
  await expect(fab(page)).toHaveCount(0);
  expect((await requests()).slice(before).filter(isChat)).toEqual([]);
});

test('the phone tells of new messages, also by a token that comes later', async ({ open, page, requests }) => {
  await open({ ...LENA, os: 'ios' });
  await skipSplash(page);
  // Yields a pair for each registration: the token, which is the last part of the path, and the
  // channels added for it. Other requests give an empty list, which flatMap drops.
  const entered = async () =>
    (await requests()).flatMap(({ path, query }) =>
      path.includes('/push/') && query.add ? [[path.split('/').at(-1), query.add]] : [],
    );
  const chats = expect.stringContaining('t-7_par-4');
  await page.evaluate(() => window.device?.pushToken('first'));
  await expect.poll(entered).toEqual([['first', chats]]);
  // The line is open.
  await expect.poll(async () => (await requests()).some(({ path }) => path.includes('/subscribe/'))).toBe(true);
  // A later token has to be registered with the same channels. As the whole list is compared, a
  // repeated registration of the first would fail too.
  await page.evaluate(() => window.device?.pushToken('second'));
  await expect.poll(entered).toEqual([
    ['first', chats],
    ['second', chats],
  ]);
});
