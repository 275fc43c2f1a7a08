/*
 * Turns drawing markup into PNG bytes: `svg` wraps a finished body in a root element, and `toPng`
 * rasterises such a string.
 */
import { createRequire } from 'node:module';
import { renderAsync } from '@resvg/resvg-js';
import { fades } from './kit.ts';

const require = createRequire(import.meta.url);
const font = (weight: string) => require.resolve(`@expo-google-fonts/outfit/${weight}/Outfit_${weight}.ttf`);

/**
 * Gradients get defined only for the `fade` references already present in `body`.
 */
export const svg = (width: number, height: number, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><defs>${fades(body)}</defs>${body}</svg>`;

/** Draws in the library's own threads: the service goes on answering meanwhile. */
export const toPng = async (drawing: string, zoom: number) => {
  // With system fonts off, text depends on these two files, the 500 and 800 weights `words`
  // accepts.
  const picture = await renderAsync(drawing, {
    fitTo: { mode: 'zoom', value: zoom },
    font: { fontFiles: [font('500Medium'), font('800ExtraBold')], loadSystemFonts: false, defaultFontFamily: 'Outfit' },
  });
  return picture.asPng();
};
