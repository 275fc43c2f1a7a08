/** Grows one time in four, and always from nothing; else loses its last item. `random`: from 0 to 1. */
export function nextSlots(slots: string[], random: () => number) {
  const draw = random() * 100;
  return draw > 75 || slots.length === 0 ? [...slots, `Fri ${Math.round(random() * 100)}`] : slots.slice(0, -1);
}
