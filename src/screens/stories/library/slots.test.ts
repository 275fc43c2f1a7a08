/*
 * Checks nextSlots on either side of its threshold and on an empty list.
 */
import { expect, test } from 'vitest';
import { nextSlots } from './slots';

// The stub returns the same number at each call, so 0.76 both passes the threshold and gives 'Fri
// 76'.
test.each([
  [['a', 'b'], 0.75, ['a']],
  [['a', 'b'], 0.76, ['a', 'b', 'Fri 76']],
  [[], 0, ['Fri 0']],
])('%j becomes, with %f, %j', (slots, drawn, next) => expect(nextSlots(slots, () => drawn)).toEqual(next));
