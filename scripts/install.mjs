// Runs before every other command, on any Node and before there are packages: plain JavaScript, no imports but Node's.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

process.chdir(new URL('..', import.meta.url).pathname);

const packagesIn = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {});

/** npm keeps a list of what it installed: compare that, so that an `npm install` by hand counts too. */
function isComplete() {
  const installed = packagesIn('node_modules/.package-lock.json');
  return Object.entries(packagesIn('package-lock.json')).every(
    ([path, { version, optional }]) =>
      path === '' || (optional && !installed[path]) || installed[path]?.version === version,
  );
}

const npm = (...line) => {
  const { status, stdout, stderr, error } = spawnSync('npm', [...line, '--loglevel=error'], { encoding: 'utf8' });
  return { ok: status === 0, said: `${stdout}${stderr}${error ?? ''}`.trim() };
};

const stop = (line) => {
  console.error(line);
  process.exit(1);
};

if (!isComplete()) {
  console.log('Installing packages (about a minute)...');
  // Without a network npm would try for a minute; what it kept from an earlier time may be enough.
  const isOffline = /\b(ENOTFOUND|EAI_AGAIN|ECONNREFUSED|ENETUNREACH|EHOSTUNREACH|ETIMEDOUT)\b/.test(
    npm('ping', '--fetch-retries=0').said,
  );
  // No package runs code of its own while it is installed: ours need none. In .npmrc it would stop our scripts, too.
  const how = ['--ignore-scripts', '--no-audit', '--no-fund'];
  const { ok, said } = npm('ci', ...how, ...(isOffline ? ['--offline'] : []));
  if (!ok && isOffline)
    stop("The packages can't be fetched: there is no network. Connect and run the same command again.");
  if (!ok) stop(`npm ci failed:\n${said}`);
}

const [major, minor] = (existsSync('node_modules/.bin/node') ? '24.0' : process.versions.node).split('.').map(Number);
if (major < 22 || (major === 22 && minor < 18))
  stop(`Tovalen needs Node 22.18 or later here; this is ${process.version}.`);
