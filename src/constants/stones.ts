/** The kinds of stones that the daily practice gives, by the solid they have their shape of. */
const stonesData: Record<string, { displayName: string; power: number; totalPower: number }> = {
  TruncatedTetrahedron: { displayName: 'Composites', power: 1, totalPower: 5 },
  Cuboctahedron: { displayName: 'Primes', power: 2, totalPower: 5 },
  Rhombicuboctahedron: { displayName: 'Symbols', power: 3, totalPower: 5 },
  TruncatedIcosahedron: { displayName: 'Shapes', power: 4, totalPower: 5 },
  SnubDodecahedron: { displayName: 'Specials', power: 5, totalPower: 5 },
};

export const stoneKindOf = (category = '') => (Object.hasOwn(stonesData, category) ? stonesData[category] : undefined);
