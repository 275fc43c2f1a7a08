import type { ReactNode } from 'react';

/** One component in one state, or in a few that belong together. */
export type Story = { name: string; Example: () => ReactNode };
