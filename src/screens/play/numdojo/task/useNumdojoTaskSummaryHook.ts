import { useEffect, useRef, useState } from 'react';
import {
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { EVENT_ATTRIBUTES, EVENTS, proxyStudentEvent } from '../../../../analytics';
import { faded } from '../../../../components/faded';
import type { CoronaViewHandle } from '../../../../components/game-view/CoronaView';
import { GAME_NAMES_MAP, GAME_PARAMS_MAP } from '../../../../components/game-view/games';
import { useRequest } from '../../../../components/requests/useRequest';
import type { Id } from '../../../../constants/records';
import { useSameHandler } from '../../../../hooks/useSameHandler';
import { useAppDispatch } from '../../../../store/hooks';
import type { ResourceRecord } from '../../../../store/requests';
import type { SubmittedTask } from '../../../../store/resources/records/practice';
import { patch, type TaskStartAnswer } from '../../../../store/resources/tasks';
import { show } from '../../../../store/slices/snack';
import { useTheme } from '../../../../theme/useTheme';

export type TaskRun = {
  taskId: Id;
  studentId: Id;
  taskIndex: number;
  totalTasks: number;
  onSubmit: (answer: SubmittedTask, taskId: Id) => void;
  pauseBackgroundAudio: () => void;
  resumeBackgroundAudio: () => void;
};

/** A part of the sheet appears at its share of the intro. */
function useAppearing(intro: SharedValue<number>, from: number, to: number, arrives = to) {
  const { GUTTER } = useTheme().LAYOUT;
  return useAnimatedStyle(() => ({
    ...faded(interpolate(intro.get(), [from, to], [0, 1], 'clamp')),
    transform: [{ translateY: interpolate(intro.get(), [from, arrives], [GUTTER / 2, 0], 'clamp') }],
  }));
}

/** One task from its questions to its results. What was answered is kept until the service has it. */
export function useNumdojoTaskSummaryHook(run: TaskRun) {
  const { taskId, studentId, taskIndex, totalTasks, onSubmit, pauseBackgroundAudio, resumeBackgroundAudio } = run;
  const dispatch = useAppDispatch();
  const [gameProps, setGameProps] = useState<{ game: string; params: object }>();
  const [playTapped, setPlayTapped] = useState(false);
  const coronaViewRef = useRef<CoronaViewHandle>(null);
  const stored = useRef<SubmittedTask>(null);
  const isInGame = useRef(false);
  const isHere = useRef(false);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);

  const intro = useSharedValue(0);
  useEffect(() => intro.set(withDelay(600, withTiming(1, { duration: 600, easing: Easing.linear }))), [intro]);

  const isPlaying = playTapped && gameProps !== undefined;
  const begin = () => {
    isInGame.current = true;
    pauseBackgroundAudio();
  };

  const handleStarted = (answer: unknown) => {
    const { layout_type = '', questions, time_alloted: timeAllotted } = (answer ?? {}) as Partial<TaskStartAnswer>;
    const game = GAME_NAMES_MAP[layout_type];
    if (!game) {
      setPlayTapped(false);
      dispatch(show({ type: 'error', message: 'Something went wrong' }));
      return;
    }
    setGameProps({ game, params: { questions, timeAllotted, ...GAME_PARAMS_MAP[layout_type] } });
    if (playTapped) begin();
  };
  const starting = useRequest<typeof patch>(handleStarted, {
    onFailed(message) {
      setPlayTapped(false);
      return message;
    },
  });
  const start = useSameHandler(() => starting.send({ action: patch, id: taskId, body: { action: 'start' } }));
  // The questions come while the child reads.
  useEffect(start, [start]);

  const handlePlayNow = () => {
    proxyStudentEvent(studentId, EVENTS.NUM_DOJO_TASK_STARTED, {
      tasksCompleted: taskIndex,
      tasksRemaining: totalTasks - taskIndex,
    });
    if (gameProps) begin();
    else start();
    setPlayTapped(true);
  };

  /** What was answered counts, also for a child who has closed the sheet before the answer. */
  const handleOutcome = ({ data }: ResourceRecord<unknown>) => {
    if (!isHere.current && data) onSubmit(data as SubmittedTask, taskId);
  };

  const refuse = () =>
    coronaViewRef.current?.sendEvent({ name: 'errorEvent', timestamp: String(performance.now() % 1) });
  const handleSubmitted = (answer: unknown) => {
    // The sheet is not to flash up between game and results.
    intro.set(0);
    // The child may have left the game meanwhile: the results are theirs all the same.
    if (!isInGame.current) return onSubmit(answer as SubmittedTask, taskId);
    stored.current = answer as SubmittedTask;
    coronaViewRef.current?.sendEvent({ name: 'closeEvent' });
  };

  const submitting = useRequest<typeof patch>(handleSubmitted, {
    onFailed(message) {
      refuse();
      return message;
    },
  });

  const onCoronaViewReceiveEvent = ({ type, payload }: { type: string; payload?: Record<string, unknown> }) => {
    if (type === 'GAME_FINISHED') {
      if (payload?.responses === undefined) return refuse();
      const attempt_data = { responses: payload.responses };
      const body = { action: 'submit', attempt_data, ignore_insufficient_attempts: true } as const;
      submitting.send({ action: patch, id: taskId, body, onOutcome: handleOutcome });
    } else if (type === 'GAME_OVER') {
      if (!isInGame.current) return;
      isInGame.current = false;
      resumeBackgroundAudio();
      setPlayTapped(false);
      setGameProps(undefined);
      if (stored.current) onSubmit(stored.current, taskId);
    } else if (type === EVENTS.NUM_DOJO_TASK_ABORTED)
      proxyStudentEvent(studentId, EVENTS.NUM_DOJO_TASK_ABORTED, {
        [EVENT_ATTRIBUTES.NUM_DOJO_GAME]: payload?.gameName,
      });
  };

  return {
    ...{ coronaViewRef, isPlaying, gameProps, handlePlayNow, onCoronaViewReceiveEvent },
    isBusy: (playTapped && !gameProps) || submitting.isBusy,
    nameStyle: useAppearing(intro, 0, 0.36),
    objectivesStyle: useAppearing(intro, 0.32, 0.64, 1),
    footerStyle: useAppearing(intro, 0.64, 1),
    closeIconStyle: useAnimatedStyle(() => faded(interpolate(intro.get(), [0.64, 1], [0, 1], 'clamp'))),
  };
}
