/*
 * Holds the longer story behind some of the credits, for the sheet that opens on one of them. The
 * keys are the ids of the credit rows, and the sheet finds its entry by the id in its route. Not
 * every credit has a story: the four school standards, for example, have none. The map's type
 * admits this, so a reader has to deal with undefined.
 */
import {
  ACCREDITATION_COVER_IMG,
  AVAILABLE_COUNTRIES_IMG,
  AWARD_COVER_IMG,
  EDU_FORUM_COVER_IMG,
  INVESTOR_COVER_IMG,
  STUDENTS_200K_COVER_IMG,
} from '../../img';
import type { PictureRecord } from '../../img/picture';

/**
 * Only the picture is required. The sheet leaves out whatever else is missing, so an entry can be
 * a full text with two headings or just a title above a list of countries.
 */
type ProofPoint = {
  image: PictureRecord;
  /**
   * May hold a line break of its own, as the one about countries does.
   */
  heading?: string;
  statement?: string;
  /**
   * Shown in capitals: 'About STEM' is written here and 'ABOUT STEM' appears.
   */
  subheading?: string;
  description?: string;
  /**
   * Names must differ, because the sheet uses them as React keys. They stand two in a line: the 23
   * names below fill eleven lines, and the last name has the twelfth to itself.
   */
  countries?: string[];
};

/** What stands behind a credit, by the credit's id. */
export const PROOF_POINTS_MAP: Partial<Record<string, ProofPoint>> = {
  stem: {
    image: ACCREDITATION_COVER_IMG,
    heading: 'Tovalen is STEM certified!',
    statement:
      'Tovalen holds the Open Workbench Trustmark for educational experiences, number OW-1174. The reviewers liked that children find the answers themselves.',
    subheading: 'About STEM',
    description:
      'Open Workbench is an association of science and maths teachers that visits courses and tells families which of them teach well.',
  },
  investor: {
    image: INVESTOR_COVER_IMG,
    heading: 'Backed by Oakline',
    statement:
      'Oakline puts money into companies that teach, and chose Tovalen for what its students can do after a year.',
    subheading: 'About Oakline',
    description:
      'Oakline was founded by former teachers. Its aim, in its own words: “good lessons for every child, wherever the child lives”.',
  },
  edtech: {
    image: AWARD_COVER_IMG,
    heading: 'Chalk & Slate: India’s best math program',
    statement: 'The readers and editors of Chalk & Slate gave Tovalen this award in 2020.',
    subheading: 'About Chalk & Slate',
    description: 'Chalk & Slate is a monthly about learning, read by teachers, heads and many parents.',
  },
  edu_forum: {
    image: EDU_FORUM_COVER_IMG,
    heading: 'WFE: Top 50 Global Edu company',
    statement:
      'In 2019, in Dubai, the World Forum of Education counted Tovalen among the fifty education companies to watch.',
    subheading: 'About WFE',
    description:
      'At the World Forum of Education, schools and companies from all over the world show each other what works.',
  },
  impacted_students: {
    image: STUDENTS_200K_COVER_IMG,
    heading: '200,000+ students and growing',
    statement:
      'Since our first class we have taught more children every year. Today they come from more than 20 countries, and there are over 200,000 of them.',
  },
  global_presence: {
    image: AVAILABLE_COUNTRIES_IMG,
    heading: 'Tovalen is present in\n20+ countries!',
    countries: [
      'India',
      'USA',
      'UK',
      'Canada',
      'UAE',
      'Bangladesh',
      'Singapore',
      'Australia',
      'New Zealand',
      'Thailand',
      'Malaysia',
      'Sri Lanka',
      'Indonesia',
      'Switzerland',
      'Germany',
      'France',
      'Belgium',
      'South Africa',
      'Nigeria',
      'Qatar',
      'Bahrain',
      'Saudi',
      'Kuwait',
    ],
  },
};
