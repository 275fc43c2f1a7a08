/*
 * Renders the card once with a known kind of stone and once with an unknown one, and compares its
 * whole text and the label of its power scale.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Shareout } from './Shareout';

// The second row expects no facts; the query then finds null, and the optional chain turns that
// into the undefined given here.
test.each([
  ['SnubDodecahedron', ['TYPE', 'Specials', 'POWER'], '5 of 5'],
  ['Tesseract', [], undefined],
])('a stone of kind %s', (category, facts, power) => {
  const nothing = () => {};
  const { container, unmount } = render(
    <Shareout url="/stone.png" color="C070FF" message="Wow!" category={category} onLoad={nothing} onError={nothing} />,
  );
  expect(container.textContent).toBe(['New VivEduva found!', 'Wow!', ...facts].join(''));
  expect(screen.queryByLabelText(/of 5/)?.getAttribute('aria-label')).toBe(power);
  unmount();
});
