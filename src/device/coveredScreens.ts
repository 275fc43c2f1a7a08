/** Phones take them off the display by themselves. */
export const coveredScreens = { hide() {} };
