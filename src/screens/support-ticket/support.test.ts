/*
 * Checks how ticket categories are grouped and how a photo's MIME type is chosen from its name.
 */
import { expect, test } from 'vitest';
import { groupCategories } from './categories';
import { mimeTypeOf } from './ticketForm';

test('issues stand under their category, where it first came up', () => {
  const about = (category: string, sub_category: string) => ({ category, sub_category });
  const list = [about('Classes', 'Late'), about('App', 'Login'), about('Classes', 'Time'), about('Classes', 'Late')];
  expect(groupCategories(list)).toEqual([
    { name: 'Classes', subcategories: ['Late', 'Time', 'Late'] },
    { name: 'App', subcategories: ['Login'] },
  ]);
  expect(groupCategories(undefined)).toEqual([]);
});

// The picker's type is image/heic in each row, so the first two prove that the ending wins. For
// photo there is no dot: lastIndexOf gives -1, the slice starts at 0, the whole name finds no
// entry, and the picker's type is used.
test.each([
  ['a.b.PNG', 'image/png'],
  ['photo.jpg', 'image/jpeg'],
  ['photo', 'image/heic'],
])('%s is sent as %s', (name, sent) => {
  expect(mimeTypeOf({ name, type: 'image/heic' })).toBe(sent);
});
