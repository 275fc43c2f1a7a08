// @vitest-environment jsdom
// @vitest-environment-options { "url": "http://localhost/?install=later" }
import type { UnknownAction } from 'redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { events } from '../device/browser/events';
import { crashReports } from '../device/crashReports';
import { type DeeplinkState, deeplinkReducer } from '../store/slices/deeplink';
import { listenForLinks } from './listenForLinks';

/**
 * Here the flag is a boolean and in the next helper a text: the code compares String(flag) with
 * 'true', so it has to cope with both.
 */
const INSTALLED = { status: 'success', data: { is_first_launch: false } };
const first = (deep_link_value?: string) => ({ status: 'success', data: { is_first_launch: 'true', deep_link_value } });
const opened = (data: object, status = 'success') => ({ status, data });

/**
 * The time counts in milliseconds from the start of listening, not from the happening before, so a
 * list has to be in ascending order.
 */
type Happening = [at: number, happens: 'install' | 'open' | 'url', what: object | string];

let state: DeeplinkState | undefined;
let settledAt: number | undefined;
let stop: () => void;
// The fake clock has to be in place before listenForLinks runs, since that sets its splash timer
// at once and the start is read from the same clock.
beforeEach(() => {
  vi.useFakeTimers();
  state = undefined;
  settledAt = undefined;
  const start = Date.now();
  stop = listenForLinks((action: UnknownAction) => {
    state = deeplinkReducer(state, action);
    // Keeps the time of the first action only. Links are merely captured until the splash ends, so
    // the first action is the one that ends it.
    settledAt ??= Date.now() - start;
  });
});
afterEach(() => {
  stop();
  vi.useRealTimers();
});

/**
 * Plays the happenings on the fake clock and returns when the splash ended and which link stands
 * at the end.
 */
function live(happenings: Happening[], until = 10_000) {
  let now = 0;
  for (const [at, happens, what] of happenings) {
    // Timers that fall due on the way fire before the happening: one at 5000 finds the splash of
    // 1655 already over.
    vi.advanceTimersByTime(at - now);
    now = at;
    if (happens === 'url') events.link.emit(what as string);
    else events[happens === 'install' ? 'installRecord' : 'openRecord'].emit(what as Record<string, unknown>);
  }
  // Runs on to ten seconds, past the longest wait of 6155, so that a case without any answer
  // settles too.
  vi.advanceTimersByTime(until - now);
  return [settledAt, state?.url ?? null];
}

/**
 * Two links that both count as the app's own, so that a case with both shows which one won.
 */
const A = 'pendra:///a';
const B = 'https://www.tovalen.example/apps/tovalen/b';

// After the name and the happenings come the end of the splash and the final link. An answer
// before 1655 lets the splash end at 1655; one during the extra wait ends it at that moment, such
// as 3000; without one it ends at 1655 + 4500 = 6155. The link is read at the very end, so it may
// have come long after the splash.
test.each<[string, Happening[], number, string | null]>([
  ['known at once, no link', [[100, 'install', INSTALLED]], 1655, null],
  [
    'the link that opened the app',
    [
      [100, 'install', INSTALLED],
      [1200, 'open', opened({ link: B })],
    ],
    1655,
    B,
  ],
  [
    'a late answer ends the wait',
    [
      [2000, 'url', A],
      [3000, 'install', INSTALLED],
    ],
    3000,
    A,
  ],
  ['no answer at all', [[2000, 'url', A]], 6155, A],
  ['an answer without data ends the wait too', [[3000, 'install', { status: 'failure' }]], 3000, null],
  [
    'the link of the installation goes before an earlier one',
    [
      [100, 'url', A],
      [200, 'install', first(B)],
    ],
    1655,
    B,
  ],
  [
    'and a later one before it',
    [
      [100, 'install', first(B)],
      [200, 'url', A],
    ],
    1655,
    A,
  ],
  [
    'a first launch without a link clears none that was tapped',
    [
      [100, 'url', A],
      [3000, 'install', first()],
    ],
    3000,
    A,
  ],
  ['a link of the installation that comes too late opens still', [[8000, 'install', first(B)]], 6155, B],
  [
    'other addresses are not for us',
    [
      [100, 'install', INSTALLED],
      [200, 'url', 'fb1://authorize'],
      [300, 'open', opened({ link: 'https://x.example' })],
    ],
    1655,
    null,
  ],
  [
    'an unsuccessful opening is none',
    [
      [100, 'install', INSTALLED],
      [300, 'open', opened({ link: A }, 'failure')],
    ],
    1655,
    null,
  ],
  [
    'a later link',
    [
      [100, 'install', INSTALLED],
      [5000, 'url', A],
    ],
    1655,
    A,
  ],
  [
    'an ordinary opening clears no link',
    [
      [100, 'install', INSTALLED],
      [5000, 'url', A],
      [5001, 'open', opened({})],
    ],
    1655,
    A,
  ],
  [
    'what the system has told of opens once, although the attribution service tells of it later',
    [
      [100, 'install', INSTALLED],
      [5000, 'url', A],
      [5001, 'open', opened({ link: B })],
    ],
    1655,
    A,
  ],
  [
    'but a link that only the attribution service can read opens',
    [
      [100, 'install', INSTALLED],
      [5000, 'open', opened({ link: 'https://get.tovalen.example/Zb5o', deep_link_value: B })],
    ],
    1655,
    B,
  ],
])('%s', (_, happenings, settled, url) => {
  expect(live(happenings)).toEqual([settled, url]);
});

test('analytics hears only the scheme of an address that may hold a token', () => {
  // The spy still calls the real method; it just keeps the arguments.
  const note = vi.spyOn(crashReports, 'note');
  const link = 'fb1://authorize#access_token=secret';
  live([
    [100, 'url', link],
    [101, 'open', opened({ link, access_token: 'secret' })],
    [200, 'url', A],
    [201, 'open', opened({ link: A, campaign: 'spring' })],
  ]);
  // As one text, the calls can be searched at any depth, whatever argument the token might hide
  // in.
  const heard = JSON.stringify(note.mock.calls);
  expect(heard).not.toContain('secret');
  // Proves that something was noted at all, as an empty record would pass the check above. The
  // foreign record shrinks to its scheme, while the app's own keeps its address and its campaign.
  for (const told of ['"url":"fb1"', '{"link":"fb1"}', `"url":"${A}"`, '"campaign":"spring"'])
    expect(heard).toContain(told);
});
