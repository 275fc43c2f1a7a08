/*
 * Draws whole screens in a test DOM with fake timers and checks what a user would see: rocket,
 * content, dots, "Retry" and the space at the bottom. Most tests call `open`, which mounts a
 * ScrollViewScreen and returns a function that redraws the same screen with another record. Loads
 * therefore happen only when a test says so, and time moves only through `pass`.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { type PropsWithChildren, type ReactNode, useState } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { beforeEach, expect, test, vi } from 'vitest';
import { Text } from '../Text';
import { FlatListScreen } from './FlatListScreen';
import type { RenderMode } from './renderState';
import { ScrollViewScreen } from './ScrollViewScreen';

const RECORDS = {
  loading: { isProcessing: true },
  loaded: { isProcessed: true },
  failed: { isProcessingFailed: true },
};
/**
 * The bottom inset of 34 is what the test of the home bar adds up with.
 */
const Phone = ({ children }: PropsWithChildren) => (
  <SafeAreaInsetsContext value={{ top: 0, left: 0, right: 0, bottom: 34 }}>{children}</SafeAreaInsetsContext>
);
const onRefresh = vi.fn();
/**
 * Moving the clock inside `act` lets the state changes and effects that the timers cause finish
 * before the next check.
 */
const pass = (time: number) => act(() => vi.advanceTimersByTimeAsync(time));
const seen = () => ({ rocket: !!screen.queryByLabelText('Loading'), content: !!screen.queryByText('Content') });

function open(first: keyof typeof RECORDS, renderMode?: RenderMode) {
  const drawn = (name: keyof typeof RECORDS) => (
    <ScrollViewScreen
      refreshable
      resource={RECORDS[name]}
      renderMode={renderMode}
      onRefresh={onRefresh}
      renderScreen={() => <Text renderAs="body1">Content</Text>}
    />
  );
  const { rerender } = render(drawn(first), { wrapper: Phone });
  // Redrawing in place keeps the screen's memory; a new mount would forget what was loaded or
  // failed before.
  return (name: keyof typeof RECORDS) => rerender(drawn(name));
}

// The returned function runs after each test. It unmounts while the fake timers are still in
// place, so effects clear their timers on the same clock that set them.
beforeEach(() => {
  vi.useFakeTimers();
  onRefresh.mockReset();
  return () => {
    cleanup();
    vi.useRealTimers();
  };
});

test('a quick load shows no rocket', async () => {
  const become = open('loading');
  // 200 ms is less than the default delay of 300 ms, so the load ends first and the waiting timer
  // is cleared.
  await pass(200);
  become('loaded');
  await pass(2000);
  expect(seen()).toEqual({ rocket: false, content: true });
});

test('a slow load shows the rocket after 300 ms, and its ending once', async () => {
  const become = open('loading');
  await pass(299);
  expect(seen()).toEqual({ rocket: false, content: false });
  await pass(1701);
  expect(seen()).toEqual({ rocket: true, content: false });
  become('loaded');
  await pass(500);
  // The content is already drawn under the rocket, which stays until its ending has played.
  expect(seen()).toEqual({ rocket: true, content: true });
  await pass(1300);
  expect(seen()).toEqual({ rocket: false, content: true });
  // The long wait proves that the rocket doesn't come back once it has been removed.
  await pass(5000);
  expect(seen()).toEqual({ rocket: false, content: true });
});

test('after a failure "Retry" asks again, and is busy until the answer', async () => {
  const become = open('failed');
  const retry = () => screen.getByRole('button', { name: 'Retry' });
  fireEvent.click(retry());
  expect(onRefresh).toHaveBeenCalledOnce();
  become('loading');
  await pass(1000);
  // The failure outlasts the new load, so the button stays and shows that it is busy. A remembered
  // failure also keeps the rocket from coming, though 1000 ms is well past its delay.
  expect(retry().getAttribute('aria-busy')).toBe('true');
  expect(seen()).toEqual({ rocket: false, content: false });
  become('loaded');
  await pass(400);
  expect(seen()).toEqual({ rocket: false, content: true });
});

