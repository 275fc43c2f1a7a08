/*
 * Checks that the unread count of a chat stays exact when requests to the chat's service break.
 * Each entry of a table breaks the line in its own way and adds one message; a shared test then
 * sends two more and reads the count after each. Further tests stall answers half-way, or let the
 * app end a request itself. Rules set through control('answers') decide what happens to matching
 * requests, until they are used up or deleted.
 */
import type { Phone } from '../phone.ts';
import { expect, test } from '../test.ts';

const CHAT = 't-7_par-4';
/**
 * The uuid confines a rule to this parent's own listening.
 */
const LISTEN = { method: 'GET', path: '/v2/subscribe/*/*/0', query: { uuid: 'par-4' } };
const COUNTS = { method: 'GET', path: '/v3/history/sub-key/*/message-counts/*' };
const OFFLINE = { method: '*', path: '*', drop: 'before' };

type Control = (path: string, body?: object, method?: string) => Promise<unknown>;

/**
 * Each break must add exactly one message: the test starts at 11 unread and expects 13 after one
 * of its own, 11 + 1 + 1.
 */
const breaks: [string, (phone: Phone, control: Control) => Promise<void>][] = [
  [
    'the system ended the connection',
    async (_, control) => {
      // Android asks once more by itself.
      await control('answers', { ...LISTEN, drop: 'before', times: 2 });
      await control('chat', { channel: CHAT, count: 1 });
    },
  ],
  [
    'the phone woke before its network',
    async (phone, control) => {
      // Counted before the break, so counting it again on the return would lead to 14 where 13 is
      // expected.
      await control('chat', { channel: CHAT, count: 1 });
      await phone.see('Chat with teacher, 12 unread');
      phone.background();
      // The id allows this one rule to be lifted once three seconds have passed.
      const { id } = (await control('answers', OFFLINE)) as { id: number };
      phone.foreground();
      await phone.pass(3000);
      await control(`answers/${id}`, undefined, 'DELETE');
    },
  ],
  [
    'the phone lost first the counts after a long absence, and then the line',
    async (phone, control) => {
      phone.background();
      await phone.pass(16 * 60_000);
      // The return from the long absence first fails at the counts; the listening is cut only
      // after these work again.
      const { id } = (await control('answers', { ...COUNTS, drop: 'before' })) as { id: number };
      phone.foreground();
      await phone.pass(3000);
      await control(`answers/${id}`, undefined, 'DELETE');
      await control('answers', { ...LISTEN, drop: 'before', times: 2 });
      await control('chat', { channel: CHAT, count: 1 });
    },
  ],
];
for (const [name, happens] of breaks)
  test(`what comes after a break is counted once: ${name}`, async ({ open, control }) => {
    const phone = await open({ as: 'par-4', child: '40001' });
    await phone.see('Chat with teacher, 11 unread');
    await phone.pass(3000);
    await happens(phone, control);
    await control('chat', { channel: CHAT, count: 1 });
    await phone.see('Chat with teacher, 13 unread');
    await control('chat', { channel: CHAT, count: 1 });
    await phone.see('Chat with teacher, 14 unread');
  });

test('answers that stop half-way keep back neither the history, nor a text, nor what comes next', async ({
  open,
  control,
  service,
}) => {
  const phone = await open({ as: 'par-4', child: '40001' });
  await phone.see('Chat with teacher, 11 unread');
  await phone.pass(3000);
  const stall = (method: string, path: string, times = 1) =>
    control('answers', { method, path, query: { uuid: 'par-4' }, delay: 'halfway', times });
  await stall('GET', LISTEN.path);
  await control('chat', { channel: CHAT, count: 1 });
  await phone.see('Chat with teacher, 12 unread');
  await stall('GET', '/v3/*/sub-key/*/channel/*', 2);
  await phone.press('Chat with teacher, 12 unread');
  await phone.press("(Ida Berg and Max Berg 's math teacher)");
  // The long limit leaves the app time to give up the stalled answers and ask again.
  await phone.see('And this is how to check it.', 90_000);
  await stall('POST', '/publish/*/*/0/*/0');
  await phone.write('Message Priya...', 'Thank you!');
  await phone.press('Send');
  await phone.see('You: Thank you!', 60_000);
  await control('chat', { channel: CHAT, count: 1, texts: ['See you'] });
  await phone.see('See you');
  const history = await fetch(`${service.url}/v3/history/sub-key/sub-c-local/channel/${CHAT}`);
  // Splitting gives one part more than there are matches, so two parts mean that the text was
  // stored once.
  expect((await history.text()).split('Thank you!')).toHaveLength(2);
});

test('a request that the app ends itself is no broken line', async ({ open, control }) => {
  // Held, so that the listening is still unanswered when the app goes to the background and ends
  // it.
  await control('answers', { ...LISTEN, delay: 'hold' });
  const phone = await open({ as: 'par-4', child: '40001' });
  await phone.see('Chat with teacher, 11 unread');
  await phone.pass(3000);
  phone.background();
  phone.foreground();
  await phone.pass(100);
  await control('answers', undefined, 'DELETE');
  await phone.pass(3000);
  await control('chat', { channel: CHAT, count: 1 });
  await phone.see('Chat with teacher, 12 unread');
  // A request for the time would show that the app took its own cancelling for a lost line.
  expect(phone.requests.filter(({ url }) => url.includes('/time/'))).toEqual([]);
});
