/*
 * Follows a parent's ticket about a class time, with a photo and an email address completed by
 * hand, and checks in the end the request that reaches the service.
 */
import { expect, test } from '../test.ts';

test('a ticket with a photo', async ({ open, requests }) => {
  const phone = await open({ as: 'par-1', child: 'st-101' });
  await phone.press('Account');
  await phone.press('Helpdesk');
  await phone.press('Ben Rao');
  await phone.press('Classes');
  await phone.press('Change time');
  // However much is written, what follows the field stays in reach.
  await phone.write('What went wrong*', 'Mondays are full.\n'.repeat(30));
  await phone.press('Add a photo');
  await phone.press('Choose Photo');
  await phone.see('Your photo');
  await phone.press('Back');
  await phone.press('Cancel');
  // As the keyboard writes an address that it suggests
  await phone.press('maya@example.com');
  // Adds to the address already pressed; the space at its end must not show once it is saved.
  await phone.write('Enter Email', '.uk ');
  await phone.press('Save');
  await phone.see('maya@example.com.uk');
  await phone.gone('Save');
  await phone.press('Submit');
  await phone.press('Sure!');
  await phone.see('Helpdesk');
  // The app was opened for st-101, but the ticket belongs to the child chosen above.
  const sent = await requests('/api/v1.3/students/st-102/ticket/');
  const photo = { type: 'image/jpeg', size: 9 };
  expect(sent).toMatchObject([{ body: { attachments: photo } }]);
});
