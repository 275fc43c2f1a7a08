// `npm test`: everything that has to hold. The quick checks run beside the build that the journeys need.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ensureBrowser } from './browser.ts';
import { check, command, finish, readReport } from './checks.ts';
import { phoneBuild } from './phoneBuild.ts';
import { run } from './plain.ts';
import { checkStartSize } from './startSize.ts';
import { webBuild } from './webBuild.ts';

run(async () => {
  const folder = mkdtempSync(join(tmpdir(), 'tovalen-'));
  const report = (name: string) => join(folder, name);

  const quick = async () => {
    await Promise.all([check('types', command('tsc')), check('lint', command('biome check --error-on-warnings'))]);
    const count = async () => {
      const { numPassedTests, numFailedTests } = await readReport(report('fast.json'));
      return { passed: numPassedTests, failed: numFailedTests };
    };
    const reporters = `--reporter=default --reporter=json --outputFile.json=${report('fast.json')}`;
    await check('fast tests', command(`vitest run ${reporters}`, {}, count));
  };
  const browser = async () => {
    const isBuilt = await check('browser build', () => webBuild());
    if (isBuilt) await check('start size', checkStartSize);
    return isBuilt;
  };
  const [isBuilt, hasBrowser] = await Promise.all([browser(), check('browser', ensureBrowser), quick()]);

  if (isBuilt && hasBrowser) {
    const count = async () => {
      const { expected, unexpected, flaky } = (await readReport(report('journeys.json'))).stats;
      return { passed: expected + flaky, failed: unexpected };
    };
    const env = { PLAYWRIGHT_JSON_OUTPUT_NAME: report('journeys.json') };
    await check('journeys', command('playwright test --reporter=list,json', env, count));
  }
  await check('phone builds', () => phoneBuild().then(() => ''));

  rmSync(folder, { recursive: true, force: true });
  finish();
});
