/*
 * Takes a parent through verifying a phone number or an email address with a code, from a link and
 * from the account tab. The server's state says what is verified, and planned answers make a save,
 * a sending or a check fail, or hold it back. The code 1234 is the right one throughout, and 4321
 * stands for a wrong one. Besides the page, the tests compare the requests and the analytics
 * events in order, so an extra or missing click changes the expected lists.
 */
import type { Page } from '@playwright/test';
import { argsOf, button, expectMessage, screensSeen, skipSplash, toAccount } from './calls.ts';
import { expect, test } from './test.ts';

const LOGIN = '/api/v1.3/login/';
const PARENT = '/api/v1.3/parents/par-1/';
const MAYA = { as: 'par-1', child: 'st-101' } as const;
const UNVERIFIED = { parents: { 'par-1': { is_phone_verified: false, is_email_verified: false } } };

/**
 * Matched in full, because a loose match for Code would also find Country code.
 */
const codeField = (page: Page) => page.getByLabel('Code', { exact: true });
const number = (page: Page) => page.getByLabel('Mobile number');

/** A message covers the app bar for three seconds. */
async function passMessage(page: Page, text: string) {
  await expectMessage(page, text);
  // The page's clock is moved past the three seconds, so the test loses no time and what lies
  // beneath can be pressed again.
  await page.clock.fastForward(4000);
  await expect(page.getByText(text)).toHaveCount(0);
}

/** What analytics heard about codes: the event, by what channel, and what for. */
async function events(page: Page) {
  const all = await argsOf<[string, { channel?: string; prompt?: string }]>(page, 'engagement.event');
  // The prompt is added where there is one, so rows have two or three parts, such as OTP_VERIFIED,
  // Mobile, Tables.
  return all
    .filter(([name]) => name.startsWith('OTP_'))
    .map(([name, { channel, prompt }]) => [name, channel, ...(prompt ? [prompt] : [])]);
}

test.describe('the screen that asks for the number', () => {
  test('speaks of playing to who plays, in any country, and goes when the number is verified', async ({
    open,
    page,
    control,
    requests,
  }) => {
    await control('state', UNVERIFIED, 'PATCH');
    // The redirectTo decides both the heading and where the app goes after the check; source comes
    // back as the prompt of the event.
    await open({ ...MAYA, links: 'on', link: 'pendra:///phone-verification?source=Tables&redirectTo=num-dojo' });
    await skipSplash(page);
    const heading = page.getByRole('heading', { name: 'to continue playing' });
    await expect(heading).toBeVisible();
    await expect(number(page)).toHaveValue('7400123456');

    await button(page, 'Country code, +44').click();
    await page.getByLabel('Search').fill('france');
    await page.getByRole('radio', { name: 'France' }).click();
    // Another country empties the field, and Verify stays disabled until a number is entered.
    await expect(number(page)).toHaveValue('');
    await expect(heading).toBeVisible();
    await expect(button(page, 'Verify')).toBeDisabled();

    await number(page).fill('612345678');
    await control('answers', { method: 'PATCH', path: PARENT, status: 400, body: { message: 'Taken' }, times: 1 });
    await button(page, 'Verify').click();
    await passMessage(page, 'Taken');
    // A double click may save and ask for a code once. With the refused save before it, that makes
    // the two equal bodies below and a single OTP_REQUESTED.
    await button(page, 'Verify').dblclick();
    await expect(button(page, '+33 612345678, change')).toBeVisible();
    await codeField(page).fill('1234');
    await expect(page.getByText('Your profile has been successfully completed.')).toBeVisible();
    await expect.poll(() => screensSeen(page)).toContain('practice session');

    const saved = { phone: '612345678', country_code: '33' };
    expect((await requests(PARENT)).map(({ body }) => body.attributes)).toEqual([saved, saved]);
    expect(await events(page)).toEqual([
      ['OTP_REQUESTED', 'Mobile'],
      ['OTP_VERIFIED', 'Mobile', 'Tables'],
    ]);
  });

  test('speaks of booking to all others; a number that is stored needs no saving', async ({
    open,
    page,
    control,
    requests,
  }) => {
    await control('state', UNVERIFIED, 'PATCH');
    await open({ ...MAYA, links: 'on', link: 'pendra:///phone-verification' });
    await skipSplash(page);
    await expect(page.getByRole('heading', { name: 'Book a free class' })).toBeVisible();
    await expect(page.getByRole('heading', { name: 'Let’s verify' })).toBeVisible();
    await button(page, 'Verify').click();
    // The pencil leads back to the field.
    await button(page, '+44 7400123456, change').click();
    await expect(codeField(page)).toHaveCount(0);
    await button(page, 'Verify').click();
    // An Android phone reads the message by itself, as the card says.
    await expect(page.getByText('Autoreading code sent to')).toBeVisible();
    // Hands the app a text message as the phone would; the test types nothing into the code field.
    await page.evaluate(() => window.device?.sms('Your Tovalen code is 1234'));
    await passMessage(page, 'Your phone number has been verified!');
    await expect(page.getByRole('tab', { name: 'Account' })).toBeVisible();
    expect(await requests(PARENT)).toEqual([]);
  });

  // The state isn't patched here, so the number counts as verified and the link goes straight on.
  // Logout isn't obeyed from a link: the app ends on play and doesn't even ask.
  for (const [where, ends] of [
    ['num-dojo', 'practice session'],
    ['logout', 'play'],
  ])
    test(`a link for who is verified already: redirectTo=${where}`, async ({ open, page }) => {
      await open({ ...MAYA, links: 'on', link: `pendra:///phone-verification?redirectTo=${where}` });
      await skipSplash(page);
      await expect.poll(async () => (await screensSeen(page)).at(-1)).toBe(ends);
      await expect(number(page)).toHaveCount(0);
      await expect(page.getByText('Are you sure you want to logout?')).toHaveCount(0);
    });

  test.describe('on the smallest phone', () => {
    test.use({ viewport: { width: 320, height: 568 } });

    for (const keyboard of [0, 253])
      test(`shows number and button, with ${keyboard} points of keyboard`, async ({ open, page, control }) => {
        await control('state', UNVERIFIED, 'PATCH');
        await open({ ...MAYA, links: 'on', link: 'pendra:///phone-verification' });
        await skipSplash(page);
        const verify = button(page, 'Verify');
        await expect(verify).toBeVisible();
        await number(page).focus();
        await page.evaluate((height) => window.device?.keyboard(height), keyboard);
        const bottomOf = async (it: typeof verify) => {
          const box = await it.boundingBox();
          // NaN equals no expected number and is less than none, so a part without a box keeps the
          // polls going.
          return box ? box.y + box.height : Number.NaN;
        };
        // The button ends 16 points above the keyboard, or above the screen's edge without one:
        // 568 - 0 - 16 is 552, and 568 - 253 - 16 is 299.
        await expect.poll(() => bottomOf(verify)).toBe(568 - keyboard - 16);
        const field = number(page);
        // The field has to end above the top of the button, or the button would cover it.
        await expect.poll(async () => (await bottomOf(field)) < ((await verify.boundingBox())?.y ?? 0)).toBe(true);
      });
  });
});

