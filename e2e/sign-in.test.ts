/*
 * Plays through signing in by phone, e-mail, Google, Facebook and Apple, from the first launch to
 * the first child, including refusals, lost connections and answers that come late. `start` leads
 * to the choice of how to sign in, `askForCode` to the page for the code, and `addFirstChild`
 * through the form that a new account gets; each waits for its screen, so they have to be called
 * in that order. Most results are judged twice, by what the page shows and by the bodies of the
 * recorded requests or the analytics events. The clock is moved by hand where a slide or a
 * countdown has to pass.
 */
import type { Page } from '@playwright/test';
import { argsOf, expectMessage, tapTwice } from './calls.ts';
import { expect, test } from './test.ts';

const LOGIN = '/api/v1.3/login/';
const BERLIN = { app_code: '500084', timezone: 'Europe/Berlin' };

/** Lets something happen to the phone: `phone(page, 'sms', 'Your code is 1234')`. */
const phone = (page: Page, does: string, ...args: unknown[]) =>
  page.evaluate(
    ([does, args]) =>
      (window as unknown as { device: Record<string, (...args: unknown[]) => void> }).device[does]?.(...args),
    [does, args] as const,
  );

const NAMES = ['OTP_REQUESTED', 'OTP_VERIFIED', 'LOGIN_ERROR', 'SIGNUP_COMPLETED'];
/**
 * The order here is the order of values in the result of `events`. Keys are dropped and undefined
 * values left out, so { channel: 'Mobile', isNewUser: true } under OTP_REQUESTED becomes
 * ['OTP_REQUESTED', true, 'Mobile']; a false would stay.
 */
const ABOUT = ['isNewUser', 'channel', 'prompt', 'errorMessage', 'source'];

/** What analytics heard about signing in. */
async function events(page: Page) {
  const all = await argsOf<[string, Record<string, unknown>]>(page, 'engagement.event');
  return all
    .filter(([name]) => NAMES.includes(name))
    .map(([name, about]) => [name, ...ABOUT.flatMap((key) => (about[key] === undefined ? [] : [about[key]]))]);
}

/**
 * The match is exact because "Continue" is also the beginning of "Continue with mobile number".
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Lets a screen slide in to its end. */
const settle = (page: Page) => page.clock.runFor(400);

/**
 * A loose match ignores case and accepts parts of a label, so it could also take one such as
 * "Country code".
 */
const codeField = (page: Page) => page.getByLabel('Code', { exact: true });

/** A first launch, as far as the choice of how to sign in. */
const start = async (page: Page, open: (start?: object) => Promise<void>, how = {}) => {
  await open(how);
  await button(page, 'Lets go!').click();
  await expect(page.getByRole('heading', { name: "Let's Get Started" })).toBeVisible();
  await settle(page);
};

async function askForCode(page: Page, number: string) {
  await page.getByLabel('Mobile number').fill(number);
  await button(page, 'Continue with mobile number').click();
  await expect(page.getByText('We texted you a')).toBeVisible();
  await settle(page);
}

async function addFirstChild(page: Page) {
  await page.getByLabel('Child’s name*').fill('Nina');
  await button(page, 'Child’s grade*').click();
  await page.getByRole('radio', { name: 'Grade 3' }).click();
  await button(page, 'Continue').click();
  await expect(page.getByText('Nina').first()).toBeVisible();
}

// The time zone decides which country is chosen at the start: Berlin gives +49 here, Kolkata +91
// further down. It is also sent along when a code or token is checked.
test.use({ timezoneId: 'Europe/Berlin' });

