/** 7 as 07 */
export const formatNumber = (value: number): string => (value > 0 && value < 10 ? `0${value}` : String(value));

const SCALES = [
  [1_000_000_000, 'B'],
  [1_000_000, 'M'],
  [1000, 'K'],
] as const;

/** 1500 as 1K+, 2000 as 2K */
export function getCompactIntegerValue(value: number): number | string {
  const scale = SCALES.find(([size]) => value >= size);
  if (!scale) return value;
  const [size, letter] = scale;
  return `${Math.floor(value / size)}${letter}${value % size ? '+' : ''}`;
}

/** 1500 as 1.5k */
export function numFormatter(value: number): string {
  if (value >= 1_000_000) return `${(value / 1_000_000).toFixed(1)}m`;
  return value > 999 ? `${(value / 1000).toFixed(1)}k` : String(value);
}

/** A mean may come with sixteen digits: 81.33333333333333 as 81.3 */
export const toTenths = (value: number): number => Math.round(value * 10) / 10;

/** Where the digits of Latin, Arabic, Persian and Hindi begin. */
const ZEROS = [0x30, 0x660, 0x6f0, 0x966];

/** The digits in a text, as "0" to "9": a phone's keyboard writes those of its language. */
export const latinDigits = (text: string): string =>
  Array.from(text, (letter) => ZEROS.map((zero) => letter.charCodeAt(0) - zero).find((one) => one >= 0 && one <= 9))
    .filter((digit) => digit !== undefined)
    .join('');
