/*
 * Plays the invitation page, which the app shows in a frame, against a service prepared through
 * `control`. The first journey reaches the page over a redirect, shares once, and then lets the
 * frame say things that must have no effect. The second looks for the button in the account of a
 * parent without a link.
 */
import { argsOf, skipSplash, toAccount } from './calls.ts';
import { expect, test } from './test.ts';

const MAYA = { as: 'par-1', child: 'st-101' } as const;

test('an invitation is shared from the page, and the page closes itself', async ({ open, page, service, control }) => {
  const address = `${service.url.replace('localhost', '127.0.0.1')}/referral?u=par-1`;
  await control('state', { parents: { 'par-1': { ref_link: `${service.url}/referral?u=short` } } }, 'PATCH');
  await control('answers', {
    method: 'GET',
    path: '/referral',
    query: { u: 'short' },
    status: 302,
    headers: { location: address },
  });
  await open(MAYA);
  await skipSplash(page);
  await toAccount(page);
  await page.getByRole('button', { name: /^Refer friends/ }).click();
  const frame = page.frameLocator('iframe[title="Invite friends"]');
  const invite = frame.getByRole('button', { name: 'Invite friends' });
  await invite.click();
  await expect.poll(() => argsOf(page, 'share.open')).toHaveLength(1);
  const [[invitation]] = (await argsOf<[{ text: string }]>(page, 'share.open')) as [[{ text: string }]];
  expect(invitation.text).toMatch(/\nhttp:\S+\/r\/par-1$/);
  const events = await argsOf<[string, object]>(page, 'engagement.event');
  expect(events.at(-1)).toEqual([
    'REFERRAL_SHARE_INVITE_OPENED',
    expect.objectContaining({ parentId: 'par-1', refLink: expect.stringMatching(/\/r\/par-1$/) }),
  ]);

  // What can't be read is ignored, and so is all that a page from elsewhere says.
  const inside = page.frames().find((one) => one.url().includes('/referral'));
  // One text that isn't JSON, one that parses to null, and one of a known type without its data.
  await inside?.evaluate(() => {
    for (const said of ['{', 'null', '{"type":"REFERRAL_SHARE_INVITE"}']) window.parent.postMessage(said, '*');
  });
  await inside?.evaluate((elsewhere) => location.assign(elsewhere), `${service.url}/referral?u=par-9`);
  await expect(frame.locator('[data-says*="par-9"]')).toBeVisible();
  // The frame is now on `localhost`, so neither button may work: the count stays at 1, and the
  // frame is still there to go back in.
  await invite.click();
  await frame.getByRole('button', { name: 'Close' }).click();
  expect(await argsOf(page, 'share.open')).toHaveLength(1);

  await frame.locator('body').evaluate(() => history.back());
  await expect(frame.locator('[data-says*="par-1"]')).toBeVisible();
  await frame.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('tab', { name: 'Account' })).toBeVisible();
});

test('a link to the page is of no use to who has none', async ({ open, page, control }) => {
  await control('state', { parents: { 'par-1': { ref_link: '' } } }, 'PATCH');
  await open({ ...MAYA, links: 'on', link: 'pendra:///referral' });
  await skipSplash(page);
  await toAccount(page);
  // Without waiting for the name, the count of 0 below could pass before the account is drawn.
  await expect(page.getByText('Maya Rao')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Refer friends/ })).toHaveCount(0);
});
