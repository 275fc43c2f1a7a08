/** What an endpoint answers when plain data with status 200 doesn't say it. */
export class Answer {
  status: number;
  body: unknown;
  headers: Record<string, string>;
  constructor(status: number, body: unknown = {}, headers: Record<string, string> = {}) {
    this.status = status;
    this.body = body;
    this.headers = headers;
  }
}

/** Text or bytes in place of data: a page, a picture. */
export const file = (type: string, body: string | Uint8Array, headers: Record<string, string> = {}) =>
  new Answer(200, body, { 'content-type': type, 'cache-control': 'public, max-age=31536000, immutable', ...headers });

/** Thrown by an endpoint that won't do what it is asked; the app shows the message. */
export class Refusal extends Error {
  status: number;
  constructor(status: number, message: string) {
    super(message);
    this.status = status;
  }
}
