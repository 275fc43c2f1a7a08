/*
 * Stores a photo's bytes under a random name, and remembers in memory which address shows it on
 * this page.
 */
import { openShelf } from './browser/shelf';
import type { KeptPhotos } from './keptPhotos.types';
import { uuid4 } from './random';

const shelf = openShelf<Blob>('tovalen-kept-photos');

/** A page gives each photo one address, for as long as it lives. */
const addresses = new Map<string, string>();

export const keptPhotos: KeptPhotos = {
  async keep(uri) {
    const name = uuid4();
    await shelf.set(name, await (await fetch(uri)).blob());
    addresses.set(name, uri);
    return name;
  },
  async find(name) {
    // After a reload the map is empty: the stored blob then gets an address once, and later calls
    // reuse it.
    const blob = addresses.has(name) ? undefined : await shelf.get(name);
    if (blob) addresses.set(name, URL.createObjectURL(blob));
    return addresses.get(name);
  },
  forget: (name) => shelf.remove(name),
};
