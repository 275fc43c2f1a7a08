/*
 * Renders three shared components into a DOM and checks what ends up there: the size and fill of
 * an svg, the source of an img, and the text around a link. The first two suites run tables of
 * cases through one assertion, so a new case is a new row.
 */
import { render } from '@testing-library/react';
import { describe, expect, it } from 'vitest';
import { THEME } from '../theme/theme';
import { MarkupText } from './MarkupText';
import { StudentAvatar } from './StudentAvatar';
import { SVGImage } from './SVGImage';
import { svgPicture } from './svgPicture';

/**
 * Its box has a ratio of 50 / 20 = 2.5, from which the expected sizes follow: width 100 gives
 * height 40, even though 10 is asked, and height 10 alone gives width 25.
 */
const PICTURE = svgPicture(50, 20, [{ d: 'M0 0h50v20z' }]);

describe('SVGImage', () => {
  it.each([
    { asked: { width: 100, height: 10 }, drawn: { width: '100', height: '40' } },
    { asked: { height: 10 }, drawn: { width: '25', height: '10' } },
    { asked: {}, drawn: { width: '50', height: '20' } },
  ])('draws $asked as $drawn', ({ asked, drawn }) => {
    const svg = render(<SVGImage SVGComponent={PICTURE} {...asked} />).container.querySelector('svg');
    expect({ width: svg?.getAttribute('width'), height: svg?.getAttribute('height') }).toEqual(drawn);
    expect(svg?.getAttribute('fill')).toBe(THEME.CLRS.BLACK);
  });
});

describe('StudentAvatar', () => {
  const avatar = { url: '/avatar.png' };
  // An empty URL counts as no picture at all, for the photo as for the avatar; the last row lacks
  // the avatar object itself.
  it.each([
    { student: { profile_pic_url: '/photo.png', avatar }, shown: /photo\.png/ },
    { student: { profile_pic_url: '', avatar }, shown: /avatar\.png/ },
    { student: { profile_pic_url: '', avatar: { url: '' } }, shown: /avatar_neutral@3x\.png/ },
    { student: { profile_pic_url: '' }, shown: /avatar_neutral@3x\.png/ },
  ])('shows $shown', ({ student, shown }) => {
    const { container } = render(<StudentAvatar student={student} size={40} />);
    expect(container.querySelector('img')?.src).toMatch(shown);
  });
});

it('MarkupText draws words, bold words and links in their order', () => {
  const { container, getByRole } = render(
    <MarkupText html={'Hi <B>you</B>, see <a href="https://a.test">this</a>.'} />,
  );
  // Tags add nothing to textContent, so this fails if a space beside a tag is lost or the pieces
  // change places.
  expect(container.textContent).toBe('Hi you, see this.');
  expect(getByRole('link').textContent).toBe('this');
});
