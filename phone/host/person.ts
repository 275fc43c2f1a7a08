// What the person at the phone answers the system's own dialogs.

/** Every date picker: 3 January 2016. */
export const PICKED = Date.UTC(2016, 0, 3, 12);

/** Google, Facebook and Apple: this account, as the stand-in service wants it said. */
export const tokenOf = (kit: string, account = 'maya@example.com') => `${kit}:${account}`;
