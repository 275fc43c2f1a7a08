import { File } from 'expo-file-system';
import {
  cacheDirectory,
  copyAsync,
  documentDirectory,
  getInfoAsync,
  makeDirectoryAsync,
} from 'expo-file-system/legacy';
import { environment } from './environment';
import type { KeptPhotos } from './keptPhotos.types';
import { isAt, pickedFiles } from './pickedFiles';
import { uuid4 } from './random';

const FOLDER = `${documentDirectory}kept-photos/`;
const KEPT = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}(\.\w{1,5})?$/;

/** Where Android's picker puts them, whichever of the phone's persons it is. */
const isPictures = (folder: string) =>
  folder.replace(/^file:\/\/\/storage\/emulated\/\d+\//, '') === `Android/data/${environment.APP_ID}/files/Pictures/`;

/** Phones decode an address: "..%2F" leads out of any folder. */
function isPicked(uri: string) {
  const folder = uri.slice(0, uri.lastIndexOf('/') + 1);
  return (folder === cacheDirectory || isPictures(folder)) && !/%|\.\./.test(uri);
}

/** Names lie among messages: they lead to photos only. Older releases noted where the picker had put one. */
function placeOf(name: string) {
  if (KEPT.test(name)) return FOLDER + name;
  return isPicked(name) ? name : undefined;
}

export const keptPhotos: KeptPhotos = {
  async keep(uri) {
    const name = uuid4() + (/\.\w{1,5}$/.exec(uri)?.[0] ?? '');
    await makeDirectoryAsync(FOLDER, { intermediates: true });
    await copyAsync({ from: uri, to: FOLDER + name });
    pickedFiles.forget(isAt(uri));
    return name;
  },
  async find(name) {
    const place = placeOf(name);
    return place && (await getInfoAsync(place)).exists ? place : undefined;
  },
  async forget(name) {
    const place = placeOf(name);
    if (!place) return;
    // Android's `deleteAsync` refuses whatever lies where the picker puts photos.
    const file = new File(place);
    if (file.exists) file.delete();
  },
};
