/*
 * Checks the name a photo gets: the gallery's own where there is one, else prefix and moment.
 */
import { expect, test } from 'vitest';
import type { Photo } from '../../../device/photos.types';
import { toPickedFile } from './pickedFile';

const photo = { uri: 'file:///a/b.jpg', name: 'b.jpg', fileName: 'IMG_7.JPG', type: 'image/jpeg' } as Photo;
/**
 * Months count from 0, so 5 is June; 16:05:09 reads as 4:05:09 pm in the expected names.
 */
const now = new Date(2024, 5, 27, 16, 5, 9);

test.each([
  ['the gallery', true, photo, 'IMG_7.JPG'],
  ['a gallery that names nothing', true, { ...photo, fileName: undefined }, 't-7_par-1_27-06-2024::4:05:09 pm'],
  ['the camera', false, photo, 't-7_par-1_27-06-2024::4:05:09 pm'],
])('a photo of %s is called', (_, isFromGallery, picked, name) => {
  expect(toPickedFile(picked, { prefix: 't-7_par-1', isFromGallery, now })).toMatchObject({ uri: photo.uri, name });
});
