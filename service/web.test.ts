/*
 * Starts real services on free ports and asks them over HTTP. The first test serves a small
 * browser build from a temporary folder and looks at caching, packing and addresses that don't
 * exist. The second puts another server behind the service and checks that requests and websockets
 * get through to it, while the service's own pages still come first.
 */
import { createHash } from 'node:crypto';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { packWeb } from './core/web.ts';
import { startService } from './index.ts';
import { clientOf } from './testClient.ts';

const SCRIPT = 'index-0123456789abcdef0123456789abcdef.js';
const PICTURE = 'face.0123456789abcdef0123456789abcdef@3x.png';

test('the browser build is served: scripts and pictures to keep for ever, the page never', async () => {
  const web = await mkdtemp(join(tmpdir(), 'web-'));
  await writeFile(join(web, 'index.html'), '<p>Tovalen');
  await writeFile(join(web, SCRIPT), 'run()');
  await writeFile(join(web, PICTURE), 'face');
  await packWeb(web);
  const service = await startService({ port: 0, web });
  const ask = clientOf(service.url);
  const kept = (headers: Headers) => [headers.get('cache-control'), headers.get('content-encoding')];

  const script = await ask(`GET /${SCRIPT}`);
  // The header says gzip while the text is readable, because fetch unpacks it. 31536000 seconds
  // are 365 days.
  expect([script.text, ...kept(script.headers)]).toEqual(['run()', 'public, max-age=31536000, immutable', 'gzip']);
  // The picture comes as it is, without gzip.
  expect(kept((await ask(`GET /${PICTURE}`)).headers)).toEqual(['public, max-age=31536000, immutable', null]);
  for (const path of ['/', '/learn/math-course', '/index.html']) {
    const page = await ask(`GET ${path}`);
    expect([page.text, ...kept(page.headers)]).toEqual(['<p>Tovalen', 'no-cache', null]);
  }
  // Unlike /learn/math-course, these must not be answered with the page: a missing script, an
  // unknown endpoint, a path that climbs out of the folder with encoded slashes, and an escape
  // that can't be decoded.
  for (const path of ['/old.js', '/api/v1.3/nothing/', '/..%2F..%2Fetc%2Fhosts.txt', '/%zz.js'])
    expect((await ask(`GET ${path}`)).status).toBe(404);
  // Lists have to match in length too, so of all the requests above only the one to the API is
  // recorded.
  expect(await ask('GET /__control/requests')).toMatchObject({ data: [{ path: '/api/v1.3/nothing/' }] });
  await service.stop();
  await rm(web, { recursive: true });
});

test('while developing, another server answers the rest, websockets too', async () => {
  const upstream = createServer((request, response) => response.end(`upstream ${request.method} ${request.url}`));
  upstream.on('upgrade', (request, socket) => {
    // The websocket handshake: the client's key and this fixed text, hashed with SHA-1. The client
    // gives up the connection if the answer doesn't match.
    const seal = `${request.headers['sec-websocket-key']}258EAFA5-E914-47DA-95CA-C5AB0DC85B11`;
    const accept = createHash('sha1').update(seal).digest('base64');
    socket.write(
      `HTTP/1.1 101 Go\r\nupgrade: websocket\r\nconnection: upgrade\r\nsec-websocket-accept: ${accept}\r\n\r\n`,
    );
    // One whole text frame: 0x81 for final and text, then the length 2, then the two letters.
    socket.write(Buffer.from([0x81, 2, ...Buffer.from('hi')]));
  });
  // The port is known only once the server listens.
  await new Promise<void>((ready) => upstream.listen(0, ready));
  const fallback = `http://localhost:${(upstream.address() as AddressInfo).port}`;
  const service = await startService({ port: 0, fallback });
  const ask = clientOf(service.url);

  expect((await ask('GET /index.bundle?platform=web')).text).toBe('upstream GET /index.bundle?platform=web');
  expect((await ask('GET /site')).text).toContain('Live classes');
  const socket = new WebSocket(`${service.url.replace('http', 'ws')}/hot`);
  const heard = await new Promise((done, fail) => {
    socket.onmessage = ({ data }) => done(data);
    socket.onerror = fail;
  });
  expect(heard).toBe('hi');

  await service.stop();
  upstream.close();
});
