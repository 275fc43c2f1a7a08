/** Who shall be signed in when the app starts: an account's login, the child to make active, and how much they are told. */
export type SignedInStart = { login: string; childId: string | null; thin: boolean };
