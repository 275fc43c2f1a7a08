/*
 * Keeps what a child has won and turns it into the data that is shown. `rewards` and `noRewards`
 * make the records; `grant` and `countGoal` change a record in place, the first for chips,
 * elements and coins, the second for belts. `summaryOf` and `ladderOf` only read: they join a
 * record with the fixed lists of stones, elements, chips and belt steps. Stones, chips and
 * elements are matched by name, so a name in a record has to be spelt as in those lists.
 */
import { HERE } from '../core/origins.ts';
import type { Today } from './today.ts';

/**
 * The name goes into the address as it is, so callers lower its case and drop an apostrophe first.
 */
const picture = (name: string) => `${HERE}/pic/${name}.png`;

// --- Stones: five kinds, each with a bank of its own ---

const HUES = ['3DD771', 'C070FF', '1EB5F0', 'FF7E3B', 'FFBA07', 'ED6CEF', 'E5484D', '149A53'];

type Kind = {
  name: string;
  category_id: number;
  display_name: string;
  power: number;
  facts: string[];
  /**
   * The order counts: `stoneOf` takes the colour from a name's place here, so a name put in before
   * others changes the colours of those after it.
   */
  stones: string[];
};

/**
 * Splits at single spaces; two in a row would give an empty name.
 */
const words = (text: string) => text.split(' ');

/**
 * A child's stones of all five kinds lie in one record by name, so no stone name may occur in two
 * kinds.
 */
export const STONE_KINDS: Kind[] = [
  {
    name: 'TruncatedTetrahedron',
    category_id: 11,
    display_name: 'Composites',
    power: 1,
    facts: ['4 is the smallest composite number.', '12 can be shared in six ways.', 'Doubling ten times makes 1,024.'],
    stones: words('Four Six Eight Nine Ten Twelve 14 15 16 18 20 21 22 24 25 26 27 28 30 32'),
  },
  {
    name: 'Cuboctahedron',
    category_id: 12,
    display_name: 'Primes',
    power: 2,
    facts: ['2 is the only even prime.', 'There is no largest prime.'],
    stones: words('Two Three Five Seven Eleven Thirteen 17 19 23 29 31 37 41 43 47 53 59 61 67 71'),
  },
  {
    name: 'Rhombicuboctahedron',
    category_id: 13,
    display_name: 'Symbols',
    power: 3,
    facts: ['The equals sign is two lines of the same length: nothing could be more equal.'],
    stones: words(
      'Plus Minus Times Equal Less More Root Cube Sum Dot Angle Ratio Union Limit Log Mod Not And Sine Per',
    ),
  },
  {
    name: 'TruncatedIcosahedron',
    category_id: 14,
    display_name: 'Shapes',
    power: 4,
    facts: ['A football has this shape.', 'Bees build hexagons because they waste no wax.'],
    stones: words(
      'Circle Square Kite Oval Star Cone Prism Torus Heart Arc Cross Rhomb Spiral Wedge Ring Lens Drop Helix Tube Dome',
    ),
  },
  {
    name: 'SnubDodecahedron',
    category_id: 15,
    display_name: 'Specials',
    power: 5,
    facts: ['It has 92 faces.'],
    stones: words(
      'Pi Phi Euler Zero Googol Omega Tau Chaos Magic Happy Lucky Perfect Amicable Prime42 Zeta Iota Delta Sigma Alpha Beta',
    ),
  },
];

/** Every stone has a colour of its own, for good. */
export function stoneOf(kind: Kind, name: string) {
  // The place in the list, moved on by the kind's power, runs round the eight hues. Six has place
  // 1 and power 1, which gives hue 2, 1EB5F0; Plus has place 0 and power 3, which gives hue 3,
  // FF7E3B. Neighbours in a kind therefore differ, and the ninth stone has the hue of the first.
  const hex = HUES[(kind.stones.indexOf(name) + kind.power) % HUES.length] as string;
  return { name, hex, reward_url: picture(`stone-${hex.toLowerCase()}-${name.toLowerCase()}`) };
}

// --- Elements and chips ---

type Theme = [theme_type: string, hex: string, hex_light: string, hex_lighter: string];
/**
 * `prize` takes these tuples apart by position. The first word is also the name of the theme's
 * picture.
 */
const FIRE: Theme = ['fire', '#FF7E3B', '#FFC2A2', '#FFF1EC'];
const EARTH: Theme = ['earth', '#3DD771', '#9CCBAA', '#EEF8F1'];
const AIR: Theme = ['air', '#1EB5F0', '#8DD5F1', '#ECF8FF'];
const SPACE: Theme = ['space', '#9B6BE8', '#B9A8F0', '#F3F0FF'];
const WATER: Theme = ['water', '#FFBA07', '#FFDC83', '#FCF4E4'];

/**
 * Builds an element or a chip that nobody has won yet: the zero count is there for `summaryOf` to
 * replace. `power` is a rank out of the fixed five. "T'TRO" gets the picture "ttro", and `content`
 * becomes a list of pairs in the order written.
 */