/**
 * Drags one finger down from 100 by `distance`, with a first small move to 110.
 */
function pull(distance: number) {
  const target = screen.getByText('Content');
  const at = (clientY: number) => [{ identifier: 0, target, clientX: 0, clientY }];
  for (const [name, touches] of [
    ['touchStart', at(100)],
    ['touchMove', at(110)],
    ['touchMove', at(100 + distance)],
  ] as const)
    fireEvent[name](target, { touches, changedTouches: touches });
  // A lifted finger is no longer among `touches`, only among `changedTouches`.
  fireEvent.touchEnd(target, { touches: [], changedTouches: at(100 + distance) });
}

test('a pull to refresh asks once and keeps the content', async () => {
  const become = open('loaded');
  // 60 is too short a pull to ask for anything, while 150 is enough.
  pull(60);
  expect(onRefresh).not.toHaveBeenCalled();
  pull(150);
  expect(onRefresh).toHaveBeenCalledOnce();
  become('loading');
  // A second pull during the load is ignored, because the handler returns while a record is
  // loading.
  pull(150);
  expect(onRefresh).toHaveBeenCalledOnce();
  await pass(1000);
  expect(screen.getByText('Content')).toBeTruthy();
  expect(screen.getByRole('progressbar')).toBeTruthy();
  become('loaded');
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('what is shown is not drawn again while it is loaded anew', () => {
  // The spy is made once, outside `drawn`, so each redraw hands over the same function. An inline
  // one would be new each time and could be called again.
  const content = vi.fn(() => <Text renderAs="body1">Content</Text>);
  const drawn = (name: keyof typeof RECORDS) => <ScrollViewScreen resource={RECORDS[name]} renderScreen={content} />;
  const { rerender } = render(drawn('loaded'), { wrapper: Phone });
  rerender(drawn('loading'));
  rerender(drawn('loaded'));
  expect(content).toHaveBeenCalledOnce();
});

/**
 * Keeps its open state to itself, so `aria-expanded` tells whether a row is still the same
 * component.
 */
function Question({ id }: { id: number }) {
  const [isOpen, setOpen] = useState(false);
  return <button type="button" aria-label={String(id)} aria-expanded={isOpen} onClick={() => setOpen(true)} />;
}

test('an opened row of a list stays the one that is open when others come and go', () => {
  const drawn = (ids: number[]) => (
    <FlatListScreen
      resource={RECORDS.loaded}
      getData={() => ids.map((id) => ({ id }))}
      renderItem={({ item }) => <Question id={item.id} />}
    />
  );
  const open = () => screen.queryAllByRole('button', { expanded: true }).map((row) => row.getAttribute('aria-label'));
  const { rerender } = render(drawn([1, 2, 3]), { wrapper: Phone });
  fireEvent.click(screen.getByRole('button', { name: '1' }));
  // Row 1 moves from the first place to the third. If rows were known by their place, row 4 would
  // now be the open one.
  rerender(drawn([4, 2, 1, 5]));
  expect(open()).toEqual(['1']);
  rerender(drawn([6, 2, 5]));
  expect(open()).toEqual([]);
});

test('what scrolls ends above the home bar, or what stands below it does', () => {
  const text = (words: string) => () => <Text renderAs="body1">{words}</Text>;
  const drawn = (renderSiblings?: () => ReactNode) => (
    <ScrollViewScreen
      resource={RECORDS.loaded}
      contentContainerStyle={{ padding: 6 }}
      renderScreen={text('Content')}
      renderSiblings={renderSiblings}
    />
  );
  // Relies on the text's parent being the content container whose padding is measured.
  const space = () => getComputedStyle(screen.getByText('Content').parentElement as Element).paddingBottom;
  const { rerender } = render(drawn(), { wrapper: Phone });
  // The screen's own 6 and the inset of 34 make 40. With siblings below, the container keeps its 6
  // and an empty view after them takes the 34.
  expect(space()).toBe('40px');
  rerender(drawn(text('Button')));
  expect(space()).toBe('6px');
  expect(getComputedStyle(screen.getByText('Button').nextElementSibling as Element).height).toBe('34px');
});
