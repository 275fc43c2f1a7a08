/*
 * Checks how the report's choices are matched with the configuration to make cards. A small
 * fixture holds a fixed configuration, and each test passes in just the choices it is about. The
 * cases centre on choices that point to nothing, on colours and on placeholders.
 */
import { expect, test } from 'vitest';
import type { PTMReportRecord } from '../../store/resources/ptm';
import { getFocusArea, getRemarks, getStrategies, getStrengths, getSupport } from './ptmReport';

const area = (area_key: string, ...tags: string[]) => ({
  area_key,
  options: tags.map((report_tag) => ({ report_tag, report_statement: `${area_key} ${report_tag}` })),
});
const strategy = { options: [{ option_info: 'a' }, { option_info: 'b' }] };
type Choices = PTMReportRecord['report']['report_sections'];

/**
 * Takes the teacher's observations and the other sections side by side and sorts them into their
 * nested places. The cast is needed because the fixture holds only the fields these functions
 * read; a function that reads more needs them added here.
 */
const record = (choices: Partial<Omit<Choices, 'teacher_observation'>> & Partial<Choices['teacher_observation']>) => {
  const { strengths, focus_area, teacher_remarks, ...others } = choices;
  return {
    ptm_config: {
      config: {
        late_if_minutes: 5,
        ptm_report_sections: {
          teacher_observation: {
            subsections: {
              strengths: { areas: [area('solving', 'Strength 💪', 'Growth 🚀'), area('speed', 'New')] },
              focus_area: { areas: [{ area_key: 'focus', report_statement: 'Stay' }] },
            },
          },
          learning_strategy: { strategies: Object.fromEntries([...'abcdefg'].map((key) => [key, strategy])) },
          parent_support: {
            options: [
              { option_info: '<classes_completed> and <classes_completed>, late: <no_of_late_classes>' },
              { option_info: '<sheets_assigned>' },
            ],
          },
        },
      },
    },
    report: {
      report_sections: { teacher_observation: { strengths, focus_area, teacher_remarks }, ...others },
      student_data: { attendance_data: { classes_completed: 8 } },
    },
  } as unknown as PTMReportRecord;
};

test('the first option counts; what the configuration lacks is left out', () => {
  // 'New' has no colour of its own and falls back to green. The key `gone` is in no configured
  // area.
  const cards = getStrengths(record({ strengths: { solving: 0, speed: 0, gone: 0 } }));
  expect(cards.map(({ info, color }) => [info, color])).toEqual([
    ['solving Strength 💪', 'GREEN_1'],
    ['speed New', 'GREEN_1'],
  ]);
  // Place 1 is the 'Growth 🚀' option, hence blue; place 7 lies beyond the single option of
  // `speed`, so that card is dropped.
  expect(getStrengths(record({ strengths: { solving: 1, speed: 7 } })).map(({ color }) => color)).toEqual(['BLUE_1']);
  expect(getFocusArea(record({ focus_area: 'focus' }))?.info).toBe('Stay');
  expect([getFocusArea(record({ focus_area: 'gone' })), getRemarks(record({}))]).toEqual([undefined, undefined]);
});

test('a strategy without a choice takes no colour', () => {
  // `b` is dropped before colours are given out, so `c` gets the second one. `g` is the sixth card
  // shown and starts again at purple. `c` lists its choices as 1, 0 but shows 'ab', the
  // configuration's order.
  const strategies = { a: [1], b: [], c: [1, 0], d: [0], e: [0], f: [0], g: [0], gone: [0] };
  const cards = getStrategies(record({ strategies }));
  const looks = cards.map(({ id, colors, options }) => [
    id,
    colors.tab,
    options.map((one) => one.option_info).join(''),
  ]);
  expect(looks).toEqual([
    ['a', 'PURPLE_2', 'b'],
    ['c', 'GREEN_2', 'ab'],
    ['d', 'YELLOW_2', 'a'],
    ['e', 'BLUE_2', 'a'],
    ['f', 'ORANGE_2', 'a'],
    ['g', 'PURPLE_2', 'a'],
  ]);
});

test('numbers are filled in once each, missing ones as 0', () => {
  // The fixture has `classes_completed` but no homework or late class data, so those become 0.
  // Place 9 has no option and gives no card.
  const texts = getSupport(record({ parent_support: [0, 1, 9] })).map(({ info }) => info);
  expect(texts).toEqual(['8 and <classes_completed>, late: 0', '0']);
});
