import { expect, test } from '../test.ts';

const controls = { checkButton: true, checkButtonEnabled: true };
const navigation = { itemIndex: 0, questionIndex: 0, items: [{ questions: [{ loaded: true }] }] };

test('a sheet from its start to its result', async ({ open, requests }) => {
  const phone = await open({ as: 'par-1', child: 'st-101' });
  const says = (name: string, data?: object) => phone.post(JSON.stringify({ name, data }));
  await phone.press('Learn');
  await phone.bring('Fractions');
  await phone.press('Fractions');
  await phone.press('Parts of a whole');
  await phone.press('Start, Halves and quarters');
  await phone.see('total problems');
  await says('READY');
  await says('FULLY_LOADED', { controls, navigation });
  await phone.press('Start Sheet');
  await phone.see('Check');
  await phone.endPage();
  await phone.see('total problems');
  await says('READY');
  await says('FULLY_LOADED', { controls, navigation });
  await phone.press('Start Sheet');
  await phone.press('Check');
  await says('QUESTION_SUBMITTED', { controls: { submitSheetButton: true }, navigation, attempt: { isCorrect: true } });
  await phone.press('Summary');
  await phone.press('Submit Sheet');
  await says('SHEET_SUBMITTED', { attemptData: { questionsMap: {}, attemptedQuestions: 6, correctAnswers: 6 } });
  await phone.see('You have completed the sheet');
  const sent = (await requests()).filter(({ body }) => body?.action === 'submit');
  expect(sent).toHaveLength(1);
  await phone.press('Continue');
  await phone.see('More for Halves and quarters');
});
