/*
 * Checks askForRating against each decision the service can give. Each row names the decision,
 * whether the phone can show the store's dialog, and a change made after the answer was fetched,
 * then lists what must follow in order. A case signs in, stubs the GET, fetches the answer into
 * the store, applies the change and calls askForRating. Dialogs and posts are counted as
 * differences, because the rows share one world and its records.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { answers } from '../../device/browser/answers';
import { recorded } from '../../device/browser/calls';
import { startStore } from '../../store/testStore';

const PROMPT = { studentId: 'st-101', promptLocation: 'NUMDOJO' };
const PATH = '/api/v1.3/app-rating-feedbacks/';

let world: Awaited<ReturnType<typeof startStore>>;
beforeAll(async () => {
  world = await startStore();
});
afterAll(() => world.service.stop());

type Decision = 'dialog' | 'sheet' | 'both' | 'neither' | 'failed' | 'late';
type Change = 'another child' | 'signed out';

test.each<[Decision, { dialog: boolean; change?: Change }, string[]]>([
  ['dialog', { dialog: true }, ['stored', 'dialog']],
  ['both', { dialog: true }, ['stored', 'dialog']],
  ['both', { dialog: false }, []],
  ['sheet', { dialog: true }, ['sheet']],
  ['neither', { dialog: true }, []],
  ['failed', { dialog: true }, []],
  ['late', { dialog: true }, []],
  ['sheet', { dialog: true, change: 'another child' }, []],
  ['both', { dialog: true, change: 'signed out' }, []],
])('decided: %s, %j: %j', async (decision, { dialog, change }, expected) => {
  const [{ askForRating, queryOf }, { getAll }, { setActiveProfile }] = await Promise.all([
    import('./askForRating'),
    import('../../store/resources/appRating'),
    import('../../store/slices/profile'),
  ]);
  const { store, signIn } = world.newStore();
  await signIn('par-1');
  store.dispatch(setActiveProfile('st-101'));
  // 'both' switches on both flags: is('dialog') and is('sheet') are true. 'failed' leaves both off
  // and answers 500.
  const is = (word: Decision) => decision === word || decision === 'both';
  const restore = await world.set({
    method: 'GET',
    path: PATH,
    status: decision === 'failed' ? 500 : 200,
    body: { prompt_for_in_app_rating: is('dialog'), prompt_for_app_rating: is('sheet') },
  });
  // 'late' skips the fetch, so askForRating finds no data and must stay silent.
  if (decision !== 'late') await store.dispatch(getAll(queryOf(PROMPT)));
  await restore();
  // The answer in the store is still about st-101, so a refusal here comes from the child check
  // and not from a lacking answer.
  if (change === 'another child') store.dispatch(setActiveProfile('st-102'));
  if (change === 'signed out') store.dispatch({ type: 'LOGOUT_POST_SUCCESS' });

  answers.storeReview = dialog;
  const seen: string[] = [];
  const asked = () => recorded().filter(({ call }) => call === 'storeReview.ask').length;
  const before = asked();
  const posts = async () => (await world.asked()).filter(({ what }) => what === `POST ${PATH}`).length;
  const stored = await posts();
  await askForRating(store, PROMPT, () => seen.push('sheet'));
  if (asked() > before) seen.unshift('dialog');
  // The post isn't awaited by askForRating and may land after it returns, hence the retries.
  await vi.waitFor(async () => expect([...((await posts()) > stored ? ['stored'] : []), ...seen]).toEqual(expected));
});
