import type { IncomingMessage, ServerResponse } from 'node:http';

const HEADERS =
  'app-type, user-type, access-token, current-student-id, learnosity-host, content-type, cache-control, authorization, accept';

/** Lets a page from anywhere call the service. True when that was all it asked. */
export function allowOrigin(request: IncomingMessage, response: ServerResponse) {
  response.setHeader('access-control-allow-origin', request.headers.origin ?? '*');
  response.setHeader('vary', 'origin');
  if (request.method !== 'OPTIONS') return false;
  response.writeHead(204, {
    'access-control-allow-methods': 'GET, POST, PATCH, DELETE, OPTIONS',
    'access-control-allow-headers': HEADERS,
    'access-control-max-age': '600',
  });
  response.end();
  return true;
}
