// `npm run placeholders`: the routes whose screen isn't built yet. The list is empty when the app is done.
import { readFileSync } from 'node:fs';
import * as ROUTES from '../src/constants/routes.ts';
import { MAIN_ROUTES, ROOT_ROUTES } from '../src/navigation/rows.ts';

const TABS = [ROUTES.PLAY_SCREEN, ROUTES.LEARN_SCREEN, ROUTES.WINS_SCREEN, ROUTES.PROGRESS_TABS, ROUTES.ACCOUNT_SCREEN];
const SHELL = [ROUTES.MAIN_STACK, ROUTES.ONBOARDING_SCREEN];
const all = [...ROOT_ROUTES, ...MAIN_ROUTES].map(([route]) => route).concat(TABS);

// The table that puts a screen in its route's place needs a phone or a browser to run: its keys are read as text.
const table = readFileSync(new URL('../src/navigation/later/screens.ts', import.meta.url), 'utf8');
const built = [...table.matchAll(/\[(\w+)\.ROUTE\b/g)].map(([, name]) => name);
const names = new Map(Object.entries(ROUTES).map(([name, route]) => [route, name]));

const missing = all.filter((route) => !SHELL.includes(route) && !built.includes(names.get(route)));
for (const { ROUTE, LABEL } of missing) console.log(`${ROUTE.padEnd(42)}${LABEL}`);
console.log(`${missing.length} of ${all.length} routes have a placeholder.`);
