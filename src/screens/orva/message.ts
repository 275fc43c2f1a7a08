export const WV_EVENTS = { ORVA_CLOSED: 'ORVA_CLOSED' };

/** The assessment's id once the page is done, empty if it names none; null for all else that it may say. */
export function getAssessmentId(message: string): string | null {
  try {
    const { type, assessmentId } = JSON.parse(message) ?? {};
    if (type !== WV_EVENTS.ORVA_CLOSED) return null;
    return ['string', 'number'].includes(typeof assessmentId) ? String(assessmentId) : '';
  } catch {
    return null;
  }
}
