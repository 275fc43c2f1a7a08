import { readFileSync } from 'node:fs';
import { makeFiles } from './files.ts';
import type { Storage } from './modules.ts';
import type { OS } from './nodes.ts';

const { android } = JSON.parse(readFileSync('app.json', 'utf8')).expo;
const OUTSIDE = `file:///storage/emulated/0/Android/data/${android.package}`;
/** Where Android's picker puts the camera's photo, and what it makes of any. */
export const PICTURES = `${OUTSIDE}/files/Pictures`;
const CUT = 'react-native-image-crop-picker';

type Options = { includeBase64?: boolean; cropping?: boolean };

/** Gives a photo at once, and leaves the same files as the real one, which never deletes any. */
export function makePicker(os: OS, storage: Storage) {
  const files = makeFiles(storage);
  let count = storage.size;
  const put = (folder: string, begin = '') => {
    count += 1;
    const uri = `${folder}/${begin}${count}.jpg`;
    files.set(uri, 'the photo');
    return uri;
  };
  const answer = (path: string, { includeBase64 }: Options) => ({
    path,
    filename: 'photo.jpg',
    mime: 'image/jpeg',
    width: 600,
    height: 600,
    size: 9,
    ...(includeBase64 && { data: 'dGhlIHBob3Rv' }),
  });
  const open = (from: 'camera' | 'gallery') => async (options: Options) => {
    // Its path is a bare one.
    if (os === 'ios') return answer(put(`file:///tmp/${CUT}`).replace('file://', ''), options);
    if (from === 'camera') put(PICTURES, 'image-');
    if (options.cropping) {
      put(`file:///cache/${CUT}`);
      put(PICTURES);
    } else if (from === 'gallery') put(`${OUTSIDE}/cache/temp`);
    return answer(put(PICTURES), options);
  };
  return { openPicker: open('gallery'), openCamera: open('camera') };
}
