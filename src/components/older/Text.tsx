/*
 * Draws the platform's text in a look made from the theme's sizes, line heights, colours and font
 * families. The properties that shape the look are joined into a name, and `textLook` gets that
 * name together with a function that builds the style. Unknown sizes, fonts and weights fall back
 * to the normal ones.
 */
import { Text as PlatformText, type TextProps, type TextStyle } from 'react-native';
import { FONT, FONTS, type FontSizeName } from '../../theme/fonts';
import { useTheme } from '../../theme/useTheme';
import { textLook } from '../textLook';

export type FontName = keyof typeof FONTS;
/**
 * The weights of all fonts together, so a weight can be asked of a font that lacks it;
 * `getFontFamily` then takes the normal one.
 */
export type FontWeightName = { [Name in FontName]: keyof (typeof FONTS)[Name]['WEIGHTS'] }[FontName];

type Props = TextProps & {
  size?: FontSizeName;
  weight?: FontWeightName;
  font?: FontName;
  italic?: boolean;
  /** A colour value. */
  color?: string;
  renderAs?: 'normal' | 'light' | 'lighter' | 'primary' | 'white' | 'black';
  align?: TextStyle['textAlign'];
  gutter?: number;
  lineHeight?: number;
  shadow?: { color: string; offsetX: number; offsetY: number; radius: number };
};

type Faces = readonly [upright: string, italic: string];

/**
 * The family's name and the face's suffix are joined into one, so weight and slant are part of the
 * font's name and not styles of their own.
 */
export function getFontFamily(font: string = FONT.DEFAULT, weight = 'normal', italic = false) {
  const { FAMILY, WEIGHTS } = FONTS[font as FontName] ?? FONTS[FONT.DEFAULT];
  const [uprightFace, italicFace] = (WEIGHTS as Partial<Record<string, Faces>>)[weight] ?? WEIGHTS.normal;
  return FAMILY + (italic ? italicFace : uprightFace);
}

export function Text(props: Props) {
  const theme = useTheme();
  const {
    size = 'normal',
    weight,
    font,
    italic,
    color,
    renderAs = 'normal',
    align = 'left',
    gutter = 0,
    lineHeight,
    shadow,
    style,
    ...rest
  } = props;
  // Has to hold every property that the function below reads: a property left out would give two
  // different looks the same name.
  const name = JSON.stringify([size, weight, font, italic, color, renderAs, align, gutter, lineHeight, shadow]);
  const look = textLook(theme, name, () => {
    const { SIZES, LINE_HEIGHTS } = theme.FONT;
    return {
      ...(gutter && { paddingHorizontal: gutter }),
      fontSize: SIZES[size] ?? SIZES.normal,
      fontFamily: getFontFamily(font, weight, italic),
      lineHeight: lineHeight || (LINE_HEIGHTS[size] ?? LINE_HEIGHTS.normal),
      color: color || (theme.TEXT.COLORS[renderAs] ?? theme.TEXT.COLORS.normal),
      textAlign: align,
      includeFontPadding: false,
      ...(shadow && {
        textShadowColor: shadow.color,
        textShadowOffset: { width: shadow.offsetX, height: shadow.offsetY },
        textShadowRadius: shadow.radius,
      }),
    };
  });
  // Font scaling is set after the caller's properties, so they can't turn it on; `style` can still
  // change the look.
  return <PlatformText {...rest} allowFontScaling={false} style={[look, style]} />;
}
