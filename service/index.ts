import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Duplex } from 'node:stream';
import { Answer } from './core/answers.ts';
import { makeControl } from './core/control.ts';
import { allowOrigin } from './core/cors.ts';
import { passOn, passSocketOn } from './core/fallback.ts';
import { makeMemory } from './core/memory.ts';
import { addressOf, answer, find, send } from './core/server.ts';
import { webFile } from './core/web.ts';
import { endpoints } from './endpoints/index.ts';

export type ServiceOptions = {
  /** 0 takes any free one. */
  port: number;
  /** Where the service's clock starts; it runs on from there. */
  now?: string | number | Date;
  /** The folder with the app's browser build. */
  web?: string;
  /** Another server that answers what the service doesn't know, websockets too. */
  fallback?: string;
};
export type Service = Awaited<ReturnType<typeof startService>>;

/** Everything the app talks to, in memory: both APIs, files, embedded pages, event collector and messaging. */
export async function startService({ port, now, web, fallback }: ServiceOptions) {
  const memory = makeMemory(now);
  const control = makeControl(memory, endpoints, now);

  const respond = async (request: IncomingMessage, response: ServerResponse) => {
    if (allowOrigin(request, response)) return;
    const { method, path } = addressOf(request);
    if (path.startsWith('/__control/')) return control(request, response);
    if (path.startsWith('/api/') || find(endpoints, method, path)) return answer(memory, endpoints, request, response);
    if (fallback) return passOn(fallback, request, response);
    send(response, web ? await webFile(web, path, request) : new Answer(404, { message: 'Not found' }));
  };

  const server = createServer((request, response) => {
    respond(request, response).catch((error) => {
      console.error(error);
      response.destroy();
    });
  });
  // Longer than any client keeps a connection: otherwise both ends may close and send at the same moment.
  server.keepAliveTimeout = 120_000;
  const webSockets = new Set<Duplex>();
  server.on('upgrade', (request, socket, head) => {
    if (!fallback) return socket.destroy();
    webSockets.add(socket);
    socket.on('close', () => webSockets.delete(socket));
    passSocketOn(fallback, request, socket, head);
  });

  await new Promise<void>((ready, fail) => server.once('error', fail).listen(port, ready));
  const taken = (server.address() as AddressInfo).port;
  return {
    url: `http://localhost:${taken}`,
    port: taken,
    stop: async () => {
      memory.answers.remove();
      const closed = new Promise((done) => server.close(done));
      server.closeAllConnections();
      for (const socket of webSockets) socket.destroy();
      await closed;
    },
  };
}
