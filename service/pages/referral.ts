import type { Call } from '../core/endpoint.ts';
import { page, says, text } from './page.ts';

export const referral = ({ query, headers }: Call) =>
  page(
    'Invite your friends',
    text('Give a friend a free class, and both of you get two classes more.'),
    says('Invite', {
      type: 'REFERRAL_SHARE_INVITE',
      text: 'Join us',
      link: `http://${headers.host}/r/${encodeURIComponent(String(query.u ?? ''))}`,
    }),
    says('Close', { type: 'REFERRER_HOME_CLOSED' }),
  );
