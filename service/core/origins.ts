/** Written in the data for the address that a request came to, and for the same process under its other name. */
export const HERE = 'http://here.test';
export const NEXT_DOOR = 'http://next-door.test';

/** Pages that the app embeds come from another origin than the app itself, as in real life. */
const otherName = (host: string) =>
  host.startsWith('localhost') ? host.replace('localhost', '127.0.0.1') : host.replace('127.0.0.1', 'localhost');

export const withOrigins = (text: string, host: string) =>
  text.replaceAll(HERE, `http://${host}`).replaceAll(NEXT_DOOR, `http://${otherName(host)}`);
