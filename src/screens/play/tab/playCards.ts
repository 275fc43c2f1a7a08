import type { FeedItem } from '../../../store/resources/feeds';

type Kind = FeedItem['card_type'];
export type OfKind<K extends Kind> = Extract<FeedItem, { card_type: K }>;
const first = <K extends Kind>(feed: readonly FeedItem[], kind: K) =>
  feed.find((item): item is OfKind<K> => item.card_type === kind);

/** By kind, wherever it stands in the feed: today's session, what it brought, or the question for the birthday. */
export const mainCardOf = (feed: readonly FeedItem[]) =>
  first(feed, 'PS_SESSION') ?? first(feed, 'PS_SESSION_DETAIL') ?? first(feed, 'PS_DOB_UPDATE');

type Given = { feed: readonly FeedItem[]; isFirstCompletion: boolean; reminder?: string | null };

/** Below the main card: the tables, and the reminder unless it is offered within the card or set. */
export function listCardsOf({ feed, isFirstCompletion, reminder }: Given) {
  const tables = feed.filter((item): item is OfKind<'PS_TABLE'> => item.card_type === 'PS_TABLE');
  const offersReminder = mainCardOf(feed)?.card_type === 'PS_SESSION_DETAIL' && !isFirstCompletion && !reminder;
  return { tables, offersReminder };
}

export const getCardHeight = (width: number) => (width * 404) / 375;
export const getSnackBarHeight = (width: number) => 0.188 * getCardHeight(width);
