// What the sign-in takes over is looked at first: it outlives restarts, and a strange answer would stop the app at each.

const has = (value: unknown, key: string, type: string) =>
  typeof (value as Record<string, unknown> | null)?.[key] === type;

const hasStudents = (value: unknown) => isListOfRecords((value as { students?: unknown } | null)?.students);

export const hasId = (value: unknown) => has(value, 'id', 'string') || has(value, 'id', 'number');
export const isListOfRecords = (value: unknown) => Array.isArray(value) && value.every(hasId);
export const isFamily = (value: unknown) => hasStudents(value) && has(value, 'parent', 'object');
export const isSession = (value: unknown) =>
  isFamily(value) && has(value, 'access_token', 'string') && has(value, 'user_data', 'object');
