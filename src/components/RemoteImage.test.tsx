import { act, cleanup, render } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { RemoteImage } from './RemoteImage';

/** Pictures that are on their way; each test lets them come or fail. */
class Request {
  static all: Request[] = [];
  src = '';
  onload = () => {};
  onerror = () => {};
  constructor() {
    Request.all.push(this);
  }
  static of = (url: string) => Request.all.filter(({ src }) => src === url);
}

beforeEach(() => {
  Request.all = [];
  vi.useFakeTimers();
  vi.stubGlobal('Image', Request);
});
afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

const later = (ms: number) => act(() => vi.advanceTimersByTime(ms));
const debugEvents = () =>
  window.device?.calls().filter(({ call, args }) => call === 'crashReports.note' && args[1] === 'Debug Log');

function draw(name: string) {
  const url = `https://host.example/${name}.png`;
  const { container } = render(<RemoteImage url={url} thumbnail={{ uri: 'faint.png' }} width={24} height={24} />);
  const hasThumbnail = () => container.innerHTML.includes('faint.png');
  return { url, hasThumbnail };
}

test('the thumbnail comes after half a second and goes with the picture', () => {
  const { url, hasThumbnail } = draw('slow');
  later(499);
  expect(hasThumbnail()).toBe(false);
  later(1);
  expect(hasThumbnail()).toBe(true);
  act(() => Request.of(url)[0]?.onload());
  later(1);
  expect(hasThumbnail()).toBe(false);
});

test('a quick picture never shows its thumbnail', () => {
  const { url, hasThumbnail } = draw('quick');
  act(() => Request.of(url)[0]?.onload());
  later(1000);
  expect(hasThumbnail()).toBe(false);
});

test('a missing picture keeps its thumbnail, is reported once and not asked for again', () => {
  const { url, hasThumbnail } = draw('missing');
  act(() => Request.of(url)[0]?.onerror());
  later(5000);
  expect(hasThumbnail()).toBe(true);
  expect(debugEvents()).toHaveLength(1);
  expect(Request.of(url)).toHaveLength(1);
});
