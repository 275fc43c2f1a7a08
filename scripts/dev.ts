import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { type AddressInfo, createServer } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';
import { run } from './plain.ts';
import { settingsText } from './settings.ts';

async function freePort() {
  const probe = createServer().listen(0);
  await once(probe, 'listening');
  const { port } = probe.address() as AddressInfo;
  probe.close();
  return String(port);
}

/** Builds the app anew at each save. The service passes on to it what it doesn't know itself. */
async function startBundler(port: string) {
  const own = { EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', EXPO_PUBLIC_SETTINGS: settingsText('local') };
  const bundler = spawn('expo', ['start', '--port', port], {
    env: { ...process.env, ...own },
    stdio: ['ignore', 'inherit', 'inherit'],
  });
  bundler.on('exit', (code) => process.exit(code ?? 1));
  process.on('exit', () => bundler.kill());
  const origin = `http://localhost:${port}`;
  const answer = (path: string) => fetch(origin + path).then((response) => response.text());
  let page = '';
  while (!page) page = await answer('/').catch(() => sleep(200, ''));
  const script = /<script[^>]* src="([^"]+)"/.exec(page)?.[1] ?? '/';
  // The first build takes a while: whoever opens the page shall not wait for it.
  await answer(script.replaceAll('&amp;', '&'));
  return origin;
}

run(async () => {
  process.argv.push('--fallback', await startBundler(await freePort()));
  await import('../service/main.ts');
});
