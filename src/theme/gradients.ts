/** Fractions of the painted box. */
type Gradient = { colors: readonly [string, string]; start: { x: number; y: number }; end: { x: number; y: number } };

/**
 * Runs from three quarters along the top edge to the bottom right corner.
 */
const gradient = (from: string, to: string): Gradient => ({
  colors: [from, to],
  start: { x: 0.75, y: 0 },
  end: { x: 1, y: 1 },
});

/**
 * COLORS is mapped from this list, so one index picks a gradient and its matching colour.
 */
export const GRADIENTS: readonly Gradient[] = [
  gradient('#00AFF9', '#026F89'),
  gradient('#E38351', '#B05A2B'),
  gradient('#B4EC51', '#429321'),
  gradient('#85B2FF', '#2344AE'),
  gradient('#FAD961', '#F76B1C'),
  gradient('#F5515F', '#9F041B'),
  gradient('#F5515F', '#9F041B'),
];

export const GRADIENT_DISABLED: Gradient = {
  colors: ['#686868', '#D2D2D2'],
  start: { x: 1, y: 1 },
  end: { x: 0, y: 0 },
};

/** What a card's text and border take beside its gradient. */
export const COLORS = GRADIENTS.map(({ colors: [, last] }) => last);
/**
 * The first colour is taken here, `#686868`, where COLORS takes the last.
 */
export const [COLOR_DISABLED] = GRADIENT_DISABLED.colors;

/**
 * `elevation` is for Android, the other fields for iOS.
 */
export const SHADOW = {
  shadowColor: 'rgba(0,0,0, 0.28)',
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 1,
  shadowRadius: 4,
  elevation: 24,
} as const;
