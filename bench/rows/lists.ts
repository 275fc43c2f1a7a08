/*
 * Measures how the long list of country codes scrolls, opened with no parent named and held by its
 * row for Albania.
 */
import type { Bench } from '../bench.ts';
import { scrollRows } from '../measures.ts';

async function openCountries({ page, open }: Bench) {
  await open();
  await page.getByRole('button', { name: 'Lets go!' }).tap();
  await page.getByRole('button', { name: 'Country code' }).tap();
  const row = page.getByRole('radio', { name: 'Albania' });
  await row.click({ trial: true });
  return row;
}

export const rows = scrollRows('Long lists', openCountries);
