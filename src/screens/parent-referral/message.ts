type PageMessage = { type: 'REFERRER_HOME_CLOSED' } | { type: 'REFERRAL_SHARE_INVITE'; text: string; link: string };

/** What the page says; nothing for what can't be read. */
export function readMessage(said: string): Partial<PageMessage> {
  try {
    const message: unknown = JSON.parse(said);
    return typeof message === 'object' && message !== null ? message : {};
  } catch {
    return {};
  }
}
