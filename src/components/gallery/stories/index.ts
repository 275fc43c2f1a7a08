/*
 * Joins the stories of the modules beside it into one array.
 */
import { stories as boxes } from './boxes';
import { stories as buttons } from './buttons';
import { stories as inputs } from './inputs';
import { stories as keys } from './keys';
import { stories as links } from './links';
import { stories as lists } from './lists';
import { stories as older } from './older';
import { stories as olderWidgets } from './olderWidgets';
import { stories as pictures } from './pictures';
import { stories as sections } from './sections';
import { stories as shapes } from './shapes';
import { stories as textInput } from './textInput';
import { stories as texts } from './texts';
import { stories as waiting } from './waiting';

/**
 * The spreads set the order, which is not the alphabetical one of the imports: texts come first
 * and olderWidgets last. A module's own order is kept within its part, and a new module has to be
 * both imported and spread here.
 */
export const stories = [
  ...texts,
  ...boxes,
  ...pictures,
  ...shapes,
  ...buttons,
  ...links,
  ...keys,
  ...textInput,
  ...inputs,
  ...waiting,
  ...lists,
  ...sections,
  ...older,
  ...olderWidgets,
];
