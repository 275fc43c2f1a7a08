/** Phones measure by themselves. */
export const sizes = { tellTogether() {} };
