/*
 * Feeds markup to getTextNodes and compares the runs it yields, then sends an escaped name through
 * it to show that decoding restores what escapeMarkup wrote.
 */
import { expect, test } from 'vitest';
import { escapeMarkup, getTextNodes } from './markup';

const none = {};
test.each([
  ['one <b>bold</b> word', [['one '], ['bold', 'b', none], [' word']]],
  ['<B>loud</B>', [['loud', 'b', none]]],
  ['<b>out <i>in</i> after</b> end', [['out ', 'b', none], ['in', 'i', none], [' after'], [' end']]],
  ['<b>never closed', [['never closed', 'b', none]]],
  [
    `<a HREF="https://a.test/?x=1&amp;y=2" title='>'>link</a>`,
    [['link', 'a', { href: 'https://a.test/?x=1&y=2', title: '>' }]],
  ],
  ['3 < 5 &amp; 5 &gt; 3, &#8377;499 &#x2713; &unknown; R&D', [['3 < 5 & 5 > 3, ₹499 ✓ &unknown; R&D']]],
  ['a<!-- <b> -->b\nc', [['a'], ['b\nc']]],
  ['an &amp;lt; is decoded once', [['an &lt; is decoded once']]],
  ['&#0; &#x110000;', [['&#0; &#x110000;']]],
  ['', []],
])('reads %s', (html, runs) => {
  // A run without a tag shrinks to its text alone, which keeps the table's rows short.
  expect(getTextNodes(html).map(({ text, tag, attributes }) => (tag ? [text, tag, attributes] : [text]))).toEqual(runs);
});

test('an escaped name stays a name', () => {
  const name = `<a href="tel:1">O'Neil & co</a> &amp;`;
  // The name's own < is written as &#60;, which can't begin a tag, so the only tag found is the b
  // around it.
  expect(getTextNodes(`<b>${escapeMarkup(name)}</b>`)).toEqual([{ text: name, tag: 'b', attributes: {} }]);
});
