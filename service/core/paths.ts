export type Params = Record<string, string>;

/** "/students/{st}/" as its segments. A last "{name*}" takes all that follows. */
export const segmentsOf = (path: string) => path.split('/');

/** As it was before it became part of an address; what can't be decoded stays. */
export const decoded = (segment: string) => {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
};

/** The named segments when the path has exactly this form, closing slash included. */
export function matchPath(pattern: string[], path: string[]): Params | undefined {
  const open = pattern.at(-1)?.endsWith('*}');
  if (open ? path.length < pattern.length : path.length !== pattern.length) return undefined;
  const params: Params = {};
  for (const [i, part] of pattern.entries()) {
    if (!part.startsWith('{')) {
      if (part !== path[i]) return undefined;
    } else if (part.endsWith('*}')) {
      params[part.slice(1, -2)] = path.slice(i).map(decoded).join('/');
    } else if (path[i]) {
      params[part.slice(1, -1)] = decoded(path[i]);
    } else return undefined;
  }
  return params;
}
