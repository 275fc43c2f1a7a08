/*
 * Checks that analytics events are reported once and for the right person, even when the user has
 * left the screen before the service answered. The pattern is the same throughout: hold the
 * answer, send the form, go back, let the answer go, then read what the collector received.
 * `collected` does that reading by sending the app to the background, so it changes the state of
 * the app each time it is polled. Engagement and attribution calls are read separately from the
 * recorded device calls.
 */
import type { Page } from '@playwright/test';
import { argsOf, button, skipSplash, toAccount } from './calls.ts';
import { expect, test } from './test.ts';

const ASHA = { as: 'par-1', child: 'st-101' } as const;
const API = '/api/v1.3';

type Event = { event_name: string; user_id?: string; attributes: Record<string, unknown> };
type Asked = (path: string) => Promise<{ body: { events: Event[] } }[]>;

/** What the collector was sent; the app hands over all that waits when it leaves the screen. */
async function collected(page: Page, requests: Asked) {
  await page.evaluate(() => window.device?.background());
  // One request can carry several events, so the batches are flattened into one list.
  return (await requests('/tovanalytics/v1/events')).flatMap(({ body }) => body.events);
}

const back = (page: Page) => page.evaluate(() => window.device?.back());

/** What was asked for, up to the press that sends it; how the service hears of it; and what the owner is to count. */
const LEFT: [
  event: string,
  asked: { method: string; path: string },
  press: (page: Page) => Promise<void>,
  about: Record<string, unknown>,
][] = [
  [
    'STUDENT_PROFILE_UPDATED',
    { method: 'PATCH', path: `${API}/students/st-102/` },
    async (page) => {
      // The app is open for st-101 while st-102 is edited, so the event has to name the edited
      // child and not the active one.
      await toAccount(page);
      await button(page, 'Ben Rao').click();
      await page.getByLabel('Child Name').fill('Benny');
      await button(page, 'Save').click();
    },
    { studentId: 'st-102', currentValues: { name: 'Ben Rao' }, updatedValues: { name: 'Benny' } },
  ],
  [
    'PARENT_PROFILE_UPDATED',
    { method: 'PATCH', path: `${API}/parents/par-1/` },
    async (page) => {
      await toAccount(page);
      await button(page, 'Edit parent').click();
      await page.getByLabel('Parent Name').fill('Mia Rao');
      await button(page, 'Save').click();
    },
    { parentId: 'par-1', currentValues: { name: 'Maya Rao' }, updatedValues: { name: 'Mia Rao' } },
  ],
  [
    'OTP_VERIFIED',
    { method: 'PATCH', path: `${API}/email-otp-token/validate/` },
    async (page) => {
      await toAccount(page);
      await button(page, 'Verify maya@example.com').click();
      // No button follows: the fourth digit itself sends the code.
      await page.getByRole('textbox').last().fill('1234');
    },
    { channel: 'Email' },
  ],
];

for (const [event, asked, press, about] of LEFT)
  test(`${event} counts also where nobody has waited for the answer`, async ({ open, page, control, requests }) => {
    // Only an unverified address offers the Verify button that the last case presses; the other
    // cases aren't affected.
    await control('state', { parents: { 'par-1': { is_email_verified: false } } }, 'PATCH');
    await open(ASHA);
    await skipSplash(page);
    // Set after the splash and before the press, so that the answer to the form is the one that
    // waits.
    await control('answers', { ...asked, delay: 'hold' });
    await press(page);
    const sent = async () => (await requests(asked.path)).length;
    // The request has to have reached the service before the screen is left, or there would be no
    // answer to miss.
    await expect.poll(sent).toBeGreaterThan(0);
    await back(page);
    // One pattern serves all cases: the two forms are recognised by "Save", the code page by its
    // text. The answer is released only when that screen is gone.
    await expect(page.getByText(/^(Save|We mailed you a code.*)$/)).toHaveCount(0);
    await control('answers', undefined, 'DELETE');
    const told = async () => (await collected(page, requests)).filter(({ event_name }) => event_name === event);
    await expect.poll(told).toHaveLength(1);
    const [{ attributes, user_id }] = (await told()) as [Event];
    // Further attributes are allowed; those named in the table must match.
    expect(attributes).toMatchObject(about);
    expect(user_id).toBe('par-1');
    const heard = (await argsOf<[string]>(page, 'engagement.event')).filter(([name]) => name === event);
    // The engagement service hears of the event on its own way, and there, too, exactly once.
    expect(heard).toHaveLength(1);
  });

test('a class that is booked for the sister is counted for her', async ({ open, page, control, requests }) => {
  const { students } = (await control('state')) as { students: Record<string, object> };
  // The sister is a copy of st-102 with her own id and name, so she may book whatever he may.
  await control(
    'state',
    { students: { 'st-103': { ...students['st-102'], id: 'st-103', name: 'Cara Rao' } } },
    'PATCH',
  );
  await open({ as: 'par-1', child: 'st-102' });
  await skipSplash(page);
  await button(page, 'Book a Free Class').click();
  await button(page, /^Child name/).click();
  await button(page, /Cara/).click();
  const book = async (time: RegExp) => {
    await button(page, /^Day/).click();
    await button(page, /^Thu/).first().click();
    await button(page, time).click();
    await expect(page.getByText('Select a time')).toHaveCount(0);
    await page.getByRole('textbox', { name: 'School' }).fill('Elm Park');
    await page.getByRole('radio', { name: 'Yes' }).click();
    // The path names st-103: the booking has to go to the child chosen in the form, although the
    // app is open for st-102.
    await control('answers', { method: 'PATCH', path: `${API}/students/st-103/`, delay: 'hold' });
    await button(page, 'Submit').click();
    await back(page);
    await control('answers', undefined, 'DELETE');
  };
  await book(/09:30 am/);
  // Matches both DEMO_SCHEDULED and DEMO_RESCHEDULED, so a booking that is counted under both
  // names fails the length check.
  const told = async () =>
    (await collected(page, requests)).filter(({ event_name }) => /^DEMO_(RE)?SCHEDULED$/.test(event_name));
  await expect.poll(told).toHaveLength(1);
  const [{ attributes }] = (await told()) as [Event];
  // Thursday at 09:30 am becomes 2027-01-14T09:30Z, and the active profile is given as the
  // sister's.
  expect(attributes).toMatchObject({
    activeProfileId: 'st-103',
    student: { id: 'st-103', name: 'Cara Rao' },
    studentId: 'st-103',
    demoTime: '2027-01-14T09:30:00.000Z',
  });
  // `toMatchObject` lets extra fields pass. Searching the whole text makes sure that nothing of
  // the brother is left in a nested one.
  expect(JSON.stringify(attributes)).not.toMatch(/st-102|Ben/);
  // Which advert brought the booking?
  expect(await argsOf(page, 'attribution.event')).toEqual([
    ['demo_requested', expect.anything()],
    ['demo_scheduled', expect.anything()],
  ]);
});
