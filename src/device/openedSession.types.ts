/** The service's answer to a login, and the child to make active. */
export type OpenedSession = { answer: unknown; childId: string | null };
