/*
 * Drives the account part of the app as one parent, and checks both what the phone shows and what
 * reached the service. Each test opens its own phone; `requests` reads what was sent, while
 * `control` changes the service's state or plants an answer. Such an answer must be planted before
 * the press that needs it, and a state that the phone should load at its start before `open`.
 */
import { expect, test } from '../test.ts';

const MAYA = { as: 'par-1', child: 'st-101' };

test("a child's photo", async ({ open, requests }) => {
  const phone = await open(MAYA);
  await phone.press('Account');
  await phone.press('Asha Rao');
  await phone.press('Add photo');
  await phone.press('Choose Photo');
  await phone.see('Change photo');
  // Requests without a body are among them, hence the `?.`.
  const upload = (await requests()).find(({ body }) => body?.profile_pic);
  expect(upload?.body.profile_pic).toEqual({ name: 'profile_pic', type: 'image/jpeg', size: 9 });
});

test("who has refused a right hears why a child's photo can't be taken or chosen", async ({ open }) => {
  // Both rights are refused at once, as the sheet stays open after the first refusal and the
  // second choice is pressed in it.
  const phone = await open({ ...MAYA, refused: ['camera', 'gallery'] });
  await phone.press('Account');
  await phone.press('Asha Rao');
  await phone.press('Add photo');
  await phone.press('Take Photo');
  await phone.see('Unable to access. Please provide camera permission and try again.');
  await phone.press('Choose Photo');
  await phone.see('Unable to access. Please provide gallery permission and try again.');
});

test("a child's birthday", async ({ open }) => {
  const phone = await open(MAYA);
  await phone.press('Account');
  await phone.press('Ben Rao');
  await phone.press('21/09/2018');
  if (phone.os === 'ios') {
    await phone.see('Done');
    // In the middle of the sheet.
    expect(phone.tree()).toContain('RNDateTimePicker 30 ');
    await phone.press('Done');
  }
  // The test itself names no date to pick; the same one must come out whether or not there was a
  // "Done" to press.
  await phone.see('03/01/2016');
  await phone.press('Save');
  await phone.see('Profile changes saved successfully!');
});

test("a child's grade, from a sheet", async ({ open, requests }) => {
  const phone = await open(MAYA);
  await phone.press('Account');
  await phone.press('Ben Rao');
  await phone.press('Grade');
  await phone.press('5');
  // Who leaves without "Save" changes nothing.
  await phone.back();
  await phone.see('Maya Rao');
  await phone.press('Ben Rao');
  await phone.press('Grade');
  await phone.press('3');
  await phone.gone('Close');
  await phone.press('Save');
  await phone.see('Profile changes saved successfully!');
  const sent = (await requests('/api/v1.3/students/st-102/')).filter(({ method }) => method === 'PATCH');
  // One entry proves that the 5 chosen before going back was never sent; otherwise this would be
  // [5, 3]. The grade goes out as a number.
  expect(sent.map(({ body }) => body.attributes.grade)).toEqual([3]);
});

test("a child's school, written above the keyboard", async ({ open }) => {
  const phone = await open(MAYA);
  await phone.press('Account');
  await phone.press('Ben Rao');
  await phone.press('School');
  await phone.write('School name', 'Waldorf');
  await phone.press('Other');
  await phone.write('Board name', 'Steiner');
  await phone.press('Confirm');
  await phone.see('Waldorf, Steiner');
});

