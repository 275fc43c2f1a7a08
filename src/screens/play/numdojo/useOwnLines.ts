import { useTheme } from '../../../theme/useTheme';

/** Texts break where they were written to; on the narrowest phones they do so by themselves. */
export function useOwnLines() {
  const { DEVICE_WIDTH } = useTheme().LAYOUT;
  return (text: string) => (DEVICE_WIDTH < 360 ? text.replace('\n', ' ') : text);
}
