/*
 * Runs the request hooks against a real store with `fetch` replaced, so that an answer passes
 * through middleware and reducer before a component sees it. Store and answer are made anew before
 * each test. Some tests read through the store directly, others through the hook's own dispatch
 * functions, since a hook without an id follows just what it asked for itself.
 */
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { type AppStore, createStore } from '../createStore';
import { ACTIONS as logout } from '../resources/logout';
import * as otp from '../resources/otp';
import * as streakSummary from '../resources/streakSummary';
import * as students from '../resources/students';
import { useRRRGet, useRRRGetAll, useRRRPost } from './hooks';

/** Passes for a child and for a streak. */
const ANSWER = { id: 'st-1', current_date: '2027-01-12', date_wise_sessions: [{ date: '2027-01-12' }] };

let store: AppStore;
const answer = vi.fn<() => unknown>();
beforeEach(() => {
  store = createStore();
  answer.mockReset().mockImplementation(() => ANSWER);
  // Each call makes a new `Response`, since a body can be read once, and asks `answer` anew, so a
  // test can change what comes back between two reads.
  vi.stubGlobal('fetch', async () => new Response(JSON.stringify(answer())));
});

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const readStreak = (id: string) => act(() => store.dispatch(streakSummary.get(id)));

/** Hears what the hook gives at each further drawing. */
function counted(use: () => unknown) {
  const drawn = vi.fn();
  renderHook(() => drawn(use()), { wrapper });
  drawn.mockClear();
  return drawn;
}

describe('a component is not drawn again', () => {
  test('when another record changes', async () => {
    const drawn = counted(() => useRRRGet('streakSummary', 'st-1').resource);
    // Same slice with another id, then the same id in another slice: neither may reach this
    // component.
    await readStreak('st-2');
    await act(() => store.dispatch(students.get('st-1')));
    expect(drawn).not.toHaveBeenCalled();
    // Without this the test would also pass for a hook that hears nothing.
    await readStreak('st-1');
    expect(drawn.mock.lastCall).toMatchObject([{ isLoaded: true }]);
  });

  test('when what it shows is read again and comes back equal', async () => {
    await readStreak('st-1');
    const drawn = counted(() => useRRRGet('streakSummary', 'st-1').data);
    // The body is parsed into new objects and the flags change twice, yet `data` keeps its
    // reference and is all that this component looks at.
    await readStreak('st-1');
    expect(drawn).not.toHaveBeenCalled();

    answer.mockReturnValue({ ...ANSWER, current_streak: 3 });
    await readStreak('st-1');
    expect(drawn).toHaveBeenCalledExactlyOnceWith({ ...ANSWER, current_streak: 3 });
  });
});

describe('a reading hook', () => {
  test('finds its entry by value, and asks with functions that never change', async () => {
    const query = () => ({ with_products: true, with_teacher_info: true });
    const { result, rerender } = renderHook(() => useRRRGet('students', 'st-1', query()), { wrapper });
    const { dispatchGet } = result.current;
    // React takes what an effect returns for its cleanup, so no promise may come out of here.
    await act(async () => expect(dispatchGet(students.get, 'st-1', query())).toBeUndefined());
    rerender();
    expect(result.current.resource.isLoaded).toBe(true);
    expect(result.current.dispatchGet).toBe(dispatchGet);
  });

  test('without an id follows what it asked for last, from the moment it asks', async () => {
    const { result } = renderHook(() => useRRRGetAll('students'), { wrapper });
    act(() => result.current.dispatchGetAll(students.getAll, { parent_id: 'par-1' }));
    expect(result.current.isProcessing).toBe(true);
    await vi.waitFor(() => expect(result.current.isProcessing).toBe(false));
    // The followed entry is now gone from the slice, which has to look like never asked, not like
    // a failure.
    act(() => void store.dispatch({ type: logout.POST_SUCCESS }));
    expect(result.current.resource).toMatchObject({ isProcessingFailed: false, isProcessed: false });
  });

  test.each([null, undefined, ''])("shows nobody else's record for the id %j", async (nobody) => {
    const { result, rerender } = renderHook(({ id }) => useRRRGet('streakSummary', id), {
      wrapper,
      initialProps: { id: 'st-1' as string | null | undefined },
    });
    // The hook now has 'st-1' as its last request too. An `undefined` that is passed still counts
    // as an argument, so it must not fall back to that.
    await act(async () => result.current.dispatchGet(streakSummary.get, 'st-1'));
    expect(result.current.data).toBeDefined();
    rerender({ id: nobody });
    expect(result.current.data).toBeUndefined();
  });
});

test('a writing hook reports its own last write only', async () => {
  // Both hooks write to the same resource; the request id made at each dispatch keeps them apart.
  const { result } = renderHook(() => [useRRRPost('otp'), useRRRPost('otp')] as const, { wrapper });
  const heard = vi.fn();
  await act(async () => result.current[0].dispatchPost(otp.post, {}, undefined, heard));
  expect(result.current.map(({ isProcessed }) => isProcessed)).toEqual([true, false]);
  expect(heard).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ isProcessed: true }));

  vi.stubGlobal('fetch', async () => new Response('{"message": "Too many"}', { status: 429 }));
  await act(async () => result.current[1].dispatchPost(otp.post, {}));
  expect(result.current.map(({ error }) => error)).toEqual([undefined, { message: 'Too many' }]);
});
