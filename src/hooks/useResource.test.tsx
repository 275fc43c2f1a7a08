import { NavigationContext } from '@react-navigation/native';
import { act, cleanup, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { type AppStore, createStore } from '../store/createStore';
import { invalidateItem } from '../store/resources/electives';
import { invalidateList } from '../store/resources/feeds';
import { useResource, useResourceList } from './useResource';

let store: AppStore;
const asked = vi.fn();

/** As much of a screen as the hook asks about. */
const screen = {
  isSeen: true,
  events: new EventTarget(),
  isFocused: () => screen.isSeen,
  addListener(event: string, listener: () => void) {
    screen.events.addEventListener(event, listener);
    return () => screen.events.removeEventListener(event, listener);
  },
};
const seeAgain = () =>
  act(async () => {
    // The blur has to come first: a focus effect that is already running ignores another focus.
    for (const event of ['blur', 'focus']) screen.events.dispatchEvent(new Event(event));
  });

const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <NavigationContext.Provider value={screen as never}>{children}</NavigationContext.Provider>
  </Provider>
);
/**
 * Lets the pending answers reach the store, and the hook draw them, before anything is checked.
 */
const settled = () => act(async () => {});

beforeEach(() => {
  store = createStore();
  asked.mockReset();
  vi.stubGlobal('fetch', async (url: string) => {
    // The id is the part of the address before its last slash.
    asked(url.split('/').at(-2));
    return new Response(url.includes('feed') ? '[]' : '{"sheets": []}');
  });
  // Vitest runs a function returned from here after the test, so no hook stays mounted for the
  // next one.
  return cleanup;
});

test('a record is asked for whenever its screen is seen, when it becomes another one, and by hand', async () => {
  const { result, rerender } = renderHook(
    ({ id }) => useResource('trelChapters', id, { query: { studentEnrollmentId: 'enr-1' } }),
    { wrapper, initialProps: { id: 'ch-1' } },
  );
  const { load } = result.current;
  await settled();
  // The query is a new object at each draw, yet the same record is not asked for again.
  rerender({ id: 'ch-1' });
  expect(asked.mock.calls).toEqual([['ch-1']]);
  await seeAgain();
  rerender({ id: 'ch-2' });
  await settled();
  // This `load` was taken at the first draw, for `ch-1`, but does what the newest draw would do:
  // it asks for `ch-2`.
  await act(async () => load());
  expect(asked.mock.calls.flat()).toEqual(['ch-1', 'ch-1', 'ch-2', 'ch-2']);
  expect(result.current.load).toBe(load);
  expect(result.current.data).toEqual({ sheets: [] });
});

describe('a record that changes only when something marks it', () => {
  test.each([
    ['once', 2],
    ['due', 1],
    ['never', 0],
  ] as const)('"%s": drawn twice it is asked for %i times, then for each mark', async (reads, times) => {
    const draw = () => renderHook(() => useResource('electives', 'enr-1', { reads }), { wrapper });
    // Gone before its answer is there; the record still lands in the store, where the second draw
    // finds it.
    draw().unmount();
    await settled();
    draw();
    await seeAgain();
    // "once" asks at each of the two mounts; "due" asks only at the first, as the second finds a
    // good record. Being seen again adds nothing to either.
    expect(asked).toHaveBeenCalledTimes(times);
    await act(async () => store.dispatch(invalidateItem('enr-1')));
    // "never" does not even subscribe to the store, so a mark goes unnoticed.
    expect(asked).toHaveBeenCalledTimes(reads === 'never' ? 0 : times + 1);
  });

  test('is left alone while nobody sees it', async () => {
    screen.isSeen = false;
    renderHook(() => useResourceList('feeds', { studentId: 'st-1' }, { reads: 'due' }), { wrapper });
    await settled();
    await act(async () => store.dispatch(invalidateList()));
    // The one request is from mounting, which does not depend on focus. The mark adds none,
    // because the store is followed only while the screen is in focus.
    expect(asked).toHaveBeenCalledOnce();
    await seeAgain();
    expect(asked).toHaveBeenCalledTimes(2);
    screen.isSeen = true;
  });
});

test.each(['once', 'due'] as const)(
  '"%s": a record that could not be read is asked for whenever its screen is seen again, and not meanwhile',
  async (reads) => {
    vi.stubGlobal('fetch', async () => {
      asked();
      return new Response('', { status: 500 });
    });
    const draw = () => renderHook(() => useResource('electives', 'enr-1', { reads }), { wrapper });
    const { unmount } = draw();
    await settled();
    // Any action wakes the hook's store listener; it must act on a mark alone, or a failure would
    // ask again at once, without end.
    await act(async () => store.dispatch({ type: 'SOMETHING_ELSE' }));
    expect(asked).toHaveBeenCalledTimes(1);
    await seeAgain();
    expect(asked).toHaveBeenCalledTimes(2);
    unmount();
    draw();
    await settled();
    // A failed read is still due after unmounting, so the new mount asks even with "due".
    expect(asked).toHaveBeenCalledTimes(3);
  },
);

test.each([null, undefined, ''])('for the id %j nothing is asked', async (id) => {
  const { result } = renderHook(() => useResource('electives', id), { wrapper });
  // Even by hand nothing is sent: without an entry `load` does not dispatch.
  await act(async () => result.current.load());
  expect(asked).not.toHaveBeenCalled();
  expect(result.current.resource.isLoadingFailed).toBe(false);
});
