/*
 * Runs the Post and Patch processors against a real store, with a faked fetch and a faked clock. A
 * test sets the answer and its delay, draws a processor and lets time pass; `sent` then shows what
 * went out and `heard` what was reported. Delays are chosen around the 300 ms after which the
 * rocket appears, since a report comes at once without a rocket and after its ending with one. The
 * last tests take the processor away at different moments, where the report is dropped or comes on
 * leaving.
 */
import { act, cleanup, render, screen } from '@testing-library/react';
import { type ReactNode, StrictMode } from 'react';
import { Provider } from 'react-redux';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { type AppStore, createStore } from '../../store/createStore';
import { useAppSelector } from '../../store/hooks';
import * as login from '../../store/resources/login';
import * as logout from '../../store/resources/logout';
import * as otp from '../../store/resources/otp';
import * as students from '../../store/resources/students';
import { RequestProcessorPatch } from './RequestProcessorPatch';
import { RequestProcessorPost } from './RequestProcessorPost';

let store: AppStore;
/**
 * Hears the method, path and body text of a request when it goes out, before its answer is due.
 */
const sent = vi.fn();
const heard = vi.fn();
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
/**
 * Finds the loader by the role its outer view carries, and gives null instead of throwing when it
 * isn't drawn.
 */
const rocket = () => screen.queryByRole('progressbar');
/**
 * The async variant lets promises settle between timers, so an answer is read and stored within
 * the step; `act` has React draw the result before the next check.
 */
const pass = (time: number) => act(() => vi.advanceTimersByTimeAsync(time));

/** Answers each request after so many milliseconds. */
function answer(delay: number, status: number, body: unknown) {
  // The delay uses the faked `setTimeout`, so an answer arrives only when `pass` moves the clock.
  // The base address lets a relative path be parsed.
  vi.stubGlobal('fetch', async (url: string, { method, body: text }: RequestInit) => {
    sent(method, new URL(url, 'http://localhost').pathname, text);
    await new Promise((resolve) => setTimeout(resolve, delay));
    return new Response(JSON.stringify(body), { status });
  });
}

beforeEach(() => {
  vi.useFakeTimers();
  store = createStore();
  sent.mockReset();
  heard.mockReset();
  // Vitest runs a function returned from `beforeEach` after the test. The tree is unmounted while
  // the clock is still faked, so its timers are cleared on the clock that made them.
  return () => {
    cleanup();
    vi.useRealTimers();
  };
});

/**
 * Makes a new payload object whenever it is drawn, so a processor that followed its payload would
 * send again. Without `loader`, SentRequest's own default applies and the rocket is allowed.
 */
const Code = ({ phone = '1', loader }: { phone?: string; loader?: boolean }) => (
  <RequestProcessorPost
    payload={{ action: otp.post, body: { phone } }}
    loader={loader}
    message="Sending"
    onComplete={heard}
  />
);

/** As the app does: each answer takes the screen away that asked for it. */
function Shell() {
  // The two processors have the same type and place, so the keys are what makes React replace one
  // by the other. Without them the login's instance would stay, with its request marked as sent,
  // and the logout would never go out.
  const signedIn = useAppSelector(({ auth }) => !!auth.parent);
  return signedIn ? (
    <RequestProcessorPost key="out" payload={{ action: logout.post, body: {} }} onComplete={heard} />
  ) : (
    <RequestProcessorPost key="in" payload={{ action: login.post, body: {} }} onComplete={heard} />
  );
}

// The phone becomes 2 while the request is under way and 3 after its answer, yet the body sent
// holds 1: the effect runs for the first drawing, and a ref stops its second run in strict mode.
test('sends one request, also when effects run twice or the payload changes, and reports once', async () => {
  answer(100, 200, { is_new_user: true });
  const strict = ({ children }: { children: ReactNode }) => <StrictMode>{wrapper({ children })}</StrictMode>;
  const { rerender, unmount } = render(<Code loader={false} />, { wrapper: strict });
  rerender(<Code loader={false} phone="2" />);
  await pass(100);
  rerender(<Code loader={false} phone="3" />);
  await pass(5000);
  unmount();
  expect(sent).toHaveBeenCalledExactlyOnceWith('POST', expect.stringContaining('/login/'), '{"phone":"1"}');
  expect(heard).toHaveBeenCalledExactlyOnceWith(
    null,
    { is_new_user: true },
    expect.objectContaining({ isProcessed: true }),
  );
});

