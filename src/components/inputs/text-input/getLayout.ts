type Size = { paddingLeft: number; paddingRight: number };
type Asked = {
  paddingLeft?: number;
  paddingRight?: number;
  siblingPosition?: 'left' | 'right';
  siblingOffset?: number;
};

/** Where a field's text begins and ends, and how far its sibling stands from its own end of the box. */
export function getLayout(asked: Asked, size: Size) {
  const { paddingLeft = size.paddingLeft, paddingRight = size.paddingRight, siblingPosition } = asked;
  const ownOffset = siblingPosition === 'right' ? size.paddingRight : size.paddingLeft;
  return { paddingLeft, paddingRight, siblingOffset: asked.siblingOffset ?? ownOffset };
}
