import { Refusal } from '../core/answers.ts';
import type { Call } from '../core/endpoint.ts';

type Fill = {
  /** "t-7_par-1". */
  channel: string;
  count: number;
  /** Who writes: the teacher, if nobody is named; several take turns. */
  by?: string[];
  /** What they write, in turns; "{n}" is the message's number. */
  texts?: string[];
  /** Photos in place of texts. */
  photos?: boolean;
  /** They were written since then, evenly, and nobody hears of them now. Left out: all at this moment, and live. */
  since?: string | number;
};

/** Fills a chat with messages. */
export function fillChat({ memory: { hub, clock }, body }: Call<Fill>) {
  const { channel, count, by, texts = ['Message {n}'], photos, since } = body;
  const [teacher, parent] = String(channel).split('_');
  if (!teacher || !parent || !(count > 0)) throw new Refusal(400, 'A chat is filled with {"channel", "count"}');
  const now = clock.now();
  const from = since === undefined ? now : new Date(since).getTime();
  const writers = by?.length ? by : [teacher];
  const said = Array.from({ length: count }, (_, i) => {
    const at = Math.floor(from + ((now - from) * i) / count);
    const text = texts[i % texts.length] ?? '';
    return {
      channel,
      at,
      uuid: writers[i % writers.length] ?? teacher,
      ...(photos
        ? hub.keepPhoto(channel, `page-${i % 12}`, at)
        : { content: { type: 0, content: text.replace('{n}', String(i + 1)) } }),
    };
  });
  if (since === undefined) for (const { at, ...message } of said) hub.publish(message, true);
  else hub.recall(said);
}
