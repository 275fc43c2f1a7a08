/** A piece of a text, with the tag that holds there. */
export type TextNode = { text: string; tag?: string; attributes?: Record<string, string> };

/**
 * A closed comment is matched whole, so a tag inside it doesn't count. So is a quoted value: the >
 * in title='>' doesn't end the tag. A letter must follow the <, which leaves "3 < 5" as text.
 */
const TAG = /<!--[\s\S]*?-->|<(\/?)([a-z][^\s/>]*)((?:[^"'>]|"[^"]*"|'[^']*')*)>/gi;
const ATTRIBUTE = /([^\s=/]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|(\S+)))?/g;
const ENTITY = /&(?:#(\d{1,7})|#x([\da-f]{1,6})|([a-z]+));/gi;

const ENTITIES: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00a0',
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
  ndash: '–',
  mdash: '—',
  hellip: '…',
  bull: '•',
  middot: '·',
  times: '×',
  divide: '÷',
  copy: '©',
  reg: '®',
  trade: '™',
};

function decode(text: string) {
  // One pass only: &amp;lt; becomes &lt; and isn't decoded again to <.
  return text.replace(ENTITY, (written, decimal, hexadecimal, name) => {
    if (name) return ENTITIES[name.toLowerCase()] ?? written;
    const code = decimal ? Number(decimal) : Number.parseInt(hexadecimal, 16);
    // Past 0x10ffff String.fromCodePoint would throw a RangeError, so such a number stays as
    // written, and so does zero.
    return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : written;
  });
}

const readAttributes = (written: string) =>
  Object.fromEntries(
    [...written.matchAll(ATTRIBUTE)].map(([, name = '', double, single, bare]) => [
      name.toLowerCase(),
      decode(double ?? single ?? bare ?? ''),
    ]),
  );

/** Tags don't nest: the last one opened holds until any closing tag. */
export function getTextNodes(html: string): TextNode[] {
  const nodes: TextNode[] = [];
  let open: Omit<TextNode, 'text'> = {};
  let from = 0;
  const read = (end: number) => {
    if (end > from) nodes.push({ text: decode(html.slice(from, end)), ...open });
  };
  for (const { 0: written, 1: slash, 2: name, 3: attributes = '', index } of html.matchAll(TAG)) {
    // The text before this tag belongs to what was open until now, so it is read before open
    // changes.
    read(index);
    from = index + written.length;
    // A comment has no name: it splits the text in two but leaves the open tag as it is.
    if (name) open = slash ? {} : { tag: name.toLowerCase(), attributes: readAttributes(attributes) };
  }
  read(html.length);
  return nodes;
}

/** For names and other texts from outside that go into markup: they stay text. */
export const escapeMarkup = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
