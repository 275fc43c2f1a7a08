/**
 * Builds the value of a CSS font src from a bare file name: 'A' gives url('/fonts/A.woff2')
 * format('woff2').
 */
export const fontSource = (file: string) => `url('/fonts/${file}.woff2') format('woff2')`;
