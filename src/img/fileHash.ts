/** Files are kept on phones for ever: raise this when a picture or an animation is drawn anew. */
const EDITION = 8;

const SEEDS = [0x811c9dc5, 0x9e3779b9, 0x85ebca6b, 0xc2b2ae35, 0x27d4eb2f];

/** The 40 hexadecimal digits that stand before a file's name on the static host. */
export const fileHash = (file: string) =>
  SEEDS.map((seed) => {
    let hash = seed + EDITION;
    for (let i = 0; i < file.length; i++) hash = Math.imul(hash ^ file.charCodeAt(i), 0x01000193);
    return ((hash ^ (hash >>> 15)) >>> 0).toString(16).padStart(8, '0');
  }).join('');
