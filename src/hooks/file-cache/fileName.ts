const FOLDER = 'tla_cache';

// What a file's address on the phone can hold as it is. A query may stand there, a path must not.
const EXTENSION = /\.([\w?=&~+-]{1,40})$/;

/** Where a file is kept: under its address's digest, with the extension that its readers may go by. */
export const pathOf = (url: string, digest: string): string => `${FOLDER}/${digest}${EXTENSION.exec(url)?.[0] ?? ''}`;

/** The address as it is asked for. What is encoded already stays so. */
export const sourceOf = (url: string): string => encodeURI(url).replace(/%25([\da-f]{2})/gi, '%$1');

export { FOLDER };
