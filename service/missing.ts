// Lists the paths that the app asks and nothing answers yet.
import { find } from './core/server.ts';
import { endpoints } from './endpoints/index.ts';
import { PATHS } from './paths.ts';

/**
 * Path lines look like `GET /time/0`; a line without a space before a slash is taken for a title.
 */
const isPath = (line: string) => line.includes(' /');
const isBuilt = (line: string) => {
  const [method = '', path = ''] = line.split(' ');
  return Boolean(find(endpoints, method, path));
};

const groups = PATHS.trim()
  .split('\n\n')
  .map((group) => group.split('\n'));
const all = groups.flat().filter(isPath);
/**
 * Titles are kept along with the open paths, so a group of length 1 has nothing left to build and
 * is dropped.
 */
const open = groups
  .map((lines) => lines.filter((line) => !isPath(line) || !isBuilt(line)))
  .filter((lines) => lines.length > 1);

for (const [title, ...paths] of open) console.log(`${title}\n${paths.map((path) => `  ${path}`).join('\n')}\n`);
console.log(`${all.filter(isBuilt).length} of ${all.length} paths answer.`);
