/*
 * Takes one task from its questions through the game to the submitted result, and gives the sheet
 * its state and its fading styles. The start request goes out on mount, and the game begins once
 * its props and the tap on "Play now" are both there, in either order. The finished game's
 * responses go into the store and on to the service, and their outcome comes back through
 * useTriedAnswers. A success waits in a ref until the game reports that it is over, unless the
 * child has left it already.
 */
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
import { messageOf } from '../../../../components/requests/useSending';
import type { Id } from '../../../../constants/records';
import { useSameHandler } from '../../../../hooks/useSameHandler';
import { useAppDispatch, useAppStore } from '../../../../store/hooks';
import { keepPracticeAnswers, waitingPracticeAnswers } from '../../../../store/practice/answers';
import { bringAnswers } from '../../../../store/practice/bringAnswers';
import type { SubmittedTask } from '../../../../store/resources/records/practice';
import { patch, type TaskStartAnswer } from '../../../../store/resources/tasks';
import { show, showFailure } from '../../../../store/slices/snack';
import { useTheme } from '../../../../theme/useTheme';
import { sameId } from '../../../../utils/sameId';
import { useTriedAnswers } from '../useTriedAnswers';

export type TaskRun = {
  taskId: Id;
  studentId: Id;
  /** How many tasks were done before. */
  taskIndex: number;
  totalTasks: number;
  onSubmit: (answer: SubmittedTask) => void;
  mayBeDoneElsewhere: () => boolean;
  pauseBackgroundAudio: () => void;
  resumeBackgroundAudio: () => void;
};

/** A part of the sheet appears at its share of the intro. */
function useAppearing(intro: SharedValue<number>, from: number, to: number, arrives = to) {
  const { GUTTER } = useTheme().LAYOUT;
  // The fade ends at "to", but the slide may go on until "arrives": the objectives are fully
  // visible at 0.64 and come to rest at 1.
  return useAnimatedStyle(() => ({
    ...faded(interpolate(intro.get(), [from, to], [0, 1], 'clamp')),
    transform: [{ translateY: interpolate(intro.get(), [from, arrives], [GUTTER / 2, 0], 'clamp') }],
  }));
}

