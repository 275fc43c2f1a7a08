/** "1 Day", "2 Days"; the whole part of the number decides. */
export const counted = (count: number, word: string, several = `${word}s`) =>
  `${count} ${Math.trunc(count) === 1 ? word : several}`;

/** "Asha", "Asha and Ben", "Asha, Ben, and Leo". */
export const listed = (words: readonly string[]) =>
  words.length < 3 ? words.join(' and ') : `${words.slice(0, -1).join(', ')}, and ${words.at(-1)}`;

const JOINING = new Set('a an and at but by de en for if in of on or the to via vs'.split(' '));
const hasOwnCapitals = (word: string) => word.slice(1) !== word.slice(1).toLowerCase();

/** "asha and ben rao" as "Asha and Ben Rao"; "McCall" and "iPad" know best. */
export const titleCase = (text: string) => {
  const words = text.split(/(\s+|-)/);
  return words
    .map((word, i) => {
      const isInside = i > 0 && i < words.length - 1;
      if (hasOwnCapitals(word) || (isInside && JOINING.has(word))) return word;
      return word.slice(0, 1).toUpperCase() + word.slice(1);
    })
    .join('');
};

/** Only the first letter changes. */
export const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

const LEFTWARD = '\u0590-\u065f\u066e-\u06ef\u06fa-\u08ff\ufb1d-\ufdff\ufe70-\ufefc';
const RIGHTWARD = 'A-Za-z\u00c0-\u058f\u0900-\u1fff\u2c00-\ud7ff';
// Ranges, as not every phone's engine knows the letters by their property.
const BEGINS_LEFTWARD = new RegExp(`^[^${RIGHTWARD}${LEFTWARD}]*[${LEFTWARD}]`);

/** Arabic, Hebrew and their kin: the last line then ends on the left. Each paragraph goes by its first letter. */
export const endsOnLeft = (text: string) => BEGINS_LEFTWARD.test(text.trimEnd().split('\n').at(-1) ?? '');
