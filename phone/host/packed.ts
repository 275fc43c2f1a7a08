import { globSync } from 'node:fs';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';

/** Packed pictures have a name of their own on Android, and lie in the app's folder on an iPhone. */
const packed = new Map(
  globSync('src/**/*.png').flatMap((path) => {
    const name = path.replace(/(@\dx)?\.png$/, '');
    return [name, name.toLowerCase().replaceAll('/', '_').replace(/\W/g, '')].map((one) => [one, path]);
  }),
);

/** Where a picture that is drawn lies. */
export function addressOf(uri: string) {
  const path = packed.get(uri.replace(/^file:\/\/.*?(assets|drawable-\w+)\//, '').replace(/(@\dx)?\.png$/, ''));
  return path ? pathToFileURL(resolve(path)).href : uri;
}