/** One task from its questions to its results. What was answered waits in the store until the service has it. */
export function useNumdojoTaskSummaryHook(run: TaskRun) {
  const { taskId, studentId, taskIndex, totalTasks, onSubmit, mayBeDoneElsewhere } = run;
  const { pauseBackgroundAudio, resumeBackgroundAudio } = run;
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const [gameProps, setGameProps] = useState<{ game: string; params: object }>();
  const [playTapped, setPlayTapped] = useState(false);
  const coronaViewRef = useRef<CoronaViewHandle>(null);
  // The accepted answer, held between closeEvent and GAME_OVER.
  const stored = useRef<SubmittedTask>(null);
  const isInGame = useRef(false);
  // Tells this game's answers from those of an earlier one, whose failure is not to be shown here.
  const isFinished = useRef(false);

  // Linear, so that shares of the intro are shares of time: the name's 0 to 0.36 lasts from 600 to
  // 816 ms after mounting.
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
    // A layout that the map does not know has no game. Taking back the tap ends the busy state,
    // and as gameProps stays unset, the next tap asks again.
    if (!game) {
      setPlayTapped(false);
      dispatch(show({ type: 'error', message: 'Something went wrong' }));
      return;
    }
    // The fixed parameters are spread last, so they win over questions or timeAllotted if they
    // carry the same name.
    setGameProps({ game, params: { questions, timeAllotted, ...GAME_PARAMS_MAP[layout_type] } });
    // The tap came before the questions, when handlePlayNow could not begin the game, so that is
    // made up for here.
    if (playTapped) begin();
  };
  const starting = useRequest<typeof patch>(handleStarted, {
    onFailed(message) {
      setPlayTapped(false);
      return message;
    },
  });
  // It has to keep its identity: the effect below depends on it and would otherwise send the
  // request after each render.
  const start = useSameHandler(() => starting.send({ action: patch, id: taskId, body: { action: 'start' } }));
  // The questions come while the child reads.
  useEffect(start, [start]);

  const handlePlayNow = () => {
    // With taskIndex 2 of 5 tasks, 2 are completed and 3 remain, this one included.
    proxyStudentEvent(studentId, EVENTS.NUM_DOJO_TASK_STARTED, {
      tasksCompleted: taskIndex,
      tasksRemaining: totalTasks - taskIndex,
    });
    if (gameProps) begin();
    else start();
    setPlayTapped(true);
  };

  /** The game has to know whether leaving it costs the answers. */
  const refuse = () => {
    // The answers count as kept while the store still holds them for this task.
    const isKept = waitingPracticeAnswers(getState()).some((answers) => sameId(answers.taskId, taskId));
    const timestamp = String(performance.now() % 1);
    coronaViewRef.current?.sendEvent({ name: 'errorEvent', payload: { isKept }, timestamp });
  };
  const handleSubmitted = (answer: SubmittedTask) => {
    // The sheet is not to flash up between game and results.
    intro.set(0);
    // The child may have left the game meanwhile: the results are theirs all the same.
    if (!isInGame.current) return onSubmit(answer);
    stored.current = answer;
    // onSubmit is left to the GAME_OVER branch, so the results do not come up while the game is
    // still open.
    coronaViewRef.current?.sendEvent({ name: 'closeEvent' });
  };
  const isSubmitting = useTriedAnswers(taskId, (record) => {
    if (record.isProcessed) return handleSubmitted(record.data as SubmittedTask);
    // Nobody waits for an earlier game's answers: they go out again by themselves.
    if (!isFinished.current) return;
    refuse();
    dispatch(showFailure(messageOf(record), record.__CODE__));
  });

  const onCoronaViewReceiveEvent = ({ type, payload }: { type: string; payload?: Record<string, unknown> }) => {
    if (type === 'GAME_FINISHED') {
      // Without responses there is nothing to store or send, so the game is told at once.
      if (payload?.responses === undefined) return refuse();
      const answers = { studentId, taskId, responses: payload.responses, taskIndex, totalTasks };
      // Set before the sending starts, so that a failure is taken for this game's and reported.
      isFinished.current = true;
      // Stored before they are sent: if the sending fails, refuse can still find them and tell the
      // game that they are kept.
      dispatch(keepPracticeAnswers(answers));
      dispatch(bringAnswers(answers, !mayBeDoneElsewhere()));
    } else if (type === 'GAME_OVER') {
      // A repeated GAME_OVER stops here. It would otherwise submit the stored answer twice, as
      // that is not cleared.
      if (!isInGame.current) return;
      isInGame.current = false;
      isFinished.current = false;
      resumeBackgroundAudio();
      setPlayTapped(false);
      // With the props gone, the next tap on "Play now" requests the questions again.
      setGameProps(undefined);
      if (stored.current) onSubmit(stored.current);
    } else if (type === EVENTS.NUM_DOJO_TASK_ABORTED)
      proxyStudentEvent(studentId, EVENTS.NUM_DOJO_TASK_ABORTED, {
        [EVENT_ATTRIBUTES.NUM_DOJO_GAME]: payload?.gameName,
      });
  };

  return {
    ...{ coronaViewRef, isPlaying, gameProps, handlePlayNow, onCoronaViewReceiveEvent },
    isBusy: (playTapped && !gameProps) || isSubmitting,
    nameStyle: useAppearing(intro, 0, 0.36),
    objectivesStyle: useAppearing(intro, 0.32, 0.64, 1),
    footerStyle: useAppearing(intro, 0.64, 1),
    closeIconStyle: useAnimatedStyle(() => faded(interpolate(intro.get(), [0.64, 1], [0, 1], 'clamp'))),
  };
}
