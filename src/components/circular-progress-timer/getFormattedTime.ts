/** 125 seconds as 02:05 */
export function getFormattedTime(seconds: number) {
  'worklet';
  const written = (value: number) => (value < 10 ? `0${value}` : String(value));
  // Expects whole seconds from 0: a fraction would appear after the colon.
  return `${written(Math.floor(seconds / 60))}:${written(seconds % 60)}`;
}
