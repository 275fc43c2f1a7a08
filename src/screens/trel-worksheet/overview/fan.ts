const PLACES = [
  { scale: 1, shift: 0 },
  { scale: 0.88, shift: -0.81 },
  { scale: 0.78, shift: 0.78 },
];

/** Any further card lies beneath the third. */
export function getCardPlace(place: number, width: number) {
  const { scale, shift } = PLACES[Math.min(place, PLACES.length - 1)] ?? { scale: 1, shift: 0 };
  return [{ translateX: shift * width }, { scale }];
}

/** Moves the hand so that it lies in the middle. */
export function getContainerOffset(cards: number, width: number) {
  if (cards < 2) return 0;
  return (cards === 2 ? 0.38 : 0.055) * width;
}
