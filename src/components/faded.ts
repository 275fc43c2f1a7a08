/** So far has something faded in. What isn't seen yet takes no touches: an impatient finger would press it unread. */
export function faded(opacity: number) {
  'worklet';
  return { opacity, pointerEvents: opacity < 0.5 ? 'none' : 'auto' } as const;
}
