/*
 * Opens the components in the gallery by address, without a parent or child, and checks their
 * layout in a real browser: fit, names, touch area and equal heights.
 */
import { argsOf } from './calls.ts';
import { faultsOfFit } from './fit.ts';
import { expect, test } from './test.ts';

for (const width of [360, 481, 801])
  test(`at ${width} points every component fits, and a screen reader can name every control`, async ({ page }) => {
    const errors: string[] = [];
    // Listening starts before the page is opened, so errors during the first drawing are caught
    // too.
    page.on('pageerror', (error) => errors.push(error.message));
    await page.setViewportSize({ width, height: 5000 });
    await page.goto('/?gallery=all');
    await expect(page.getByTestId('List, and one that is empty')).toBeVisible();

    // Comparing lists instead of counts makes a failure print the errors and the elements at
    // fault.
    expect([...errors, ...(await faultsOfFit(page))]).toEqual([]);
  });

test('a thumb that lands just beside a small control presses it', async ({ page }) => {
  await page.goto('/?gallery=FlatButton');
  const place = await page.getByRole('button', { name: 'OK' }).boundingBox();
  // The click lands 6 points left of the button's edge and 6 below its top, so outside what is
  // drawn.
  await page.mouse.click((place?.x ?? 0) - 6, (place?.y ?? 0) + 6);
  await expect.poll(async () => JSON.stringify(await argsOf(page, 'engagement.event'))).toContain('"OK"');
});

test('the cards of a carousel are as high as the tallest', async ({ page }) => {
  await page.goto('/?gallery=Carousel');
  const heightOf = async (title: string) => (await page.getByText(title).first().locator('..').boundingBox())?.height;
  const tallest = await heightOf('Numbers to a million and beyond');
  // Without this check, two cards that had no measurable height would count as equally high.
  expect(tallest).toBeGreaterThan(0);
  expect(await heightOf('Fractions')).toBe(tallest);
});
