/*
 * Runs getText and the markup parser together, so each row states what a reader would see and
 * which part is bold, not the raw markup.
 */
import { expect, test } from 'vitest';
import { getTextNodes } from '../../../utils/markup';
import { getText } from './assignText';

/**
 * Written with plain ">" although the message holds entities: the parser's nodes carry decoded
 * text.
 */
const UPGRADE = 'Helpdesk > General > Enrol in other Tovalen program';

// The first row pairs access with a refusing code to show that access wins.
test.each([
  [true, 'MAX_ACTIVE', 'Asha Rao', 'Interesting course right?\nAssign it to Asha.', undefined],
  [true, '', '<b>Al', 'Interesting course right?\nAssign it to <b>Al.', undefined],
  [false, 'MAX_ACTIVE', 'Asha Rao', 'Asha already has 3 electives\nIn-progress.', 'In-progress.'],
  [false, 'NOT_ENROLLED', 'Asha Rao', expect.stringContaining('Upgrade to a 12+ month program'), UPGRADE],
  [false, 'OTHER', 'Asha Rao', 'For <i>older</i> children', undefined],
])('access %s, code "%s", for %s', (canAssign, code, name, text, bold) => {
  const nodes = getTextNodes(getText({ canAssign, code, reason: 'For <i>older</i> children' }, name));
  expect(nodes.map((node) => node.text).join('')).toEqual(text);
  expect(nodes.find(({ tag }) => tag === 'b')?.text).toBe(bold);
});
