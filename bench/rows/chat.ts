import type { Bench, Row } from '../bench.ts';
import { countDrawings } from '../drawings.ts';
import { scrollFrames, touchToText } from '../measures.ts';

const CHANNEL = 't-7_par-1';
const NEWEST = 'The newest message';
const SENTENCES = [
  'Yes.',
  'She got them all right today, also the ones with three digits.',
  'Could you look at her last sheet with her? She is quicker than she thinks, and gives up a little too soon.',
  'Thank you 🙏',
];

const control = ({ url }: Bench, path: string, method: string, body: object) =>
  fetch(`${url}/__control/${path}`, {
    method,
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });
const fill = (bench: Bench, body: object) => control(bench, 'chat', 'POST', { channel: CHANNEL, ...body });

/** The phone holds all of them, as after years of talking. */
async function openFilled(bench: Bench, count: number, message: (n: number) => object) {
  const { page, open } = bench;
  const now = Date.now();
  const messages = Array.from({ length: count }, (_, n) => ({
    channel: CHANNEL,
    timetoken: `${now - (count - n) * 600_000}0000`,
    uuid: n % 3 ? 't-7' : 'par-1',
    message: n === count - 1 ? { type: 0, content: NEWEST } : message(n),
  }));
  const chats = { [CHANNEL]: { messages, completeTo: messages.at(-1)?.timetoken } };
  await page.addInitScript(
    (state) => {
      localStorage.setItem('storage/persist:1.2.0', state);
    },
    JSON.stringify({ chats: JSON.stringify(chats) }),
  );
  // With one teacher the button leads straight to the chat.
  const enrolled_courses = [
    { id: 'c-1', course_type: 'math', teacher: { id: 't-7', first_name: 'Priya', chat_enabled: true } },
  ];
  await control(bench, 'state', 'PATCH', { students: { 'st-101': { enrolled_courses } } });
  await open({ as: 'par-1', child: 'st-101' });
  const chat = page.getByRole('button', { name: /^Chat with teacher/ });
  await chat.click({ trial: true });
  return chat;
}

const text = (n: number) => ({ type: 0, content: SENTENCES[n % SENTENCES.length] });

async function scroll(bench: Bench, count: number, message: (n: number) => object) {
  const card = await openFilled(bench, count, message);
  await card.tap();
  const newest = bench.page.getByText(NEWEST);
  await newest.click({ trial: true });
  await bench.slow(4);
  return scrollFrames(bench.page, bench.page.getByText(SENTENCES[3] ?? '').first(), -6000);
}

export const rows: Row[] = [
  {
    name: 'A chat of 2,000 messages opens, slowed 4 times',
    aim: 200,
    unit: 'ms',
    async measure(bench) {
      const card = await openFilled(bench, 2000, text);
      await bench.slow(4);
      return touchToText(bench.page, card, NEWEST);
    },
  },
  {
    name: 'A chat of 2,000 messages scrolls, slowed 4 times: late frames',
    aim: 10,
    unit: '%',
    measure: async (bench) => (await scroll(bench, 2000, text)).late,
  },
  {
    name: 'A chat of 2,000 messages scrolls, slowed 4 times: longest frame',
    aim: 100,
    unit: 'ms',
    measure: async (bench) => (await scroll(bench, 2000, text)).longest,
  },
  {
    name: 'Drawn again when a message comes into a chat of 2,000',
    aim: 12,
    unit: 'drawings',
    async measure(bench) {
      const drawn = await countDrawings(bench.page);
      await (await openFilled(bench, 2000, text)).tap();
      await bench.page.getByText(NEWEST).waitFor();
      await bench.page.waitForTimeout(1500);
      return drawn(async () => {
        await fill(bench, { count: 1, texts: ['Hello'] });
        await bench.page.getByText('Hello').waitFor();
      });
    },
  },
];
