/*
 * Ties each belt's name to what is needed to show it: a label, a tint, a picture and a rank. It is
 * a constant table without logic, read by key.
 */
import {
  BELT_BLACK_IMG,
  BELT_BLUE_IMG,
  BELT_BROWN_IMG,
  BELT_GREEN_IMG,
  BELT_ORANGE_IMG,
  BELT_PURPLE_IMG,
  BELT_RED_IMG,
  BELT_WHITE_IMG,
  BELT_YELLOW_IMG,
} from '.';
import type { PictureRecord } from './picture';

export type BeltData = {
  /**
   * The label to show, such as "White Belt"; the table's key is the bare "White".
   */
  displayName: string;
  /** A light tint, for backgrounds. */
  hex: string;
  image: PictureRecord;
  /**
   * The rank, from 0 for White up to 8 for Black. Sort by this and not by `hex`, which is the same
   * for those two.
   */
  order: number;
};

/** The nine belts by name. The service may know more: look one up, and leave out what isn't here. */
export const beltsData: Record<string, BeltData> = {
  White: { displayName: 'White Belt', hex: '#ffffff', image: BELT_WHITE_IMG, order: 0 },
  Yellow: { displayName: 'Yellow Belt', hex: '#FFFBE6', image: BELT_YELLOW_IMG, order: 1 },
  Orange: { displayName: 'Orange Belt', hex: '#FCF4E4', image: BELT_ORANGE_IMG, order: 2 },
  Green: { displayName: 'Green Belt', hex: '#DDFFE4', image: BELT_GREEN_IMG, order: 3 },
  Purple: { displayName: 'Purple Belt', hex: '#F3E7F3', image: BELT_PURPLE_IMG, order: 4 },
  Blue: { displayName: 'Blue Belt', hex: '#E7EDF9', image: BELT_BLUE_IMG, order: 5 },
  Brown: { displayName: 'Brown Belt', hex: '#F5ECE6', image: BELT_BROWN_IMG, order: 6 },
  Red: { displayName: 'Red Belt', hex: '#FFE9DD', image: BELT_RED_IMG, order: 7 },
  Black: { displayName: 'Black Belt', hex: '#ffffff', image: BELT_BLACK_IMG, order: 8 },
};
