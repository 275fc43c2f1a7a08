/*
 * Checks the layout numbers of a field by calling `getLayout` directly, and the focus behaviour by
 * drawing a whole `TextInput` and using it as a person would. The second test compares colours
 * before, during and after focus, so it doesn't depend on the theme's actual values.
 */
import { render, screen } from '@testing-library/react';
import { userEvent } from '@testing-library/user-event';
import { expect, test, vi } from 'vitest';
import { getLayout } from './getLayout';
import { TextInput } from './TextInput';

/**
 * The two sides differ, so that a result tells which of them it came from.
 */
const SIZE = { paddingLeft: 16, paddingRight: 12 };

// `toMatchObject` looks only at the keys that a row names. The last row makes sure that a 0 isn't
// taken for a missing value.
test.each([
  [{}, { paddingLeft: 16, paddingRight: 12, siblingOffset: 16 }],
  [{ siblingPosition: 'right' }, { siblingOffset: 12 }],
  [
    { siblingPosition: 'left', paddingLeft: 48 },
    { paddingLeft: 48, siblingOffset: 16 },
  ],
  [
    { siblingOffset: 0, paddingRight: 0 },
    { paddingRight: 0, siblingOffset: 0 },
  ],
] as const)('lays out %j', (asked, expected) => {
  expect(getLayout(asked, SIZE)).toMatchObject(expected);
});

/**
 * Finding the input by this name also proves that the label reaches it as its accessible name.
 */
const field = () => screen.getByRole<HTMLInputElement>('textbox', { name: 'Email' });

test('shows focus by its colours and tells the caller', async () => {
  const [onFocus, onBlur] = [vi.fn(), vi.fn()];
  render(<TextInput label="Email" onFocus={onFocus} onBlur={onBlur} />);
  // Reads the label's colour and the border's, which come from separate theme entries.
  const colors = () => [screen.getByText('Email').style.color, getComputedStyle(field()).borderTopColor];
  const quiet = colors();
  await userEvent.click(field());
  expect(colors()).not.toEqual(quiet);
  await userEvent.tab();
  expect(colors()).toEqual(quiet);
  expect([onFocus, onBlur].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
