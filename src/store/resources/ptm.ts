/*
 * Reads the report of one parent-teacher meeting by the meeting's id. The answer has two halves:
 * `ptm_config` holds the texts on offer, and `report` holds the teacher's choices and the
 * student's figures. The choices point into the texts by key and by place, so `sections` and
 * `choices` have to be changed together.
 */
import {
  type Accepted,
  anything,
  byKey,
  list,
  must,
  number,
  part,
  places,
  record,
  text,
  textOrNumber,
} from '../../utils/accept';
import { actionTypes } from '../requests/actionTypes';
import { api, main } from '../requests/api';

export const ACTIONS = actionTypes('PTM', ['GET']);

// What is chosen is found by its place in the list.
const strengthArea = record({
  area_key: must(text),
  area_label: text,
  icon: text,
  options: places(record({ report_statement: text, report_tag: text })),
});
/**
 * Has one statement of its own where a strength area has a list of options, so there is no place
 * to choose within it.
 */
const focusArea = record({
  area_key: must(text),
  area_label: text,
  icon: text,
  report_statement: text,
});
/**
 * Plain fields and not yet a record, so that `support` can spread them among its own.
 */
const advice = { option_label: text, option_info: text };
const strategy = record({ category_label: text, options: places(record(advice)) });
const support = record({ ...advice, icon: text, report_statement: text });

/** The texts that the teacher's choices stand for. */
const sections = record({
  teacher_observation: part(
    record({
      subsections: part(
        record({
          strengths: part(record({ areas: list(strengthArea) })),
          focus_area: part(record({ report_tag: text, areas: list(focusArea) })),
          teacher_remarks: record({ report_tag: text }),
        }),
      ),
    }),
  ),
  learning_strategy: part(record({ strategies: byKey(strategy) })),
  parent_support: part(record({ options: places(support) })),
});

/**
 * A strength is one number under its area's key, the place of the chosen option. A strategy has a
 * list of numbers under its key, so several options can be chosen, and `parent_support` is one
 * such list without keys. The focus area is a text, as its areas have no options to count.
 */
const choices = record({
  teacher_observation: part(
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

/**
 * The entries of `late_class_data` are taken as `anything`, so none of their fields can be relied
 * on.
 */
const studentData = record({
  first_name: text,
  grade: textOrNumber,
  attendance_data: record({ classes_completed: number, weeks_completed: number }),
  homework_data: record({ sheets_assigned: number, sheets_not_completed: number }),
  late_class_data: list(anything),
  key_need: record({ key_need: text }),
});

/** A meeting's report: what it lacks isn't shown. */
const ptmReport = record({
  ptm_config: part(record({ config: part(record({ late_if_minutes: number, ptm_report_sections: part(sections) })) })),
  report: must(record({ report_sections: part(choices), student_data: part(studentData) })),
});
export type PTMReportRecord = Accepted<typeof ptmReport>;

/**
 * Only `report` is marked `must` in the answer; the config with its texts may be lacking, and the
 * choices then have nothing to point into.
 */
export const get = api.get((meetingId) => main`/ptm/${meetingId}/`, ACTIONS, ptmReport);
