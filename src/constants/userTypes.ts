/**
 * Gives each user type its own name as a literal type.
 */
export const USER_TYPE = { STUDENT: 'STUDENT', PARENT: 'PARENT' } as const;
