/*
 * Drives the component gallery in a viewport 320 pixels wide and checks which stories it lists,
 * whether each opened one fits, and how a few react to input. Before each test the gallery is
 * opened and the page's clock is run on, and the tests keep moving that clock by hand, so
 * animations advance by known amounts. The list of titles serves twice: as the expected order of
 * the closed stories and as the source of one generated test per story, two left out. The last
 * group changes the context options so that a slide can be caught midway.
 */
import { faultsOfFit } from './fit.ts';
import { expect, NOON, test } from './test.ts';

/**
 * The order counts: the first test compares the closed buttons with this list one by one, so a
 * story that is added, renamed or moved has to change here too.
 */
const TITLES = [
  'Ticker',
  'Images',
  'Text',
  'Text Inputs',
  'Number Counter',
  'Screens',
  'Calendar',
  'Buttons',
  'Icon Buttons',
  'Text Buttons',
  'Rectangle Buttons',
  'Hexagon Buttons',
  'Circle Buttons',
  'Digital Inputs',
  'Modal',
  'Progress Bar',
  'Circular Progress Timer',
  'Interval Line Progress',
  'Streak Card',
  'Stars',
  'Bar Chart',
  'Lottie',
  'Tabs Filter',
  'Line Chart',
  'Power Scale',
];

test.use({ viewport: { width: 320, height: 700 } });

test.beforeEach(async ({ page, open }) => {
  await open({ gallery: '' });
  await page.clock.runFor(3000);
  await expect(page.getByRole('heading', { name: 'Library' })).toBeVisible();
});

test('every story is there, and the first is open until it is closed', async ({ page }) => {
  // A single expected string needs a single match, so this fails as well when two stories are open
  // at once.
  await expect(page.getByRole('button', { expanded: true })).toHaveText('Ticker');
  await page.getByRole('button', { name: 'Ticker' }).click();
  await expect(page.getByRole('button', { expanded: true })).toHaveCount(0);
  await expect(page.getByRole('button', { expanded: false })).toHaveText(TITLES);
});

// Ticker and Images get no test of their own here.
for (const title of TITLES.filter((title) => !['Ticker', 'Images'].includes(title)))
  test(`the story "${title}" opens alone, fits the smallest phone, and names its controls`, async ({ page }) => {
    // Without `exact`, "Text" would also match "Text Inputs" and "Text Buttons".
    await page.getByRole('button', { name: title, exact: true }).click();
    await page.clock.runFor(1000);
    await expect(page.getByRole('button', { expanded: true })).toHaveText([title]);
    // Comparing with an empty list, not a length, puts the faults themselves into the failure
    // message.
    expect(await faultsOfFit(page)).toEqual([]);
  });

test('a screen template shows what its records call for', async ({ page }) => {
  await page.getByRole('button', { name: 'Screens' }).click();
  await page.getByRole('button', { name: 'Flat List Screen' }).click();
  await page.clock.runFor(1000);
  const pick = async (state: string) => {
    await page.getByRole('radio', { name: state }).first().click();
    await page.clock.runFor(1000);
  };
  await pick('Failed');
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  await pick('Processed');
  // `toBeHidden` also passes for a button that doesn't exist; having seen Retry under "Failed"
  // shows that the name is right.
  await expect(page.getByRole('button', { name: 'Retry' })).toBeHidden();
  await expect(page.getByText(/\w+\.$/).first()).toBeVisible();
});

test('a number ends where it should, also when its fields are emptied', async ({ page }) => {
  await page.getByRole('button', { name: 'Number Counter' }).click();
  await page.getByLabel('final value').fill('120');
  await page.clock.runFor(500);
  // Halfway there the final number must not show yet: nothing at 500 ms, "120" by 1100 ms. The
  // field's own value isn't text on the page, so it doesn't count as a match.
  await expect(page.getByText('120', { exact: true })).toHaveCount(0);
  await page.clock.runFor(600);
  await expect(page.getByText('120', { exact: true })).toBeVisible();

  await page.getByRole('button', { name: 'Circular Progress Timer' }).click();
  const left = page.getByLabel('Time left');
  await expect(left).toHaveValue('00:20');
  // An emptied field counts as zero: the time left drops from 00:20 to 00:00.
  await page.getByLabel('seconds').fill('');
  await page.clock.runFor(100);
  await expect(left).toHaveValue('00:00');

  await page.getByRole('button', { name: 'Interval Line Progress' }).click();
  await page.getByLabel('total intervals').fill('');
  await page.clock.runFor(400);
  await expect(page.getByRole('progressbar')).toHaveAttribute('aria-valuenow', '0');
});

test.describe('with all its motion', () => {
  // This replaces the context options as a whole for the group, it doesn't add to them.
  test.use({ contextOptions: {} });

  test('the chart hands over the pressed bar, and its slider glides there', async ({ page }) => {
    await page.getByRole('button', { name: 'Bar Chart' }).click();
    const bar = page.getByRole('button', { name: '2 Sep: 50' });
    const left = async (name: 'slider' | 'bar') =>
      (await (name === 'bar' ? bar : page.getByTestId('slider')).boundingBox())?.x ?? 0;
    await page.clock.runFor(500);
    // Both places are read before the press, since the slider's start can't be measured
    // afterwards.
    const [from, to] = [await left('slider'), await left('bar')];
    // From here the clock stands still unless told to run, so the 60 ms below are exact. A clock
    // can only be paused at a later time, and a minute past noon is well beyond what has run so
    // far.
    await page.clock.pauseAt(new Date(NOON.getTime() + 60_000));
    await bar.click();
    await page.clock.runFor(60);
    const underway = await left('slider');
    // The slider moves to the left. Were it to start at 200 and end at 80, it would have to be
    // between 81 and 199 now, which rules out both a jump and a standstill.
    expect(underway).toBeLessThan(from - 1);
    expect(underway).toBeGreaterThan(to + 1);
    await page.clock.runFor(1000);
    expect(Math.abs((await left('slider')) - to)).toBeLessThan(1);
    await expect(bar).toHaveAttribute('aria-selected', 'true');
  });
});
