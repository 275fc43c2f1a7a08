export type Spacing = { itemWidth: number; separatorWidth: number; leftPadding: number };

/** Where a carousel comes to rest: each item then begins where the one before it did, next to that one's edge. */
export const getSnapOffsets = (count: number, { itemWidth, separatorWidth, leftPadding }: Spacing) =>
  Array.from({ length: count }, (_, index) =>
    index === 0 ? 0 : index * itemWidth + leftPadding + (index - 1) * separatorWidth,
  );
