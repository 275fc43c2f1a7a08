import { useIsFocused } from '@react-navigation/native';
import { isSameDay } from 'date-fns/isSameDay';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Id } from '../../../constants/records';
import { appState } from '../../../device/appState';
import { clock } from '../../../device/clock';
import { useOpenRoute } from '../../../hooks/openRoute';
import { useCancellablePromise } from '../../../hooks/useCancellablePromise';
import { useRequestCounter } from '../../../hooks/useRequestCounter';
import { useResourceList } from '../../../hooks/useResource';
import { useSameHandler } from '../../../hooks/useSameHandler';
import { PLAY_SCREEN } from '../../../routes';
import { useAppDispatch } from '../../../store/hooks';
import { bringWaiting } from '../../../store/practice/bringAnswers';
import type { PracticeSession } from '../../../store/resources/feeds';
import { useTheme } from '../../../theme/useTheme';
import { fetchFiles, fixedFiles, taskFiles } from './files';

const DONE = { isProcessing: false, isProcessed: true, isProcessingFailed: false };
const UNDER_WAY = { isProcessing: true, isProcessed: false, isProcessingFailed: false };
const FAILED = { isProcessing: false, isProcessed: false, isProcessingFailed: true };

/** Today's session, and whether its pictures are here. The home tabs beneath keep the feed: opening seldom asks for it. */
export function useNumdojoDataHook({ studentId }: { studentId: Id }) {
  const { PIXEL_RATIO } = useTheme().LAYOUT;
  const { cancellablePromise } = useCancellablePromise();
  const dispatch = useAppDispatch();
  const [{ session, day }, setTaken] = useState<{ session?: PracticeSession; day?: Date }>({});
  // A link may open the session above a screen that lets the feed grow old.
  const reads = session ? 'never' : 'due';
  const { resource, data, load } = useResourceList('feeds', { studentId }, { reads });
  const { isProcessed, isProcessing, isStale, error, __CODE__: code } = resource;
  const [isReady, setReady] = useState(false);
  const [hasPlanets, setPlanets] = useState(false);

  // Who has left before the answers were stored would find that planet as if it had never been played.
  const [isBrought, setBrought] = useState(false);
  const bring = useSameHandler(() => {
    setBrought(false);
    const go = () => setBrought(true);
    cancellablePromise(dispatch(bringWaiting(studentId))).then(go, () => {});
  });
  useEffect(bring, [bring]);
  const isAnswered = isProcessed && !isStale && !error && code === 200 && isBrought;
  const offered = isAnswered ? data?.find((item) => item.card_type === 'PS_SESSION') : undefined;
  // Taken once: a later feed would take the planets away from under the child.
  if (!session && offered?.card_type === 'PS_SESSION') setTaken(() => ({ session: offered.data, day: clock.now() }));

  // The service takes no answers for yesterday. Who plays at midnight may play on.
  useEffect(
    () =>
      appState.subscribe((state) => {
        if (state === 'active' && day && !isSameDay(day, clock.now())) setTaken({});
      }),
    [day],
  );

  useEffect(() => {
    cancellablePromise(fetchFiles(fixedFiles(PIXEL_RATIO))).then(
      () => setReady(true),
      () => {},
    );
  }, [cancellablePromise, PIXEL_RATIO]);
  useEffect(() => {
    if (!session) return;
    cancellablePromise(fetchFiles(taskFiles(session.tasks))).then(
      () => setPlanets(true),
      () => {},
    );
  }, [cancellablePromise, session]);

  // A link may lead here on any day. The play tab tells what has been done, or that it wants a birthday first.
  const isInVain = useIsFocused() && isAnswered && !session && !offered;
  const open = useOpenRoute();
  const leave = useEffectEvent(() => open(PLAY_SCREEN));
  useEffect(() => {
    if (isInVain) leave();
  }, [isInVain]);

  useRequestCounter({ isProcessed, code, action: load });
  const feed = session ? DONE : error && !isProcessing ? FAILED : UNDER_WAY;
  return {
    session,
    resources: [feed, isReady ? DONE : UNDER_WAY, session && !hasPlanets ? UNDER_WAY : DONE],
    onRefresh: () => {
      bring();
      load();
    },
  };
}
