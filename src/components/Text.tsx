import { Text as PlatformText, type TextProps, type TextStyle } from 'react-native';
import type { ColorName } from '../theme/clrs';
import type { TextTypeName } from '../theme/textTypes';
import { useTheme } from '../theme/useTheme';
import { textLook } from './textLook';

type Props = TextProps & {
  renderAs: TextTypeName;
  color?: ColorName;
  align?: TextStyle['textAlign'];
  opacity?: number;
};

/** The phone's font size never enlarges it: layouts grow with the screen instead. */
export function Text({ renderAs, color = 'BLACK', align = 'left', opacity, style, ...rest }: Props) {
  const theme = useTheme();
  const look = textLook(theme, `${renderAs} ${color} ${align}`, () => {
    const { TXT, CLRS } = theme;
    return { ...(TXT[renderAs] ?? TXT.body1), textAlign: align, color: CLRS[color] ?? CLRS.BLACK };
  });
  // The browser knows "clip" by a style only.
  const cut = rest.ellipsizeMode === 'clip' && ({ textOverflow: 'clip' } as TextStyle);
  return (
    <PlatformText {...rest} allowFontScaling={false} style={[look, cut, opacity !== undefined && { opacity }, style]} />
  );
}
