import { format } from 'date-fns/format';
import type { Photo } from '../../../device/photos.types';
import type { PickedFile } from '../../../utils/chat/homeworkForm';

/** 5 MiB. */
export const LARGEST = 5_242_880;

/** What a photo is called on its way: as in the gallery, or else by the moment. */
export const toPickedFile = (
  { uri, fileName, type }: Photo,
  { prefix, isFromGallery, now }: { prefix: string; isFromGallery: boolean; now: Date },
): PickedFile => ({
  uri,
  name: (isFromGallery && fileName) || `${prefix}_${format(now, 'dd-MM-yyyy::h:mm:ss aaa')}`,
  mimeType: type,
});
