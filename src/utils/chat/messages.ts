import { type Accepted, id, list, number, record, text, UNFIT } from '../accept';
import type { TimeToken } from './timeTokens';

export const MSG_TYPES = {
  TEXT: 0,
  /** Kept by the messaging service as a file. */
  IMAGE: 4,
  /** A picture on its way: only this phone knows it. */
  PLACEHOLDER_IMAGE: 5,
  /** A question about homework on its way: likewise. */
  PLACEHOLDER_HOMEWORK: -3,
  /** Homework, its pictures by address: with a comment, and without. */
  IMAGEURL_TEXT: 6,
  IMAGEURL: 7,
  /** The teacher's answers, which quote an earlier message. */
  REPLIED_WITH_IMAGE: 8,
  REPLIED_WITH_TEXT: 9,
  REPLIED_WITH_IMAGE_TEXT: 10,
  /** The head of a day in the list. */
  SECTION_HEADER: -1,
  /** Makes the other side's phone ring after a picture, and says nothing. */
  DUMMY_NOTIFICATION: -2,
} as const;

/** These say what they say in a `message` of their own. */
const NESTED: unknown[] = [
  MSG_TYPES.IMAGEURL_TEXT,
  MSG_TYPES.IMAGEURL,
  MSG_TYPES.REPLIED_WITH_IMAGE,
  MSG_TYPES.REPLIED_WITH_TEXT,
  MSG_TYPES.REPLIED_WITH_IMAGE_TEXT,
];

/** Of these fields and no others: what somebody else has put beside them could be too deep for the phone to store. */
function only<F extends Parameters<typeof record>[0]>(fields: F): ReturnType<typeof record<F>> {
  const shape = record(fields);
  return (value) => {
    const accepted = shape(value);
    if (accepted === UNFIT) return UNFIT;
    return Object.fromEntries(
      Object.entries(accepted).filter(([name]) => Object.hasOwn(fields, name)),
    ) as typeof accepted;
  };
}

const pictures = list(only({ uri: text }));
const quoted = only({ content: text, files: pictures, replyType: text });
export type QuotedMessage = Accepted<typeof quoted>;

const body = only({
  type: number,
  content: text,
  /** Pictures by their addresses. */
  files: pictures,
  /** A picture that the messaging service keeps; while it is on its way, with `uri` and `mimeType`. */
  file: only({ id, name: text, url: text, uri: text, mimeType: text }),
  /** "HW" for homework. */
  helpType: text,
  hwId: id,
  quotedMessage: quoted,
  sender: text,
});
export type ChatBody = Accepted<typeof body>;

export type Receipt = { uuid: string; actionTimetoken: TimeToken };
type Actions = { receipt?: { delivered?: Receipt[]; read?: Receipt[] } };

/** What the messaging service calls a file that it keeps. */
export type Uploaded = { id: string; name: string };

export type ChatMessage = {
  channel: string;
  timetoken: TimeToken;
  /** Who wrote it, empty for nobody; absent only on rows that this phone has made. */
  uuid?: string;
  message: ChatBody;
  /** The service's own number for the kind of an entry of its history. Counts when the body names no type. */
  messageType?: number;
  actions?: Actions;
  /** The waiting row whose place an own photo took by a guess, until its sending tells whether that was right. */
  instead?: ChatMessage;
  /** A photo that was refused, and waits for a press. */
  isRefused?: boolean;
  /** The file that a waiting photo has become: only the chat hasn't heard of it yet. */
  uploaded?: Uploaded;
};

type Thing = Record<string, unknown>;
const thing = (value: unknown): Thing => (typeof value === 'object' && value !== null ? (value as Thing) : {});

/**
 * What a message says, whoever wrote it and whichever way it came: flat, and without the push notification that it took
 * along for the teacher's phone.
 */
export function bodyOf(published: unknown): ChatBody {
  const { message, pn_apns, pn_gcm, ...outer } = thing(published);
  const inner = thing(message);
  const isHomework = inner.helpType === 'HW' || thing(inner.quotedMessage).replyType === 'HW';
  const isNested = isHomework || NESTED.includes(outer.type) || ('file' in outer && outer.type === undefined);
  const { pn_apns: _, pn_gcm: __, ...lifted } = isNested ? inner : {};
  const accepted = body({ ...outer, ...lifted });
  return accepted === UNFIT ? {} : accepted;
}

/** Rows with these types lead to files of the phone, or stand for none of the messages. */
const ONLY_HERE: unknown[] = [MSG_TYPES.PLACEHOLDER_IMAGE, MSG_TYPES.PLACEHOLDER_HOMEWORK, MSG_TYPES.SECTION_HEADER];

/** Whoever writes to the chat can name any type: as one of this phone's own rows counts only what has no `uuid`. */
export function typeOf({ uuid, message, messageType }: ChatMessage) {
  const type = message.type ?? messageType ?? MSG_TYPES.TEXT;
  return uuid !== undefined && ONLY_HERE.includes(type) ? MSG_TYPES.TEXT : type;
}
