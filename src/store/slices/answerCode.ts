import type { UnknownAction } from 'redux';

/** The status of the answer that an action reports; -1 for a request that ended without one. */
export function answerCode({ payload }: UnknownAction): number | undefined {
  const code = (payload as { code?: unknown } | null | undefined)?.code;
  return typeof code === 'number' && Number.isFinite(code) ? code : undefined;
}
