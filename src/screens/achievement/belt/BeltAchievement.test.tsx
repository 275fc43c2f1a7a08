/*
 * Runs the whole belt celebration on a fake clock and checks what is on the page at chosen
 * moments. Both tests read their student from one store, filled once by a login action when the
 * module loads. `celebrate` renders the page with overrides for the award, `later` moves the
 * clock, and the queries then look at the result.
 */
import { act, cleanup, render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
// Sets a timer when it comes, which on a busy machine may be after the page was left.
import '../../../device/browser/lottiePlayer';
import type { AchievementOf } from '../../../routes/params';
import { createStore } from '../../../store/createStore';
import { BeltAchievement } from './BeltAchievement';

beforeEach(() => void vi.useFakeTimers());
// The page is unmounted while the fake clock still rules, so a pending timer is cleared on the
// clock that set it.
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

const store = createStore();
/**
 * The outer spaces show that the name gets trimmed. `$&` would turn into the matched text if the
 * name ever served as a replacement string in `String.replace`.
 */
const student = { id: 'asha', name: ' Jo$& Lee ', grade: '5', teachers: [] };
store.dispatch({
  type: 'LOGIN_POST_SUCCESS',
  payload: { value: { id: 1, user_data: {}, parent: { id: 1 }, students: [student] } },
});

const celebrate = (belt: Partial<AchievementOf<'BELT'>> = {}) => {
  const data = {
    achievementType: 'BELT',
    achievedOn: '01-01-2027',
    subject: 'Maths',
    programName: 'Grade 5',
    currentBelt: 'Green',
    previousBelt: 'Orange',
    ...belt,
  } as const;
  return render(
    <Provider store={store}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <BeltAchievement data={data} />
      </SafeAreaInsetsContext>
    </Provider>,
  );
};
/**
 * Goes in steps of 20 ms, each inside `act`, so that state changes and effects settle and can
 * start the next timer before time moves on. 4600 ms takes 230 steps.
 */
const later = async (ms: number) => {
  for (let passed = 0; passed < ms; passed += 20) await act(() => vi.advanceTimersByTimeAsync(20));
};
const greeting = () => screen.queryByText(/^Congrats! Jo\$& is/);
const share = () => screen.queryByRole('button', { name: 'Share' });

test('the new belt settles when the opening has ended, its certificate follows, and then the buttons', async () => {
  celebrate();
  await later(4600);
  expect(greeting()).toBeNull();
  await later(400);
  expect([!!greeting(), !!share()]).toEqual([true, false]);
  await later(1100);
  expect(share()).toBeTruthy();
});

test('a belt that this app doesn’t know keeps its name, and missing goals count as none', async () => {
  celebrate({ currentBelt: 'RAINBOW' });
  await later(5000);
  for (const text of [
    'Jo$& is a Rainbow Belt!',
    'This is to certify that Jo$& Lee is upgraded to the Rainbow Belt in Maths Grade 5.',
    'This is to certify that Jo$& Lee is upgraded to RAINBOW Belt in Maths Grade 5.',
  ])
    expect(document.body.textContent).toContain(text);
  expect(screen.getAllByText('0/0 Goals Mastered')).toHaveLength(2);
});
