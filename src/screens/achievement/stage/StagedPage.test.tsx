/*
 * Checks when the staged page shows its parts, and which buttons it ends with. A helper renders
 * the page with empty header, text and card, and a faked clock is moved on between looks at the
 * screen.
 */
import { act, cleanup, render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Text } from '../../../components/older/Text';
import burst from '../../../lottie/packaged/goal-burst.lottie.json';
import fan from '../../../lottie/packaged/goal-fan.lottie.json';
import { GoalBadge } from '../drawings';
import { StagedPage } from './StagedPage';

beforeEach(() => void vi.useFakeTimers());
// Unmounting comes first, so that the page's clean-up still meets the faked clock its timers were
// made with.
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});
/** In frames: a stage is drawn before the next one starts. */
const later = async (ms: number) => {
  // Rounds up to whole frames: 450 ms pass as 23 frames, 460 ms in all.
  for (let passed = 0; passed < ms; passed += 20) await act(() => vi.advanceTimersByTimeAsync(20));
};

const page = (more: { endsEarly?: boolean; url?: string } = {}) => (
  <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
    <StagedPage
      badge={GoalBadge}
      fan={fan}
      burst={burst}
      corner={<Text>corner</Text>}
      header={null}
      text={null}
      card={null}
      {...more}
    >
      <Text>goals</Text>
    </StagedPage>
  </SafeAreaInsetsContext>
);
/**
 * The query gives null where nothing is found instead of throwing, so absence can be tested too.
 */
const share = () => screen.queryByRole('button', { name: 'Share' });

test('each stage waits for the one before: the corner after half a second, goals and buttons after three', async () => {
  render(page());
  await later(450);
  expect(screen.queryByText('corner')).toBeNull();
  await later(150);
  expect(screen.getByText('corner')).toBeTruthy();
  // Brings the clock to 2980 ms. Badge 500, header 500, pause 1000, rule 500 and text 500 make
  // 3000, so the last stage is still just ahead.
  await later(2360);
  expect([screen.queryByText('goals'), share()]).toEqual([null, null]);
  await later(600);
  expect(screen.getByText('goals')).toBeTruthy();
  expect(share()).toBeTruthy();
});

// Each expected pair says whether the share button is there, then whether the launch link is. An
// address that fails the test costs the link but not the sharing.
test.each([
  ['without an end', { endsEarly: true }, [false, false]],
  ['with published work', { url: 'http://code.example' }, [true, true]],
  ['with an address that is no page', { url: 'httpx:code.example' }, [true, false]],
])('a page %s', async (_, props, buttons) => {
  render(page(props));
  // Well past the 3000 ms of all stages, so what is absent now is not merely late.
  await later(4000);
  expect([!!share(), !!screen.queryByText('Launch the code')]).toEqual(buttons);
});