describe('the rocket', () => {
  test('stays away from a quick request', async () => {
    // 250 ms is short of the rocket's 300, so the early completion of DelayedRenderer reports
    // without any ending to wait for.
    answer(250, 200, {});
    render(<Code />, { wrapper });
    await pass(250);
    expect(heard).toHaveBeenCalledOnce();
    await pass(1000);
    expect(rocket()).toBeNull();
  });

  test('comes after 300 ms, and the report follows its ending', async () => {
    answer(1000, 200, {});
    render(<Code />, { wrapper });
    await pass(299);
    expect(rocket()).toBeNull();
    await pass(2);
    expect(rocket()?.textContent).toBe('Sending');
    // The clock is now at 1101 ms: the answer came at 1000, but the rocket is still flying off and
    // holds the report back.
    await pass(800);
    expect(heard).not.toHaveBeenCalled();
    // The longest ending takes 1710 ms, so one that begins at 1000 is over by about 2710, before
    // this step stops at 3101.
    await pass(2000);
    expect(heard).toHaveBeenCalledOnce();
    expect(rocket()).toBeNull();
  });
});

test.each([
  [{ message: 'Wrong code' }, 'Wrong code'],
  [{}, 'Something went wrong'],
])('a failure answered with %j reports "%s"', async (body, message) => {
  answer(10, 400, body);
  const payload = { action: students.patch, id: 'st-1', body: { name: 'Asha' } } as const;
  render(<RequestProcessorPatch payload={payload} onComplete={heard} />, { wrapper });
  await pass(10);
  expect(sent).toHaveBeenCalledWith('PATCH', expect.stringContaining('/students/st-1/'), '{"name":"Asha"}');
  // Comparing the whole list of calls also proves that the failure is reported once.
  expect(heard.mock.calls.map(([text]) => text)).toEqual([message]);
});

describe('a processor that goes away', () => {
  // At 500 ms there is no outcome yet, so leaving has nothing to report. The answer at 1000 then
  // finds the component gone and, without `outlives`, is dropped.
  test('before the answer says nothing', async () => {
    answer(1000, 200, {});
    const { unmount } = render(<Code />, { wrapper });
    await pass(500);
    unmount();
    await pass(5000);
    expect(heard).not.toHaveBeenCalled();
  });

  // The outcome is already kept when the component leaves at 1100 ms, so the cleanup in
  // `useSending` reports it. Reporting forgets the course first, which is why the later 5000 ms
  // bring no second call.
  test("during the rocket's ending reports at that moment", async () => {
    answer(1000, 200, {});
    const { unmount } = render(<Code />, { wrapper });
    await pass(1100);
    expect(heard).not.toHaveBeenCalled();
    unmount();
    expect(heard).toHaveBeenCalledOnce();
    await pass(5000);
    expect(heard).toHaveBeenCalledOnce();
  });

  // The login is answered at 400 ms and its processor is replaced, so it reports on leaving. The
  // logout goes out then and is answered at about 800, before the check at 820. The login drawn
  // after it would be answered at about 1200, too late to add a third report.
  test('by its own answer reports: a login takes its screen away, a logout its record', async () => {
    answer(400, 200, { id: 'p', access_token: 'a', user_data: {}, parent: { id: 'p' }, students: [] });
    render(<Shell />, { wrapper });
    await pass(350);
    expect(rocket()).not.toBeNull();
    await pass(60);
    expect(heard).toHaveBeenCalledOnce();
    await pass(410);
    expect(store.getState().auth.parent).toBeFalsy();
    expect(heard.mock.calls.map(([error]) => error)).toEqual([null, null]);
  });
});
