import type { ReactNode } from 'react';

/** What `render` returns, asked for anew only when `render` is another one. */
export const Drawn = ({ render }: { render: () => ReactNode }) => render();
