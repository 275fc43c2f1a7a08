/** Nothing that the chat knows lies as deep. */
const DEEPEST = 50;

// Signs of a JSON text, as its bytes.
const SPACE = 0x20;
const QUOTE = 0x22;
const ESCAPE = 0x5c;
const isOpening = (sign?: number) => sign === 0x5b || sign === 0x7b;
const isClosing = (sign?: number) => sign === 0x5d || sign === 0x7d;

/**
 * Empties the lists and objects at that depth, in place. The phones' engine reads any depth, but writes no text of more than
 * 511 levels: with one such message in it nothing could be stored any more.
 */
export function flatten(json: Uint8Array) {
  let depth = 0;
  let isQuoted = false;
  let isEscaped = false;
  for (let i = 0; i < json.length; i++) {
    const sign = json[i];
    if (!isQuoted && isClosing(sign)) depth -= 1;
    if (depth >= DEEPEST) json[i] = SPACE;
    if (!isQuoted && isOpening(sign)) depth += 1;
    if (sign === QUOTE && !isEscaped) isQuoted = !isQuoted;
    isEscaped = sign === ESCAPE && !isEscaped;
  }
}
