import { expect, test } from '../test.ts';

test('messages are counted, and each teacher is offered', async ({ open, control }) => {
  const phone = await open({ as: 'par-4', child: 'st-401' });
  await phone.see('Chat with teacher');
  await control('chat', { channel: 't-7_par-4', count: 150 });
  await phone.see('Chat with teacher, 99 unread');
  await phone.press('Chat with teacher, 99 unread');
  await phone.see('Select a teacher to chat with');
  await phone.see("(Ida Berg and Max Berg 's math teacher)");
  expect(phone.requests.filter(({ url }) => url.includes('/subscribe/')).length).toBeGreaterThan(0);
});
