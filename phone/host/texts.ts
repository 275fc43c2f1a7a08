import { fontOf } from './fonts.ts';
import type { Props } from './nodes.ts';

/** How letters look. */
export type Type = {
  fontSize: number;
  fontFamily?: string;
  lineHeight?: number;
  letterSpacing?: number;
  textTransform?: string;
  color?: number;
  textDecorationLine?: string;
};
/** A stretch of text in one type. */
export type Piece = Type & { text: string };
export type Run = { text: string; type: Type; width: number };
export type Line = { runs: Run[]; width: number; height: number };

const KEYS = [
  'fontSize',
  'fontFamily',
  'lineHeight',
  'letterSpacing',
  'textTransform',
  'color',
  'textDecorationLine',
] as const;
/** What a text says about its letters, over what it inherits. */
export const typeIn = (props: Props, inherited: Type): Type => ({
  ...inherited,
  ...Object.fromEntries(KEYS.flatMap((key) => (props[key] === undefined ? [] : [[key, props[key]]]))),
});

export const heightOf = ({ fontFamily, fontSize, lineHeight }: Type) => {
  const { ascent, descent } = fontOf(fontFamily);
  return lineHeight ?? (ascent + descent) * fontSize;
};
const widthOf = (text: string, { fontFamily, fontSize, letterSpacing = 0 }: Type) => {
  const { widthOf } = fontOf(fontFamily);
  return Array.from(text).reduce((sum, letter) => sum + widthOf(letter) * fontSize + letterSpacing, 0);
};
const transformed = ({ text, textTransform }: Piece) => {
  if (textTransform === 'uppercase') return text.toUpperCase();
  if (textTransform === 'lowercase') return text.toLowerCase();
  return textTransform === 'capitalize' ? text.replace(/(^|\s)\S/g, (first) => first.toUpperCase()) : text;
};

/** They take no room at the end of a line. Those that don't break do. */
const SPACES = / +$/;

/** Words with the space after them, and line ends; a word that is wider than the line comes letter by letter. */
const partsOf = (text: string, type: Type, room: number) =>
  (text.match(/\n|[^ \n-]*-|[^ \n-]+ *| +/g) ?? []).flatMap((part) =>
    widthOf(part.replace(SPACES, ''), type) > room ? Array.from(part) : [part],
  );

/** The lines of a text that may be so wide. A paragraph has one line height, whatever stands in it: that of its beginning. */
export function linesOf(pieces: Piece[], room = Number.POSITIVE_INFINITY) {
  let line: Line = { runs: [], width: 0, height: 0 };
  let first: Type | undefined;
  const lines = [line];
  const end = (type: Type) => {
    line = { runs: [], width: 0, height: heightOf(type) };
    lines.push(line);
  };
  for (const piece of pieces)
    for (const part of partsOf(transformed(piece), piece, room)) {
      first ??= piece;
      if (part === '\n') {
        end(piece);
        first = undefined;
        continue;
      }
      const written = widthOf(part.replace(SPACES, ''), piece);
      if (line.runs.length > 0 && line.width + written > room + 0.01) end(piece);
      const width = widthOf(part, piece);
      const last = line.runs.at(-1);
      if (last?.type === piece) Object.assign(last, { text: last.text + part, width: last.width + width });
      else line.runs.push({ text: part, type: piece, width });
      line.width += width;
      line.height = first.lineHeight ?? Math.max(line.height, heightOf(piece));
    }
  // Where a line breaks, the space takes no room.
  for (const one of lines.slice(0, -1)) {
    const last = one.runs.at(-1);
    if (last) one.width -= last.width - widthOf(last.text.replace(SPACES, ''), last.type);
  }
  return lines;
}

/** Letters that are higher than their line lose their edges. */
export function isCut(pieces: Piece[]) {
  const lowest = Math.min(...pieces.map(({ lineHeight = Number.POSITIVE_INFINITY }) => lineHeight));
  return (
    pieces.some(({ fontSize }) => fontSize > lowest) &&
    linesOf(pieces).some(({ runs, height }) => runs.some(({ type }) => type.fontSize > height))
  );
}

/** The room that a text takes when it may be so wide. */
export function textSize(pieces: Piece[], numberOfLines = 0, room?: number) {
  const lines = linesOf(pieces, room);
  const shown = numberOfLines ? lines.slice(0, numberOfLines) : lines;
  const height = shown.reduce((sum, line) => sum + line.height, 0);
  return { width: Math.max(...shown.map((line) => line.width)), height };
}
