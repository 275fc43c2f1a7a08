export type Star = { id: number; size: number; isCompleted: boolean };

type Options = { completed: number; total: number; maxHeight: number; minHeightScale: number };

/** The stars grow evenly from the first to the last. */
export function getStars({ completed, total, maxHeight, minHeightScale }: Options): Star[] {
  const step = (1 - minHeightScale) / Math.max(total - 1, 1);
  return Array.from({ length: Math.max(total, 0) }, (_, id) => ({
    id,
    size: (minHeightScale + id * step) * maxHeight,
    isCompleted: id + 1 <= completed,
  }));
}