test.describe('from the first launch to the first child', () => {
  const PHONE = { country_code: '49', phone: '15123456789' };

  /** The login's answer needn't say whose it is: the code went there. */
  const NOBODY = { method: 'POST', path: LOGIN, merge: { user_data: null } };

  test('by phone', async ({ open, page, control, requests }) => {
    await control('answers', NOBODY);
    await start(page, open);
    await expect(button(page, 'Continue with mobile number')).toBeDisabled();
    await page.getByLabel('Mobile number').fill('15123456789');
    await tapTwice(page, button(page, 'Continue with mobile number'), codeField(page));
    await expect(page.getByText('+49 15123456789')).toBeVisible();
    // The second half of the double tap met this page, and took nothing from its field.
    await expect(codeField(page)).toBeFocused();
    // The keys go to whatever has focus, not to a named field. The fourth digit sends the code; no
    // button is pressed.
    await page.keyboard.type('1234');
    await addFirstChild(page);

    // One `get_otp` despite the double tap, then one check. The check repeats the number, and only
    // it carries the app code and the time zone.
    expect((await requests(LOGIN)).map(({ body }) => body)).toEqual([
      { action: 'get_otp', ...PHONE },
      { action: 'validate_otp', ...BERLIN, otp: '1234', ...PHONE },
    ]);
    // The login's answer named nobody, so the parent in the signup can only come from the number
    // typed before.
    expect((await requests('/api/v1.3/signup/')).map(({ body }) => body.parent)).toEqual([PHONE]);
    expect(await events(page)).toEqual([
      ['OTP_REQUESTED', true, 'Mobile'],
      ['OTP_VERIFIED', 'Mobile', 'Login'],
      ['SIGNUP_COMPLETED', 'MOBILE'],
    ]);
  });

  test('by e-mail', async ({ open, page, control, requests }) => {
    await control('answers', NOBODY);
    await start(page, open);
    await button(page, 'Login with Email').click();
    await page.getByPlaceholder('Email ID').fill('New.Parent@example.com');
    // A double click, yet the list of requests below allows for only one `get_email_otp`.
    await button(page, 'Continue').dblclick();
    await expect(page.getByText('We mailed you a')).toBeVisible();
    await page.getByPlaceholder('Code').pressSequentially('1234');
    await addFirstChild(page);

    // The capitals have to survive in all three requests; the address is sent as it was typed.
    const email = 'New.Parent@example.com';
    expect((await requests(LOGIN)).map(({ body }) => body)).toEqual([
      { action: 'get_email_otp', email },
      { action: 'validate_email_otp', ...BERLIN, otp: '1234', email },
    ]);
    expect((await requests('/api/v1.3/signup/')).map(({ body }) => body.parent)).toEqual([{ email }]);
    expect(await events(page)).toEqual([
      ['OTP_REQUESTED', true, 'Email'],
      ['OTP_VERIFIED', 'Email'],
      ['SIGNUP_COMPLETED', 'EMAIL'],
    ]);
  });

  for (const [kit, prefix, os, app_code] of [
    ['Google', 'google', 'android', '500084'],
    ['Facebook', 'fb', 'android', '500084'],
    ['Apple', 'apple', 'ios', '400084'],
  ] as const)
    test(`by ${kit}`, async ({ open, page, requests }) => {
      await start(page, open, { os });
      // The dialog's outcome has to be set before the button is pressed, as the press asks for it.
      await phone(page, 'signIn', kit.toLowerCase(), 'new@example.com');
      await button(page, `Login with ${kit}`).dblclick();
      await addFirstChild(page);

      const action = `validate_${prefix}_token`;
      // `app_code` comes after the spread and replaces Berlin's value, which matters for Apple
      // with its different code. One entry also means that the double click signed in once.
      expect((await requests(LOGIN)).map(({ body }) => body)).toEqual([
        { action, id_token: `${prefix}:new@example.com`, ...BERLIN, app_code, is_encrypted: false },
      ]);
      expect((await requests('/api/v1.3/signup/')).map(({ body }) => body.parent)).toEqual([
        { email: 'new@example.com' },
      ]);
      expect(await events(page)).toEqual([['SIGNUP_COMPLETED', kit.toUpperCase()]]);
    });
});

test('who signed in by a wrong number gets out again, once there is a network', async ({ open, page, control }) => {
  await start(page, open);
  await askForCode(page, '15123456780');
  await codeField(page).pressSequentially('1234');
  // Only the first logout is lost. The button's attempt therefore fails and leaves the form in
  // place, while the phone's back key, pressed afterwards, gets through.
  await control('answers', { method: 'POST', path: '/api/v1.3/logout/', drop: 'before', times: 1 });
  await button(page, 'Back').click();
  await expectMessage(page, 'Please check your internet connection');
  await expect(page.getByText('Child’s Details')).toBeVisible();
  await phone(page, 'back');
  await expect(button(page, 'Lets go!')).toBeVisible();
});