const prize = (
  name: string,
  power: number,
  theme: Theme,
  sub_title: string,
  content: Record<string, string>,
  cool_facts: string[],
) => {
  const [theme_type, hex, hex_light, hex_lighter] = theme;
  return {
    name,
    count: 0,
    meta: {
      display_name: name,
      sub_title,
      reward_url: picture(name.toLowerCase().replace("'", '')),
      theme: { hex, hex_light, hex_lighter, theme_image_url: picture(theme_type), theme_type, power, total_power: 5 },
      content: Object.entries(content).map(([key, val]) => ({ key, val })),
      cool_facts,
    },
  };
};

/**
 * A function, not a list, so each summary starts from new objects.
 */
const ELEMENTS = () => [
  prize("T'TRO", 1, FIRE, 'The sharp one', { Faces: '4', Edges: '6' }, [
    'No solid has fewer faces.',
    'It stands on any side.',
  ]),
  prize('CUBO', 2, EARTH, 'The steady one', { Faces: '6', Edges: '12' }, ['Every die is one.']),
  prize('OCTO', 3, AIR, 'The balanced one', { Faces: '8', Edges: '12' }, [
    'Two pyramids share its base.',
    'Some diamonds grow in this shape.',
  ]),
  prize('DOCA', 4, SPACE, 'The rare one', { Faces: '12', Edges: '30' }, ['Its faces have five sides.']),
  prize('COSA', 5, WATER, 'The round one', { Faces: '20', Edges: '30' }, ['No regular solid has more faces.']),
];

const CHIPS = () => [
  prize('EKA', 1, FIRE, '', { Cores: '1', Tasks: 'One by one' }, ['Eka is an old word for one.']),
  prize('DVI', 2, EARTH, '', { Cores: '2', Tasks: 'Two at once' }, ['Dvi is an old word for two.']),
  prize('CHATVA', 3, AIR, '', { Cores: '4', Tasks: 'Four at once' }, ['Chatva is an old word for four.']),
  prize('ASHTA', 4, SPACE, '', { Cores: '8', Tasks: 'Eight at once' }, ['Ashta is an old word for eight.']),
  prize('ZODASA', 5, WATER, '', { Cores: '16', Tasks: 'Whatever you like' }, ['Sixteen is two, doubled three times.']),
];

// --- What each child has ---

export type Belt = {
  program_id: number;
  program_name: string;
  achieved: number;
  total: number;
  /**
   * Null once the last belt is reached.
   */
  goals_required_for_next_belt: number | null;
  last_achieved: string | null;
};

export type Rewards = {
  /** Stones by name, with the second in which they were won; the newest last. */
  stones: Record<string, number>;
  /**
   * `countGoal` looks for a program here and not among the past ones, which `summaryOf` leaves out
   * too.
   */
  belts: Belt[];
  pastBelts: Belt[];
  /** How many, by name. */
  counts: Record<string, number>;
  /**
   * A missing `locked` is read as false, and silver is reported as open whatever it says.
   */
  coins: { gold: number; silver: number; locked?: boolean };
  /** When the current program's latest belts were earned, by name; the others' days follow from the timeline. */
  beltDays?: Record<string, number>;
};

/**
 * Makes a new record on each call, because `grant` and `countGoal` write into it and two children
 * must not share one.
 */
export const noRewards = (): Rewards => ({
  stones: {},
  belts: [],
  pastBelts: [],
  counts: {},
  coins: { gold: 0, silver: 0, locked: true },
});

/** What was won, by child. */
export const rewards = (today: Today): Record<string, Rewards> => {
  // The last name was won yesterday and each one before it a day earlier: with 17 names, Plus gets
  // day -17 and Seven day -1.
  const won = (...names: string[]) => Object.fromEntries(names.map((name, i) => [name, today.at(i - names.length)]));
  return {
    'st-101': {
      stones: won(
        ...words('Plus Circle Six Three Five Times Kite Ten Eleven Equal Square Eight Nine Star Two Four Seven'),
      ),
      belts: [
        {
          program_id: 31,
          program_name: 'Grade 5 Maths',
          achieved: 10,
          total: 40,
          goals_required_for_next_belt: 3,
          last_achieved: 'Green',
        },
      ],
      pastBelts: [
        {
          program_id: 22,
          program_name: 'Grade 4 Maths',
          achieved: 18,
          total: 24,
          goals_required_for_next_belt: 2,
          last_achieved: 'Brown',
        },
        {
          program_id: 17,
          program_name: 'Block coding for beginners',
          achieved: 12,
          total: 12,
          goals_required_for_next_belt: null,
          last_achieved: 'Black',
        },
        {
          program_id: 14,
          program_name: 'Grade 3 Maths',
          achieved: 0,
          total: 24,
          goals_required_for_next_belt: 2,
          last_achieved: null,
        },
      ],
      counts: { "T'TRO": 14, CUBO: 1, OCTO: 2, EKA: 3, DVI: 1 },
      coins: { gold: 420, silver: 1500 },
    },
  };
};

