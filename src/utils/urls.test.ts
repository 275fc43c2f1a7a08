// @vitest-environment jsdom
import { expect, test } from 'vitest';
import '../device/environment';
import { isOwnOrSecure, openURL } from './urls';

test.each([
  'https://www.tovalen.example/terms/',
  'http://localhost:4000/store',
  'mailto:help@tovalen.example',
  'tel:+919876543210',
  'market://details?id=com.mirelund.zivezoduvu',
  'itms-apps://apps.apple.com/app/id1503918274',
])('%s opens outside the app', async (url) => {
  await openURL(url);
  // The last call recorded must be the opening of this very address, unchanged.
  expect(window.device?.calls().at(-1)).toEqual({ call: 'links.open', args: [url] });
});

// One of the listed schemes must stand at the very start, so a bare path and an empty text are
// refused like a foreign scheme.
test.each(['javascript:alert(1)', 'intent://pay#Intent;end', 'file:///data/a', 'pendra:///chat', '/terms', ''])(
  '"%s" is reported, not opened',
  async (url) => {
    await openURL(url);
    // openURL catches its own error, so awaiting it doesn't reject and the report is what shows
    // the refusal.
    expect(window.device?.calls().at(-1)).toEqual({
      call: 'crashReports.error',
      args: [`Error: URL not supported - ${url}`],
    });
  },
);

// A bare path can't be parsed without a base, so it has no origin and isn't shown.
test.each([
  ['https://films.example/1', true],
  ['http://films.example/1', false],
  [`${location.origin}/film`, true],
  ['/film', false],
])('%s is shown within the app: %s', (url, isShown) => expect(isOwnOrSecure(url)).toBe(isShown));
