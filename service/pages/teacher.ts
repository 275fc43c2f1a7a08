/*
 * Serves the page where a teacher chats with parents, the messaging library it loads, and the
 * upload of a photo. The id in the query picks the chats, and these go with the keys as arguments
 * to talk, whose source text is written into the page and run by the browser. So talk can use only
 * its arguments and what the page has, nothing from its own module. The library's script tag
 * stands first, because the inline script runs straight after it.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import settings from '../../settings/local.json' with { type: 'json' };
import { file, Refusal } from '../core/answers.ts';
import type { Call } from '../core/endpoint.ts';
import { keepUpload } from '../core/memory.ts';
import { styledPage, written } from './page.ts';
import { type Chat, talk } from './talk.ts';

const STYLE = `
  body { display: flex; flex-direction: column; height: 100dvh; max-width: 640px; margin: 0 auto }
  header, form { display: flex; flex-wrap: wrap; align-items: center; gap: 8px 16px; padding: 12px 16px; background: #f6f6f6 }
  h1 { flex: 1 0 100%; margin: 0; font-size: 18px }
  a { color: #0a47c2 } a[aria-current] { color: inherit; font-weight: 700; text-decoration: none }
  ol { flex: 1; margin: 0; padding: 16px; overflow: auto; list-style: none; background: #fcf4e4 }
  li { width: fit-content; max-width: 78%; margin: 0 0 8px; padding: 8px 12px; border-radius: 10px; background: #fff; white-space: pre-wrap; overflow-wrap: anywhere }
  li.own { margin-left: auto; background: #ddffe4 }
  blockquote { margin: 0 0 6px; padding: 4px 8px; border-radius: 6px; font-size: 13px; background: #0001 }
  img { display: block; width: 200px; height: 200px; margin-bottom: 4px; border-radius: 6px; object-fit: cover }
  blockquote img { display: inline-block; width: 40px; height: 40px; margin: 0 4px 0 0 }
  small { margin-left: 8px; color: #808080 }
  li button { margin-left: 8px; padding: 0; border: 0; color: #0a47c2; background: none }
  textarea { flex: 1 0 100%; box-sizing: border-box; height: 64px; padding: 8px; font: inherit }`;

/** The chats of a teacher's own children, one for each family. */
function chatsOf({ data }: Pick<Call, 'data'>, id: string): Chat[] {
  // Teacher and enabled chat must meet in the same course. A child with several such courses still
  // counts once, and one without courses drops out.
  const taught = Object.values(data.students).filter((child) =>
    child.enrolled_courses?.some(({ teacher }) => teacher?.id === id && teacher.chat_enabled),
  );
  // If t-7 teaches both children of par-1, the channel is "t-7_par-1" and the name "Maya Rao
  // (Asha, Ben)".
  return [...Map.groupBy(taught, (child) => child.parent_id)].map(([parent, children]) => ({
    channel: `${id}_${parent}`,
    name: `${data.parents[parent]?.name} (${children.map(({ name }) => name?.split(' ')[0]).join(', ')})`,
  }));
}

/** Where a teacher sits: reads what parents write, answers, and can lose the connection. */
export function teacher(call: Call) {
  const id = String(call.query.id);
  const chats = chatsOf(call, id);
  // A teacher whose chat is enabled in no course ends here too, as does a query without an id.
  if (!chats.length) throw new Refusal(404, 'Nobody has this teacher: try /teacher?id=t-7');
  const keys = { subscribeKey: settings.PUB_NUB_SUSCRIBER_KEY, publishKey: settings.PUB_NUB_PUBLISHER_KEY };
  return styledPage(
    'Teacher',
    STYLE,
    `<header><h1></h1>
  <label><input type="checkbox" id="reads" checked> Reads along</label>
  <label><input type="checkbox" id="cut"> Cut the line</label>
</header>
<ol></ol>
<form>
  <blockquote hidden></blockquote>
  <textarea aria-label="Message"></textarea>
  <input type="file" accept="image/*" aria-label="Photo">
  <button>Send</button> <output></output>
</form>
<script src="/teacher/client.js"></script>
<script>(${talk})(${written(id)}, ${written(chats)}, ${written(keys)})</script>`,
  );
}

/** The same client that the app has. */
export const messagingClient = () => {
  // An ES module has no require of its own; this one finds the package by Node's usual lookup,
  // wherever it is installed.
  const path = createRequire(import.meta.url).resolve('pubnub/dist/web/pubnub.min.js');
  return file('text/javascript; charset=utf-8', readFileSync(path));
};

/** Photos in a teacher's replies have addresses, as those of homework. */
export const keepTeacherPhoto = ({ memory, body }: Call<{ photo?: File }>) => {
  // The type of the body is only a promise: a form field with plain text arrives as a string and
  // is refused like a missing one.
  if (!(body.photo instanceof File)) throw new Refusal(400, 'There is no photo');
  return { uri: keepUpload(memory, body.photo) };
};