test('a cancelled dialog leaves no trace, a broken one says so', async ({ open, page, requests }) => {
  await start(page, open);
  await phone(page, 'signIn', 'google', 'cancel');
  await button(page, 'Login with Google').click();
  await phone(page, 'signIn', 'facebook', 'error');
  await button(page, 'Login with Facebook').click();
  // A count of one, after two failed dialogs: the cancelled one has added no message. The event
  // list below likewise holds Facebook alone, and the server was never asked.
  await expect(page.getByText('Looks like something went wrong!')).toHaveCount(1);
  expect(await events(page)).toEqual([['LOGIN_ERROR', 'Facebook', 'Facebook is not available']]);
  expect(await requests(LOGIN)).toEqual([]);
});

test('a wrong code leaves the phone field empty, and the e-mail field as it is until another is sent', async ({
  open,
  page,
  requests,
}) => {
  await start(page, open);
  await askForCode(page, '15123456789');
  await codeField(page).pressSequentially('1111');
  await expect(page.getByText('Invalid OTP')).toBeVisible();
  await expect(codeField(page)).toHaveValue('');
  await codeField(page).pressSequentially('1111');
  // One request for the code and two checks make three. The second 1111 counts as new input
  // because the refusal emptied the field.
  await expect.poll(async () => (await requests(LOGIN)).length).toBe(3);

  await phone(page, 'back');
  await settle(page);
  await button(page, 'Login with Email').click();
  await page.getByPlaceholder('Email ID').fill('maya@example.com');
  await button(page, 'Continue').click();
  await page.getByPlaceholder('Code').pressSequentially('1111');
  await expect(page.getByText('Invalid OTP')).toBeVisible();
  await expect(page.getByPlaceholder('Code')).toHaveValue('1111');
  // Taking a digit away hides the message, and completing the code again sends it again, although
  // it is the same one.
  await page.getByPlaceholder('Code').fill('111');
  await expect(page.getByText('Invalid OTP')).toBeHidden();
  await page.getByPlaceholder('Code').fill('1111');
  await expect(page.getByText('Invalid OTP')).toBeVisible();
  // As after a lost connection, where the code was right.
  await button(page, 'Verify').click();
  // `slice(3)` passes over the three requests by phone. What remains is the request for the mail,
  // which has no `otp`, and three checks of 1111: typed, completed again, and sent with the
  // button.
  await expect
    .poll(async () => (await requests(LOGIN)).slice(3).map(({ body }) => body.otp))
    .toEqual([undefined, ...Array(3).fill('1111')]);

  // Sending again is possible 15 s after the last code, so 16 s are enough.
  await page.clock.fastForward(16_000);
  await button(page, 'Resend').click();
  await expect(page.getByPlaceholder('Code')).toHaveValue('');
});

