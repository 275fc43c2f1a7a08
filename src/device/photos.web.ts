/*
 * Lets a person choose a photo in the browser, or plays an answer that was set beforehand. Every
 * failure on the way becomes an answer of kind 'failed'.
 */
import { answers } from './browser/answers';
import { record } from './browser/calls';
import type { PhotoAnswer, PhotoOptions, Photos } from './photos.types';

async function pick(options: PhotoOptions): Promise<PhotoAnswer> {
  const set = answers.pick;
  // A set answer serves one pick: the next one asks the person again, unless another was set.
  answers.pick = undefined;
  if (set === 'cancel') return { kind: 'cancelled' };
  // Any text but 'cancel', 'photo' and 'error' is itself the failure's message.
  if (set !== undefined && set !== 'photo')
    return { kind: 'failed', message: set === 'error' ? 'The photo can’t be read' : set };
  const { chooseFile, samplePhoto, toPhoto } = await import('./browser/photoFile');
  const file = set === 'photo' ? await samplePhoto() : await chooseFile(options.from);
  return file ? { kind: 'photo', photo: await toPhoto(file, options) } : { kind: 'cancelled' };
}

export const photos: Photos = {
  pick(options) {
    record('photos.pick', options);
    return pick(options).catch((error) => ({ kind: 'failed', message: String(error?.message ?? error) }));
  },
  part: async ({ uri, name, type }) => new File([await (await fetch(uri)).blob()], name, { type }),
  // The browser's end with the page.
  forget() {},
  forgetAllBut() {},
};