test("a page of the service's own, at the end of a short link, opens nothing by itself", async ({
  open,
  control,
  service,
}) => {
  const ref_link = `${service.url}/referral?u=short`;
  await control('state', { parents: { 'par-1': { ref_link } } }, 'PATCH');
  // The same server under another host name, so the short link ends on a different origin from the
  // one it began on. This needs `localhost` in the service's URL.
  const location = `${service.url.replace('localhost', '127.0.0.1')}/referral?u=par-1`;
  await control('answers', {
    method: 'GET',
    path: '/referral',
    query: { u: 'short' },
    status: 302,
    headers: { location },
  });
  const phone = await open(MAYA);
  await phone.press('Account');
  await phone.press('Refer friends & family');
  await phone.press('Invite friends');
  await phone.pass(1000);

  // A function, as the calls must be read afresh at each check. Calls other than `openURL` yield
  // an empty list and drop out.
  const opened = () => phone.calls.flatMap(({ call, args }) => (call === 'openURL' ? args : []));
  // Nobody has pressed anything in the page since it came, so none of these may leave the app.
  // Further down, the mail link follows a press and does open.
  for (const url of ['tel:+447400999999', 'pendra:///numdojo', 'about:blank']) await phone.lead(url);
  expect(opened()).toEqual([]);
  await phone.lead(location);
  await phone.press('Invite friends');
  await phone.lead('mailto:help@tovalen.example');
  expect(opened()).toEqual(['mailto:help@tovalen.example']);

  // The same message is posted from two pages: at `u=par-9` the screen must stay, at `location` it
  // must close.
  const closes = () => phone.post('{"type":"REFERRER_HOME_CLOSED"}');
  await phone.lead(`${service.url}/referral?u=par-9`);
  await closes();
  await phone.see('Invite friends');
  await phone.lead(location);
  await closes();
  await phone.see('Maya Rao');
});

test('all parts of the gallery', async ({ open }) => {
  const phone = await open(MAYA);
  await phone.press('Account');
  await phone.bring('Component Library');
  await phone.press('Component Library');
  await phone.see('Ticker');
  const titles = ['Text Inputs', 'Calendar', 'Digital Inputs', 'Progress Bar', 'Stars'];
  for (const title of [...titles, 'Bar Chart', 'Lottie', 'Line Chart', 'Power Scale']) {
    await phone.bring(title);
    await phone.press(title);
  }
});

test("two parents who change one child's fields on two phones: both changes are there", async ({ open, control }) => {
  const phone = await open(MAYA);
  await phone.press('Account');
  await phone.press('Asha Rao');
  await phone.press('Edit child');
  await phone.see('Child Name');
  const theirs = { grade: '6', school: 'Oak Lane', board: 'IB', date_of_birth: '2015-06-01' };
  // Changed only once the form is open, so the form still holds the old values. Saving must send
  // none of them back, or the other parent's changes would be lost.
  await control('state', { students: { 'st-101': theirs } }, 'PATCH');
  await phone.write('Child Name', ' Roy');
  await phone.press('Save');
  await phone.see('Profile changes saved successfully!');
  const { students } = (await control('state')) as { students: Record<string, object> };
  expect(students['st-101']).toMatchObject({ name: 'Asha Rao Roy', ...theirs });
  await phone.see('Oak Lane affliated to IB');
});

test('a photo that is answered late leaves the name that was saved meanwhile', async ({ open, control }) => {
  const phone = await open(MAYA);
  await phone.press('Account');
  await phone.press('Ben Rao');
  // Both the photo and the name go to this path by PATCH. With `times: 1` only the first, the
  // photo, is held, and the name can be saved meanwhile.
  const upload = { method: 'PATCH', path: '/api/v1.3/students/st-102/', delay: 'hold', times: 1 };
  const { id } = (await control('answers', upload)) as { id: number };
  await phone.press('Add photo');
  await phone.press('Choose Photo');
  await phone.see('Uploading Image');
  await phone.press('Close');
  await phone.gone('Choose from');
  await phone.write('Child Name', ' Roy');
  await phone.press('Save');
  await phone.see('Ben Rao Roy');
  // Lets the held upload finish, now after the name was saved. Its late answer must bring the
  // photo without putting the old name back.
  await control(`answers/${id}`, {}, 'DELETE');
  await phone.press('Ben Rao Roy');
  await phone.see('Change photo');
  await phone.see('Ben Rao Roy');
});

test('a new address whose answer was lost goes on to its code', async ({ open, control }) => {
  const phone = await open(MAYA);
  await phone.press('Account');
  await phone.press('Edit parent');
  // The service takes the change but its answer never arrives, so the app must go on to the code
  // without having heard of success.
  await control('answers', { method: 'PATCH', path: '/api/v1.3/parents/par-1/', drop: 'after', times: 1 });
  await phone.write('Email ID', '.org');
  await phone.press('Save');
  await phone.see('We mailed you a code');
  // `write` adds to what the field holds, so ".org" stands behind the old address.
  await phone.see('maya@example.com.org');
});
