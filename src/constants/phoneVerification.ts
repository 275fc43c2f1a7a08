/** From where a child at play was sent to verify the phone number; also what analytics calls the place. */
export const PHONE_VERIFICATION_SOURCES_MAP = {
  ND: 'Num Dojo',
  ND_STREAK: 'Num Dojo - Streak',
  TABLES: 'Tables',
} as const;
