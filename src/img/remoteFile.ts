import { STATIC_URL } from '../constants/config';
import { fileHash } from './fileHash';

const known = new Map<string, string>();

/** The address of a picture's or an animation's file on the static host, worked out when it is first asked for. */
export function remoteFile(file: string) {
  const address = known.get(file) ?? `${STATIC_URL}/static/pendra/shell/${fileHash(file)}__${file}`;
  known.set(file, address);
  return address;
}
