import { File } from 'expo-file-system';
import picker from 'react-native-image-crop-picker';
import type { PhotoOptions, Photos } from './photos.types';

const DEFAULT_QUALITY = 0.8;

const pickerOptions = ({ crop, quality = DEFAULT_QUALITY, base64 = false }: PhotoOptions) => ({
  mediaType: 'photo' as const,
  compressImageQuality: quality,
  includeBase64: base64,
  // Else an iPhone hands over its own format, which few others can read.
  forceJpg: true,
  ...(crop && { cropping: true, width: crop.width, height: crop.height, cropperCircleOverlay: crop.round ?? false }),
});

export const photos: Photos = {
  async pick(options) {
    try {
      const open = options.from === 'camera' ? picker.openCamera : picker.openPicker;
      const { path, mime, width, height, size, data } = await open(pickerOptions(options));
      const name = path.slice(path.lastIndexOf('/') + 1);
      // An iPhone gives a bare path.
      const uri = path.startsWith('/') ? `file://${path}` : path;
      return { kind: 'photo', photo: { uri, name, type: mime, width, height, size, base64: data ?? undefined } };
    } catch (error) {
      const { code, message } = error as { code?: string; message?: string };
      return code === 'E_PICKER_CANCELLED'
        ? { kind: 'cancelled' }
        : { kind: 'failed', message: message ?? String(error) };
    }
  },
  // A phone's `fetch` refuses the record with a `uri` that React Native's forms once took.
  part: async ({ uri, name, type }) => ({ name, type, bytes: () => new File(uri).bytes() }) as unknown as Blob,
};
