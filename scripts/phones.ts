// `npm run phones` walks all journeys on both phones; `npm run phones -- ios chapter` those on an iPhone with that word.
import { spawnSync } from 'node:child_process';

const [first = '', ...others] = process.argv.slice(2);
const isPhone = ['android', 'ios'].includes(first);
const words = (isPhone ? others : [first, ...others]).filter(Boolean);
const line = ['test', '-c', 'phone', ...(isPhone ? ['--project', first] : [])];
const options = words.filter((word) => word.startsWith('-'));
const title = words.filter((word) => !word.startsWith('-')).join(' ');
const { status } = spawnSync('playwright', [...line, ...options, ...(title ? ['-g', title] : [])], {
  stdio: 'inherit',
});
process.exit(status ?? 1);
