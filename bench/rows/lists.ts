import type { Bench, Row } from '../bench.ts';
import { scrollFrames } from '../measures.ts';

async function scrollCountries({ page, slow, open }: Bench) {
  await open();
  await page.getByRole('button', { name: 'Lets go!' }).tap();
  await page.getByRole('button', { name: 'Country code' }).tap();
  const row = page.getByRole('radio', { name: 'Albania' });
  await row.click({ trial: true });
  await slow(4);
  return scrollFrames(page, row);
}

export const rows: Row[] = [
  {
    name: 'Long lists, slowed 4 times: late frames',
    aim: 10,
    unit: '%',
    measure: async (bench) => (await scrollCountries(bench)).late,
  },
  {
    name: 'Long lists, slowed 4 times: longest frame',
    aim: 100,
    unit: 'ms',
    measure: async (bench) => (await scrollCountries(bench)).longest,
  },
];
