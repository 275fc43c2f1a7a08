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

test('a text, a photo and homework reach the teacher', async ({ open, control, service }) => {
  const phone = await open({ as: 'par-4', child: 'st-401' });
  await phone.press('Chat with teacher');
  await phone.press("(Ida Berg and Max Berg 's math teacher)");
  await phone.see('And this is how to check it.');
  await phone.press('Photo');
  await phone.see('Photo 1 of 1');
  await phone.press('Close');
  await phone.gone('Photo 1 of 1');
  await phone.write('Message Priya...', 'Thank you!');
  await phone.press('Send');
  await phone.see('Thank you!');

  await phone.press('Send a photo');
  await phone.press('Take Photo');
  await phone.gone('Take Photo');
  await phone.gone('Sending');
  expect(phone.requests.filter(({ url }) => url.includes('/publish-file/'))).toHaveLength(1);
  const files = `${service.url}/v1/files/sub-c-local/channels/t-7_par-4/files`;
  const sent = (await (await fetch(files)).json()).data.at(-1);
  const photo = await fetch(`${files}/${sent.id}/${encodeURIComponent(sent.name)}`);
  expect(photo.headers.get('content-type')).toBe('image/jpeg');
  await phone.press('Homework help');
  await phone.press('Max Berg');
  await phone.press('Choose Photo');
  await phone.write('Any additional comments?', 'Is this right?');
  await phone.press('Share question with teacher');
  await phone.gone('Share question with teacher');
  await phone.see('Is this right?');
  const { homework } = (await control('state')) as { homework: object[] };
  expect(homework).toMatchObject([{ student_id: 'enr-402', problem_description: 'Is this right?' }]);
});