test('a number stays unverified until the right code, and is locked from then on', async ({
  open,
  page,
  control,
  requests,
}) => {
  await control('state', UNVERIFIED, 'PATCH');
  await open(MAYA);
  await skipSplash(page);
  await toAccount(page);
  const verify = button(page, 'Verify +44 7400123456');

  // The first sending fails, yet the card opens and its countdown runs, so the parent can ask
  // again from there.
  await control('answers', { method: 'POST', path: LOGIN, status: 500, times: 1 });
  await verify.click();
  await passMessage(page, 'Something went wrong');
  await expect(page.getByText('Resend in 00:')).toBeVisible();
  // Sixteen seconds more are enough for Resend to appear. No call is offered for this +44 number,
  // unlike the +91 one in the Indian test.
  await page.clock.fastForward(16_000);
  await expect(button(page, 'Get code via call')).toHaveCount(0);
  await button(page, 'Resend').dblclick();
  await expectMessage(page, 'Code has been sent to 7400123456');

  // The message ends in a blank and still has to be taken for a wrong code.
  const trailingBlank = { status: 400, body: { message: 'Invalid OTP ' }, times: 1 };
  await control('answers', { method: 'POST', path: LOGIN, ...trailingBlank });
  await codeField(page).fill('4321');
  await expect(page.getByText('Invalid code!')).toBeVisible();
  await expect(codeField(page)).toHaveValue('4321');
  // Full boxes would take no new code.
  await button(page, 'Resend').click();
  await expect(codeField(page)).toHaveValue('');
  await page.evaluate(() => window.device?.back());
  await expect(codeField(page)).toHaveCount(0);
  await expect(verify).toBeVisible();

  // The pencil leads to the editor, where the number can be changed and is verified too.
  await verify.click();
  await button(page, '+44 7400123456, change').click();
  await expect(button(page, 'Country code, +44')).toBeVisible();
  await number(page).fill('7400123457');
  await button(page, 'Save').click();
  await codeField(page).fill('1234');
  await passMessage(page, 'Your phone number has been verified!');
  await expect(page.getByText('+44-7400123457')).toBeVisible();
  await button(page, 'Edit parent').click();
  // Once verified, the number can be read in the editor but not changed.
  await expect(number(page)).not.toBeEditable();

  const asked = (await requests(LOGIN)).map(({ body }) => body.action);
  const [send, check] = ['get_verification_otp', 'validate_verification_otp'];
  // In order: the sending that failed, the double click on Resend counted once, the check of 4321,
  // Resend again, Verify after the card was closed, the sending for the changed number, and the
  // check of 1234. The pencil and the back key ask for nothing.
  expect(asked).toEqual([send, send, check, send, send, send, check]);
});

