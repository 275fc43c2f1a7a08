import type { PictureName } from './sizes';

/** The browser build is served with its thumbnails beside it: an address each, and nothing in the scripts. */
export const thumbnail = (name: PictureName) => ({ uri: `/assets/img/thumbnails/${name}.png` });
