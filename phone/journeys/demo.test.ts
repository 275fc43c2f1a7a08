/*
 * Books a free class for a child and follows the family on to its teacher's page. On the way it
 * checks that the service was told about the device, and that the booking was reported once under
 * each of two names.
 */
import { expect, test } from '../test.ts';

test('a free class is booked, and the family meets its teacher', async ({ open, control, requests }) => {
  const phone = await open({ as: 'par-1', child: 'st-102' });
  await phone.press('Book a Free Class');
  await phone.press('Day');
  await phone.press('14 Jan');
  await phone.press('09:30 am');
  await phone.gone('Select a time');
  await phone.write('School', 'elm');
  await phone.press('Elm Park Primary, York, UK');
  await phone.bring('Yes');
  await phone.press('Yes');
  // The slow answer is still under way when the app goes back right after Submit; the booking has
  // to show all the same.
  await control('answers', { method: 'PATCH', path: '/api/v1.3/students/st-102/', delay: 2000, times: 1 });
  await phone.press('Submit');
  await phone.back();
  await phone.see('Math class booked!');
  const told = (await requests('/api/v1.3/students/st-102/')).map(({ body }) => body?.app_user_device);
  expect(told).toContainEqual(expect.objectContaining({ deviceType: 'Handset' }));

  // The owner's figures, and which advert brought the family.
  const names = phone.calls.map(({ args }) => args[0]);
  // Capitals sort first, and the whole list is compared, so a second report under either name
  // would fail.
  expect(names.filter((name) => /^demo_scheduled$/i.test(String(name))).sort()).toEqual([
    'DEMO_SCHEDULED',
    'demo_scheduled',
  ]);

  // The child gets a teacher only now, after the booking is done.
  await control('demo-teacher', { child: 'st-102' });
  await phone.press('Get WhatsApp updates');
  await phone.press('I’ll be there!');
  await phone.press('Ok Sure!');
  await phone.gone('Ok Sure!');
  await phone.press('About Me');
  await phone.see('1240 classes taken');
  await phone.back();
  await phone.see('Login now using the details');
});
