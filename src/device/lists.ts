/** Phones' lists go on drawing by themselves. */
export const lists = { drawSoon() {} };
