/*
 * Builds the browser app, then loads the service with its folder.
 */
import { run } from './plain.ts';
import { webBuild } from './webBuild.ts';

run(async () => {
  const folder = await webBuild(console.log);
  process.argv.push('--web', folder);
  await import('../service/main.ts');
});
