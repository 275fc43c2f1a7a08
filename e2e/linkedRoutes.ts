import '../src/routes/index.ts';
import { ALL_ROUTES } from '../src/routes/define.ts';

/** The screens that a link can open, each by its `PATH`. */
export const LINKED_ROUTES = ALL_ROUTES.filter(({ link }) => link);
