/** "1 Day", "2 Days"; the whole part of the number decides. */
export const counted = (count: number, word: string, several = `${word}s`) =>
  `${count} ${Math.trunc(count) === 1 ? word : several}`;
