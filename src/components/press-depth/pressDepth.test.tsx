/*
 * Presses a drawn `RectangleButton` under fake timers and checks when its action runs. The face
 * needs 100 ms for each way, so the tests stop the clock on either side of those moments.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { RectangleButton } from './RectangleButton';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

/**
 * The async variant also lets promises settle between timers, and `act` applies React's updates
 * before the next check.
 */
const later = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

function draw(props: { disabled?: boolean } = {}) {
  const onPress = vi.fn();
  const button = (more = props) => (
    <RectangleButton label="Grade" onPress={onPress} {...more}>
      {null}
    </RectangleButton>
  );
  const { rerender, unmount } = render(button());
  const key = screen.getByRole('button');
  return { key, onPress, unmount, change: (more: typeof props) => rerender(button(more)) };
}
const down = (key: HTMLElement) => fireEvent.mouseDown(key, { button: 0 });
/**
 * `fireEvent` sends just the one event, so the click that a browser adds after a mouse-up is sent
 * by hand.
 */
const up = (key: HTMLElement) => {
  fireEvent.mouseUp(key);
  fireEvent.click(key);
};

test('a tap acts once, when the face is up again', async () => {
  const { key, onPress } = draw();
  down(key);
  // Let go at 60, the face still sinks until 100 and rises until 200: no action yet at 150, one by
  // 300.
  await later(60);
  up(key);
  await later(90);
  expect(onPress).not.toHaveBeenCalled();
  await later(150);
  expect(onPress).toHaveBeenCalledOnce();
});

test('a held key stays down and acts after it is let go', async () => {
  const { key, onPress } = draw();
  down(key);
  await later(1000);
  expect(onPress).not.toHaveBeenCalled();
  up(key);
  // The face is already down when the finger leaves, so it rises at once and needs only 100 more.
  await later(50);
  expect(onPress).not.toHaveBeenCalled();
  await later(150);
  expect(onPress).toHaveBeenCalledOnce();
});

test('a press without a finger acts at once', () => {
  const { key, onPress } = draw();
  // No press-in came before, so the face is at rest and the action runs within the click itself.
  fireEvent.click(key);
  expect(onPress).toHaveBeenCalledOnce();
});

test('a key that has gone, or was disabled under the finger, does nothing', async () => {
  const gone = draw();
  down(gone.key);
  up(gone.key);
  await later(50);
  gone.unmount();
  await later(500);
  expect(gone.onPress).not.toHaveBeenCalled();

  const blocked = draw();
  down(blocked.key);
  up(blocked.key);
  await later(50);
  // The face is still sinking at 50; giving up drops the remembered press, so the rise that
  // follows ends without an action.
  blocked.change({ disabled: true });
  await later(500);
  expect(blocked.onPress).not.toHaveBeenCalled();
});
