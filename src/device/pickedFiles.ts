import { Directory, type File } from 'expo-file-system';
import { cacheDirectory, documentDirectory } from 'expo-file-system/legacy';
import { environment } from './environment';

/** A phone may have several persons, each with a storage of their own. */
const person = /\/user\/(\d+)\//.exec(documentDirectory ?? '')?.[1] ?? 0;
const outside = `file:///storage/emulated/${person}/Android/data/${environment.APP_ID}/`;
const OWN = 'react-native-image-crop-picker/';

/** Where the picker writes: on Android the camera's photo and each step on the way as well. Nobody else does, and it never cleans up. */
const FOLDERS = [
  `${outside}files/Pictures/`,
  `${outside}cache/temp/`,
  `${cacheDirectory}${OWN}`,
  `${documentDirectory}../tmp/${OWN}`,
];

const isFile = (entry: Directory | File): entry is File => !(entry instanceof Directory);

const files = () =>
  FOLDERS.map((folder) => new Directory(folder))
    .filter((folder) => folder.exists)
    .flatMap((folder) => folder.list())
    .filter(isFile);

export const isAt = (uri: string) => (name: string) => uri.endsWith(`/${name}`);

/** What the picker has left. The gallery's own files lie elsewhere. No failure here may cost a photo. */
export const pickedFiles = {
  /** Undefined when nobody can tell. */
  names() {
    try {
      return files().map(({ name }) => name);
    } catch {
      return undefined;
    }
  },
  forget(isGone: (name: string) => boolean) {
    try {
      for (const file of files()) if (isGone(file.name)) file.delete();
    } catch {}
  },
};
