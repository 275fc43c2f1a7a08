/*
 * Builds the page on which a parent invites friends. The query and the Host header shape the
 * invitation, which is packed into the button and handed to the app on a tap; the page itself
 * shares nothing. The drawing is put together anew for each visit, while the module behind it is
 * loaded once.
 */
import type { Call } from '../core/endpoint.ts';
import { says, styledPage, text } from './page.ts';

/**
 * The numbers of the steps come from a CSS counter, so STEPS can grow or change order without
 * numbering. The footer sticks to the bottom and adds the safe area, which keeps the button clear
 * of a phone's home bar.
 */
const STYLE = `
  body { display: flex; flex-direction: column; min-height: 100dvh }
  header { position: relative; background: #ecf8ff; border-radius: 0 0 32px 32px; overflow: hidden }
  svg { display: block; width: 100%; height: min(34vh, 264px) }
  .close { position: absolute; top: 8px; right: 8px; width: 44px; height: 44px; padding: 0; border: 0; border-radius: 50%; font-size: 0; background: #fff }
  .close::before { content: "×"; font-size: 28px; line-height: 44px }
  main { flex: 1; padding: 24px 24px 0 }
  h1 { margin: 0 0 8px; font-size: 26px; line-height: 1.2 }
  p { margin: 0 }
  ol { margin: 20px 0; padding: 0; list-style: none; counter-reset: step }
  li { display: flex; align-items: center; gap: 12px; margin-bottom: 12px; counter-increment: step }
  li::before { content: counter(step); flex: none; width: 32px; border-radius: 50%; font-weight: 600; line-height: 32px; text-align: center; background: #ffdc83 }
  footer { position: sticky; bottom: 0; padding: 12px 24px calc(16px + env(safe-area-inset-bottom)); background: #fff }
  .invite { width: 100%; padding: 14px; border: 1px solid #2b2b2b; border-radius: 28px; font-weight: 600; color: inherit; background: #ffba07 }`;

const STEPS = [
  'Send your invitation to friends and family.',
  'Their child takes a first class, free of charge.',
  'When they join, both families get two classes more.',
];

/** Two friends, and a gift on its way from one to the other. */
async function friends() {
  // Drawn with the first visit: the icons take a moment to read.
  const { art, disc, line } = await import('../static/art/kit.ts');
  // SVG paints in the order of the text, so what comes first lies behind. The curve from one child
  // to the other peaks at y = (130 + 2 × 20 + 130) / 4 = 75, which is where the gift is set.
  return `<svg viewBox="0 0 360 240" aria-hidden="true">${
    disc(180, 250, 150, '#8dd5f1', { alpha: 0.45 }) +
    line('M92 130 Q180 20 268 130', '#0a80d5', 3, 0.35) +
    art('wrapped-gift', 180, 76, 76, { turn: -8 }) +
    art('girl', 86, 172, 104) +
    art('boy', 274, 172, 104) +
    art('confetti-ball', 36, 70, 44, { turn: -12 }) +
    art('party-popper', 318, 92, 40, { flip: true }) +
    art('star', 122, 36, 20) +
    art('star', 246, 40, 16)
  }</svg>`;
}

export async function referral({ query, headers }: Call) {
  // The link leads back to the host that the page was asked from, under the /r/ path that the
  // table of pages answers. Encoding keeps the parent's code in one part of the path: a/b becomes
  // a%2Fb.
  const invitation = {
    type: 'REFERRAL_SHARE_INVITE',
    text: 'My children learn maths and coding in live classes with Tovalen. Here is a free first class for yours:',
    link: `http://${headers.host}/r/${encodeURIComponent(String(query.u ?? ''))}`,
  };
  return styledPage(
    'Invite your friends',
    STYLE,
    `<header>${await friends()}${says('Close', { type: 'REFERRER_HOME_CLOSED' }, 'close')}</header>
<main>
  <h1>Learning is more fun with friends</h1>
  ${text('Give a friend a free class, and get more classes for your own child.')}
  <ol>${STEPS.map((step) => `<li>${step}</li>`).join('')}</ol>
</main>
<footer>${says('Invite friends', invitation, 'invite')}</footer>`,
  );
}
