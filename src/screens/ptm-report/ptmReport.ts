/*
 * Turns a meeting's report into the data the cards draw. The record has two halves: the
 * configuration, with texts, tags and icon names, and the report, with the choices made, stored as
 * keys and places. Each getter joins the two for one section and leaves out choices that have
 * nothing to show. The functions are pure and keep no state, and the card types for strategies and
 * support are derived from what their getters return.
 */
import {
  VALUE_PROP_ICON_BOOK_IMG,
  VALUE_PROP_ICON_CONFIDENCE_IMG,
  VALUE_PROP_ICON_FOCUS_IMG,
  VALUE_PROP_ICON_HELP_IMG,
  VALUE_PROP_ICON_LIVE_SESSION_IMG,
  VALUE_PROP_ICON_PI_IMG,
  VALUE_PROP_ICON_PROBLEM_IMG,
  VALUE_PROP_ICON_RENEWAL_IMG,
  VALUE_PROP_ICON_TIME_IMG,
} from '../../img';
import type { PictureRecord } from '../../img/picture';
import type { PTMReportRecord } from '../../store/resources/ptm';
import type { ColorName } from '../../theme/clrs';

/**
 * The key type includes undefined so that an optional icon name can be looked up directly; a
 * missing or unknown name gives no picture.
 */
const ICON_MAP = new Map<string | undefined, PictureRecord>([
  ['Focus', VALUE_PROP_ICON_FOCUS_IMG],
  ['Help', VALUE_PROP_ICON_HELP_IMG],
  ['Renewal', VALUE_PROP_ICON_RENEWAL_IMG],
  ['Book', VALUE_PROP_ICON_BOOK_IMG],
  ['Time', VALUE_PROP_ICON_TIME_IMG],
  ['LiveSession', VALUE_PROP_ICON_LIVE_SESSION_IMG],
  ['Confidence', VALUE_PROP_ICON_CONFIDENCE_IMG],
  ['Problem', VALUE_PROP_ICON_PROBLEM_IMG],
  ['Pi', VALUE_PROP_ICON_PI_IMG],
]);

/**
 * Keys are the tags' full texts, emoji included. A tag that differs in a single character isn't
 * found, and `getStrengths` then uses green.
 */
const OBSERVATION_CARD_COLORS = new Map<string | undefined, ColorName>([
  ['Strength 💪', 'GREEN_1'],
  ['Growth 🚀', 'BLUE_1'],
  ['Focus Area 🎯', 'ORANGE_1'],
]);

/**
 * `as const` keeps the results as exact names such as 'PURPLE_2' instead of plain strings, so the
 * cards can index the theme's colours with them.
 */
const hue = (name: 'PURPLE' | 'GREEN' | 'YELLOW' | 'BLUE' | 'ORANGE') =>
  ({ paper: `${name}_1`, tab: `${name}_2`, ring: `${name}_5` }) as const;
/** The cards' own colours, in turn. */
const STRATEGY_CARD_COLORS = [hue('PURPLE'), hue('GREEN'), hue('YELLOW'), hue('BLUE'), hue('ORANGE')] as const;
export type StrategyColors = (typeof STRATEGY_CARD_COLORS)[number];

export type Observation = {
  id: string;
  color: ColorName;
  icon?: PictureRecord;
  heading?: string;
  tag?: string;
  info?: string;
};

type Report = PTMReportRecord;
const sectionsOf = ({ ptm_config }: Report) => ptm_config.config.ptm_report_sections;
const choicesOf = ({ report }: Report) => report.report_sections;

/** The teacher has chosen an option by its place: the first one is 0. What stands for nothing is left out. */
export function getStrengths(record: Report): Observation[] {
  const { areas = [] } = sectionsOf(record).teacher_observation.subsections.strengths;
  return Object.entries(choicesOf(record).teacher_observation.strengths ?? {}).flatMap(([key, chosen]) => {
    const area = areas.find(({ area_key }) => area_key === key);
    // `chosen` is an index, so 0 is a real choice and mustn't be tested for truthiness. An unknown
    // area or a place beyond the list gives undefined here.
    const option = area?.options?.[chosen];
    // A tag or a statement is enough to keep the card. The empty array makes `flatMap` drop the
    // entry.
    if (!area || !(option?.report_statement || option?.report_tag)) return [];
    const { report_tag: tag, report_statement: info } = option;
    const color = OBSERVATION_CARD_COLORS.get(tag) ?? 'GREEN_1';
    return [{ id: key, color, icon: ICON_MAP.get(area.icon), heading: area.area_label, tag, info }];
  });
}

