/*
 * Works the input controls as a person would, by keyboard, paste, autofill and touch, and checks
 * what they show, where the focus goes and what is sent. Forms run in the whole app against the
 * service, while the time picker and the calendar are taken from the gallery. The helpers inside
 * the tests open a picker, end it in a given way and check that the focus has returned, so each
 * call is itself a test of the focus.
 */
import type { Locator, Page } from '@playwright/test';
import { skipSplash, toAccount } from './calls.ts';
import { expect, test } from './test.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Goes on with the Tab key until the control has the focus. */
async function tabTo(page: Page, control: Locator) {
  await expect(control).toBeVisible();
  // Fifteen steps are the limit. If the control isn't reached by then, the expectation after the
  // loop fails with a readable message.
  for (let i = 0; i < 15; i += 1) {
    await page.keyboard.press('Tab');
    if (await control.evaluate((element) => element === document.activeElement)) return;
  }
  await expect(control).toBeFocused();
}

test('a form is filled by the keyboard alone, and a sheet hands the focus back', async ({ open, page, requests }) => {
  await open({ as: 'par-2' });
  await skipSplash(page);
  await expect(page.getByLabel('Child’s name*')).toBeFocused();
  await page.keyboard.type('Anya');
  await tabTo(page, button(page, 'Child’s grade*'));
  await page.keyboard.press('Enter');
  // Until the sheet covers the form, the key goes on in there.
  await expect(button(page, 'Continue')).toHaveCount(0);
  await tabTo(page, page.getByRole('radio', { name: 'Grade 3' }));
  await page.keyboard.press('Space');
  // The sheet gives the focus back to the field that opened it, and the field's name now includes
  // the choice.
  await expect(button(page, 'Child’s grade*, Grade 3')).toBeFocused();
  await tabTo(page, button(page, 'Continue'));
  await page.keyboard.press('Enter');

  await expect(page.getByRole('button', { name: /Anya/ })).toBeVisible();
  // The outer list is one entry per request, the inner one the children in it: one sign-up with
  // one child.
  expect((await requests('/api/v1.3/signup/')).map(({ body }) => body.students)).toEqual([
    [{ name: 'Anya', grade: '3' }],
  ]);
});

test.describe('what is not typed', () => {
  // The test never chooses a country, yet expects the code 49 below; the browser's time zone is
  // the only hint of Germany. The clipboard needs its permissions for the paste.
  test.use({ timezoneId: 'Europe/Berlin', permissions: ['clipboard-read', 'clipboard-write'] });

  test('a number pasted with blanks and dashes, a code that the keyboard fills in', async ({
    open,
    page,
    requests,
  }) => {
    await open();
    await button(page, 'Lets go!').click();
    const number = page.getByLabel('Mobile number');
    await page.clock.runFor(400);
    await page.evaluate(() => navigator.clipboard.writeText('151 - 234 - 567 - 89'));
    await number.focus();
    await page.keyboard.press('ControlOrMeta+V');
    // Blanks and dashes are dropped: "151 - 234 - 567 - 89" becomes 15123456789.
    await expect(number).toHaveValue('15123456789');
    await button(page, 'Continue with mobile number').click();

    const code = page.getByLabel('Code', { exact: true });
    await expect(code).toBeFocused();
    await expect(code).toHaveAttribute('autocomplete', 'one-time-code');
    // `insertText` puts in the whole text without key presses, as a keyboard does when it offers a
    // code.
    await page.keyboard.insertText('1234');
    await expect(page.getByLabel('Child’s name*')).toBeVisible();
    const phone = { country_code: '49', phone: '15123456789' };
    // The list must have exactly these two entries, so a code that is sent twice fails.
    expect((await requests('/api/v1.3/login/')).map(({ body }) => body)).toMatchObject([
      { action: 'get_otp', ...phone },
      { action: 'validate_otp', otp: '1234', ...phone },
    ]);
  });
});

test('the caret blinks in the box that comes next, and a code that is filled in counts at once', async ({
  open,
  page,
  control,
}) => {
  await control('state', { parents: { 'par-1': { is_email_verified: false } } }, 'PATCH');
  await open({ as: 'par-1', child: 'st-101' });
  await skipSplash(page);
  await toAccount(page);
  await page.getByRole('button', { name: /^Verify .*@/ }).click();
  const code = page.getByLabel('Code', { exact: true });
  await expect(code).toBeFocused();
  await expect(code).toHaveAttribute('autocomplete', 'one-time-code');

  const caret = page.getByTestId('caret');
  const light = () => caret.evaluate((element) => Number(getComputedStyle(element).opacity));
  // Bright, faint and bright again: a single fade wouldn't prove that it blinks.
  await expect.poll(light).toBeGreaterThan(0.6);
  await expect.poll(light).toBeLessThan(0.4);
  await expect.poll(light).toBeGreaterThan(0.6);

  const place = async () => (await caret.boundingBox())?.x ?? 0;
  const first = await place();
  await page.keyboard.type('1a2');
  await expect(code).toHaveValue('12');
  // The letter in "1a2" is dropped, so the caret moves by two boxes of 48 points, 96 in all, and
  // not by three.
  expect((await place()) - first).toBeCloseTo(2 * 48, 0);
  // Wherever it is touched, the next digit is the last one.
  await code.click({ position: { x: 4, y: 20 } });
  await page.keyboard.type('3');
  await expect(code).toHaveValue('123');

  // The field is emptied first, since 123 is still in it and the code has to arrive as a whole.
  await code.fill('');
  await page.keyboard.insertText('1234');
  await expect(code).toHaveCount(0);
  // The button to verify has gone as well, so the code was accepted and not just cleared away.
  await expect(page.getByRole('button', { name: /^Verify .*@/ })).toHaveCount(0);
});

