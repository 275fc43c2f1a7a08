import { HERE } from '../core/origins.ts';

const picture = (name: string) => `${HERE}/pic/${name}.png`;

type Stone = { name: string; hex: string };
const stone = (
  name: string,
  category_id: number,
  display_name: string,
  power: number,
  fact: string,
  last: Stone | null,
) => ({
  name,
  category_id,
  last_achieved: last && { ...last, reward_url: picture(`stone-${last.name.toLowerCase()}`) },
  meta: { display_name, place_holder_url: picture('stone-none'), power, total_power: 5, cool_facts: [fact] },
});

type Theme = [theme_type: string, hex: string, hex_light: string, hex_lighter: string];
const FIRE: Theme = ['fire', '#F2653A', '#F7A489', '#FFF1EC'];
const EARTH: Theme = ['earth', '#4DA167', '#9CCBAA', '#EEF8F1'];
const AIR: Theme = ['air', '#1EB5F0', '#8DD5F1', '#ECF8FF'];
const SPACE: Theme = ['space', '#7A5CE0', '#B9A8F0', '#F3F0FF'];
const WATER: Theme = ['water', '#2A6FDB', '#93B6EC', '#EDF3FD'];

const prize = (
  name: string,
  count: number,
  power: number,
  theme: Theme,
  sub_title: string,
  faces: string,
  fact: string,
) => {
  const [theme_type, hex, hex_light, hex_lighter] = theme;
  return {
    name,
    count,
    meta: {
      display_name: name,
      sub_title,
      reward_url: picture(name.toLowerCase()),
      theme: { hex, hex_light, hex_lighter, theme_image_url: picture(theme_type), theme_type, power, total_power: 5 },
      content: [{ key: 'Faces', val: faces }],
      cool_facts: [fact],
    },
  };
};

const coins = (gold: number, silver: number) => [
  { name: 'gold', count: gold, locked: false },
  { name: 'silver', count: silver, locked: false },
];

/** What was won, by child. */
export const rewards = () => ({
  'st-101': {
    stones: [
      stone('TruncatedTetrahedron', 11, 'Doubles', 1, 'Doubling ten times makes more than a thousand.', {
        name: 'Four',
        hex: '3DD771',
      }),
      stone('Cuboctahedron', 12, 'Primes', 2, '2 is the only even prime.', { name: 'Seven', hex: 'C070FF' }),
      stone('Rhombicuboctahedron', 13, 'Squares', 3, 'Two squares can add up to a third.', null),
      stone('TruncatedIcosahedron', 14, 'Cubes', 4, 'A football has this shape.', null),
      stone('SnubDodecahedron', 15, 'Specials', 5, 'It has 92 faces.', null),
    ],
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
    elements: [
      prize('TETRA', 4, 1, FIRE, 'The sharp one', '4', 'No solid has fewer faces.'),
      prize('HEXO', 1, 2, EARTH, 'The steady one', '6', 'Every die is one.'),
      prize('OCTO', 2, 3, AIR, 'The balanced one', '8', 'Two pyramids share its base.'),
      prize('DODA', 0, 4, SPACE, 'The rare one', '12', 'Its faces have five sides.'),
      prize('COSA', 0, 5, WATER, 'The round one', '20', 'No regular solid has more faces.'),
    ],
    chips: [
      prize('EKA', 3, 1, FIRE, 'One', '1', 'Eka is an old word for one.'),
      prize('DVI', 1, 2, AIR, 'Two', '2', 'Dvi is an old word for two.'),
      prize('CHATVA', 0, 4, SPACE, 'Four', '4', 'Chatva is an old word for four.'),
    ],
    coins: coins(1500, 42),
  },
});
export type Rewards = ReturnType<typeof rewards>['st-101'];

export const noRewards = (): Rewards => ({ stones: [], belts: [], elements: [], chips: [], coins: coins(0, 0) });
