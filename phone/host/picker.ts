import { readFileSync } from 'node:fs';
import { makeFiles } from './files.ts';
import type { Storage } from './modules.ts';
import type { OS } from './nodes.ts';

const { android } = JSON.parse(readFileSync('app.json', 'utf8')).expo;
const OUTSIDE = `file:///storage/emulated/0/Android/data/${android.package}`;
/** Where Android's picker puts the camera's photo, and what it makes of any. */
export const PICTURES = `${OUTSIDE}/files/Pictures`;
const CUT = 'react-native-image-crop-picker';

/** What a camera of 50 megapixels takes. */
const TAKEN = { width: 8160, height: 6120 };

type Size = { width: number; height: number };
type Options = {
  includeBase64?: boolean;
  cropping?: boolean;
  compressImageQuality: number;
  compressImageMaxWidth?: number;
  compressImageMaxHeight?: number;
} & Partial<Size>;

function sizeOf({ cropping, width = 0, height = 0, ...most }: Options): Size {
  if (cropping) return { width, height };
  const { compressImageMaxWidth = TAKEN.width, compressImageMaxHeight = TAKEN.height } = most;
  const scale = Math.min(1, compressImageMaxWidth / TAKEN.width, compressImageMaxHeight / TAKEN.height);
  return { width: TAKEN.width * scale, height: TAKEN.height * scale };
}

/** Android's picker reads every second point only where half the photo is still as large as what is wanted. */
function memoryFor({ width, height }: Size) {
  const step = TAKEN.width / 2 >= width && TAKEN.height / 2 >= height ? 2 : 1;
  return 4 * ((TAKEN.width / step) * (TAKEN.height / step) + width * height);
}
const MEMORY = 200_000_000;

type Parts = { os: OS; storage: Storage; refused: string[]; end: (message: string) => void };

/**
 * Gives a photo at once, and leaves the same files as the real one, which never deletes any. All photos are JPEGs by then,
 * but are still called as before.
 */
export function makePicker({ os, storage, refused, end }: Parts) {
  const files = makeFiles(storage);
  let count = storage.size;
  const put = (folder: string, begin = '', ending = 'jpg') => {
    count += 1;
    const uri = `${folder}/${begin}${count}.${ending}`;
    files.set(uri, 'the photo');
    return uri;
  };
  const answer = (path: string, filename: string | null, options: Options) => {
    const size = sizeOf(options);
    if (os === 'android' && !options.cropping && memoryFor(size) > MEMORY) end('Out of memory');
    return {
      path,
      filename,
      mime: 'image/jpeg',
      ...size,
      size: Math.round(0.6 * size.width * size.height * options.compressImageQuality),
      ...(options.includeBase64 && { data: 'dGhlIHBob3Rv' }),
    };
  };
  const open = (from: 'camera' | 'gallery') => async (options: Options) => {
    if (refused.includes(from))
      throw new Error(`User did not grant ${from === 'camera' ? 'camera' : 'library'} permission.`);
    // Its path is a bare one.
    if (os === 'ios') {
      const path = put(`file:///tmp/${CUT}`).replace('file://', '');
      return answer(path, from === 'gallery' ? 'IMG_0042.HEIC' : null, options);
    }
    let read = from === 'camera' ? put(PICTURES, 'image-') : '';
    if (options.cropping) {
      put(`file:///cache/${CUT}`);
      read = put(PICTURES);
    } else if (from === 'gallery') read = put(`${OUTSIDE}/cache/temp`, '', 'png');
    return answer(put(PICTURES), read.slice(read.lastIndexOf('/') + 1), options);
  };
  return { openPicker: open('gallery'), openCamera: open('camera') };
}
