import { copyAsync, deleteAsync, documentDirectory, getInfoAsync, makeDirectoryAsync } from 'expo-file-system/legacy';
import type { KeptPhotos } from './keptPhotos.types';
import { uuid4 } from './random';

const FOLDER = `${documentDirectory}kept-photos/`;

/** Older releases noted where the picker had put a photo. */
const placeOf = (name: string) => (name.includes('/') ? name : FOLDER + name);

export const keptPhotos: KeptPhotos = {
  async keep(uri) {
    const name = uuid4() + (/\.\w{1,5}$/.exec(uri)?.[0] ?? '');
    await makeDirectoryAsync(FOLDER, { intermediates: true });
    await copyAsync({ from: uri, to: FOLDER + name });
    return name;
  },
  find: async (name) => ((await getInfoAsync(placeOf(name))).exists ? placeOf(name) : undefined),
  forget: (name) => deleteAsync(placeOf(name), { idempotent: true }),
};
