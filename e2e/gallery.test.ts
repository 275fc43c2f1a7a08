import { argsOf } from './calls.ts';
import { faultsOfFit } from './fit.ts';
import { expect, test } from './test.ts';

for (const width of [360, 481, 801])
  test(`at ${width} points every component fits, and a screen reader can name every control`, async ({ page }) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    await page.setViewportSize({ width, height: 5000 });
    await page.goto('/?gallery=all');
    await expect(page.getByTestId('List, and one that is empty')).toBeVisible();

    expect([...errors, ...(await faultsOfFit(page))]).toEqual([]);
  });

test('a thumb that lands just beside a small control presses it', async ({ page }) => {
  await page.goto('/?gallery=FlatButton');
  const place = await page.getByRole('button', { name: 'OK' }).boundingBox();
  await page.mouse.click((place?.x ?? 0) - 6, (place?.y ?? 0) + 6);
  await expect.poll(async () => JSON.stringify(await argsOf(page, 'engagement.event'))).toContain('"OK"');
});
