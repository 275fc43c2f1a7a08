/** "1 Day", "2 Days" */
export const counted = (count: number, word: string) => `${count} ${word}${count === 1 ? '' : 's'}`;
