/*
 * Runs the teacher's side of a chat over PubNub. Live events and fetched history both pass through
 * take into held, from which draw builds the list. What the teacher writes becomes a job in
 * waiting, and send works that queue off in order. Whenever the line comes back, goOn fetches what
 * was missed and starts the queue again. The cut box simulates a lost line, and the reads box
 * decides whether read receipts go out.
 */
import type PubNub from 'pubnub';

export type Chat = { channel: string; name: string };

type Picture = { uri: string };
type Body = {
  id?: string;
  type?: number;
  content?: string;
  files?: Picture[];
  file?: { id: string; name: string };
  helpType?: string;
  quotedMessage?: { content: string; files: Picture[]; replyType: string };
  /** Homework and replies keep their text one level down, files what was sent with them. */
  message?: Body;
};
type Entry = { timetoken: string | number; uuid?: string; message: Body };
/**
 * The id travels inside the message, so that wasSent can find the job again among what has
 * arrived.
 */
type Job = { id: string; send: () => Promise<unknown> };

/** Runs in the teacher's page, as it stands here: nothing from outside may be used. */
export function talk(id: string, chats: Chat[], keys: { subscribeKey: string; publishKey: string }) {
  const Client = (window as unknown as { PubNub: typeof PubNub }).PubNub;
  const client = new Client({
    ...keys,
    userId: id,
    origin: location.host,
    ssl: location.protocol === 'https:',
  });
  const asked = new URLSearchParams(location.search).get('chat');
  // Only a listed channel is accepted from the address; otherwise the first chat opens.
  const channel = (chats.find((one) => one.channel === asked) ?? chats[0])?.channel ?? '';
  const find = <T extends Element>(name: string) => document.querySelector(name) as T;
  const [list, form, status] = [find<HTMLOListElement>('ol'), find<HTMLFormElement>('form'), find('output')];
  const [reads, cut] = [find<HTMLInputElement>('#reads'), find<HTMLInputElement>('#cut')];
  const [field, photo] = [find<HTMLTextAreaElement>('textarea'), find<HTMLInputElement>('[type=file]')];
  const quote = find<HTMLElement>('form blockquote');

  // Keyed by timetoken, so a message that comes both live and from history takes one place.
  const held = new Map<string, Entry>();
  const marked = new Set<string>();
  const waiting: Job[] = [];
  let quoted: Body['quotedMessage'];
  let sending = false;

  // Text goes in as textContent, so markup in a message shows as plain letters. It has to be set
  // before the append, as it replaces all children.
  const make = (tag: string, text = '', ...inside: Node[]) => {
    const made = document.createElement(tag);
    made.textContent = text;
    made.append(...inside);
    return made;
  };
  const picture = (uri: string) => Object.assign(document.createElement('img'), { src: uri, alt: 'Photo' });
  const urls = new Map<string, string>();
  // Keeps the first address for each file, so that the frequent redraws do not change a picture's
  // source.
  const urlOf = (file: { id: string; name: string }) => {
    const url = urls.get(file.id) ?? client.getFileUrl({ channel, id: file.id, name: file.name });
    urls.set(file.id, url);
    return url;
  };
  const quoteOf = ({ content, files }: NonNullable<Body['quotedMessage']>) =>
    make('blockquote', content, ...files.map(({ uri }) => picture(uri)));

  function row({ timetoken, uuid, message: outer }: Entry) {
    // Inner fields win over outer ones: a reply { type: 9, message: { content: 'Yes' } } reads as
    // 'Yes'. Pictures are read from the outer message.
    const body = { ...outer, ...outer.message };
    const made = make('li');
    made.className = uuid === id ? 'own' : '';
    if (body.quotedMessage) made.append(quoteOf(body.quotedMessage));
    for (const { uri } of outer.files ?? []) made.append(picture(uri));
    if (outer.file) made.append(picture(urlOf(outer.file)));
    made.append(make('span', body.content));
    // Timetokens count tenths of a microsecond, so dividing by 10,000 gives the milliseconds that
    // Date wants.
    made.append(make('small', new Date(Number(timetoken) / 10_000).toLocaleTimeString([], { timeStyle: 'short' })));
    if (uuid === id) return made;
    const answer = make('button', 'Reply');
    answer.onclick = () => {
      const files = outer.files ?? (outer.file ? [{ uri: urlOf(outer.file) }] : []);
      quoted = { content: body.content ?? '', files, replyType: body.helpType ?? 'TEXT' };
      quote.hidden = false;
      quote.replaceChildren(quoteOf(quoted));
    };
    made.append(answer);
    return made;
  }

  // Timetokens have 17 digits, more than a number holds exactly, so they are compared as BigInt.
  const entries = () =>
    [...held.values()]
      .filter(({ message }) => message.type !== -2)
      .sort((a, b) => (BigInt(a.timetoken) < BigInt(b.timetoken) ? -1 : 1));

  function draw() {
    list.replaceChildren(...entries().map(row));
    list.scrollTop = list.scrollHeight;
    status.textContent = waiting.length ? `${waiting.length} waiting for the line` : '';
  }

  /** Tells the parent what has arrived, and what was read. */
  function mark(value: 'delivered' | 'read') {
    const newest = entries().findLast(({ uuid }) => uuid !== id)?.timetoken;
    const name = `${newest} ${value}`;
    if (!newest || cut.checked || marked.has(name)) return;
    // Noted before the request, so another draw in the meantime sends no second receipt; a failure
    // takes the note back and allows a new try.
    marked.add(name);
    client
      .addMessageAction({ channel, messageTimetoken: String(newest), action: { type: 'receipt', value } })
      .catch(() => marked.delete(name));
  }

  function take(news: Entry[]) {
    for (const one of news) {
      // A file may be announced more than once.
      const { id: file } = one.message.file ?? {};
      if (file && [...held.values()].some(({ message }) => message.file?.id === file)) continue;
      held.set(String(one.timetoken), one);
    }
    draw();
    mark('delivered');
    if (reads.checked) mark('read');
  }

  /** All that is newer than what stands here, page by page. */
  async function catchUp() {
    // Read once before the loop, because take adds newer entries and would move the bound.
    const known = entries().at(-1)?.timetoken;
    let start: string | undefined;
    for (;;) {
      const bounds = { ...(start && { start }), ...(known && { end: String(known) }) };
      const { channels } = await client.fetchMessages({ channels: [channel], count: 100, ...bounds });
      const page = (channels[channel] ?? []) as unknown as Entry[];
      if (!page.length) return;
      take(page);
      // The first of a page is its oldest, so the next request goes further back. With 100 known
      // and 350 the newest, pages end at 350, then 250, then 150, until an empty one stops the
      // loop.
      start = String(page[0]?.timetoken);
    }
  }

  // Replies carry their id one level down, plain texts on top, so both spots are looked at.
  const wasSent = (job: Job) => [...held.values()].some(({ message }) => (message.message ?? message).id === job.id);

  /** One after the other, each once: an answer that got lost may belong to a message that arrived. */
  async function send() {
    if (sending || cut.checked) return;
    sending = true;
    try {
      while (waiting[0]) {
        if (!wasSent(waiting[0])) await waiting[0].send();
        // Removed only after success, so a failed job stays in front and the order holds.
        waiting.shift();
        draw();
      }
    } catch {
      // After a pause the history is fetched, so that wasSent can see whether the failed message
      // got through after all.
      await new Promise((done) => setTimeout(done, 1000));
      if (!cut.checked) await catchUp().catch(() => {});
    }
    // Has to be freed before the call below, which would otherwise return at once.
    sending = false;
    if (waiting.length) send();
  }

  async function upload(image: File) {
    const body = new FormData();
    body.append('photo', image);
    const answer = await fetch('/teacher/photos', { method: 'POST', body });
    // An error status does not make fetch fail by itself; throwing here leaves the job in the
    // queue.
    if (!answer.ok) throw new Error('The photo was refused');
    return (await answer.json()) as Picture;
  }

  /** A text, a photo, or an answer to something that the parent wrote. */
  function jobOf(content: string, image: File | undefined): Job {
    // Browsers offer randomUUID only on secure pages, so over plain HTTP the random number steps
    // in.
    const job = crypto.randomUUID?.() ?? String(Math.random());
    const publish = (message: object) =>
      client.publish({ channel, message: message as PubNub.Payload, sendByPost: true });
    // Held here because the form clears quoted before the job may get its turn.
    const answered = quoted;
    if (answered)
      return {
        id: job,
        send: async () => {
          const files = image && [await upload(image)];
          // A reply is 10 with photo and text, 8 with a photo alone and 9 with text alone.
          const type = files ? (content ? 10 : 8) : 9;
          const message = { id: job, type, content, quotedMessage: answered };
          return publish({ type, message, ...(files && { files }) });
        },
      };
    if (!image) return { id: job, send: () => publish({ id: job, type: 0, content }) };
    return {
      id: job,
      send: () =>
        client.sendFile({
          channel,
          file: image as unknown as PubNub.PubNubFileParameters,
          message: { id: job, type: 4 },
        }),
    };
  }

  form.onsubmit = (event) => {
    event.preventDefault();
    const content = field.value.trim();
    const image = photo.files?.[0];
    // Only an answer holds text and photo in one.
    if (image && content && !quoted) waiting.push(jobOf('', image), jobOf(content, undefined));
    else if (image || content) waiting.push(jobOf(content, image));
    // Cleared only after the jobs are made, since jobOf reads it.
    quoted = undefined;
    quote.hidden = true;
    form.reset();
    draw();
    send();
  };
  // Enter sends and Shift+Enter starts a new line. requestSubmit fires the submit event, which
  // form.submit() would not.
  field.onkeydown = (event) => {
    if (event.key !== 'Enter' || event.shiftKey) return;
    event.preventDefault();
    form.requestSubmit();
  };
  reads.onchange = () => reads.checked && mark('read');

  const goOn = () => {
    catchUp().catch(() => {});
    send();
  };
  cut.onchange = () => {
    // Jobs written while the line is cut pile up in waiting until the box is cleared.
    if (cut.checked) return client.disconnect();
    client.reconnect();
    goOn();
  };
  window.addEventListener('online', () => {
    if (cut.checked) return;
    client.reconnect();
    goOn();
  });

  client.addListener({
    // Live events name the sender publisher, history uuid; the copy gives both the same shape for
    // row and mark.
    message: (event) => event.channel === channel && take([{ ...event, uuid: event.publisher } as unknown as Entry]),
    file: ({ channel: from, timetoken, publisher, message, file }) =>
      from === channel && take([{ timetoken, uuid: publisher, message: { ...(message as Body), file } }]),
    status: ({ category }) => category === 'PNConnectedCategory' && goOn(),
  });
  find('h1').append(
    ...chats.flatMap((chat) => {
      const link = Object.assign(document.createElement('a'), { href: `?id=${id}&chat=${chat.channel}` });
      link.textContent = chat.name;
      if (chat.channel === channel) link.setAttribute('aria-current', 'page');
      return [link, ' '];
    }),
  );
  // Comes after the listener, because the connected status is what loads the history at the start.
  client.subscribe({ channels: [channel], withPresence: true });
}
