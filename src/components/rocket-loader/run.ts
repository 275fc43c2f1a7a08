/** The animation's shares: what repeats while something loads, and the way out. */
export const FRAMES_CONFIG = {
  LOADING: { startingProgress: 0, endingProgress: 24 / 41, duration: (24 / 41) * 1710 },
  ENDING: { startingProgress: 24 / 41, endingProgress: 1 },
} as const;

const WHOLE_RUN = 1710;

/** An ending that would begin where the repeated share ends is given the time of a whole run. */
export function getEndingDuration(progress: number) {
  'worklet';
  const early = progress < 0.9 * FRAMES_CONFIG.LOADING.endingProgress;
  return early ? (1 - progress) * WHOLE_RUN : WHOLE_RUN;
}