test.describe('in India', () => {
  test.use({ timezoneId: 'Asia/Kolkata' });

  test('another code can be sent or spoken, 15 seconds after the last', async ({ open, page, requests }) => {
    await start(page, open);
    await expect(page.getByText('OR CONTINUE USING')).toBeHidden();
    await expect(page.getByLabel('Mobile number')).toBeFocused();
    await askForCode(page, '9876543210');
    await expect(page.getByText('Autoreading code sent to')).toBeVisible();
    await page.clock.fastForward(5000);
    // Some 5 of the 15 seconds are over, so a single digit of seconds is left; which one is left
    // open.
    await expect(page.getByText('Resend in 00:0')).toBeVisible();
    await expect(button(page, 'Resend')).toBeHidden();

    await phone(page, 'background');
    // The countdown runs out while the app is in the background. On return it has to count the
    // time away, not go on from where it stopped.
    await page.clock.fastForward(20_000);
    await phone(page, 'foreground');
    await expect(page.getByText('Couldn’t read code sent to')).toBeVisible();
    await button(page, 'Resend').dblclick();
    await expectMessage(page, 'Code has been sent to +91 9876543210');
    // The second code starts the wait anew, which is why the clock moves by 16 s once more before
    // the call is asked for.
    await expect(page.getByText('Resend in 00:')).toBeVisible();

    await page.clock.fastForward(16_000);
    await button(page, 'Get code via call').dblclick();
    await expect(page.getByText('You will receive a call shortly on +91 9876543210')).toBeVisible();
    const asked = (await requests(LOGIN)).map(({ body }) => body.action);
    // Both buttons were clicked twice, and each has led to one request.
    expect(asked).toEqual(['get_otp', 'get_otp', 'get_voice_otp']);
  });

  test('an Android phone reads the code from the message', async ({ open, page, requests }) => {
    await start(page, open);
    await askForCode(page, '9876543210');
    // A message without a code comes first. It must neither be taken for one nor end the waiting
    // for the next message.
    await phone(page, 'sms', 'Timeout Error.');
    await phone(page, 'sms', 'Your Tovalen code is 1234');
    await expect(page.getByText('Child’s Details')).toBeVisible();
    // The first request asks for the code and has no `otp`; the second carries the one from the
    // message, which nobody typed.
    expect((await requests(LOGIN)).map(({ body }) => body.otp)).toEqual([undefined, '1234']);
  });
});

test('a number outlives a refusal, a lost network and the way back', async ({ open, page, control, requests }) => {
  await start(page, open);
  const number = page.getByLabel('Mobile number');
  const next = button(page, 'Continue with mobile number');

  const refusal = { method: 'POST', path: LOGIN, status: 400, body: { message: 'This number is blocked' }, times: 1 };
  await control('answers', refusal);
  await number.fill('15123456780');
  await next.click();
  await expect(page.getByText('This number is blocked')).toBeVisible();
  await control('answers', { method: 'POST', path: LOGIN, drop: 'before', times: 1 });
  await next.click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(number).toHaveValue('15123456780');
  expect(await events(page)).toEqual([
    ['LOGIN_ERROR', 'Mobile', 'This number is blocked'],
    ['LOGIN_ERROR', 'Mobile', 'Something went wrong'],
  ]);

  // Any change to the number takes the old message away, so it cannot be read as a verdict on the
  // new number.
  await number.fill('1512345678');
  await expect(page.getByText('Something went wrong')).toBeHidden();
  await askForCode(page, '15123456789');
  await button(page, '+49 15123456789, change').click();
  await expect(number).toHaveValue('15123456789');
  await expect(next).toBeEnabled();
  // The refused request, the lost one and the successful one. Going back to change the number has
  // asked for nothing.
  expect(await requests(LOGIN)).toHaveLength(3);
});

test('a number belongs to its country', async ({ open, page, control, requests }) => {
  await start(page, open);
  // Four seconds are the time in which the country is changed while the request for the first
  // number is still open.
  await control('answers', { method: 'POST', path: LOGIN, delay: 4000, times: 1 });
  await page.getByLabel('Mobile number').fill('15123456789');
  await button(page, 'Continue with mobile number').click();
  await button(page, 'Country code, +49').click();
  await page.getByLabel('Search').fill('france');
  await page.getByRole('radio', { name: 'France' }).click();
  await expect(button(page, 'Country code, +33')).toBeVisible();
  await expect(page.getByLabel('Mobile number')).toHaveValue('');
  // The code for the former number is on its way; nobody is led to where it would be typed.
  await expect.poll(async () => (await requests(LOGIN)).map(({ status }) => status)).toEqual([200]);
  await askForCode(page, '612345678');
  await expect(page.getByText('+33 612345678')).toBeVisible();
  // Both requests count for analytics, also the one whose number was given up.
  expect(await events(page)).toEqual(Array(2).fill(['OTP_REQUESTED', true, 'Mobile']));
});

