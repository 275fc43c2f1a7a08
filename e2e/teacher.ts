import type { Page } from '@playwright/test';

/** The page where the teacher sits, in a browser of her own: each side can lose its line without the other. */
export async function openTeacher(page: Page, chat: string) {
  const [id] = chat.split('_');
  const context = await page.context().browser()?.newContext();
  const teacher = await context?.newPage();
  if (!context || !teacher) throw new Error('The page has no browser of its own.');
  await teacher.goto(`${new URL(page.url()).origin}/teacher?id=${id}&chat=${chat}`);
  return {
    page: teacher,
    async write(text: string) {
      await teacher.getByLabel('Message').fill(text);
      await teacher.getByLabel('Message').press('Enter');
    },
    cut: (isCut: boolean) => teacher.getByLabel('Cut the line').setChecked(isCut),
    reads: (isReading: boolean) => teacher.getByLabel('Reads along').setChecked(isReading),
    /** What was written, oldest first, without its time. */
    texts: () => teacher.locator('li > span').allInnerTexts(),
    close: () => context.close(),
  };
}
