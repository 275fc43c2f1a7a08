export const WV_EVENTS = { ORVA_CLOSED: 'ORVA_CLOSED' };

/** What the page says when it is done; null for all else that it may say. */
export function getAssessmentId(message: string): string | null {
  try {
    const { type, assessmentId = '' } = JSON.parse(message) ?? {};
    return type === WV_EVENTS.ORVA_CLOSED && typeof assessmentId === 'string' ? assessmentId : null;
  } catch {
    return null;
  }
}
