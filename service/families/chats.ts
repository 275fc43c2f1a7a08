/*
 * Fills the hub with one conversation between a parent and a teacher. The small builders shape the
 * contents, `say` and `photo` add channel, time and sender, and one `recall` call hands over the
 * whole list, oldest first. The channel's own record is set after that, and its values have to
 * agree with the messages.
 */
import { HERE } from '../core/origins.ts';
import type { Hub } from '../messaging/hub.ts';
import type { Today } from './today.ts';

const CHANNEL = 't-7_par-4';
const TEACHER = 't-7';
const PARENT = 'par-4';

const pictures = (...names: string[]) => names.map((name) => ({ uri: `${HERE}/pic/${name}.png` }));
const text = (content: string) => ({ type: 0, content });

const homework = (type: 6 | 7, hwId: string, content: string, ...names: string[]) => ({
  type,
  sender: 'parent',
  message: { type, helpType: 'HW', hwId, content },
  files: pictures(...names),
});

/**
 * With no names, `names.length` is 0 and spreading it adds nothing, so the reply has no `files`
 * key, as with the type 9 reply below.
 */
const reply = (type: 8 | 9 | 10, content: string, quotedMessage: object, ...names: string[]) => ({
  type,
  message: { type, content, quotedMessage },
  ...(names.length && { files: pictures(...names) }),
});

/** What Lena and her children's teacher have written so far; all other chats are new. */
export function chats({ at }: Today, hub: Hub) {
  // `at` counts in seconds, while `new Date` below needs milliseconds.
  const time = (days: number, clock: string) => at(days, clock) * 1000;
  // Only the parent's messages get `readBy`; for the teacher the condition is false, and the
  // spread leaves the key out.
  const say = (days: number, clock: string, uuid: string, content: object) => ({
    channel: CHANNEL,
    at: time(days, clock),
    uuid,
    content,
    ...(uuid === PARENT && { readBy: TEACHER }),
  });
  const photo = (days: number, clock: string, uuid: string, picture: string) => {
    const when = time(days, clock);
    return { channel: CHANNEL, at: when, uuid, ...hub.keepPhoto(CHANNEL, picture, when) };
  };
  // Shared by the homework and the answer that quotes it, so that the quote repeats the question
  // word for word.
  const asked = { content: 'Max gets 14 and the book says 18. Where is the slip?', replyType: 'HW' };
  hub.recall([
    say(
      -9,
      '17:02',
      TEACHER,
      text('Hello Lena, I teach Ida and Max from this week on. Write to me whenever you like!'),
    ),
    say(-9, '19:40', PARENT, text('Thank you, Priya.')),
    say(-9, '19:41', PARENT, text('Ida loved the first class 🎉')),
    photo(-6, '16:20', PARENT, 'page-ida-tall'),
    photo(-6, '16:21', PARENT, 'page-ida-wide'),
    photo(-6, '16:58', TEACHER, 'page-priya'),
    say(
      -2,
      '20:55',
      PARENT,
      homework(6, 'hw-1', asked.content, 'homework-max-1', 'homework-max-2-tall', 'homework-max-3-wide'),
    ),
    say(
      -2,
      '21:10',
      TEACHER,
      reply(9, 'He took away before he multiplied. Ask him which sign goes first.', {
        ...asked,
        files: pictures('homework-max-1', 'homework-max-2-tall', 'homework-max-3-wide'),
      }),
    ),
    say(-1, '18:30', PARENT, homework(7, 'hw-2', '', 'homework-ida-1')),
    say(
      -1,
      '18:52',
      TEACHER,
      reply(8, '', { content: '', files: pictures('homework-ida-1'), replyType: 'HW' }, 'homework-priya-1'),
    ),
    say(
      -1,
      '18:54',
      TEACHER,
      reply(
        10,
        'And this is how to check it.',
        { content: 'Ida loved the first class 🎉', files: [], replyType: 'TEXT' },
        'homework-priya-2-wide',
      ),
    ),
  ]);
  // `hwCount` matches the homework messages hw-1 and hw-2, and `updated` is the time of hw-2;
  // change them together.
  hub.channels.set(CHANNEL, {
    id: CHANNEL,
    name: null,
    custom: { hwCount: 2 },
    updated: new Date(time(-1, '18:30')).toISOString(),
    eTag: 'first',
  });
}