export function getFocusArea(record: Report): Observation | undefined {
  // The tag belongs to the whole subsection, while heading, icon and text come from the chosen
  // area. Here the choice is an area's key, not a place as with the strengths.
  const { report_tag: tag, areas = [] } = sectionsOf(record).teacher_observation.subsections.focus_area;
  const chosen = choicesOf(record).teacher_observation.focus_area;
  const area = areas.find(({ area_key }) => area_key === chosen);
  if (!area) return undefined;
  const { area_key: id, icon, area_label: heading, report_statement: info } = area;
  return { id, color: 'ORANGE_1', icon: ICON_MAP.get(icon), heading, tag, info };
}

export function getRemarks(record: Report): Observation | undefined {
  const { teacher_remarks: info } = choicesOf(record).teacher_observation;
  const tag = sectionsOf(record).teacher_observation.subsections.teacher_remarks?.report_tag;
  // The text is the teacher's own, so without it there is no card, even if a tag is configured.
  return info ? { id: 'remarks', color: 'PURPLE_1', tag, info } : undefined;
}

/** Colours follow the cards that are shown. */
export function getStrategies(record: Report) {
  const { strategies = {} } = sectionsOf(record).learning_strategy;
  // The order of steps matters: empty cards are filtered out before colours are given, so
  // neighbours don't skip a colour. The sixth card has place 5, and 5 % 5 = 0 brings back the
  // first. `place` in the inner filter counts within the full list of options, so an option
  // without texts is hidden but the ones after it keep their places.
  return Object.entries(choicesOf(record).strategies ?? {})
    .map(([key, chosen]) => ({
      id: key,
      heading: strategies[key]?.category_label,
      options: (strategies[key]?.options ?? []).filter(
        ({ option_info, option_label }, place) => (option_info || option_label) && chosen.includes(place),
      ),
    }))
    .filter(({ options }) => options.length > 0)
    .map((card, place) => ({
      ...card,
      colors: STRATEGY_CARD_COLORS[place % STRATEGY_CARD_COLORS.length] as StrategyColors,
    }));
}
/**
 * Derived from the getter, so a change to the returned object changes what `StrategyCard` accepts.
 */
export type Strategy = ReturnType<typeof getStrategies>[number];

/** What stands in pointed brackets in the texts; a number that is missing counts as 0. */
function fill(text: string, { ptm_config, report }: Report): string {
  const { attendance_data, homework_data, late_class_data } = report.student_data;
  const values: [placeholder: string, value?: number][] = [
    ['<classes_completed>', attendance_data?.classes_completed],
    ['<weeks_completed>', attendance_data?.weeks_completed],
    ['<sheets_not_completed>', homework_data?.sheets_not_completed],
    ['<sheets_assigned>', homework_data?.sheets_assigned],
    ['<no_of_late_classes>', late_class_data?.length],
    ['<late_if_minutes>', ptm_config.config.late_if_minutes],
  ];
  // `replace` with a string changes the first match only, so a placeholder that occurs twice is
  // filled in once. With 8 classes, '<classes_completed> and <classes_completed>' becomes '8 and
  // <classes_completed>'. The default turns an undefined value into 0.
  return values.reduce((filled, [placeholder, value = 0]) => filled.replace(placeholder, String(value)), text);
}

export function getSupport(record: Report) {
  const { options = [] } = sectionsOf(record).parent_support;
  return (choicesOf(record).parent_support ?? []).flatMap((place) => {
    // The `{}` lets a place without an option run into the check below rather than throw.
    // `option_info` defaults to '' because `fill` needs a string; the statement is passed on as it
    // is.
    const { icon, option_label: heading, option_info = '', report_statement: statement } = options[place] ?? {};
    if (!heading && !option_info && !statement) return [];
    return [{ id: String(place), icon: ICON_MAP.get(icon), heading, info: fill(option_info, record), statement }];
  });
}
export type Support = ReturnType<typeof getSupport>[number];
