/**
 * Builds two lookup tables with the same keys, layout type to game and layout type to parameters,
 * from the single list `GAMES`, so a new layout needs one row there.
 */
type Params = { multipleSelect?: boolean; gameMode?: string; theme?: string };

const THEMES = { '': 'terminal', _mountain: 'mountain', _blue_mountain: 'plain-mountain' };

/**
 * Crosses three themes with four kinds into twelve rows. `multi_6` with `_mountain` gives
 * `mc_mcq_multi_6_mountain`, with `multipleSelect` true, `gameMode` '3x2' and theme 'mountain'.
 */
const several: [string, string, Params][] = Object.entries(THEMES).flatMap(([ending, theme]) =>
  ['4', '6', 'multi_4', 'multi_6'].map((kind): [string, string, Params] => [
    `mc_mcq_${kind}${ending}`,
    'mc-mcq',
    { multipleSelect: kind.startsWith('multi'), gameMode: kind.endsWith('4') ? '2x2' : '3x2', theme },
  ]),
);

const GAMES: [layoutType: string, game: string, Params][] = [
  ['clozetext', 'clozetext', {}],
  ['sc_bf', 'spacepop', {}],
  ['sc_bd', 'rocket', {}],
  ['sc_mcq', 'generic-mcq', { gameMode: '2x2' }],
  ['sc_mcq_4x1', 'generic-mcq', { gameMode: '4x1' }],
  ...several,
];

/** The game of each layout that the service names, and what it gets beside the questions. */
export const GAME_NAMES_MAP: Partial<Record<string, string>> = Object.fromEntries(
  GAMES.map(([layout, game]) => [layout, game]),
);
export const GAME_PARAMS_MAP: Partial<Record<string, Params>> = Object.fromEntries(
  GAMES.map(([layout, , params]) => [layout, params]),
);
