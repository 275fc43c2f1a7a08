/*
 * Fills in the helpdesk form for one child while another is active, and follows the text, the
 * photo and a changed address through refusal, lost answers, leaving and the end of the session.
 * Each test goes through openForm first. Faults are set with control before the press that meets
 * them, and requests shows what reached the service.
 */
import type { Page } from '@playwright/test';
import { argsOf, button, expectMessage, skipSplash, toAccount } from './calls.ts';
import { expect, test } from './test.ts';

/**
 * Holds Ben's id, while the tests open at st-101: a ticket sent for the active child would miss
 * both the prepared answers and the requests read here.
 */
const TICKET = '/api/v1.3/students/st-102/ticket/';
const back = (page: Page) => page.evaluate(() => window.device?.back());
const text = (page: Page) => page.getByLabel('What went wrong*');

/** For Ben, while Asha is active. */
async function openForm(page: Page) {
  await skipSplash(page);
  await toAccount(page);
  await button(page, 'Helpdesk').click();
  await button(page, 'Ben Rao').click();
  await button(page, 'Classes').click();
  await button(page, 'Sound or picture').click();
  // The focus shows that the form has come up, so callers can type at once.
  await expect(text(page)).toBeFocused();
}

test('a ticket with a photo and a new address, refused and sent again', async ({ open, page, control, requests }) => {
  await open({ as: 'par-1', child: 'st-101' });
  await openForm(page);
  await text(page).fill('  No sound since Monday. ');

  // The device must know what it will hand over before the app asks for a photo.
  await page.evaluate(() => window.device?.pick('photo'));
  await button(page, 'Add a photo').click();
  await button(page, 'Choose Photo').click();
  await expect(page.getByRole('img', { name: 'Your photo' })).toBeVisible();
  await button(page, 'maya@example.com').click();
  await page.getByLabel('Enter Email').fill('maya.rao@example.com');
  await button(page, 'Save').click();
  await expect(button(page, 'maya.rao@example.com')).toBeVisible();
  await expect(page.getByText('Ben Rao').last()).toBeVisible();
  await expect(page.getByText('Classes / Sound or picture')).toBeVisible();
  // The draft outlives the address card with its blanks untouched; they are cut off only on
  // sending.
  await expect(text(page)).toHaveValue('  No sound since Monday. ');

  // With times: 1 the first Submit uses the refusal up, and the next one gets through.
  const refusal = { status: 429, body: { message: 'Too many tickets' }, times: 1 };
  await control('answers', { method: 'PATCH', path: TICKET, ...refusal });
  await button(page, 'Submit').click();
  await expectMessage(page, 'Too many tickets');
  // The second tap must not send a second ticket: the statuses below allow one refused and one
  // accepted request, no more.
  await button(page, 'Submit').dblclick();
  await expect(page.getByText('Ticket Submitted! 👍')).toBeVisible();
  await expect(page.getByText('shortly at maya.rao@example.com')).toBeVisible();

  const sent = await requests(TICKET);
  expect(sent.map(({ status }) => status)).toEqual([429, 200]);
  const [, { body }] = sent as [unknown, { body: Record<string, { size: number }> }];
  // Comparing entries, not the object, also fixes the order of the fields and rules out extra
  // ones.
  expect(Object.entries(body)).toEqual([
    ['category', 'Classes'],
    ['sub_category', 'Sound or picture'],
    ['description', 'No sound since Monday.'],
    ['attachments', { name: expect.stringMatching(/\.jpg$/), type: 'image/jpeg', size: expect.any(Number) }],
  ]);
  // Any number passes the check above, even 0, so this one makes sure that the photo has content.
  expect(body.attachments?.size).toBeGreaterThan(500);

  await back(page);
  await expect(page.getByRole('tab', { name: 'Account', selected: true })).toBeVisible();
  await expect(page.getByText('Ticket Submitted! 👍')).toHaveCount(0);
  // Nothing of the photo went to the vendors, nor into what waits to be sent.
  const told = JSON.stringify([await argsOf(page, 'googleAnalytics.event'), await argsOf(page, 'engagement.event')]);
  const stored = await page.evaluate(() => JSON.stringify(Object.entries(localStorage)));
  expect(told + stored).not.toMatch(/blob:|data:image|\.jpg/);
});

test('the card of a new address closes, too, when only the answer was lost', async ({ open, page, control }) => {
  await open({ as: 'par-1', child: 'st-101' });
  await openForm(page);
  await button(page, 'maya@example.com').click();
  await page.getByLabel('Enter Email').fill('maya.rao@example.com');
  // The service takes the new address but its answer never arrives. To the app this looks like a
  // failure, yet the card must close and show the address.
  await control('answers', { method: 'PATCH', path: '/api/v1.3/parents/par-1/', drop: 'after', times: 1 });
  await button(page, 'Save').click();
  await expect(page.getByLabel('Enter Email')).toHaveCount(0);
  await expect(button(page, 'maya.rao@example.com')).toBeVisible();
});

test('blanks alone are not sent, and leaving asks', async ({ open, page }) => {
  await open({ as: 'par-1', child: 'st-101', links: 'on' });
  await openForm(page);
  // Blanks are too little to send, but enough of a change to be asked about on leaving.
  await text(page).fill('  ');
  await expect(button(page, 'Submit')).toBeDisabled();
  // The link and the back key both try to leave, one after the other. One Cancel has to settle
  // both, with no second question behind it.
  await page.evaluate(() => window.device?.openLink('pendra:///account'));
  await back(page);
  await button(page, 'Cancel').click();
  await expect(page.getByText('discard the changes?')).toHaveCount(0);
  await expect(text(page)).toHaveValue('  ');
  await button(page, 'Back').click();
  await button(page, 'Discard').click();
  // Leads one step back, not to the account: the link's wish ended with Cancel.
  await expect(page.getByRole('heading', { name: 'Select Issue' })).toBeVisible();
  await expect(page.getByText('discard the changes?')).toHaveCount(0);
  // An empty form is left without a word.
  await button(page, 'Sound or picture').click();
  await expect(text(page)).toHaveValue('');
  await back(page);
  await expect(text(page)).toHaveCount(0);
});

test('who discards a ticket that is on its way hears that it was sent', async ({ open, page, control }) => {
  await open({ as: 'par-1', child: 'st-101' });
  await openForm(page);
  await text(page).fill('No sound');
  // The answer is held until its rule is deleted by this id, which leaves time to discard the form
  // while the ticket is under way.
  const { id } = (await control('answers', { method: 'PATCH', path: TICKET, delay: 'hold' })) as { id: number };
  await button(page, 'Submit').click();
  await button(page, 'Back').click();
  await button(page, 'Discard').click();
  await expect(text(page)).toHaveCount(0);
  // Lets the held answer go. The form is gone by now, so the news has to come as a message.
  await control(`answers/${id}`, undefined, 'DELETE');
  await expectMessage(page, 'Ticket Submitted!');
});

test('a session that ends on a half-written form asks nothing', async ({ open, page, control }) => {
  await open({ as: 'par-1', child: 'st-101' });
  await openForm(page);
  await text(page).fill('No sound');
  // The session ends only after the text is typed, so it is Submit that finds out. A question
  // about the draft would stand in the way of signing in.
  await control('session', { expire: 'both' });
  await button(page, 'Submit').click();
  await expect(button(page, 'Lets go!')).toBeVisible();
  await expect(page.getByText('discard the changes?')).toHaveCount(0);
});
