/**
 * Gives the input or textarea that has the focus, or null.
 */
export const focusedInput = () => document.querySelector('input:focus, textarea:focus');
