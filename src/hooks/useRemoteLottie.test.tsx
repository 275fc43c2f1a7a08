/*
 * Drives the hook through a small component, with `fetch` replaced by a queue of answers. The
 * tests look at what is drawn, and count requests where the number of tries matters. Nothing here
 * empties the file cache between tests, so each uses an address of its own.
 */
import { act, cleanup, render, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { files } from '../device/files';
import { endBreak } from '../utils/afterBreak';
import { useRemoteLottie } from './useRemoteLottie';

const GOOD = '{"op":90,"fr":30}';
/** What the host answers, one after the other; then nothing but failures. */
let answers: string[] = [];
const asked = vi.fn();

beforeEach(async () => {
  asked.mockClear();
  await files.createFolder('tla_cache');
  vi.stubGlobal('fetch', async (url: string) => {
    asked(url);
    const text = answers.shift();
    if (text === undefined) throw new TypeError('Failed to fetch');
    return new Response(text);
  });
});
afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
});

function Animation({ url }: { url: string }) {
  const { json } = useRemoteLottie({ url });
  return json ? `${json.op} frames` : 'nothing';
}

test('a broken file is fetched again, and the good one shown', async () => {
  // `<html>` does not parse, which costs one of the three further tries; the second download gives
  // `op` 90.
  answers = ['<html>', GOOD];
  render(<Animation url="https://host.example/broken.json" />);
  expect(await screen.findByText('90 frames')).toBeDefined();
  expect(asked).toHaveBeenCalledTimes(2);
});

test('a file that never comes is asked for again three times, and once more when there is a network', async () => {
  answers = [];
  render(<Animation url="https://host.example/never.json" />);
  await waitFor(() => expect(asked).toHaveBeenCalledTimes(4));
  // One first download and three more tries make four; the pause shows that no fifth follows.
  await new Promise((done) => setTimeout(done, 50));
  expect(asked).toHaveBeenCalledTimes(4);
  expect(screen.getByText('nothing')).toBeDefined();
  answers = [GOOD];
  // Ends the waiting that began when the tries ran out: the hook's effect runs anew.
  act(() => endBreak(false));
  expect(await screen.findByText('90 frames')).toBeDefined();
});

test('the former animation is gone as soon as the address changes', async () => {
  answers = [GOOD];
  const { rerender } = render(<Animation url="https://host.example/first.json" />);
  await screen.findByText('90 frames');
  rerender(<Animation url="https://host.example/second.json" />);
  // No answer is needed for this: the hook compares the loaded address with the wanted one while
  // drawing.
  expect(screen.getByText('nothing')).toBeDefined();
});
