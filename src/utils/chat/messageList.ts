import { sidesOf } from './channels';
import { type ChatMessage, MSG_TYPES, type Receipt, typeOf, type Uploaded } from './messages';
import { compareTokens, isSameToken, type TimeToken } from './timeTokens';

type List = readonly ChatMessage[];

const replaced = (list: List, at: number, row: ChatMessage): List => list.map((held, i) => (i === at ? row : held));

const isWaiting = (row: ChatMessage) => typeOf(row) === MSG_TYPES.PLACEHOLDER_IMAGE;

/** Rows that only this phone knows stay where they were put: their time comes from its clock, which may be wrong. */
const isFromService = ({ uuid }: ChatMessage) => uuid !== undefined;

/** The service has told more of a message: who received and read it. */
function withActions(list: List, at: number, { actions }: ChatMessage): List {
  const held = list[at];
  if (!held || !actions) return list;
  const receipt = { ...held.actions?.receipt, ...actions.receipt };
  return replaced(list, at, { ...held, actions: { ...held.actions, ...actions, receipt } });
}

/** The nearest row of the service's at this place or above it. */
const serviceRowUpTo = (list: List, at: number) => {
  let i = at;
  while (i >= 0 && list[i]?.uuid === undefined) i -= 1;
  return i;
};

/** Where a message stands, or belongs: behind everything that is older. Lists have thousands of rows: it halves them. */
function placeOf({ timetoken }: ChatMessage, list: List, isLive = false) {
  const isHere = (at: number) => list[at] !== undefined && isSameToken(list[at].timetoken, timetoken);
  const first = list.findIndex(isFromService);
  const oldest = list[first];
  if (oldest && !isHere(first) && compareTokens(oldest.timetoken, timetoken) > 0)
    return { place: first, isKnown: false };
  // What the phone put there while the first page was on its way stands below it.
  let place = oldest || isLive ? list.length : 0;
  /** The newest row that is known to be older, and the last that may be. */
  let older = -1;
  let last = serviceRowUpTo(list, list.length - 1);
  while (last > older) {
    const middle = serviceRowUpTo(list, Math.ceil((older + last) / 2));
    const at = middle > older ? middle : last;
    const row = list[at];
    if (!row) break;
    if (isHere(at)) return { place: at, isKnown: true };
    if (compareTokens(row.timetoken, timetoken) < 0) older = at;
    else {
      place = at;
      last = serviceRowUpTo(list, at - 1);
    }
  }
  return { place, isKnown: false };
}

/**
 * Which waiting row the parent's own photo stands for: its file tells, else the name, else the newest is taken. One that
 * was refused isn't under way: what comes is from the family's other phone.
 */
function waitingRowOf({ message: { file }, timetoken }: ChatMessage, list: List, isLive: boolean) {
  const rows = list.flatMap((row, at) => (isWaiting(row) && !row.isRefused ? [{ at, file: row.message.file }] : []));
  const own = rows.find((row) => row.file?.id !== undefined && row.file.id === file?.id);
  if (own) return own.at;
  // A photo that came before the row did can't be the row's: the gallery gives one name to one photo each time.
  const free = rows.filter(({ at, file: waiting }) => {
    const before = list.slice(0, at).findLast(isFromService);
    return waiting?.id === undefined && (!before || compareTokens(before.timetoken, timetoken) < 0);
  });
  const named = free.find((row) => row.file?.name === file?.name);
  return named?.at ?? (isLive ? free.at(-1)?.at : undefined);
}

/**
 * Takes a message of the service into the list: once, however often and by which way it comes, and in the order of the
 * tokens. The list stays the same object when it knew all of it.
 */
export function withMessage(list: List, message: ChatMessage, isLive = false): List {
  const { place: known, isKnown } = placeOf(message, list);
  if (isKnown) return withActions(list, known, message);
  const { file } = message.message;
  // The client announces a file again when the answer to its first word was lost.
  if (file?.id !== undefined && list.some((row) => isFromService(row) && row.message.file?.id === file.id)) return list;

  const isOwnPhoto = typeOf(message) === MSG_TYPES.IMAGE && message.uuid === sidesOf(message.channel).parentId;
  const waiting = isOwnPhoto ? waitingRowOf(message, list, isLive) : undefined;
  const instead = waiting === undefined ? undefined : list[waiting];
  const rest = instead ? list.filter((row) => row !== instead) : list;
  const isSure = instead?.message.file?.id !== undefined;
  const { place } = placeOf(message, rest, isLive);
  return [...rest.slice(0, place), instead && !isSure ? { ...message, instead } : message, ...rest.slice(place)];
}

/** The same for a page of the history, from its newest message on: each then finds its place at once. */
export const withPage = (list: List, page: List): List =>
  page.reduceRight((held, message) => withMessage(held, message), list);

/** The sending of a photo says which file it became. If that file has taken another photo's row, the two change places. */
export function withSentPhoto(list: List, token: TimeToken, fileId: string): List {
  const isOwnRow = (row: ChatMessage) => isWaiting(row) && isSameToken(row.timetoken, token);
  const isOwnPhoto = (row: ChatMessage) => isFromService(row) && row.message.file?.id === fileId;
  const instead = list.find(isOwnPhoto)?.instead;
  const hasArrived = list.some(isOwnPhoto);
  return list.flatMap((row) => {
    const hadTaken = row.instead && isSameToken(row.instead.timetoken, token);
    if (isOwnPhoto(row) || hadTaken) return [{ ...row, instead: undefined }];
    if (!isOwnRow(row)) return [row];
    if (hasArrived) return instead ? [instead] : [];
    return [{ ...row, message: { ...row.message, file: { ...row.message.file, id: fileId } } }];
  });
}

/** A photo didn't get through: its row stays, or comes back if another phone's photo has taken its place meanwhile. */
export const withFailedPhoto = (list: List, token: TimeToken, isRefused: boolean, uploaded?: Uploaded): List =>
  list.flatMap((row) => {
    const failed = { isRefused, ...(uploaded && { uploaded }) };
    const { instead } = row;
    if (instead && isSameToken(instead.timetoken, token))
      return [
        { ...row, instead: undefined },
        { ...instead, ...failed },
      ];
    return isWaiting(row) && isSameToken(row.timetoken, token) ? [{ ...row, ...failed }] : [row];
  });

/** Photos that lost their place by a guess which nobody has confirmed since: they wait again, above what took it. */
export const withWaitingAgain = (list: List): List =>
  list.some(({ instead }) => instead)
    ? list.flatMap((row) => (row.instead ? [row.instead, { ...row, instead: undefined }] : [row]))
    : list;

/** Older releases marked only the newest message, and sent the mark again and again for any other. */
export function withReadMark(list: List, token: TimeToken, mark: Receipt): List {
  const at = list.findLastIndex((row) => isSameToken(row.timetoken, token));
  const row = list[at];
  if (!row || row.actions?.receipt?.read) return list;
  return replaced(list, at, {
    ...row,
    actions: { ...row.actions, receipt: { ...row.actions?.receipt, read: [mark] } },
  });
}
