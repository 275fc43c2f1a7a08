/*
 * Guards against a quick second press landing on the button that takes the place of the first.
 * Each test prepares the service's answers or state through `control`, walks the app to the
 * critical button, and gives `tapTwice` that button together with the one expected next. What was
 * recorded decides the outcome: the messages of the sheet, the calls to the calendar, or the list
 * of opened screens.
 */
import { argsOf, button, openLearnTab, screensSeen, skipSplash, tapTwice } from './calls.ts';
import { expect, NOON, test } from './test.ts';

test('in a sheet the mark is seen before the next question, and the summary before the sheet is handed in', async ({
  open,
  page,
  control,
  requests,
}) => {
  // The sheet holds this same question twice, so one `answer` helper serves both rounds.
  const question = { text: '1/2 + 1/4', options: ['3/4', '2/6'], right: '3/4', tries: 1 };
  const signed_request = JSON.stringify({
    security: {},
    request: { session: 'taps', questions: [question, question] },
  });
  await control('answers', { method: 'PATCH', path: '/api/v2/students/*/nodes/*', merge: { signed_request } });
  await open({ as: 'par-1', child: 'st-101' });
  await openLearnTab(page);
  for (const name of [/^Fractions/, /Parts of a whole/, 'Start, Halves and quarters', 'Start Sheet'])
    await button(page, name).click();
  // The options are inside the worksheet's iframe, while Check, Next and Summary belong to the
  // page around it.
  const answer = () => page.frameLocator('iframe[title="Worksheet"]').getByRole('button', { name: '3/4' }).click();
  await answer();
  await tapTwice(page, button(page, 'Check'), button(page, 'Next'));
  await button(page, 'Next').click();
  await answer();
  await tapTwice(page, button(page, 'Check'), button(page, 'Summary'));
  await tapTwice(page, button(page, 'Summary'), button(page, 'Submit Sheet'));
  await button(page, 'Submit Sheet').click();
  await expect(page.getByText('You have completed the sheet')).toBeVisible();
  const heard = (await requests('/trel-learnosity-player/heard')).map(({ body }) => body.name);
  // The whole list is compared, so a message that is sent twice or too early fails as well as one
  // that is absent.
  expect(heard).toEqual(['INIT', 'SUBMIT_QUESTION', 'CHANGE_QUESTION', 'SUBMIT_QUESTION', 'SUBMIT_SHEET']);
});

test('whoever says twice that they will be there isn’t asked for their calendar', async ({ open, page, control }) => {
  // `last_demoed_on` counts seconds, hence the division; 93,600 seconds put the class 26 hours
  // after NOON.
  const class_ = { can_schedule: false, device_availability: true, last_demoed_on: NOON.getTime() / 1000 + 93_600 };
  const products = [{ product: 'MTH_ONLINE_WT_TCHR', ...class_ }, { product: 'CODING' }];
  await control('state', { students: { 'st-102': { products } } }, 'PATCH');
  await control('demo-teacher', { child: 'st-102' });
  await open({ as: 'par-1', child: 'st-102' });
  await skipSplash(page);
  await button(page, 'I’ll be there!').scrollIntoViewIfNeeded();
  await tapTwice(page, button(page, 'I’ll be there!'), button(page, 'Ok Sure!'));
  await button(page, 'Ok Sure!').click();
  await button(page, 'Save').click();
  await expect(button(page, 'Ok Sure!')).toHaveCount(0);
  expect(await argsOf(page, 'calendar.add')).toHaveLength(1);
});

test('"Retry", pressed twice, opens nothing that the answer brings', async ({ open, page, control }) => {
  // This rule answers every GET with an empty list. Its id is kept so that exactly this rule can
  // be removed before "Retry" is pressed.
  const { id } = (await control('answers', { method: 'GET', path: '*', text: '[]' })) as { id: number };
  await open({ as: 'par-1', child: 'st-101' });
  await openLearnTab(page);
  await expect(button(page, 'Retry')).toBeVisible();
  await control(`answers/${id}`, undefined, 'DELETE');
  const before = await screensSeen(page);
  await tapTwice(page, button(page, 'Retry'), button(page, /^Fractions/));
  await expect(button(page, /^Fractions/)).toBeVisible();
  // A second press that got through to the Fractions button would have added a screen to this
  // list.
  expect(await screensSeen(page)).toEqual(before);
});
