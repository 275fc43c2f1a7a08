type PageMessage = { type: 'REFERRER_HOME_CLOSED' } | { type: 'REFERRAL_SHARE_INVITE'; text: string; link: string };

const isText = (value: unknown) => typeof value === 'string';

/** What the page asks for; nothing for what can't be read, or holds no invitation to share. */
export function readMessage(said: string): PageMessage | null {
  try {
    const message = JSON.parse(said);
    const { type, text, link } = message;
    const isKnown =
      type === 'REFERRER_HOME_CLOSED' || (type === 'REFERRAL_SHARE_INVITE' && isText(text) && isText(link));
    return isKnown ? message : null;
  } catch {
    return null;
  }
}
