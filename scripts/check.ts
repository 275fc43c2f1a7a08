// `npm test`: everything that has to hold. Three kinds of tests would fill all cores: they take turns, the longest first.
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
  // A new folder for each run: a tool that ends before it writes its report leaves no older one to
  // be counted. Reading then fails, and `command` goes by the exit code alone.
  const folder = mkdtempSync(join(tmpdir(), 'tovalen-'));
  const report = (name: string) => join(folder, name);

  const fastTests = () => {
    const count = async () => {
      const { numPassedTests, numFailedTests } = await readReport(report('fast.json'));
      return { passed: numPassedTests, failed: numFailedTests };
    };
    const reporters = `--reporter=default --reporter=json --outputFile.json=${report('fast.json')}`;
    return check('fast tests', command(`vitest run ${reporters}`, {}, count));
  };
  const journeys = (name: string, config = '') => {
    const count = async () => {
      const { expected, unexpected, flaky } = (await readReport(report(`${name}.json`))).stats;
      // A flaky test failed first and passed on a retry, so it counts as passed: 40 expected, 2
      // flaky and 1 unexpected give 42 passed and 1 failed.
      return { passed: expected + flaky, failed: unexpected };
    };
    const env = { PLAYWRIGHT_JSON_OUTPUT_NAME: report(`${name}.json`) };
    // `command` splits the line at each space, so `config` has to bring its own trailing space,
    // and an empty one adds no empty argument.
    return check(name, command(`playwright test ${config}--reporter=list,json`, env, count));
  };
  const browser = async () => {
    // `check` answers false instead of rejecting, so both run to their end. The journeys need
    // both, but the caller learns only how the build went.
    const isReady = await Promise.all([check('browser build', () => webBuild()), check('browser', ensureBrowser)]);
    if (isReady.every(Boolean)) await journeys('journeys');
    return isReady[0];
  };
  /** Each needs little more than one core. */
  const small = async () => {
    await check('types', command('tsc'));
    await check('lint', command('biome check --error-on-warnings'));
    // `check` reads `failed` from whatever isn't a string, and would break on the undefined that
    // `phoneBuild` resolves to.
    const isBuilt = await check('phone builds', () => phoneBuild().then(() => ''));
    if (isBuilt) {
      await check('start modules', checkStartModules);
      await check('Hermes', compileForHermes);
    }
    await check('phone projects', checkPhoneProjects);
    return isBuilt;
  };

  const [isWebBuilt, arePhonesBuilt] = await Promise.all([browser(), small()]);
  if (isWebBuilt) await check('start size', checkStartSize);
  await fastTests();
  if (arePhonesBuilt) await journeys('phone journeys', '-c phone ');

  // Only now has the last report been read.
  rmSync(folder, { recursive: true, force: true });
  finish();
});
