import { file } from '../core/answers.ts';

const drawn = new Map<string, Promise<string | Uint8Array>>();

/** The drawing code and its icons are read with the first picture that somebody asks for, not at the start. */
const draw = async (name: string) =>
  name.endsWith('.json')
    ? (await import('./motion/index.ts')).animationFile(name)
    : (await import('./art/draw.ts')).drawFile(name);

/** What a static address answers: "/static/pendra/shell/{hash}__{name}@2x.png" and all its like. */
export async function staticFile(path: string) {
  const name = path.slice(path.lastIndexOf('/') + 1).replace(/^[0-9a-f]{40}__/, '');
  const body = drawn.get(name) ?? draw(name);
  drawn.set(name, body);
  return file(name.endsWith('.json') ? 'application/json' : 'image/png', await body);
}
