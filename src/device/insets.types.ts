/*
 * Gives both versions of InsetsProvider the same props.
 */
import type { ReactNode } from 'react';

export type InsetsProviderProps = { children: ReactNode };
