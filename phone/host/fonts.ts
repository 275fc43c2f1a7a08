import { readFileSync } from 'node:fs';
import { basename } from 'node:path';

/** The measures of a face, as parts of the text's size. */
export type Font = {
  name: string;
  ascent: number;
  descent: number;
  widthOf: (letter: string) => number;
};

/** Any letter that a face lacks comes from the system's, an emoji mostly. */
const FOREIGN = 1.2;

/** What a font file tells about itself: https://learn.microsoft.com/typography/opentype/spec */
function readFont(path: string): Font {
  const file = readFileSync(path);
  const tables = new Map<string, number>();
  for (let i = 0; i < file.readUInt16BE(4); i += 1) {
    const at = 12 + i * 16;
    tables.set(file.toString('latin1', at, at + 4), file.readUInt32BE(at + 8));
  }
  const table = (name: string) => tables.get(name) ?? 0;

  const em = file.readUInt16BE(table('head') + 18);
  const [ascent, descent] = [4, 6].map((at) => file.readInt16BE(table('hhea') + at) / em) as [number, number];
  const measured = file.readUInt16BE(table('hhea') + 34);
  const advance = (glyph: number) => file.readUInt16BE(table('hmtx') + Math.min(glyph, measured - 1) * 4) / em;

  return {
    name: basename(path, '.ttf'),
    ascent,
    descent: -descent,
    widthOf: widths(file, table('cmap'), advance),
  };
}

/** Reads the letters' glyphs from the table that has them in ranges ("format 4"). */
function widths(file: Buffer, cmap: number, advance: (glyph: number) => number) {
  const found = new Map<number, number>();
  for (let i = 0; i < file.readUInt16BE(cmap + 2); i += 1) {
    const from = cmap + file.readUInt32BE(cmap + 8 + i * 8);
    if (file.readUInt16BE(from) !== 4) continue;
    const size = file.readUInt16BE(from + 6);
    for (let at = from + 14; at < from + 14 + size; at += 2) {
      const [last, first] = [file.readUInt16BE(at), file.readUInt16BE(at + size + 2)];
      const [shift, offset] = [file.readUInt16BE(at + size * 2 + 2), file.readUInt16BE(at + size * 3 + 2)];
      for (let code = first; code <= last && code < 0xffff; code += 1) {
        const glyph = offset ? file.readUInt16BE(at + size * 3 + 2 + offset + (code - first) * 2) : code;
        found.set(code, advance((glyph + shift) & 0xffff));
      }
    }
  }
  return (letter: string) => found.get(letter.codePointAt(0) ?? 0) ?? FOREIGN;
}

/** The faces that are built into the app; a phone finds them by these names. */
export const FONT_FILES: string[] = JSON.parse(readFileSync('app.json', 'utf8')).expo.plugins.find(
  (plugin: unknown) => Array.isArray(plugin) && plugin[0] === 'expo-font',
)[1].fonts;
const fonts = new Map(FONT_FILES.map((path) => [basename(path, '.ttf'), readFont(path)]));
const system = fonts.get('UntitledSans-Regular') as Font;

/** The system's own face stands in for one that the app doesn't bring. */
export const fontOf = (name = '') => fonts.get(name) ?? system;
