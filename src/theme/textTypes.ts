/** Every text type of the kit at its smallest: face, size, line height, and whether it shouts. */
const BASE = {
  h1: ['Athletics-Light', 48, 52],
  h2: ['Athletics-Light', 32, 36],
  h3: ['Athletics-Black', 28, 32, 'uppercase'],
  h4: ['Athletics-Medium', 20, 24],
  h5: ['Athletics-Black', 20, 24, 'uppercase'],
  h6: ['Athletics-Bold', 16, 20],
  quote: ['Athletics-Light', 28, 36],
  body1: ['UntitledSans-Regular', 16, 24],
  body1Medium: ['UntitledSans-Medium', 16, 24],
  body2: ['UntitledSans-Regular', 14, 20],
  body3: ['UntitledSans-Regular', 12, 18],
  eyebrow1: ['Athletics-Black', 16, 20, 'uppercase'],
  eyebrow2: ['Athletics-Bold', 12, 20, 'uppercase'],
  cta1: ['UntitledSans-Medium', 16, 20],
  cta2: ['UntitledSans-Medium', 14, 20],
  cta3: ['UntitledSans-Medium', 12, 18],
} as const;

export type TextTypeName = keyof typeof BASE;
export type TextType = {
  fontFamily: string;
  fontSize: number;
  lineHeight: number;
  letterSpacing?: number;
  textTransform?: 'uppercase';
};

/**
 * Gentler steps than the layout's scale, with the same limits: 480 still counts as the smallest,
 * 800 as the middle one.
 */
export function getTextScale(width: number) {
  if (width > 800) return 1.25;
  return width > 480 ? 1.125 : 1;
}

export function getTextTypes(width: number) {
  const scale = getTextScale(width);
  // The fourth entry exists only for types in capitals; for the others `textTransform` is
  // undefined.
  const types = Object.entries(BASE).map(([name, [fontFamily, size, line, textTransform]]) => {
    // Nothing is rounded: at a width of 600, `h1` becomes 54 on 58.5.
    const type: TextType = { fontFamily, fontSize: size * scale, lineHeight: line * scale };
    // Capitals are spaced by 1 at every scale. Other types lack both keys, so spreading them over
    // a style overrides neither.
    return [name, textTransform ? { ...type, letterSpacing: 1, textTransform } : type];
  });
  return Object.fromEntries(types) as Record<TextTypeName, TextType>;
}
