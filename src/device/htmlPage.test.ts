/*
 * Checks for each kind of link whether leadsTo sends it outside, keeps it inside or gives null.
 */
import { expect, test } from 'vitest';
import { leadsTo } from './htmlPage';

const FONTS = 'file:///android_asset/fonts/';

// The path with ".." begins like the page's address but is not equal to it, so it gets null.
test.each([
  ['https://tovalen.example/faq', 'outside'],
  ['mailto:hello@tovalen.example', 'outside'],
  ['TEL:+442079460123', 'outside'],
  [FONTS, 'inside'],
  [`${FONTS}#below`, 'inside'],
  ['about:blank', 'inside'],
  [`${FONTS}../databases/family.db`, null],
  ['file:///data/data/app/family.db', null],
  ['javascript:alert(1)', null],
  ['content://contacts/1', null],
  ['intent://scan/#Intent;end', null],
  ['httpx:evil', null],
])('a link to %s leads %s', (url, way) => expect(leadsTo(url, FONTS)).toBe(way));
