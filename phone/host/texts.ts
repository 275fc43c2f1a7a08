/** A stretch of text in one type. */
export type Piece = { text: string; fontSize: number; lineHeight?: number; fontFamily?: string };

/** A plain estimate: every letter is half as wide as the text is high. */
const widthOf = (_letter: string, { fontSize }: Piece) => fontSize * 0.5;

/** The room that a text takes when it may be so wide. */
export function textSize(pieces: Piece[], numberOfLines = 0, room = Infinity) {
  const lines = [{ width: 0, height: 0 }];
  let wordWidth = 0;
  for (const piece of pieces)
    for (const letter of piece.text) {
      const width = letter === '\n' ? 0 : widthOf(letter, piece);
      const height = piece.lineHeight ?? piece.fontSize * 1.2;
      let line = lines.at(-1) as (typeof lines)[number];
      wordWidth = letter === ' ' ? 0 : wordWidth + width;
      if (letter === '\n' || (line.width + width > room && letter !== ' ')) {
        // A word that is begun goes on to the next line, unless it fills one.
        const carried = letter === '\n' || wordWidth > room ? 0 : wordWidth - width;
        line.width -= carried;
        line = { width: carried, height };
        lines.push(line);
      }
      line.width += width;
      line.height = Math.max(line.height, height);
    }
  const shown = numberOfLines ? lines.slice(0, numberOfLines) : lines;
  const height = shown.reduce((sum, line) => sum + line.height, 0);
  return { width: Math.max(...shown.map((line) => line.width)), height };
}
