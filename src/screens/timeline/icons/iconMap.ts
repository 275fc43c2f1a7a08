/*
 * Translates the words found in the records into icon references, that is, a drawing's name with
 * optional props. Nothing is rendered here, so the results can be kept in records and passed
 * through routes; the names are resolved to pictures when they are drawn. Some words give a fixed
 * icon, while others look at the program, the accuracy or the kind of node.
 */
import type { IconRef } from '../../../routes/params';

export const ProgramFilters = { MATHS: 'Maths', CODING: 'Coding' } as const;

/**
 * One shape for all entries, so they can be called alike. Those made by drawing() ignore it.
 */
type Args = { value?: string; withValue?: boolean; filter?: string; nodeType?: string };

/**
 * Gives a new object on each call, so no two records share one reference.
 */
const drawing = (icon: string) => (): IconRef => ({ icon });
const isCoding = (filter?: string) => filter === ProgramFilters.CODING;

/**
 * A missing type counts as no puzzle.
 */
export const isPuzzle = (nodeType?: string) => nodeType?.startsWith('PUZZLE_') ?? false;

/** What each word of the service is drawn as. */
export const IconMap = {
  CW: drawing('CW'),
  // Maths is assumed when no program is given; another program gets the classwork book.
  CWClass: ({ filter = ProgramFilters.MATHS }: Args) => ({ icon: filter === ProgramFilters.MATHS ? 'CW2' : 'CW' }),
  HW: drawing('HW'),
  HWClass: drawing('HW2'),
  PUZZLEClass: drawing('CR_CARD'),
  Pending: drawing('SQUARE_CLOCK'),
  NUM_DOJO: drawing('ROCKET'),
  NUM_DOJOClass: drawing('ROCKET'),
  // The tag needs both the flag and a value: "85%" with the flag gives a TICK_TAG, and without it
  // a plain TICK. For the tick's colour coding is tested before puzzles, so a coding puzzle is SUN
  // and not PURPLE.
  COMPLETED: ({ value, withValue, filter, nodeType }: Args) =>
    withValue && value
      ? { icon: 'TICK_TAG', props: { val: value, programType: filter } }
      : { icon: 'TICK', props: { fill: isCoding(filter) ? 'SUN' : isPuzzle(nodeType) ? 'PURPLE' : 'SKY_DARK' } },
  // Spreading false adds nothing, so outside coding the icon has no props key at all.
  IN_PROGRESS: ({ filter }: Args) => ({ icon: 'IN_PROGRESS', ...(isCoding(filter) && { props: { type: 'ORANGE' } }) }),
  FAILED: drawing('FAILED'),
  WhiteBelt: drawing('WHITE_BELT_GOAL'),
  YellowBelt: drawing('YELLOW_BELT_GOAL'),
  OrangeBelt: drawing('ORANGE_BELT_GOAL'),
  GreenBelt: drawing('GREEN_BELT_GOAL'),
  BlueBelt: drawing('BLUE_BELT_GOAL'),
  PurpleBelt: drawing('PURPLE_BELT_GOAL'),
  RedBelt: drawing('RED_BELT_GOAL'),
  BrownBelt: drawing('BROWN_BELT_GOAL'),
  BlackBelt: drawing('BLACK_BELT_GOAL'),
  goalMastered: drawing('GOAL'),
  chapterCompleted: drawing('CHAPTER_COMPLETED'),
  projectCreated: drawing('PROJECT'),
  classMissed: drawing('SAD_BRIEFCASE_BLUE'),
  classScheduled: drawing('BRIEFCASE_CLOCK'),
  noActivity: drawing('NO_ACTIVITY'),
  EKA: drawing('EKA'),
  ASHTA: drawing('ASTHA'),
  CHATVA: drawing('CHATVA'),
  DVI: drawing('DVI'),
  ZODASA: drawing('ZODASA'),
  TETRA: drawing('REWARD_TETRA'),
  OCTO: drawing('REWARD_OCTO'),
  PUNCTUALITY_PIN: drawing('PRONTO'),
  HEXO: drawing('HEXO'),
  DODA: drawing('DOCA'),
  COSA: drawing('COSA'),
} satisfies Record<string, (args: Args) => IconRef>;

/** Nothing for a word that this app doesn't know. */
export function getIcon(name: string, args: Args = {}): IconRef | undefined {
  // The words come from data, so only the map's own keys count; a word such as "constructor" would
  // otherwise find an inherited function.
  return Object.hasOwn(IconMap, name) ? (IconMap as Record<string, (args: Args) => IconRef>)[name]?.(args) : undefined;
}

/**
 * The count travels as a number in the props, and an absent one becomes 0.
 */
export const coinIcon = (val = 0, coinType: 'gold' | 'silver' = 'gold'): IconRef => ({
  icon: 'COIN',
  props: { val, coinType },
});
export const stoneIcon = (url: string): IconRef => ({ icon: 'STONE', props: { url } });
