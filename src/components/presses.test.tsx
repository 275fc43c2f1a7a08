/*
 * Clicks several kinds of button and checks that each calls its handler exactly once and without
 * arguments.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { SYSTEM_ICON_CROSS_IMG as icon } from '../img';
import { Button, FlatButton, IconButton, Pressable, RectangleButton, TextButton } from '.';
import { Touchable } from './older';

const onPress = vi.fn();
const look = { label: 'Retry', onPress };

/** A screen hands its own functions over: an event would be taken for their first parameter. */
test.each([
  <Pressable key="Pressable" {...look} />,
  <Touchable key="Touchable" {...look} />,
  <Button key="Button" {...look} />,
  <TextButton key="TextButton" {...look} />,
  <FlatButton key="FlatButton" {...look} />,
  <IconButton key="IconButton" {...look} aria-label="Close" icon={icon} />,
  <RectangleButton key="RectangleButton" {...look}>
    {null}
  </RectangleButton>,
])('a press of $key hands nothing to its handler', (button) => {
  // The rows share one mock, so calls from the row before have to be wiped.
  onPress.mockClear();
  const { unmount } = render(button);
  fireEvent.click(screen.getByRole('button'));
  // Leaves the page empty for the next row, whose `getByRole` fails when it finds two buttons.
  unmount();
  // One call with an empty argument list; a passed event would give `[[event]]`.
  expect(onPress.mock.calls).toEqual([[]]);
});
