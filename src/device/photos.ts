import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import type { Photo, PhotoAnswer, PhotoOptions, Photos } from './photos.types';

const DEFAULT_QUALITY = 0.8;
const nameIn = (uri: string) => uri.slice(uri.lastIndexOf('/') + 1);

function pickerOptions({ crop, quality, base64 }: PhotoOptions): ImagePickerOptions {
  if (!crop) return { mediaTypes: ['images'], quality, base64 };
  const shape = crop.round ? 'oval' : 'rectangle';
  return { mediaTypes: ['images'], allowsEditing: true, aspect: [crop.width, crop.height], shape };
}

/** The picker crops to a shape, not to a size. */
async function sized(asset: ImagePickerAsset, { crop, quality, base64 }: PhotoOptions): Promise<Photo> {
  const context = ImageManipulator.manipulate(asset.uri).resize({ width: crop?.width, height: crop?.height });
  const image = await context.renderAsync();
  const saved = await image.saveAsync({ compress: quality ?? DEFAULT_QUALITY, format: SaveFormat.JPEG, base64 });
  const { uri, width, height } = saved;
  return { uri, width, height, base64: saved.base64, name: nameIn(uri), type: 'image/jpeg', size: sizeOf(uri) };
}

const sizeOf = (uri: string) => new File(uri).size ?? 0;

const asPicked = (asset: ImagePickerAsset): Photo => ({
  uri: asset.uri,
  name: asset.fileName ?? nameIn(asset.uri),
  type: asset.mimeType ?? 'image/jpeg',
  width: asset.width,
  height: asset.height,
  size: asset.fileSize ?? sizeOf(asset.uri),
  base64: asset.base64 ?? undefined,
});

async function pick(options: PhotoOptions): Promise<PhotoAnswer> {
  const camera = options.from === 'camera';
  if (camera && !(await requestCameraPermissionsAsync()).granted)
    return { kind: 'failed', message: 'No permission to use the camera' };
  const launch = camera ? launchCameraAsync : launchImageLibraryAsync;
  const { assets } = await launch(pickerOptions(options));
  const asset = assets?.[0];
  if (!asset) return { kind: 'cancelled' };
  return { kind: 'photo', photo: options.crop ? await sized(asset, options) : asPicked(asset) };
}

export const photos: Photos = {
  pick: (options) => pick(options).catch((error) => ({ kind: 'failed', message: String(error?.message ?? error) })),
  // A phone's form reads the file by itself from this record.
  part: async ({ uri, name, type }) => ({ uri, name, type }) as unknown as Blob,
};