/** Sheets name one element otherwise than the wins tab does. */
const NAMES: Record<string, string> = { TETRA: "T'TRO" };

/** Adds what a sheet has won. */
export function grant({ coins, counts }: Rewards, won: { badge: string; coins: number }[]) {
  // A sheet won with TETRA and 10 coins takes this child's T'TRO from 14 to 15 and the gold from
  // 420 to 430. A badge not yet counted starts from 0.
  for (const { badge, coins: gold } of won) {
    const name = NAMES[badge] ?? badge;
    counts[name] = (counts[name] ?? 0) + 1;
    coins.gold += gold;
  }
}

/** The record as the wins tab reads it. */
export function summaryOf({ stones, belts, counts, coins }: Rewards) {
  // The count comes after the spread, so it replaces the zero from `prize`.
  const counted = <Prize extends { name: string }>(prize: Prize) => ({ ...prize, count: counts[prize.name] ?? 0 });
  return {
    stones: STONE_KINDS.map((kind) => {
      // The newest stone of the kind comes first; none leaves `last` undefined. Sorting by time is
      // needed because JavaScript puts keys such as "14" before others, whatever the order they
      // were added in. `filter` makes a new list, so the sort leaves the kind's own order, and
      // with it the colours, alone.
      const [last] = kind.stones.filter((one) => stones[one]).sort((a, b) => (stones[b] ?? 0) - (stones[a] ?? 0));
      const { name, category_id, display_name, power, facts: cool_facts } = kind;
      return {
        name,
        category_id,
        last_achieved: last ? stoneOf(kind, last) : null,
        meta: { display_name, place_holder_url: picture('stone-none'), power, total_power: 5, cool_facts },
      };
    }),
    belts,
    elements: ELEMENTS().map(counted),
    chips: CHIPS().map(counted),
    coins: [
      { name: 'gold', count: coins.gold, locked: coins.locked ?? false },
      { name: 'silver', count: coins.silver, locked: false },
    ],
  };
}

/**
 * Goes place by place with `STEPS`: both need nine entries, from the lowest belt up.
 */
const LADDER = words('White Yellow Orange Green Purple Blue Brown Red Black');
const STEPS = [0.01, 0.1, 0.2, 0.25, 0.325, 0.5, 0.65, 0.825, 1];
/**
 * 40 goals give 1, 4, 8, 10, 13, 20, 26, 33 and 40. The minimum of 1 keeps the first belt from
 * being free, as 1% of 40 rounds to 0. Small programs can repeat a number: 12 goals start with 1,
 * 1, 2.
 */
const goalsFor = (total: number) => STEPS.map((step) => Math.max(1, Math.round(total * step)));

/** The nine belts of a program: each was earned four weeks before the next, on the days that the timeline tells. */
export function ladderOf({ total, last_achieved }: Belt, today: Today, days: Record<string, number> = {}) {
  // Without a belt this is -1, so no place counts as earned.
  const current = LADDER.indexOf(last_achieved ?? '');
  // Belts with a day of their own came after those on the timeline, so they are taken off to find
  // the last one that the timeline tells.
  const last = current - Object.keys(days).length;
  return goalsFor(total).map((goals_to_master, place) => {
    const type = LADDER[place] as string;
    // Green at place 3 falls 11 days ago and White at place 0 95 days ago. Days and time must
    // match the chapter tests in `timeline`. Once Purple has its own day, `last` is still 3 and
    // the older belts stay where they were.
    const told = place <= current ? today.at(-11 - 28 * (last - place), '16:15') : null;
    return { type, goals_to_master, achieved_on_ts: days[type] ?? told };
  });
}

/** One more goal is mastered. Tells how far the program has come, and the belts before and after. */
export function countGoal(rewards: Rewards, program: string, now: number) {
  // The id is a number in the record and text in the call. Without a current program of that id
  // nothing changes.
  const belt = rewards.belts.find((one) => String(one.program_id) === program);
  if (!belt) return undefined;
  // Has to be read before `last_achieved` is overwritten below, or a new belt could not be told
  // from an old one.
  const previous = belt.last_achieved;
  belt.achieved = Math.min(belt.total, belt.achieved + 1);
  const steps = goalsFor(belt.total);
  // The last step reached wins, so where two belts need the same number the higher one counts.
  // Below the first step the index is -1 and the belt null.
  const current = LADDER[steps.findLastIndex((goals) => goals <= belt.achieved)] ?? null;
  const next = steps.find((goals) => goals > belt.achieved);
  belt.last_achieved = current;
  // From 12 of 40, one more goal makes 13: the belt turns from Green to Purple, and 7 goals are
  // left to the next step at 20.
  belt.goals_required_for_next_belt = next === undefined ? null : next - belt.achieved;
  // Noted only when the belt changes, so later goals don't move its day. `ladderOf` mixes such
  // days with Unix seconds, so `now` must be in seconds.
  if (current && current !== previous) rewards.beltDays = { ...rewards.beltDays, [current]: now };
  return { previous, current, completed_goals_count: belt.achieved, total_goals_count: belt.total };
}
