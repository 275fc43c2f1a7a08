/*
 * Walks through the account: which rows a family sees, the class balance, and the forms for parent
 * and child with their checks, codes and photos. Each test sets the family's state on the service
 * before opening the app, then goes to the account by way of the splash. Saves are made to fail,
 * wait or lose their answer, and the requests recorded by the service show what was really sent
 * and how often. What the app told the phone is read back from the calls recorded in the page.
 */
import { argsOf, button, expectMessage, screensSeen, skipSplash, tapTwice, toAccount } from './calls.ts';
import { expect, test } from './test.ts';

const PARENT = '/api/v1.3/parents/par-1/';
const ASHA = '/api/v1.3/students/st-101/';
const MAYA = { as: 'par-1', child: 'st-101' } as const;

const WITHOUT_FLAG = { 'st-101': { show_attendance_flag: false } };
/**
 * Turns a child without classes into one who takes them; spread over an existing child, it leaves
 * the other fields alone.
 */
const BEN_ENROLLED = { enrolled_in_intel: true, intel_enrollment_id: 'enr-102', show_attendance_flag: true };

// One test for each family: the changes to its children, then the rows in the order in which they
// must stand.
for (const [family, students, rows] of [
  ['a child with classes', {}, [/^Reschedule/, /^Class balance/, /^Refer/, 'Helpdesk']],
  ['no classes', { 'st-101': { enrolled_in_intel: false } }, [/^Refer/, 'Helpdesk']],
  [
    'a first child without the balance',
    { ...WITHOUT_FLAG, 'st-102': BEN_ENROLLED },
    [/^Reschedule/, /^Class balance/, /^Refer/, 'Helpdesk'],
  ],
] as const)
  test(`the rows for a family with ${family}`, async ({ open, page, control }) => {
    await control('state', { students }, 'PATCH');
    await open(MAYA);
    await skipSplash(page);
    await toAccount(page);
    // The filter picks out the rows in question, and the list then has to match in number and
    // order. A row too many, such as a class balance for a family without classes, fails as well.
    await expect(page.getByRole('button').filter({ hasText: /^(Resch|Class|Refer|Help)/ })).toHaveText([...rows]);
  });

