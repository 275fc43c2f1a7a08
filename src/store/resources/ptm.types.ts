type Statement = { report_statement: string; report_tag: string };

export type StrengthArea = { area_key: string; area_label: string; icon: string; options: Statement[] };
export type FocusArea = { area_key: string; area_label: string; icon: string; report_statement: string };
export type Strategy = { option_label: string; option_info: string };
export type Support = Strategy & { icon: string; report_statement: string };

/** A meeting's report: `report` holds the teacher's choices, `ptm_config` the texts that they stand for. */
export type PTMReport = {
  ptm_config: {
    config: {
      late_if_minutes: number;
      ptm_report_sections: {
        teacher_observation: {
          subsections: {
            strengths: { areas: StrengthArea[] };
            focus_area: { report_tag: string; areas: FocusArea[] };
            teacher_remarks: { report_tag: string };
          };
        };
        learning_strategy: { strategies: { [key: string]: { category_label: string; options: Strategy[] } } };
        parent_support: { options: Support[] };
      };
    };
  };
  report: {
    report_sections: {
      teacher_observation: {
        strengths: { [areaKey: string]: number | null };
        focus_area: string;
        teacher_remarks: string;
      };
      strategies: { [key: string]: number[] };
      parent_support: number[];
    };
    student_data: {
      first_name: string;
      grade: string;
      attendance_data: { classes_completed: number; weeks_completed: number };
      homework_data: { sheets_assigned: number; sheets_not_completed: number };
      late_class_data: object[];
      key_need: { key_need: string };
    };
  };
};
