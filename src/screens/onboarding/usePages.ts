/*
 * Turns flings into two animations that share one clock: the film plays the passage between two
 * pages while the texts slide, and then the new page's own part follows.
 */
import { useEffect, useState } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { pageAfter, pageRun, passage, type Run } from './pages';

const { linear } = Easing;

/** The animation's progress and the texts' position, from 0 to 2, moved by flings. */
export function usePages() {
  const progress = useSharedValue(0);
  const position = useSharedValue(0);

  const [turn] = useState(() => {
    let page = 0;
    const play = ({ from, to, duration }: Run, next?: number) => {
      progress.set(from);
      progress.set(
        withTiming(to, { duration, easing: linear }, (finished) => {
          'worklet';
          // A passage cut short by another fling reports finished as false, so its page is not
          // played over the newer one.
          if (finished && next !== undefined) scheduleOnRN(playPage, next);
        }),
      );
    };
    const playPage = (shown: number) => play(pageRun(shown));
    return {
      start: () => playPage(page),
      by(velocity: number) {
        const next = pageAfter(page, velocity);
        if (next === page) return;
        const between = passage(page, next);
        // The page counts as turned at once: a fling during the passage starts from the new page.
        page = next;
        position.set(withTiming(next, { duration: between.duration, easing: linear }));
        play(between, next);
      },
    };
  });
  useEffect(() => turn.start(), [turn]);
  return { progress, position, turnBy: turn.by };
}
