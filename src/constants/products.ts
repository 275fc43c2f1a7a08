/** The service's names of a child's two products. */
export const PRODUCT_TYPES = { MATH: 'MTH_ONLINE_WT_TCHR', CODING: 'CODING' } as const;
