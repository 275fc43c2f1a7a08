/*
 * Mounted bars share one list, and after each change the last entry's wish is recorded; with none
 * left it is "dark".
 */
import { useEffect } from 'react';
import { record } from './browser/calls';
import type { StatusBarProps } from './StatusBar.types';

let shown: StatusBarProps[] = [];
const tell = () => {
  const { content = 'dark', hidden = false } = shown.at(-1) ?? {};
  record('statusBar', hidden ? 'hidden' : content);
};

export function StatusBar({ content, hidden }: StatusBarProps) {
  useEffect(() => {
    const own = { content, hidden };
    shown.push(own);
    tell();
    return () => {
      // Compared by identity, as two bars may ask for the same.
      shown = shown.filter((other) => other !== own);
      tell();
    };
  }, [content, hidden]);
  return null;
}
