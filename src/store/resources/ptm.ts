import {
  type Accepted,
  anything,
  byKey,
  every,
  list,
  must,
  number,
  record,
  text,
  textOrNumber,
} from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('PTM', ['GET']);

const strengthArea = record({
  area_key: must(text),
  area_label: text,
  icon: text,
  // Chosen by their place in the list: none may be left out.
  options: must(every(record({ report_statement: text, report_tag: text }))),
});
const focusArea = record({
  area_key: must(text),
  area_label: text,
  icon: text,
  report_statement: text,
});
const advice = { option_label: text, option_info: text };
const strategy = record({ category_label: text, options: must(every(record(advice))) });
const support = record({ ...advice, icon: text, report_statement: text });

/** The texts that the teacher's choices stand for. */
const sections = record({
  teacher_observation: must(
    record({
      subsections: must(
        record({
          strengths: must(record({ areas: must(list(strengthArea)) })),
          focus_area: must(record({ report_tag: text, areas: must(list(focusArea)) })),
          teacher_remarks: record({ report_tag: text }),
        }),
      ),
    }),
  ),
  learning_strategy: must(record({ strategies: must(byKey(strategy)) })),
  parent_support: must(record({ options: must(every(support)) })),
});

const choices = record({
  teacher_observation: must(
    record({
      /** By the area's key. */
      strengths: byKey(number),
      focus_area: text,
      teacher_remarks: text,
    }),
  ),
  strategies: byKey(list(number)),
  parent_support: list(number),
});

const studentData = record({
  first_name: text,
  grade: textOrNumber,
  attendance_data: record({ classes_completed: number, weeks_completed: number }),
  homework_data: record({ sheets_assigned: number, sheets_not_completed: number }),
  late_class_data: list(anything),
  key_need: record({ key_need: text }),
});

/** A meeting's report. */
const ptmReport = record({
  ptm_config: must(record({ config: must(record({ late_if_minutes: number, ptm_report_sections: must(sections) })) })),
  report: must(record({ report_sections: must(choices), student_data: must(studentData) })),
});
export type PTMReportRecord = Accepted<typeof ptmReport>;

export const get = api.get((meetingId) => main`/ptm/${meetingId}/`, ACTIONS, ptmReport);
