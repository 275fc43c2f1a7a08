/*
 * Fills the phone's storage with a long chat, then measures opening it and scrolling through it.
 * `openFilled` writes the messages and the single teacher before the app starts and gives back the
 * chat button, not yet pressed. The opening row hands that button to `touchAgain`; the scrolling
 * rows press it and give the newest message to `scrollRows`, as a place inside the list.
 */
import type { Bench, Row } from '../bench.ts';
import { AS_KEY, scrollRows, touchAgain } from '../measures.ts';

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

/** The phone holds all of them, as after years of talking. */
async function openFilled(bench: Bench, count: number, message: (n: number) => object) {
  const { page, open, url } = bench;
  const now = Date.now();
  // Oldest first and ten minutes apart, so 2,000 messages cover about 14 days. A third of them are
  // the parent's. The last has a text of its own, by which the rows know that the chat stands.
  const messages = Array.from({ length: count }, (_, n) => ({
    channel: CHANNEL,
    timetoken: `${now - (count - n) * 600_000}0000`,
    uuid: n % 3 ? 't-7' : 'par-1',
    message: n === count - 1 ? { type: 0, content: NEWEST } : message(n),
  }));
  const chats = { [CHANNEL]: { messages, completeTo: messages.at(-1)?.timetoken } };
  await page.addInitScript(
    (state) => {
      // Runs before the page's own scripts, so the app finds the chat at its start. The chats are
      // a JSON string inside a JSON object.
      localStorage.setItem('storage/persist:1.2.0', state);
    },
    JSON.stringify({ chats: JSON.stringify(chats).replaceAll('HERE', url) }),
  );
  // With one teacher the button leads straight to the chat.
  const enrolled_courses = [
    { id: 'c-1', course_type: 'math', teacher: { id: 't-7', first_name: 'Priya', chat_enabled: true } },
  ];
  await control(bench, 'state', 'PATCH', { students: { 'st-101': { enrolled_courses } } });
  await open({ as: 'par-1', child: 'st-101' });
  // The round button of the other tabs goes down before it opens anything.
  await page.getByRole('tab', { name: 'Account' }).tap();
  const chat = page.getByRole('button', { name: /Chat with/ }).last();
  await chat.click({ trial: true });
  return chat;
}

const text = (n: number) => ({ type: 0, content: SENTENCES[n % SENTENCES.length] });

/**
 * HERE stands for the service's address, put in when the state is written, as the port differs
 * from run to run. Twelve pictures serve all photos, and the number after the question mark makes
 * each address its own.
 */
const photo = (n: number) => ({ type: 7, files: [{ uri: `HERE/pic/page-${n % 12}.png?${n}` }] });

const openScrolled = (count: number, message: (n: number) => object) => async (bench: Bench) => {
  // The measure scrolls as a wheel does, which this list turns round in a script of its own; a finger needs none.
  await bench.page.addInitScript(() => {
    // Has to be in place before the app's scripts run, and so before `openFilled` opens the page.
    // Listeners for other events are added as usual.
    const add = EventTarget.prototype.addEventListener;
    EventTarget.prototype.addEventListener = function (type: string, ...rest: unknown[]) {
      if (type !== 'wheel') add.call(this, type, ...(rest as [EventListener]));
    };
  });
  await (await openFilled(bench, count, message)).tap();
  const newest = bench.page.getByText(NEWEST);
  await newest.click({ trial: true });
  return newest;
};

export const rows: Row[] = [
  {
    name: 'Touch to a chat of 2,000 messages, slowed 4 times',
    aim: 200,
    unit: 'ms',
    // The chat is filled before `touchAgain` starts, which opens it once at full speed and times
    // the second opening.
    measure: async (bench) => touchAgain(bench, await openFilled(bench, 2000, text), NEWEST, AS_KEY),
  },
  ...scrollRows('Chat of 2,000 messages', openScrolled(2000, text)),
  ...scrollRows('Chat of 300 photos', openScrolled(300, photo)),
];