test('the sheet of countries stays when the code is on its way, and who closes it goes on', async ({
  open,
  page,
  control,
  requests,
}) => {
  await start(page, open);
  // The id belongs to this one rule; deleting the rule under it lets the held answer go.
  const { id } = (await control('answers', { method: 'POST', path: LOGIN, delay: 'hold' })) as { id: number };
  await page.getByLabel('Mobile number').fill('15123456789');
  await button(page, 'Continue with mobile number').click();
  await button(page, 'Country code, +49').click();
  await expect(page.getByText('Select your country')).toBeVisible();
  await control(`answers/${id}`, undefined, 'DELETE');
  // The event shows that the app has dealt with the answer. The slide then gets its time, so a
  // sheet that is still open was really left alone and not just looked at too early.
  await expect.poll(() => events(page)).toHaveLength(1);
  await settle(page);
  await expect(page.getByText('Select your country')).toBeVisible();
  // The back key closes the sheet and nothing more: the page for the code already waits beneath
  // it, reached with a single request.
  await phone(page, 'back');
  await expect(page.getByText('We texted you a')).toBeVisible();
  expect(await requests(LOGIN)).toHaveLength(1);
});

test('who goes back during the check is signed in all the same', async ({ open, page, control, requests }) => {
  await start(page, open);
  await button(page, 'Login with Email').click();
  await page.getByPlaceholder('Email ID').fill('new@example.com');
  await button(page, 'Continue').click();
  // The check takes 1.5 s, long enough to go back while it is under way.
  await control('answers', { method: 'POST', path: LOGIN, delay: 1500, times: 1 });
  await page.getByPlaceholder('Code').pressSequentially('1234');
  await phone(page, 'back');
  await expect(page.getByPlaceholder('Email ID')).toHaveValue('new@example.com');
  // The form for the child appears although the code page was left, so the answer still counted:
  // no other sign-in had begun.
  await addFirstChild(page);
  expect((await requests('/api/v1.3/signup/')).map(({ body }) => body.parent)).toEqual([{ email: 'new@example.com' }]);
});

// `before` tells when Maya's held answer is let go: while Leo's sign-in is still under way, or
// once he is in. `way` is how Leo signs in, by phone unless the row says otherwise.
for (const [when, before, way = 'phone'] of [
  ['while the next code is typed', true],
  ['when somebody else is in', false],
  ['when somebody else is in by Google', false, 'google'],
  ['when somebody else is in by e-mail', false, 'email'],
] as const)
  test(`the late answer to an earlier sign-in, ${when}, signs nobody in`, async ({ open, page, control }) => {
    const children = { 'st-301': { parent_id: 'par-2' } };
    // Leo gets a number, an address and a child, so each of the ways below finds an existing
    // account and ends on his home screen.
    await control(
      'state',
      {
        parents: { 'par-2': { country_code: '49', phone: '15123456789', email: 'leo@example.com' } },
        students: children,
      },
      'PATCH',
    );
    await start(page, open);
    await button(page, 'Login with Email').click();
    await page.getByPlaceholder('Email ID').fill('maya@example.com');
    await button(page, 'Continue').click();
    // Restricted to the check of an e-mail code, the hold touches neither the request for a code
    // nor the sign-ins by phone and Google.
    const check = { method: 'POST', path: LOGIN, action: 'validate_email_otp', delay: 'hold' };
    const { id } = (await control('answers', check)) as { id: number };
    await page.getByPlaceholder('Code').pressSequentially('1234');
    await phone(page, 'back');
    await phone(page, 'back');
    await settle(page);

    // The wait is set up before the answer is let go, or the answer could slip past. Leo's sign-in
    // uses the same address, so the body has to tell the two apart.
    const late = page.waitForResponse(
      async (answer) => answer.url().endsWith(LOGIN) && (await answer.text()).includes('Maya'),
    );
    // Resolves once the browser has Maya's answer, not merely once the server has been told to
    // send it.
    const letGo = () => Promise.all([late, control(`answers/${id}`, undefined, 'DELETE')]);
    if (way === 'phone') await askForCode(page, '15123456789');
    if (before) await letGo();
    if (way === 'phone') await codeField(page).pressSequentially('1234');
    if (way === 'google') {
      await phone(page, 'signIn', 'google', 'leo@example.com');
      await button(page, 'Login with Google').click();
    }
    if (way === 'email') {
      // Leo's check has the same action as Maya's and would be held like hers; this rule lets one
      // pass without delay.
      await control('answers', { ...check, delay: 0, times: 1 });
      await button(page, 'Login with Email').click();
      await page.getByPlaceholder('Email ID').fill('leo@example.com');
      await button(page, 'Continue').click();
      await page.getByPlaceholder('Code').pressSequentially('1234');
    }
    await expect(page.getByRole('button', { name: /^Leo/ })).toBeVisible();
    if (!before) await letGo();
    // Time for a wrong change of account to show before Leo is looked for again.
    await settle(page);
    await expect(page.getByRole('button', { name: /^Leo/ })).toBeVisible();
  });

