/** A bare flag asks for the theme's own measure; a number, also as a text, is points. */
export type Spacing = boolean | number | string;

export function toSpacing(value: Spacing | undefined, themes: number) {
  if (value === true) return themes;
  const points = typeof value === 'string' || typeof value === 'number' ? Number(value) : 0;
  return Number.isFinite(points) ? points : 0;
}
