/*
 * Gathers the picture and animation URLs of a practice session and fetches them ahead of drawing.
 * The two collectors return the same shape, so the fetcher takes either: pictures go to the image
 * prefetch, animations to the file cache.
 */
import { Image } from 'react-native';
import { STATIC_URL } from '../../../constants/config';
import { TovLRUCache } from '../../../hooks/file-cache/TovLRUCache';
import {
  GOLDEN_STAR_IMG,
  ND_PLANET_LINE_IMG,
  NUMDOJO_FLAG_IMG,
  RAISED_HANDS_IMG,
  SILVER_COIN_IMG,
  SILVER_STAR_IMG,
  SYSTEM_ICON_BACK_IMG,
  SYSTEM_ICON_CROSS_IMG,
  SYSTEM_ICON_INFO_IMG,
  SYSTEM_ICON_RIGHT_IMG,
  THUMBS_UP_IMG,
} from '../../../img';
import {
  LOVE_STAR_LOTTIE,
  NUMDOJO_COINS_FALL_LOTTIE,
  NUMDOJO_SPACE_STATION_LOTTIE,
  POP_CONFETTI_LOTTIE,
  SAD_STAR_LOTTIE,
} from '../../../lottie';
import type { PracticeTask } from '../../../store/resources/records/practice';

export const LOCKED_HALO_URL = `${STATIC_URL}/static/pendra/shell/02490056235020d75548adac4781e854673db2e6__locked_halo.png`;

const PICTURES = [
  NUMDOJO_FLAG_IMG,
  ND_PLANET_LINE_IMG,
  SILVER_COIN_IMG,
  GOLDEN_STAR_IMG,
  SILVER_STAR_IMG,
  SYSTEM_ICON_CROSS_IMG,
  SYSTEM_ICON_RIGHT_IMG,
  SYSTEM_ICON_INFO_IMG,
  SYSTEM_ICON_BACK_IMG,
  RAISED_HANDS_IMG,
  THUMBS_UP_IMG,
];
const ANIMATIONS = [
  NUMDOJO_SPACE_STATION_LOTTIE,
  POP_CONFETTI_LOTTIE,
  NUMDOJO_COINS_FALL_LOTTIE,
  LOVE_STAR_LOTTIE,
  SAD_STAR_LOTTIE,
];

/**
 * A type guard, so the filters below yield string[] rather than a list with undefined. Empty
 * strings are dropped too.
 */
const isThere = (url?: string): url is string => !!url;

/** What every session draws, and what the planets of this one bring. */
export const fixedFiles = (density: 1 | 2 | 3) => ({
  pictures: [...PICTURES.map(({ url }) => url[`x${density}`]), LOCKED_HALO_URL],
  animations: ANIMATIONS.map(({ url }) => url),
});
/**
 * Tasks without planet URLs add nothing. One task with thumbnail and halo and another with only a
 * thumbnail give three pictures.
 */
export const taskFiles = (tasks: readonly PracticeTask[]) => ({
  pictures: tasks.flatMap(({ planet_urls: urls }) => [urls?.thumbnail, urls?.halo].filter(isThere)),
  animations: tasks.map(({ planet_urls: urls }) => urls?.animation).filter(isThere),
});

/** Never fails: what is missing is fetched again when it is drawn. */
export async function fetchFiles({ pictures, animations }: ReturnType<typeof taskFiles>): Promise<void> {
  const cache = TovLRUCache();
  // One failed picture ends this wait early, and the catch turns the failure into a normal finish.
  // The other prefetches have already started and run on.
  const seen = Promise.all(pictures.map((url) => Image.prefetch(url))).catch(() => {});
  // Downloads only what has no cached path yet. They start here, side by side with the pictures,
  // and not one after another.
  const kept = animations.filter((url) => !cache.getCachedFilePath(url)).map((url) => cache.downloadFile(url));
  await Promise.all([seen, ...kept]);
}