test('a right code counts, also for who has closed the card before the answer', async ({ open, page, control }) => {
  await control('state', UNVERIFIED, 'PATCH');
  await open(MAYA);
  await skipSplash(page);
  await toAccount(page);
  const verify = button(page, 'Verify +44 7400123456');
  await verify.click();
  await expectMessage(page, 'Code has been sent to 7400123456');
  // Planned after the code was sent, so it is the check that is held and not the sending. The card
  // is closed meanwhile, and the late answer still has to remove the Verify button.
  const { id } = (await control('answers', { method: 'POST', path: LOGIN, delay: 'hold' })) as { id: number };
  await codeField(page).fill('1234');
  await page.evaluate(() => window.device?.back());
  await expect(codeField(page)).toHaveCount(0);
  await control(`answers/${id}`, undefined, 'DELETE');
  await expect(verify).toHaveCount(0);
});

test('in India a call brings the code, also while the text message is on its way', async ({
  open,
  page,
  control,
  requests,
}) => {
  const indian = { country_code: '91', phone: '9876543211', is_phone_verified: false };
  await control('state', { parents: { 'par-1': indian } }, 'PATCH');
  // Naming the action holds the text message alone and lets the call and the check through. It
  // isn't released in this test.
  await control('answers', { method: 'POST', path: LOGIN, action: 'get_verification_otp', delay: 'hold' });
  await open(MAYA);
  await skipSplash(page);
  await toAccount(page);
  await button(page, 'Verify +91 9876543211').click();
  await expect(page.getByText('Resend in 00:')).toBeVisible();
  await page.clock.fastForward(16_000);
  await button(page, 'Get code via call').click();
  await expect(page.getByText('You will receive a call shortly on +91 9876543211')).toBeVisible();
  await codeField(page).fill('1234');
  await expect(page.getByText('+91-9876543211')).toBeVisible();
  expect((await requests(LOGIN)).map(({ body }) => body.action)).toContain('get_voice_otp');
});

test('an address is changed, verified and changed back; the page says what is verified', async ({
  open,
  page,
  control,
  requests,
}) => {
  await open(MAYA);
  await skipSplash(page);
  await toAccount(page);
  const change = async (address: string) => {
    await button(page, 'Edit parent').click();
    await page.getByLabel('Email ID').fill(address);
    await button(page, 'Save').click();
    await expect(page.getByText('We mailed you a code')).toBeVisible();
  };

  // A refused save must change nothing: back on the account tab the old address still stands.
  await control('answers', { method: 'PATCH', path: PARENT, status: 500, times: 1 });
  await button(page, 'Edit parent').click();
  await page.getByLabel('Email ID').fill('maya@lost.example.com');
  await button(page, 'Save').click();
  await passMessage(page, 'Something went wrong');
  await button(page, 'Back').click();
  await expect(page.getByText('maya@example.com', { exact: true })).toBeVisible();

  await change('maya@new.example.com');
  await codeField(page).fill('4321');
  await expect(page.getByText('Invalid code!')).toBeVisible();
  // The code is right but the server fails. Its own words are shown, and the address stays
  // unverified until a later code is accepted.
  const late = { status: 500, body: { message: 'Try again later' }, times: 1 };
  await control('answers', { method: 'PATCH', path: '/api/v1.3/email-otp-token/validate/', ...late });
  await codeField(page).fill('1234');
  await passMessage(page, 'Try again later');
  await button(page, 'Close').last().click();
  await button(page, 'Back').click();
  // The address was saved before it was verified, so the account tab offers to finish, which asks
  // for another code.
  await button(page, 'Verify maya@new.example.com').click();
  await codeField(page).fill('1234');
  await passMessage(page, 'Your email ID has been verified!');
  await expect(page.getByText('maya@new.example.com', { exact: true })).toBeVisible();

  // Whoever asked for the code: it ends on the account tab.
  await change('maya@example.com');
  await codeField(page).fill('1234');
  await expect(page.getByText('maya@example.com', { exact: true })).toBeVisible();
  await expect(page.getByLabel('Email ID')).toHaveCount(0);
  // Two changes and one Verify make three; the refused save asked for none.
  expect(await requests('/api/v1.3/email-otp-token/generate/')).toHaveLength(3);
  // The wrong code and the failed check leave no row, so five remain: three requests and the two
  // checks that passed.
  expect(await events(page)).toEqual([
    ['OTP_REQUESTED', 'Email'],
    ['OTP_REQUESTED', 'Email'],
    ['OTP_VERIFIED', 'Email'],
    ['OTP_REQUESTED', 'Email'],
    ['OTP_VERIFIED', 'Email'],
  ]);
});
