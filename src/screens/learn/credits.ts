/*
 * Keeps the picture rows that vouch for the courses, and decides by dial code which of them suit a
 * family. One half is the table of rows, turned into a map by id when the module loads and read
 * through `creditsOf`. The other half is `byCountry`, which turns a table written by country into
 * a lookup by dial code; `mathCreditsOf` and `standardsOf` are two such lookups. The halves meet
 * in the ids: `mathCreditsOf` gives ids, and `creditsOf` makes rows of them.
 */
import { COUNTRIES_MAP } from '../../constants/countries';
import {
  ACCREDITATION_LOGO_IMG,
  AWARD_CERTIFICATE_IMG,
  CAMBRIDGE_INTERNATIONAL_LOGO_IMG,
  CBSE_LOGO_IMG,
  COMMON_CORE_LOGO_IMG,
  EDU_FORUM_LOGO_IMG,
  GLOBAL_PRESENCE_IMG,
  GOOGLE_CERTIFICATE_IMG,
  ICSE_LOGO_IMG,
  INVESTOR_LOGO_IMG,
  LEARN_CREDIBILITY_STUDENTS_IMG,
  STAR_STRUCK_EMOJI_IMG,
} from '../../img';
import type { PictureRecord } from '../../img/picture';

export type CreditRow = {
  /**
   * Must be unique, since the map below keeps the last row of an id. It is also the key under
   * which `PROOF_POINTS_MAP` may hold more about the credit.
   */
  id: string;
  image: PictureRecord;
  /** In gutters. */
  imageHeightX: number;
  message: string;
  /** The message has bold words. */
  isMarkup?: boolean;
};

/**
 * The order here has no effect on a page, because `creditsOf` follows the ids it is given. A
 * message with `<b>` in it needs `isMarkup` beside it.
 */
const ROWS: CreditRow[] = [
  {
    id: 'stem',
    image: ACCREDITATION_LOGO_IMG,
    imageHeightX: 2.75,
    message: 'A curriculum\naccredited by\nOpen Workbench',
  },
  {
    id: 'investor',
    image: INVESTOR_LOGO_IMG,
    imageHeightX: 1.75,
    message: 'Learning results that\nconvinced\nOakline',
  },
  {
    id: 'edtech',
    image: AWARD_CERTIFICATE_IMG,
    imageHeightX: 3,
    message: 'India’s best\nmath program, says\nChalk & Slate',
  },
  {
    id: 'edu_forum',
    image: EDU_FORUM_LOGO_IMG,
    imageHeightX: 2.75,
    message: 'Top 50 Global Edu company,\nin Dubai, in 2019',
  },
  {
    id: 'impacted_students',
    image: LEARN_CREDIBILITY_STUDENTS_IMG,
    imageHeightX: 3.25,
    message: 'Already\n<b>200,000+ students</b>',
    isMarkup: true,
  },
  {
    id: 'global_presence',
    image: GLOBAL_PRESENCE_IMG,
    imageHeightX: 3.25,
    message: 'At home in\n<b>20+ countries</b>',
    isMarkup: true,
  },
  { id: 'cbse', image: CBSE_LOGO_IMG, imageHeightX: 3.5, message: 'Fully aligned with\nthe CBSE curriculum' },
  { id: 'icse', image: ICSE_LOGO_IMG, imageHeightX: 2.75, message: 'Fully aligned with\nthe ICSE curriculum' },
  {
    id: 'common_core',
    image: COMMON_CORE_LOGO_IMG,
    imageHeightX: 2.75,
    message: 'Fully aligned to the\nUS Common Core standards',
  },
  {
    id: 'cambridge_international',
    image: CAMBRIDGE_INTERNATIONAL_LOGO_IMG,
    imageHeightX: 1.5,
    message: 'Fully aligned to the Cambridge\nInternational standards',
  },
  {
    id: 'awesome_projects',
    image: STAR_STRUCK_EMOJI_IMG,
    imageHeightX: 3.25,
    message: 'Your child builds\nprojects to show around',
  },
  {
    id: 'google_certificate',
    image: GOOGLE_CERTIFICATE_IMG,
    imageHeightX: 3.25,
    message: 'Your child earns\na Google certificate',
  },
];

const REGISTRY = new Map(ROWS.map((row) => [row.id, row]));

/** In the order asked for; what nobody knows is left out. */
export const creditsOf = (ids: readonly string[]): CreditRow[] =>
  ids.flatMap((id) => {
    // An unknown id gives an empty list, which `flatMap` flattens away: 'stem', 'nothing', 'cbse'
    // become two rows. An id asked for twice gives its row twice.
    const row = REGISTRY.get(id);
    return row ? [row] : [];
  });

/** The dial code decides: it is all that is known of where a family lives. */
function byCountry<Value>(rows: Record<string, Value>, other: Value) {
  // A country that `COUNTRIES_MAP` lacks ends up under the key undefined, which no dial code
  // equals, so its families get `other`. Countries that share a code cannot be told apart: Canada
  // also dials 1, so it gets the US entry.
  const byCode = new Map(Object.entries(rows).map(([country, value]) => [COUNTRIES_MAP[country]?.code, value]));
  return (dialCode: string): Value => byCode.get(dialCode) ?? other;
}
/**
 * Families of no listed country see both international standards: 49 finds no entry and gets these
 * four ids.
 */
const EVERYWHERE_ELSE = ['stem', 'common_core', 'cambridge_international', 'edu_forum'];
export const mathCreditsOf = byCountry<readonly string[]>(
  {
    IN: ['stem', 'cbse', 'icse', 'edu_forum'],
    US: ['stem', 'common_core', 'edu_forum'],
    AE: ['stem', 'cbse', 'edu_forum'],
    GB: ['stem', 'cambridge_international', 'edu_forum'],
  },
  EVERYWHERE_ELSE,
);

/** The school standards that parents of a country ask for. */

export const standardsOf = byCountry<readonly string[]>(
  { IN: ['CBSE', 'ICSE'], US: ['Common Core state'], AE: ['CBSE'] },
  ['Common Core state'],
);
