/*
 * Runs photoFailure for the camera: a permission failure names it, a cancelled one gives
 * undefined, and an empty text has its own message.
 */
import { expect, test } from 'vitest';
import { photoFailure } from './photoFailure';

test.each([
  ['No camera permission', 'Unable to access. Please provide camera permission and try again.'],
  ['User cancelled', undefined],
  ['Broken file', 'Invalid Image Selected. Please Try again.'],
  ['', 'Error Uploading Image. Please try again.'],
])('of "%s" the parent hears "%s"', (failure, message) => {
  expect(photoFailure(failure, 'camera')).toBe(message);
});
