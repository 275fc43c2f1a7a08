/** The cards of a child's feed. */
export const CARD_TYPES = {
  GREETING_CARD: 'GREETING_CARD',
  BOOK_DEMO_CARD: 'BOOK_DEMO_CARD',
  DEMO_SCHEDULED_CARD: 'DEMO_SCHEDULED_CARD',
  PS_SESSION: 'PS_SESSION',
  PS_SESSION_DETAIL: 'PS_SESSION_DETAIL',
  PS_DOB_UPDATE: 'PS_DOB_UPDATE',
  NUM_DOJO_REMINDER: 'NUM_DOJO_REMINDER',
  PS_SESSION_UNAVAILABLE: 'PS_SESSION_UNAVAILABLE',
  PS_TABLE: 'PS_TABLE',
} as const;

export type CardType = keyof typeof CARD_TYPES;

/** What analytics calls the button of a card. */
export const ANALYTICS_LABELS: Partial<Record<CardType, string>> = {
  GREETING_CARD: 'Greeting',
  PS_SESSION: 'ND',
  PS_SESSION_DETAIL: 'ND',
  PS_SESSION_UNAVAILABLE: 'ND',
  PS_DOB_UPDATE: 'ND:DOB',
  NUM_DOJO_REMINDER: 'ND:Reminder',
  PS_TABLE: 'PT',
};