test('the class balance opens for the one child who takes classes, and asks among several', async ({
  open,
  page,
  control,
}) => {
  await open(MAYA);
  await skipSplash(page);
  await toAccount(page);
  await button(page, 'Class balance & payments').click();
  // Looks at the last two screens only, so that it can be used again after the app is opened a
  // second time.
  const lastScreens = async () => (await screensSeen(page)).slice(-2);
  // With one child taking classes there is nothing to choose, so the balance follows the account
  // directly.
  await expect.poll(lastScreens).toEqual(['account', 'class balance and payments']);

  const { students } = (await control('state')) as { students: Record<string, object> };
  // Cara is Ben with classes and with an id and a name of her own, which stand last so that they
  // win over his.
  const cara = { ...students['st-102'], ...BEN_ENROLLED, id: 'st-103', name: 'Cara Rao' };
  const lesson = (day: string, status: string) => {
    const at = Date.parse(`${day}T16:00:00Z`) / 1000;
    return { events_key: at, class_start_ts: at, class_end_ts: at + 3600, status };
  };
  // Two classes with 'P' and one with 'A', which the balance has to show as two held and one
  // missed.
  const events = [lesson('2027-01-05', 'P'), lesson('2027-01-07', 'A'), lesson('2027-01-10', 'P')];
  const balance = { 'st-103': [{ course_name: 'math', classes_left: 2, events }] };
  await control('state', { students: { 'st-103': cara }, balance }, 'PATCH');
  await open(MAYA);
  await skipSplash(page);
  await toAccount(page);
  await expect(button(page, 'Add child')).toHaveCount(0);
  await button(page, 'Class balance & payments').click();
  // Ben takes no classes, so he isn't offered although he belongs to the family.
  await expect(button(page, / \/ Grade /)).toHaveText([/^Asha Rao/, /^Cara Rao/]);
  await button(page, /^Cara Rao \//).click();
  await expect.poll(lastScreens).toEqual(['student selection', 'class balance and payments']);
  await expect(page.getByRole('heading', { name: 'Cara', exact: true })).toBeVisible();
  await button(page, /^Jan 2027/).click();
  await expect(page.getByRole('img', { name: /Missed|Held/ })).toHaveCount(3);
  await expect(page.getByRole('img', { name: 'Missed' })).toHaveCount(1);
});

test.describe('on a phone abroad', () => {
  test.use({ timezoneId: 'Asia/Kolkata' });

  test("a parent keeps the own dial code; analytics hears what changed, and of no address in a click's name", async ({
    open,
    page,
    control,
    requests,
  }) => {
    // A single blank as the name counts as none: the account offers to add one. Only the email is
    // unverified, which is why the phone number stays locked in the form.
    await control('state', { parents: { 'par-1': { name: ' ', is_email_verified: false } } }, 'PATCH');
    await open(MAYA);
    await skipSplash(page);
    await toAccount(page);
    // The first double tap of a visit leaves the caret in the field that has come under it.
    await tapTwice(page, button(page, 'Verify maya@example.com'), page.getByText('We mailed you a code'));
    await expect(page.getByLabel('Code', { exact: true })).toBeFocused();
    await button(page, 'Close').last().click();
    await button(page, 'Add parent name').click();
    // The dial code belongs to the stored number; the phone's zone in India must not turn it into
    // another.
    await expect(button(page, 'Country code, +44')).toBeDisabled();
    await expect(page.getByLabel('Mobile number')).not.toBeEditable();
    await page.getByLabel('Parent Name').fill('Mia Rao');
    await button(page, 'Save').click();
    await expect(page.getByText('We mailed you a code')).toBeVisible();

    // Only the field that changed is sent, while analytics gets the number and the dial code along
    // with the name.
    expect((await requests(PARENT)).map(({ body }) => body.attributes)).toEqual([{ name: 'Mia Rao' }]);
    const events = await argsOf<[string, Record<string, unknown>]>(page, 'engagement.event');
    expect(events.find(([name]) => name === 'PARENT_PROFILE_UPDATED')?.[1]).toMatchObject({
      currentValues: { name: ' ', mobile: '7400123456' },
      updatedValues: { name: 'Mia Rao', countryCode: '44', mobile: '7400123456' },
    });
    // Keeps the names of the clicks alone. The button for verifying has the address in its name,
    // but is reported as 'Verify email'.
    const clicks = events.flatMap(([name, { CTA }]) => (name === 'Click' ? [CTA] : []));
    expect(clicks).toEqual(['Home Tab: Account', 'Verify email', 'Modal close button', 'Add parent name', 'Save']);
  });
});

test('a number moves to another country; what was saved is what gets verified', async ({
  open,
  page,
  control,
  requests,
}) => {
  await control('state', { parents: { 'par-1': { is_phone_verified: false } } }, 'PATCH');
  await open(MAYA);
  await skipSplash(page);
  await toAccount(page);
  await button(page, 'Edit parent').click();
  const number = page.getByLabel('Mobile number');
  await button(page, 'Country code, +44').click();
  await page.getByLabel('Search').fill('france');
  await page.getByRole('radio', { name: 'France' }).click();
  // Another country empties the field, since the old number doesn't belong to the new dial code,
  // and without a number there is nothing to save.
  await expect(number).toHaveValue('');
  await expect(button(page, 'Save')).toBeDisabled();
  await number.fill('612345678');

  // Fails one time only. The form must keep what was typed, so that the next save can send it
  // again.
  await control('answers', { method: 'PATCH', path: PARENT, status: 500, times: 1 });
  await button(page, 'Save').click();
  await expectMessage(page, 'Something went wrong');
  await expect(number).toHaveValue('612345678');

  // The half second of waiting makes room for the second click and for typing while the save is
  // under way.
  await control('answers', { method: 'PATCH', path: PARENT, delay: 500, times: 1 });
  await button(page, 'Save').dblclick();
  await number.fill('699999999');
  // Shows the number that was sent, not the one typed into the field afterwards.
  await expect(button(page, '+33 612345678, change')).toBeVisible();
  // The failed save and one more: the double click has counted once.
  expect(await requests(PARENT)).toHaveLength(2);
  await page.evaluate(() => window.device?.back());
  await expect(button(page, '+33 612345678, change')).toHaveCount(0);
  await button(page, 'Back').click();
  await expect(button(page, 'Verify +33 612345678')).toBeVisible();
});

test('a new number whose answer was lost goes on to its code, once', async ({ open, page, control, requests }) => {
  await control('state', { parents: { 'par-1': { is_phone_verified: false } } }, 'PATCH');
  await open(MAYA);
  await skipSplash(page);
  await toAccount(page);
  await button(page, 'Edit parent').click();
  await page.getByLabel('Mobile number').fill('7400999999');
  // The number is stored but the app doesn't hear of it, so it has to learn that from a read and
  // go on to the code.
  await control('answers', { method: 'PATCH', path: PARENT, drop: 'after', times: 1 });
  await button(page, 'Save').click();
  await expect(button(page, '+44 7400999999, change')).toBeVisible();
  // A single request: the number found on the service is taken as saved and not sent a second
  // time.
  expect((await requests(PARENT)).map(({ body }) => body.attributes)).toEqual([
    { phone: '7400999999', country_code: '44' },
  ]);
  await page.evaluate(() => window.device?.back());
  await expect(button(page, '+44 7400999999, change')).toHaveCount(0);
  // The form now starts from the new number, so nothing in it differs and there is nothing to
  // save.
  await expect(button(page, 'Save')).toBeDisabled();
});

test('a name that is typed back after a lost save stays in the field, and can be saved', async ({
  open,
  page,
  control,
}) => {
  await open(MAYA);
  await skipSplash(page);
  await toAccount(page);
  await button(page, 'Edit parent').click();
  const name = page.getByLabel('Parent Name');
  await name.fill('Mya Rao');
  await control('answers', { method: 'PATCH', path: PARENT, drop: 'after', times: 1 });
  // Holds back the read by which the app would learn that the lost save went through. That leaves
  // time to type the old name again before the answer comes.
  const read = { method: 'GET', path: '/api/v1.3/students/', delay: 'hold', times: 1 };
  const { id } = (await control('answers', read)) as { id: number };
  await button(page, 'Save').click();
  await expectMessage(page, 'Please check your internet connection');
  await name.fill('Maya Rao');
  // Lets the held read go. The service has 'Mya Rao' and the field 'Maya Rao', so there is a
  // difference again and Save must work.
  await control(`answers/${id}`, {}, 'DELETE');
  await button(page, 'Save').click();
  await expect(page.getByText('Maya Rao', { exact: true })).toBeVisible();
  // The old name was on the account before the test began, so only the service's state proves that
  // it was stored again.
  const { parents } = (await control('state')) as { parents: Record<string, object> };
  expect(parents['par-1']).toMatchObject({ name: 'Maya Rao' });
});

test('a last name can go; blanks are no name', async ({ open, page }) => {
  await open(MAYA);
  await skipSplash(page);
  await toAccount(page);
  await button(page, 'Edit parent').click();
  const name = page.getByLabel('Parent Name');
  await name.fill('   ');
  await expect(button(page, 'Save')).toBeDisabled();
  await name.fill('Maya');
  await button(page, 'Save').click();
  await expect(page.getByText('Maya', { exact: true })).toBeVisible();
  // The shorter name is contained in the longer one, so the old name is ruled out by itself.
  await expect(page.getByText('Maya Rao')).toHaveCount(0);

  await button(page, /^Asha Rao/).click();
  await button(page, 'Edit child').click();
  await page.getByLabel('Child Name').fill('   ');
  await expect(button(page, 'Save')).toBeDisabled();
});

test("an enrolled child's grade is locked and says why; a lost save is tried again", async ({
  open,
  page,
  control,
}) => {
  await open(MAYA);
  await skipSplash(page);
  await toAccount(page);
  await button(page, /^Asha Rao/).click();
  await expect(page.getByText('Hill School affliated to CBSE')).toBeVisible();
  await button(page, 'Edit child').click();
  await expect(button(page, 'Grade, 5')).toBeDisabled();
  await expect(page.getByText('Ask your teacher for any upgrades in grade')).toBeVisible();

  await page.getByLabel('Child Name').fill('Asha Maria Rao');
  // Lost on the way there, so nothing is stored and a read can't settle it: the form stays open
  // with its text until it is saved again.
  await control('answers', { method: 'PATCH', path: ASHA, drop: 'before', times: 1 });
  await button(page, 'Save').click();
  await expect(page.getByText('Please check your internet connection')).toBeVisible();
  await expect(page.getByLabel('Child Name')).toHaveValue('Asha Maria Rao');
  // Whoever asks again at once is taken for the browser, which does so by itself.
  await page.clock.fastForward(4000);
  await button(page, 'Save').click();
  await expect(page.getByRole('heading', { name: 'Asha Maria Rao' })).toBeVisible();
});

test('a child gets a date, a school and a photo, and keeps them over a restart', async ({ open, page, requests }) => {
  await open({ as: 'par-1', child: 'st-102' });
  await skipSplash(page);
  await toAccount(page);
  await page.getByRole('button', { name: /^Ben Rao/ }).click();

  await page.getByRole('button', { name: 'Date of Birth' }).click();
  await page.getByLabel('Date', { exact: true }).fill('2019-03-05');
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('button', { name: 'School & board' }).click();
  await page.getByLabel('School name').fill('Waldorf School');
  await page.getByRole('radio', { name: 'Other' }).click();
  await page.getByLabel('Board name').fill('Steiner');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByRole('button', { name: 'School & board, Waldorf School, Steiner' })).toBeVisible();

  // Her sister's name in other letters and with a blank at the end: neither makes it a different
  // name.
  await page.getByLabel('Child Name').fill('ASHA rao ');
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('You cannot set duplicate Name')).toBeVisible();
  await page.getByLabel('Child Name').fill('Benjamin Rao');

  await page.getByRole('button', { name: /photo$/i }).click();
  // A cancelled pick leaves the choice open, which is why the next button can be tapped straight
  // away. A photo closes it.
  await page.evaluate(() => window.device?.pick('cancel'));
  await page.getByRole('button', { name: 'Take Photo' }).click();
  await page.evaluate(() => window.device?.pick('photo'));
  await page.getByRole('button', { name: 'Choose Photo' }).click();
  await expect(page.getByRole('button', { name: 'Choose Photo' })).toHaveCount(0);
  const crop = { width: 600, height: 600, round: true };
  expect(await argsOf(page, 'photos.pick')).toEqual([[{ from: 'camera', crop }], [{ from: 'gallery', crop }]]);

  await page.getByRole('button', { name: 'Save' }).dblclick();
  await expectMessage(page, 'Profile changes saved successfully!');
  const changes = (await requests('/api/v1.3/students/st-102/')).filter(({ method }) => method === 'PATCH');
  // The photo goes in a request of its own, ahead of the fields, so its type is looked at where
  // there are no attributes. The double click has added no third change.
  expect(changes.map(({ body }) => body.attributes ?? body.profile_pic.type)).toEqual([
    expect.stringMatching(/^image\//),
    {
      name: 'Benjamin Rao',
      school_name: 'Waldorf School',
      board: 'Steiner',
      date_of_birth: '2019-03-05',
    },
  ]);

  await page.goto('/');
  await skipSplash(page);
  for (const tab of ['Play', 'Learn', 'Wins', 'Progress']) {
    await page.getByRole('tab', { name: tab }).click();
    const header = button(page, 'Benjamin, change child');
    await expect(header).toBeVisible();
    // The picture has to come from the service's uploads; one kept only in the page would be gone
    // after the new load.
    await expect(header.locator('img').first()).toHaveAttribute('src', /\/media\/uploads\//);
  }
  await toAccount(page);
  await page.getByRole('button', { name: /^Benjamin Rao/ }).click();
  // Stored as 2019-03-05 and shown with the day first.
  await expect(page.getByRole('button', { name: 'Date of Birth, 05/03/2019' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Change photo' })).toBeVisible();
});
