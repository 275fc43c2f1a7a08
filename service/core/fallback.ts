/*
 * Relays plain requests and websocket upgrades to another server, streaming both ways without
 * reading the content. Each side's end or failure has to close the other, or connections would
 * stay open with nobody using them.
 */
import { request as ask, type IncomingMessage, type ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';

/** Hands a request on to another server of this machine, as it came. */
export function passOn(origin: string, request: IncomingMessage, response: ServerResponse) {
  const { method, url, headers } = request;
  const onward = ask(new URL(origin), { method, path: url, headers }, (answer) => {
    response.writeHead(answer.statusCode ?? 502, answer.headers);
    answer.pipe(response);
  });
  onward.on('error', () => {
    // Once the headers are out, a second writeHead would throw.
    if (!response.headersSent) response.writeHead(502, { 'content-type': 'text/plain' });
    response.end(`Nothing answers at ${origin}\n`);
  });
  // A caller who leaves early ends the onward request as well.
  response.on('close', () => onward.destroy());
  request.pipe(onward);
}

/** The same for a websocket: afterwards both ends talk to each other directly. */
export function passSocketOn(origin: string, request: IncomingMessage, socket: Duplex, head: Buffer) {
  const { method, url, headers } = request;
  const onward = ask(new URL(origin), { method, path: url, headers });
  onward.on('upgrade', (answer, far, farHead) => {
    // An upgrade comes with a bare socket and no ServerResponse, so the head is written by hand.
    // rawHeaders is a flat list of name, value, name, value, hence the step of two.
    const lines = [`HTTP/1.1 101 ${answer.statusMessage}`];
    for (let i = 0; i < answer.rawHeaders.length; i += 2)
      lines.push(`${answer.rawHeaders[i]}: ${answer.rawHeaders[i + 1]}`);
    socket.write(`${lines.join('\r\n')}\r\n\r\n`);
    // Bytes that arrived together with either handshake are no longer in the streams, so they go
    // out before piping starts.
    if (farHead.length) socket.write(farHead);
    if (head.length) far.write(head);
    far.pipe(socket).pipe(far);
    far.on('error', () => socket.destroy());
    socket.on('error', () => far.destroy());
  });
  // An ordinary response means that the upgrade was declined.
  onward.on('response', () => socket.destroy());
  onward.on('error', () => socket.destroy());
  socket.on('error', () => onward.destroy());
  onward.end();
}
