import { LAYOUT } from '../theme/layout';
import givingUpEmoji from './giving_up_emoji.png';
import iconCrown from './icon-crown.png';
import snackbarExclamation from './snackbar_exclamation.png';

const getImage = (image: number, width: number, height: number) => ({
  image,
  source: image,
  width: width * LAYOUT.IMAGE_RATIO,
  height: height * LAYOUT.IMAGE_RATIO,
});

/** Pictures inside the app: there without a network, and a little larger on large screens. */
export const GIVING_UP_EMOJI = getImage(givingUpEmoji, 186, 186);
export const SNACKBAR_EXCLAMATION = getImage(snackbarExclamation, 20, 20);
export const ICON_CROWN = { image: iconCrown, width: 24, height: 24 };
