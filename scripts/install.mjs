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

const stop = (line) => {
  console.error(line);
  process.exit(1);
};

if (!isComplete()) {
  console.log('Installing packages (about a minute)...');
  const options = [
    '--loglevel=error',
    '--no-audit',
    '--no-fund',
    '--fetch-retry-mintimeout=1000',
    '--fetch-retry-maxtimeout=5000',
  ];
  const npm = spawnSync('npm', ['ci', ...options], { encoding: 'utf8' });
  const said = `${npm.stdout}${npm.stderr}`;
  const offline =
    /\b(ENOTFOUND|EAI_AGAIN|ECONNREFUSED|ECONNRESET|ENETUNREACH|EHOSTUNREACH|ETIMEDOUT|ERR_SOCKET_TIMEOUT)\b/.exec(
      said,
    );
  if (offline)
    stop(`The packages can't be fetched: no network (${offline[0]}). Connect and run the same command again.`);
  if (npm.status !== 0) stop(`npm ci failed:\n${said.trim() || npm.error?.message}`);
}

const [major, minor] = (existsSync('node_modules/.bin/node') ? '24.0' : process.versions.node).split('.').map(Number);
if (major < 22 || (major === 22 && minor < 18))
  stop(`Tovalen needs Node 22.18 or later here; this is ${process.version}.`);
