import { STATIC_URL } from '../constants/config';
import { fileHash } from './fileHash';

/** The address of a picture's or an animation's file on the static host. */
export const remoteFile = (file: string) => `${STATIC_URL}/static/pendra/shell/${fileHash(file)}__${file}`;
