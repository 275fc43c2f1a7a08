import type { StudentRecord } from '../../constants/records';
import type { Link, LinkCheck } from '../../routes/define';
import { anId } from '../../routes/linkChecks';

/** The values of a query by key, all of them: a key that is given twice has no one meaning. */
function readQuery(query: string) {
  const values = new Map<string, string[]>();
  for (const pair of query.split('&')) {
    const [key = '', ...value] = pair.split('=');
    values.set(key, [...(values.get(key) ?? []), value.join('=')]);
  }
  return values;
}

function decoded(text: string) {
  try {
    return decodeURIComponent(text.replaceAll('+', ' '));
  } catch {
    return '';
  }
}

export function linkParams({ takes }: Link<Record<string, unknown>>, query: string, students: StudentRecord[]) {
  const given = readQuery(query);
  // The child whom the link is for: the screen's wrapper looks for it.
  const checks: Record<string, LinkCheck | undefined> = { apid: anId, ...takes };
  const params: Record<string, string> = {};
  for (const [key, check] of Object.entries(checks)) {
    const [text = '', ...more] = given.get(key) ?? [];
    const value = decoded(text);
    if (value && !more.length && check?.(value, students)) params[key] = value;
  }
  return params;
}
