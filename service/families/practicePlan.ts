/** What practice is made of: packs, their threads, and a thread's steps. Each of the 17 layouts has its thread. */
import { HERE } from '../core/origins.ts';
import { questionsOf } from './questions.ts';

const PACKS: [name: string, planet: object | undefined, layouts: string[]][] = [
  ['Addition', planet(1), ['sc_mcq', 'sc_mcq_4x1', 'clozetext']],
  ['Shapes', planet(2), ['mc_mcq_4', 'mc_mcq_4_mountain', 'mc_mcq_4_blue_mountain']],
  ['Time', { halo: `${HERE}/pic/halo-3.png` }, ['mc_mcq_6', 'mc_mcq_6_mountain', 'mc_mcq_6_blue_mountain']],
  ['Fractions', { animation: `${HERE}/lottie/planet-3.json` }, ['mc_mcq_multi_4', 'mc_mcq_multi_6']],
  ['Subtraction', undefined, ['sc_bf', 'sc_bd', 'mc_mcq_multi_4_mountain', 'mc_mcq_multi_6_mountain']],
  ['Numbers', undefined, ['mc_mcq_multi_4_blue_mountain', 'mc_mcq_multi_6_blue_mountain']],
];

function planet(n: number) {
  return { halo: `${HERE}/pic/halo-${n}.png`, animation: `${HERE}/lottie/planet-${n}.json` };
}

export const packs = () => PACKS.map(([name, planet_meta], place) => ({ id: `pk-${place + 1}`, name, planet_meta }));

export const threadsOf = (packId: unknown) => {
  const [name, , layouts] = PACKS[Number(String(packId).replace('pk-', '')) - 1] ?? ['', undefined, []];
  return layouts.map((layout) => ({
    id: `${name}-${layout}`.toLowerCase(),
    name: `${name} as ${layout}`,
    description: [`${name}, from easy to hard`, 'Ten minutes at most'],
    time_alloted: 120,
    layout_type_value: layout,
  }));
};

/** Their tags name the pack and the layout: the questions are made to fit both. */
export const stepsOf = (threadId: unknown) => {
  const [pack = '', layout = ''] = String(threadId).toUpperCase().split('-');
  return [1, 2, 3].map((n) => ({
    id: `${threadId}-${n}`,
    name: `Step ${n}`,
    ...(n > 1 && { grade_from: n - 1 }),
    grade_to: n + 1,
    tags: [{ type: pack, name: `${layout}_${n}` }],
  }));
};

/** A tag of no thread gives sums with a gap. */
export const questionsFor = (tag: unknown) => {
  const [pack = '', name = ''] = String(tag).split(':');
  const layout = name.toLowerCase().replace(/_\d+$/, '');
  const [pack_name = ''] =
    PACKS.find(([name, , layouts]) => name.toUpperCase() === pack && layouts.includes(layout)) ?? [];
  return questionsOf({ id: `${pack}-${name}`, pack_name, layout_type: pack_name ? layout : 'clozetext' }, 12);
};
