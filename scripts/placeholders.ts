// `npm run placeholders`: the routes whose screen isn't built yet. The list is empty when the app is done.
import { readFileSync } from 'node:fs';

// The table needs a phone or a browser to run: it is read as text.
const table = readFileSync(new URL('../src/navigation/later/screens.ts', import.meta.url), 'utf8');
const rows = [...table.matchAll(/^ {2}([A-Z_]+): *(placeholder)?/gm)];
const missing = rows.filter(([, , isMissing]) => isMissing);
for (const [, name] of missing) console.log(name);
console.log(`${missing.length} of ${rows.length} screens have a placeholder.`);
