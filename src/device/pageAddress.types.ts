/** Who shall be signed in when the app starts: an account's login, and the child to make active. */
export type SignedInStart = { login: string; childId: string | null };
