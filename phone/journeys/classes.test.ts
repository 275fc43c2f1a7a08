/*
 * Follows two journeys through the timetable: one moves a class, with detours to the way back and
 * to the terms, and one picks weekly hours for two new courses in a row.
 */
import { expect, test } from '../test.ts';

test('a class is moved, and a way back asks first', async ({ open, requests }) => {
  const phone = await open({ as: 'par-1', child: 'st-101' });
  await phone.press('Account');
  await phone.press('Reschedule class');
  await phone.press('Monday, 25 January 2027');
  await phone.see('-1');
  await phone.back();
  // Staying must keep the chosen class, since the request at the end is built on it.
  await phone.press('Stay back');
  await phone.press('More');
  await phone.press('T&C');
  await phone.see('- 3 months pack: 1 reschedule');
  // Pulls the sheet with the terms down and away, which leaves the button to go on within reach.
  await phone.drag('Terms & conditions', 0, 500, 300);
  await phone.press('Reschedule');
  await phone.type('Exams');
  await phone.press('Submit');
  await phone.press('Ok, got it!');
  await phone.see('Class balance & payments');
  const [sent] = await requests('/api/v1.3/students/enr-101/student-reschedules/');
  // Moving one class sends two slots, in this order.
  expect(sent?.body).toMatchObject({ reason: 'Exams', data: [{ slot_type: 'REC' }, { slot_type: 'SNG' }] });
});

test('the weekly hours of a new course on a small phone, and back from the next one', async ({ open }) => {
  const phone = await open({ as: 'par-5', child: 'st-503', size: { width: 320, height: 568 } });
  // Only the iOS date picker waits for a press; on Android there is nothing to await.
  const pickDate = () => (phone.os === 'ios' ? phone.press('Done') : undefined);
  await phone.press('Pick a start date');
  await pickDate();
  await phone.press('Monday, 9am');
  await phone.press('Tuesday, 10am');
  // On so small a screen the button has to be scrolled into sight first.
  await phone.bring('Continue to launching coding classes');
  await phone.press('Continue to launching coding classes');
  await phone.see('Launch weekly coding classes');
  await pickDate();
  await phone.see('Monday, 9am');
  await phone.back();
  await phone.see('Math Classes\nare all set!');
});
