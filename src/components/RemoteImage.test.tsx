/*
 * Tests when a remote picture shows its thumbnail, reports a failure and is asked for again. Time
 * is faked, load and error events are fired by hand, and breaks are ended through `endBreak`, so
 * no network is needed.
 */
import { act, cleanup, fireEvent, render } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { endBreak } from '../utils/afterBreak';
import { RemoteImage } from './RemoteImage';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

const later = (ms: number) => act(() => vi.advanceTimersByTime(ms));
/**
 * Counts only notes whose second argument is the debug log's name, so other calls to the device
 * don't disturb the test.
 */
const debugEvents = () =>
  window.device?.calls().filter(({ call, args }) => call === 'crashReports.note' && args[1] === 'Debug Log');

function draw(name: string) {
  const url = `https://host.example/${name}.png`;
  const { container } = render(<RemoteImage url={url} thumbnail={{ uri: 'faint.png' }} width={24} height={24} />);
  const hasThumbnail = () => container.innerHTML.includes('faint.png');
  // Looked up afresh at each call, because a retry replaces the element and an old reference would
  // go stale.
  const picture = () => container.querySelector(`[src="${url}"]`) as Element;
  return { picture, hasThumbnail };
}

test('the thumbnail comes after half a second and goes with the picture', () => {
  const { picture, hasThumbnail } = draw('slow');
  later(499);
  expect(hasThumbnail()).toBe(false);
  // 499 and 1 make exactly the 500 milliseconds of the thumbnail's timer.
  later(1);
  expect(hasThumbnail()).toBe(true);
  fireEvent.load(picture());
  later(1);
  expect(hasThumbnail()).toBe(false);
});

test('a quick picture never shows its thumbnail', () => {
  const { picture, hasThumbnail } = draw('quick');
  fireEvent.load(picture());
  later(1000);
  expect(hasThumbnail()).toBe(false);
});

test('a missing picture keeps its thumbnail and is reported once', () => {
  const { picture, hasThumbnail } = draw('missing');
  fireEvent.error(picture());
  later(5000);
  expect(hasThumbnail()).toBe(true);
  expect(debugEvents()).toHaveLength(1);
});

test('a missing picture is asked for after the next answer, then only after a break', () => {
  const { picture } = draw('gone');
  // Fails the present picture, ends a wait, and tells a retry by whether another element has taken
  // its place.
  const isAskedAfter = (wasBreak: boolean) => {
    const before = picture();
    fireEvent.error(before);
    act(() => endBreak(wasBreak));
    return picture() !== before;
  };
  // The first failure is content with the next answer, so false is enough. The second isn't, and
  // its element stays until true comes. The fourth step fails the newly mounted picture, which
  // again needs a real break.
  expect([false, false, true, false].map(isAskedAfter)).toEqual([true, false, true, false]);
});

test('a grey picture, which phones hear no failure of, is asked for after a break unless it is there', () => {
  const { container } = render(<RemoteImage url="https://host.example/grey.png" width={24} height={24} greyscale />);
  const picture = () => container.querySelector('img') as Element;
  const first = picture();
  act(() => endBreak(true));
  const second = picture();
  expect(second).not.toBe(first);
  fireEvent.load(second);
  act(() => endBreak(true));
  // Once loaded, the same element must survive a further break.
  expect(picture()).toBe(second);
});
