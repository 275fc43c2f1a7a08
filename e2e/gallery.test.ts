import { expect, test } from './test.ts';

for (const width of [360, 481, 801])
  test(`at ${width} points every component fits, and a screen reader can name every control`, async ({ page }) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    await page.setViewportSize({ width, height: 5000 });
    await page.goto('/?gallery=all');
    await expect(page.getByTestId('List, and one that is empty')).toBeVisible();

    const unnamed = await page.getByRole('button', { name: /^$/ }).count();
    const beyond = await page.evaluate(
      () =>
        [...document.querySelectorAll('*')].filter((each) => each.getBoundingClientRect().right > innerWidth + 1)
          .length,
    );
    expect({ unnamed, beyond, errors }).toEqual({ unnamed: 0, beyond: 0, errors: [] });
  });
