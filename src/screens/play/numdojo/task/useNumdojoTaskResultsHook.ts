import { useEffect, useEffectEvent, useState } from 'react';
import { interpolate, useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { faded } from '../../../../components/faded';
import { sounds } from '../../../../device/sounds';
import { useOpenRoute } from '../../../../hooks/openRoute';
import { NUM_DOJO_TASK_REWARDS_MODAL } from '../../../../routes';
import numberCountdown from '../../../../sounds/numdojo_number_countdown.mp3';
import popupSound from '../../../../sounds/numdojo_popup_sound.mp3';
import type { StoneBadge } from '../../../../store/resources/records/practice';
import { useTheme } from '../../../../theme/useTheme';
import { fetchFiles } from '../files';

/** In milliseconds after the results have opened. */
export const TIMES = { COUNTED: 1200, STARS: 800, BETWEEN_STARS: 250, RATING: 2550, STONE: 3000 };

/** What is heard of the results and when, what comes up late, and the stone's card at the end. */
export function useNumdojoTaskResultsHook({ starRating, badge }: { starRating: number; badge?: StoneBadge }) {
  const { GUTTER } = useTheme().LAYOUT;
  const open = useOpenRoute();
  const celebrate = useEffectEvent(() => badge && open(NUM_DOJO_TASK_REWARDS_MODAL, { badge }));
  const shown = useSharedValue(0);
  // Not there before it is seen: quick fingers would rate by accident, and its icons cost frames while the stars fly.
  const [canRate, setCanRate] = useState(false);

  // Fetched while the stars fly, so that it is there with its card.
  const stoneUrl = badge?.badge_image_url;
  useEffect(() => {
    if (stoneUrl) fetchFiles({ pictures: [stoneUrl], animations: [] });
  }, [stoneUrl]);

  useEffect(() => shown.set(withDelay(TIMES.RATING, withTiming(1, { duration: 300 }))), [shown]);
  useEffect(() => {
    const countdown = sounds.load(numberCountdown, { volume: 0.25 });
    const popup = sounds.load(popupSound, { volume: 0.5 });
    countdown.play();
    const pop = () => {
      popup.stop();
      popup.play();
    };
    const timers = [setTimeout(() => setCanRate(true), TIMES.RATING), setTimeout(() => celebrate(), TIMES.STONE)];
    for (let star = 1; star <= Math.min(starRating, 3); star++)
      timers.push(setTimeout(pop, TIMES.STARS + star * TIMES.BETWEEN_STARS));
    return () => {
      for (const timer of timers) clearTimeout(timer);
      countdown.release();
      popup.release();
    };
  }, [starRating]);

  return {
    canRate,
    feedbackStyle: useAnimatedStyle(() => ({
      ...faded(shown.get()),
      transform: [{ translateY: (1 - shown.get()) * (GUTTER / 2) }],
    })),
    ctaStyle: useAnimatedStyle(() => ({
      transform: [{ scale: interpolate(shown.get(), [0, 0.85, 1], [0, 1.25, 1]) }],
    })),
  };
}
