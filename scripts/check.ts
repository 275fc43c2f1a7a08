// `npm test`: everything that has to hold. Three rows of checks run beside each other.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ensureBrowser } from './browser.ts';
import { check, command, finish, readReport } from './checks.ts';
import { compileForHermes, phoneBuild } from './phoneBuild.ts';
import { checkPhoneProjects } from './phoneProjects.ts';
import { run } from './plain.ts';
import { checkStartModules, checkStartSize } from './startSize.ts';
import { webBuild } from './webBuild.ts';

run(async () => {
  const folder = mkdtempSync(join(tmpdir(), 'tovalen-'));
  const report = (name: string) => join(folder, name);

  const quick = async () => {
    await Promise.all([
      check('types', command('tsc')),
      check('lint', command('biome check --error-on-warnings')),
      check('phone projects', checkPhoneProjects),
    ]);
    const count = async () => {
      const { numPassedTests, numFailedTests } = await readReport(report('fast.json'));
      return { passed: numPassedTests, failed: numFailedTests };
    };
    const reporters = `--reporter=default --reporter=json --outputFile.json=${report('fast.json')}`;
    await check('fast tests', command(`vitest run ${reporters}`, {}, count));
  };
  const journeys = (name: string, config = '') => {
    const count = async () => {
      const { expected, unexpected, flaky } = (await readReport(report(`${name}.json`))).stats;
      return { passed: expected + flaky, failed: unexpected };
    };
    const env = { PLAYWRIGHT_JSON_OUTPUT_NAME: report(`${name}.json`) };
    return check(name, command(`playwright test ${config}--reporter=list,json`, env, count));
  };
  const browser = async () => {
    const build = async () => {
      const isBuilt = await check('browser build', () => webBuild());
      if (isBuilt) await check('start size', checkStartSize);
      return isBuilt;
    };
    const isReady = await Promise.all([build(), check('browser', ensureBrowser)]);
    if (isReady.every(Boolean)) await journeys('journeys');
  };
  const phones = async () => {
    const isBuilt = await check('phone builds', () => phoneBuild().then(() => ''));
    if (!isBuilt) return;
    await check('start modules', checkStartModules);
    await Promise.all([journeys('phone journeys', '-c phone '), check('Hermes', compileForHermes)]);
  };
  await Promise.all([quick(), browser(), phones()]);

  rmSync(folder, { recursive: true, force: true });
  finish();
});
