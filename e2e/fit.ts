import type { Page } from '@playwright/test';

/** What a person would see cut off at the right edge of the phone, or could never name: nothing, on a good page. */
export async function faultsOfFit(page: Page) {
  const unnamed = await page.getByRole('button', { name: /^$/ }).count();
  const beyond = await page.evaluate(() => {
    const scrolls = (each: Element | null): boolean =>
      !!each && (/auto|scroll/.test(getComputedStyle(each).overflowX) || scrolls(each.parentElement));
    const drawn = [...document.body.querySelectorAll('*')].filter((each) => !each.childElementCount);
    return drawn
      .filter((each) => each.getBoundingClientRect().right > innerWidth + 1 && !scrolls(each.parentElement))
      .map((each) => each.outerHTML);
  });
  return [...beyond, ...(unnamed ? [`${unnamed} buttons without a name`] : [])];
}