test.describe('in Britain', () => {
  test.use({ timezoneId: 'Europe/London' });

  // Spaces go, and so does the country code, but a leading zero stays: "+44 7400 123456" is sent
  // as 7400123456, "07400 123456" as 07400123456. Both lead to Asha's account, so neither form may
  // end in a signup.
  for (const [written, sent] of [
    ['07400 123456', '07400123456'],
    ['+44 7400 123456', '7400123456'],
  ] as const)
    test(`"${written}" is the number of the account that is there`, async ({ open, page, requests }) => {
      await start(page, open);
      await page.getByLabel('Mobile number').fill(written);
      await expect(page.getByLabel('Mobile number')).toHaveValue(sent);
      await button(page, 'Continue with mobile number').click();
      await codeField(page).pressSequentially('1234');
      await expect(page.getByRole('button', { name: /^Asha/ })).toBeVisible();
      expect((await requests(LOGIN)).map(({ body }) => body.phone)).toEqual([sent, sent]);
    });
});

test('an address too long for a code to come back is refused at once', async ({ open, page, requests }) => {
  await start(page, open);
  await button(page, 'Login with Email').click();
  await page.getByPlaceholder('Email ID').fill(`${'a'.repeat(100)}@example.com`);
  await button(page, 'Continue').click();
  await expect(page.getByText('This email address is too long')).toBeVisible();
  expect(await requests(LOGIN)).toEqual([]);
});

test('back from the login screen leaves the app', async ({ open, page }) => {
  await start(page, open);
  await phone(page, 'back');
  // The welcome page came before this screen, yet the back key does not return to it but asks the
  // phone to leave the app.
  expect(await argsOf(page, 'backKey.exit')).toHaveLength(1);
});

test.describe('on the smallest phone', () => {
  test.use({ viewport: { width: 320, height: 568 } });

  test('the keyboard hides nothing that is needed', async ({ open, page }) => {
    const KEYBOARD = 300;
    /** All of it lies above the keyboard. */
    const expectInSight = async (...names: string[]) => {
      for (const name of names) {
        const box = await page
          .getByRole('button', { name })
          .or(page.getByRole('textbox', { name }))
          .last()
          .boundingBox();
        // With 568 px of height and a keyboard of 300, a control has to end at 268 or higher and
        // must not start above the screen. A missing box gives null and fails too; the name is
        // passed along so that the failure tells which control it was.
        expect(box && box.y >= 0 && box.y + box.height <= 568 - KEYBOARD, name).toBe(true);
      }
    };
    await start(page, open);
    await expect(page.getByText('OR CONTINUE USING')).toBeVisible();
    await page.getByLabel('Mobile number').focus();
    await phone(page, 'keyboard', KEYBOARD);
    await expect(page.getByText('OR CONTINUE USING')).toBeHidden();
    await expectInSight('Mobile number', 'Continue with mobile number', 'Terms & Conditions');
    await askForCode(page, '15123456789');
    // The wait for another code has to be over, as "Resend" is among the controls measured next.
    await page.clock.fastForward(16_000);
    await expect(button(page, 'Resend')).toBeEnabled();
    await expectInSight('Resend', 'Code', 'Verify');
    await codeField(page).pressSequentially('1234');
    // The keyboard stays up from one form to the next, and phones say nothing.
    await expect(page.getByLabel('Child’s name*')).toBeFocused();
    // Positions are only valid once the slide has ended; the focus arrives earlier.
    await settle(page);
    await expectInSight('Child’s name', 'Child’s grade', 'Continue');
  });
});
