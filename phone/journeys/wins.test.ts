/*
 * Follows one stone from the wins tab to its bank and a fact about it.
 */
import { test } from '../test.ts';

test('a stone, its bank and its facts', async ({ open }) => {
  const phone = await open({ as: 'par-1', child: 'st-101' });
  await phone.press('Wins');
  await phone.press('Primes');
  await phone.press('Eleven');
  await phone.press('COOL FACTS');
  await phone.see('2 is the only even prime.');
});
