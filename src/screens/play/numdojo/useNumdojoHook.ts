/*
 * Keeps the child's place among the tasks and decides whether the sky, a summary or the results
 * are shown. Opening a task shows its summary, a submitted answer is merged into the tasks and
 * shows the results, and moveTo goes back to the sky, travels to the next planet and opens its
 * summary if there is a task. currentTaskIndex is the task to be played, while the shared index
 * and the path's offset also follow the paging.
 */
import { useEffect, useRef, useState } from 'react';
import {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { faded } from '../../../components/faded';
import { useHardwareBackDisabled } from '../../../hooks/useHardwareBackDisabled';
import { useIsSeen } from '../../../hooks/useIsSeen';
import { useRounds } from '../../../hooks/useRounds';
import { useSameHandler } from '../../../hooks/useSameHandler';
import type { PracticeSession } from '../../../store/resources/feeds';
import type { SubmittedTask } from '../../../store/resources/records/practice';
import { useTheme } from '../../../theme/useTheme';
import { getFirstIncompletedTaskIndex } from './tasks';
import { type Answers, useDoneElsewhere } from './useDoneElsewhere';
import { useMusic } from './useMusic';
import { useTriedAnswers } from './useTriedAnswers';

/** Faster than this, in points a second, a fling turns the page. */
const FLING = 500;

/** The path follows the finger a little, moves by one page for a fling, and springs back for all else. */
function usePaging(tasks: number, path: SharedValue<number>, page: SharedValue<number>) {
  const { DEVICE_HEIGHT } = useTheme().LAYOUT;
  // One page is half the screen: at a height of 800, index 3 lies at 1200. The offsets in
  // useNumdojoHook use the same measure and have to change with it.
  const step = DEVICE_HEIGHT / 2;
  const start = useSharedValue(0);
  return {
    onActivate: () => {
      'worklet';
      start.set(path.get());
    },
    onUpdate: ({ translationY }: { translationY: number }) => {
      'worklet';
      // A fiftieth of the finger's way: a drag of 200 points moves the path by 4.
      path.set(start.get() + translationY / 50);
    },
    onDeactivate: ({ velocityY }: { velocityY: number }) => {
      'worklet';
      // Rounded because a drag may catch the path between pages: with a step of 400, a start at
      // 790 counts as page 2.
      const from = Math.round(start.get() / step);
      const to = from + (velocityY > 0 ? 1 : -1);
      // The index equal to the number of tasks is allowed, as the fuel station lies there: 3 tasks
      // give the pages 0 to 3.
      if (Math.abs(velocityY) > FLING && to >= 0 && to <= tasks) {
        page.set(to);
        path.set(withTiming(to * step, { duration: 500, easing: Easing.elastic(0.4) }));
      } else path.set(withTiming(from * step, { duration: 300, easing: Easing.elastic(0.95) }));
    },
  };
}

/** Which task the child is on, what lies over the sky, and what follows when a task is done. */
export function useNumdojoHook({ session: given }: { session: PracticeSession }) {
  const { DEVICE_HEIGHT } = useTheme().LAYOUT;
  // Only the first session given is used; later changes come from merge.
  const [session, setSession] = useState(given);
  const { tasks } = session;
  // Worked out at each render, so after a merge it already names the next open task, which
  // moveToNextTask relies on. The states and shared values below take only its first value.
  const initialTaskIndex = getFirstIncompletedTaskIndex(tasks);
  const [currentTaskIndex, setCurrentTaskIndex] = useState(initialTaskIndex);
  const [viewState, setViewState] = useState<'SUMMARY' | 'RESULTS'>();
  const [gesturesDisabled, setGesturesDisabled] = useState(false);
  const { tap, isInGame, pauseBackgroundAudio, resumeBackgroundAudio } = useMusic();
  useHardwareBackDisabled(viewState === undefined);

  const indexSharedValue = useSharedValue(initialTaskIndex);
  const translateYSharedValue = useSharedValue((initialTaskIndex * DEVICE_HEIGHT) / 2);
  const isSeen = useIsSeen() && !isInGame;
  // At 0 the first stars are invisible and the second fully seen, at 0.5 it is the other way
  // round, and the two opacities add up to 1 throughout.
  const stars = useRounds(4000, isSeen);
  const elements = useSharedValue(1);

  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  // Runs on unmount and before each new move, so that an earlier move's timers cannot open a
  // summary afterwards.
  const stayHere = useSameHandler(() => {
    for (const timer of timers.current) clearTimeout(timer);
  });
  useEffect(() => stayHere, [stayHere]);

  const changePlanet = (index: number, duration = 600) => {
    indexSharedValue.set(index);
    translateYSharedValue.set(withTiming((index * DEVICE_HEIGHT) / 2, { duration, easing: Easing.elastic(0.4) }));
  };
  const showElements = () => elements.set(withDelay(300, withTiming(1, { duration: 600 })));
  const handleTaskOpen = () => {
    tap.play();
    elements.set(withTiming(0, { duration: 300 }));
    setViewState('SUMMARY');
  };
  const handleTaskClose = () => {
    showElements();
    setViewState(undefined);
  };

  const merge = (answers: Answers) => {
    // The answer's fields win over the task's, but id and planet_urls are put back last, so the
    // planet stays the same one. Where the answer is undefined, the task is merely copied.
    const merged = tasks.map((task, index) => ({
      ...task,
      ...answers[index],
      id: task.id,
      planet_urls: task.planet_urls,
    }));
    setSession({ ...session, tasks: merged });
    return merged;
  };
  const handleTaskSubmit = (answer: SubmittedTask) => {
    merge(tasks.map((_, index) => (index === currentTaskIndex ? answer : undefined)));
    setGesturesDisabled(true);
    setViewState('RESULTS');
  };
  // The sheet may have been closed before the answer came.
  useTriedAnswers(tasks[currentTaskIndex]?.id, ({ isProcessed, data }) => {
    // While the summary is open, its own hook hears the same answer and passes it on after closing
    // the game.
    if (isProcessed && viewState !== 'SUMMARY') handleTaskSubmit(data as SubmittedTask);
  });

  const moveTo = (next: number) => {
    showElements();
    setViewState(undefined);
    setCurrentTaskIndex(next);
    stayHere();
    // The elements are back after 300 + 600 = 900 ms, when the planet starts to move. It arrives
    // at 1650 ms, just before the summary opens at 1700.
    timers.current = [
      setTimeout(() => changePlanet(next, 750), 900),
      setTimeout(() => {
        setGesturesDisabled(false);
        if (next < tasks.length) handleTaskOpen();
      }, 1700),
    ];
  };

  const mayBeDoneElsewhere = useDoneElsewhere(tasks, isInGame, (found) => {
    // The index comes from the list that merge returns, since the new session is not visible in
    // this render yet.
    const next = getFirstIncompletedTaskIndex(merge(found));
    // "Continue" goes there, too.
    if (viewState !== 'RESULTS' && next !== currentTaskIndex) moveTo(next);
  });

  return {
    ...{ session, initialTaskIndex, currentTaskIndex, viewState, gesturesDisabled, isSeen },
    ...{ translateYSharedValue, indexSharedValue },
    gestureHandler: usePaging(tasks.length, translateYSharedValue, indexSharedValue),
    ...{ changePlanet, handleTaskOpen, handleTaskClose, handleTaskSubmit },
    /** Others may have been done on another phone. */
    moveToNextTask: () => moveTo(initialTaskIndex),
    ...{ mayBeDoneElsewhere, pauseBackgroundAudio, resumeBackgroundAudio },
    starsOneStyle: useAnimatedStyle(() => ({ opacity: (1 - Math.cos(2 * Math.PI * stars.get())) / 2 })),
    starsTwoStyle: useAnimatedStyle(() => ({ opacity: (1 + Math.cos(2 * Math.PI * stars.get())) / 2 })),
    elementsStyle: useAnimatedStyle(() => faded(elements.get())),
  };
}
