/*
 * Serves the page that plays a worksheet, and keeps in memory what has been played, one record for
 * each session name. The player's source is written into the page and gets its origins as an
 * argument, so it can not reach anything in its module. keepAnswers replaces the whole record and
 * readAnswers gives it back; both turn the name into a string first, so that they meet at the same
 * key.
 */
import type { Call } from '../core/endpoint.ts';
import { NEXT_DOOR, withOrigins } from '../core/origins.ts';
import type { Played } from '../families/worksheets.ts';
import { styledPage, written } from './page.ts';
import { player } from './player.ts';

/**
 * The tick and the cross are drawn after an i element, so an option needs one inside it; a text
 * field can hold none and shows its result by colour alone. WebKit greys disabled text through its
 * own fill colour, hence the second colour for :disabled.
 */
const STYLE = `
  html, body { height: 100% }
  main { position: absolute; inset: 0; overflow: auto; scrollbar-width: none; overscroll-behavior: none }
  section { box-sizing: border-box; max-width: 720px; min-height: 100%; margin: 0 auto; padding: 48px 0 12px }
  h1 { margin: 0 0 16px; font-size: 20px; font-weight: 600; line-height: 1.35; text-wrap: pretty; overflow-wrap: anywhere }
  h1 b { display: inline-block; min-width: 26px; margin-right: 10px; border-radius: 13px; font-size: 14px; line-height: 26px; text-align: center; color: #1f48d8; background: #e3f1ff }
  .options { display: grid; grid-template-columns: 1fr 1fr; gap: 10px }
  .options button { display: flex; align-items: center; justify-content: space-between; gap: 8px; min-height: 48px; padding: 8px 16px; border: 2px solid #d5dcea; border-radius: 14px; text-align: left; color: inherit; background: #fff; touch-action: manipulation }
  input { width: 200px; min-height: 48px; box-sizing: border-box; padding: 4px 16px; border: 2px solid #d5dcea; border-radius: 14px; font: 600 20px/1.4 system-ui, sans-serif; color: inherit; background: #fff; outline: 0 }
  .options [aria-pressed=true], input:focus { border-color: #1f48d8; background: #f1f6ff }
  :disabled { opacity: 1; color: #2b2b2b; -webkit-text-fill-color: #2b2b2b }
  .options .right, input.right { border-color: #149a53; background: #e6faec }
  .options .wrong, input.wrong { border-color: #f76e66; background: #fff0ee }
  .right i::after { content: "✓"; color: #149a53 }
  .wrong i::after { content: "✗"; color: #da3e35 }
  i { font-style: normal; font-weight: 700 }
  .note { margin: 12px 0 0; font-weight: 600 }
  ul { margin: 12px 0 0; padding: 0; list-style: none }
  li { margin-top: 6px; padding: 8px 14px; border-radius: 12px; background: #fff5d9 }
  li::before { content: "💡 " }`;

/** Plays the questions of a signed request. Only the app next door may run scripts in it. */
export const worksheet = ({ headers: { host = '' } }: Call) =>
  styledPage(
    'Worksheet',
    STYLE,
    `<main><section></section></main>
<script>(${player})(${written([`http://${host}`, withOrigins(NEXT_DOOR, host)])})</script>`,
  );

/**
 * Stands in for a session that has no record yet. The same object goes to every such caller, so it
 * must not be changed.
 */
const NOTHING: Played = { n: 0, item: 0, question: 0, answers: {} };

/** Under whatever name the signed request gives: it never becomes part of a path. */
export const readAnswers = ({ memory, query }: Call) => memory.played.get(String(query.session)) ?? NOTHING;

/** Two messages may overtake each other. */
export const keepAnswers = ({ memory, body }: Call<{ session: string; played: Played }>) => {
  const session = String(body.session);
  // With n 3 kept, a late message with n 2 is dropped, while another n 3 replaces the record. The
  // first message for a session passes from n 0 on.
  if (body.played.n >= (memory.played.get(session)?.n ?? 0)) memory.played.set(session, body.played);
};
