import type { PropsWithChildren } from 'react';

/** Fills its parent; while `inert`, what it holds stays to be seen but takes no touch, no Tab key and no screen reader. */
export type InertProps = PropsWithChildren<{ inert: boolean }>;
