import { File } from 'expo-file-system';
import picker from 'react-native-image-crop-picker';
import type { PhotoOptions, Photos } from './photos.types';
import { isAt, pickedFiles } from './pickedFiles';

const DEFAULT_QUALITY = 0.8;
/**
 * Enough to read a page of homework. Android reads a photo of 50 megapixels at half its sides, and so with a quarter of the
 * memory, only where half a side is at least this long.
 */
const LONGEST_SIDE = 4000;

const pickerOptions = ({ crop, quality = DEFAULT_QUALITY, base64 = false }: PhotoOptions) => ({
  mediaType: 'photo' as const,
  compressImageQuality: quality,
  compressImageMaxWidth: LONGEST_SIDE,
  compressImageMaxHeight: LONGEST_SIDE,
  includeBase64: base64,
  // Else an iPhone hands over its own format, which few others can read.
  forceJpg: true,
  ...(crop && { cropping: true, width: crop.width, height: crop.height, cropperCircleOverlay: crop.round ?? false }),
});

/** The gallery's name ends as the photo did before the picker made a JPEG of it, or not at all. */
const nameAs = (mime: string, name: string) =>
  mime !== 'image/jpeg' || /\.jpe?g$/i.test(name) ? name : `${name.replace(/\.[a-z]\w{1,4}$/i, '')}.jpg`;

const isFileRecord = (value: unknown): value is { uri: string } =>
  typeof value === 'object' && value !== null && 'uri' in value && !('bytes' in value);

// React Native's forms take a file as a record with its `uri`, and the chat's client relies on it. The phone's `fetch`,
// which is Expo's, refuses such a form: it asks each part for its bytes.
const { append } = FormData.prototype;
FormData.prototype.append = function (this: FormData, name: string, value: unknown, ...rest: string[]) {
  const part = isFileRecord(value) ? { ...value, bytes: () => new File(value.uri).bytes() } : value;
  append.call(this, name, part as Blob, ...rest);
};

export const photos: Photos = {
  async pick(options) {
    const before = pickedFiles.names();
    let picked = '';
    try {
      const open = options.from === 'camera' ? picker.openCamera : picker.openPicker;
      const { path, mime, width, height, size, data, filename } = await open(pickerOptions(options));
      picked = path;
      const name = path.slice(path.lastIndexOf('/') + 1);
      // An iPhone gives a bare path.
      const uri = path.startsWith('/') ? `file://${path}` : path;
      const more = { fileName: filename ? nameAs(mime, filename) : undefined, base64: data ?? undefined };
      return { kind: 'photo', photo: { uri, name, type: mime, width, height, size, ...more } };
    } catch (error) {
      const { code, message } = error as { code?: string; message?: string };
      return code === 'E_PICKER_CANCELLED'
        ? { kind: 'cancelled' }
        : { kind: 'failed', message: message ?? String(error) };
    } finally {
      if (before) pickedFiles.forget((name) => !before.includes(name) && !isAt(picked)(name));
    }
  },
  forget: ({ uri }) => pickedFiles.forget(isAt(uri)),
  forgetAllBut: (uris) => pickedFiles.forget((name) => !uris.some((uri) => isAt(uri)(name))),
  // The chat's client has a word of its own for the type, and would send the photo without any.
  part: async ({ uri, name, type }) => ({ uri, name, type, mimeType: type }) as unknown as Blob,
};
