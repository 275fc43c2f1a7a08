import { fileHash } from './fileHash';

const STATIC_HOST = '';

/** The address of a picture's or an animation's file on the static host. */
export const remoteFile = (file: string) => `${STATIC_HOST}/static/pendra/shell/${fileHash(file)}__${file}`;