for (const [os, confirm, cancel] of [
  ['android', 'OK', 'Cancel'],
  ['ios', 'Done', 'Close'],
] as const)
  test(`a date that is cancelled changes nothing: ${os}`, async ({ open, page }) => {
    await open({ as: 'par-1', child: 'st-102', os });
    await skipSplash(page);
    await toAccount(page);
    await page.getByRole('button', { name: /^Ben Rao/ }).click();
    const wheel = page.getByLabel('Date', { exact: true });
    const field = page.getByRole('button', { name: /^Date of Birth/ });
    // Opens the picker, sets a date and ends with the given button. Either way the picker must go
    // and the focus return to the field.
    const pick = async (date: string, end: string) => {
      await field.click();
      await wheel.fill(date);
      await button(page, end).click({ position: { x: 20, y: 10 } });
      await expect(wheel).toHaveCount(0);
      await expect(field).toBeFocused();
    };

    await expect(button(page, 'Date of Birth, 21/09/2018')).toBeVisible();
    // 2019-03-05 is shown as 05/03/2019, with the day first.
    await pick('2019-03-05', confirm);
    await expect(button(page, 'Date of Birth, 05/03/2019')).toBeVisible();
    await pick('2018-01-31', cancel);
    // The cancelled 31 January leaves the date that was confirmed before, not the one from the
    // start.
    await expect(button(page, 'Date of Birth, 05/03/2019')).toBeVisible();
  });

test('a time is shown with AM or PM, picked once, and kept when the picker is dismissed', async ({ page }) => {
  await page.goto('/?gallery=DateTimeInput');
  const field = page.getByRole('button', { name: /^Remind me at/ });
  // The key decides the end: Enter takes the time, Escape drops it. The Enter that confirms must
  // not open the picker again.
  const pick = async (time: string, key: string) => {
    await field.press('Enter');
    await page.getByLabel('Time', { exact: true }).fill(time);
    await page.keyboard.press(key);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(field).toBeFocused();
  };
  await expect(field).toHaveText('7:05 PM');
  await pick('08:30', 'Escape');
  // 08:30 was already entered when Escape came, and still the old time stays.
  await expect(field).toHaveText('7:05 PM');
  await pick('08:30', 'Enter');
  await expect(field).toHaveText('8:30 AM');
});

test('the calendar turns its pages within its limits, and hands over the pressed day', async ({ open, page }) => {
  await open({ gallery: '' });
  await page.clock.runFor(3000);
  await button(page, 'Calendar').click();
  await expect(page.getByText('Jan, 2027')).toBeVisible();
  await expect(button(page, 'Previous month')).toBeDisabled();
  await expect(button(page, 'Monday, 11 January 2027')).toBeDisabled();
  // The marks of a day are part of its name, so a screen reader hears them along with the date.
  await button(page, 'Wednesday, 13 January 2027, math, coding').click();
  await expect(page.getByText('onDayPress: 2027-01-13')).toBeVisible();
  for (const month of ['Feb', 'Mar', 'Apr']) {
    await button(page, 'Next month').click();
    await expect(page.getByText(`${month}, 2027`)).toBeVisible();
    await page.clock.runFor(400);
  }
  // April is the last page, and the limit falls within it: the 16th can be pressed, the 17th
  // can't.
  await expect(button(page, 'Next month')).toBeDisabled();
  await expect(button(page, 'Friday, 16 April 2027')).toBeEnabled();
  await expect(button(page, 'Saturday, 17 April 2027')).toBeDisabled();
});

test.describe('on the smallest phone', () => {
  test.use({ viewport: { width: 320, height: 568 } });
  // Of 568 points in height, this leaves 315 for the page.
  const KEYBOARD = 253;

  test('a long field leaves its button above the keyboard', async ({ open, page }) => {
    const keyboard = (height: number) => page.evaluate((points) => window.device?.keyboard(points), height);
    // Raises the keyboard, checks the last text field and the named button, and lowers it again
    // for the steps that follow.
    const expectAbove = async (name: string) => {
      await keyboard(KEYBOARD);
      for (const needed of [page.getByRole('textbox').last(), button(page, name)])
        await expect(async () => {
          // NaN fails each comparison, so an element without a box can't pass as one that lies at
          // the top.
          const { y = Number.NaN, height = 0 } = (await needed.boundingBox()) ?? {};
          expect(y).toBeGreaterThan(0);
          expect(y + height).toBeLessThanOrEqual(568 - KEYBOARD);
        }).toPass();
      await keyboard(0);
    };
    await open({ as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///ptm-details' });
    await skipSplash(page);
    await button(page, 'Reschedule').click();
    await expectAbove('Submit');

    await page.evaluate(() => window.device?.openLink('pendra:///chat?teacherId=t-7'));
    await button(page, 'Homework help').click();
    // The photo is prepared before "Take Photo" asks the device for it.
    await page.evaluate(() => window.device?.pick('photo'));
    await button(page, 'Take Photo').click();
    await expectAbove('Share question with teacher');
  });
});
