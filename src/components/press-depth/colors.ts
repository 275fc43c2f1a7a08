/** Keys that are given no colours. */
export const BASE = '#E2E4EB';
export const FACE = '#F7F7FA';
