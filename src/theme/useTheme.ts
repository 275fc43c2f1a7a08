import { createContext, use } from 'react';
import type { Theme } from './getTheme';
import { THEME } from './theme';

/**
 * Outside a provider, components get THEME, with the window's height.
 */
export const ThemeContext = createContext<Theme>(THEME);

export const useTheme = () => use(ThemeContext);
