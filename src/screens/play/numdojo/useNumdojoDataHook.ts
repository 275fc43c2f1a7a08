import { useEffect, useState } from 'react';
import type { Id } from '../../../constants/records';
import { useCancellablePromise } from '../../../hooks/useCancellablePromise';
import { useRequestCounter } from '../../../hooks/useRequestCounter';
import { useResourceList } from '../../../hooks/useResource';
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
  const [session, setSession] = useState<PracticeSession>();
  // A link may open the session above a screen that lets the feed grow old.
  const reads = session ? 'never' : 'due';
  const { resource, data, load } = useResourceList('feeds', { studentId }, { reads });
  const { isProcessed, isProcessing, isProcessingFailed, isStale, __CODE__: code } = resource;
  const [isReady, setReady] = useState(false);
  const [hasPlanets, setPlanets] = useState(false);

  const isAnswered = isProcessed && !isStale && code === 200;
  const offered = isAnswered ? data?.find((item) => item.card_type === 'PS_SESSION') : undefined;
  // Taken once: a later feed would take the planets away from under the child.
  if (!session && offered?.card_type === 'PS_SESSION') setSession(offered.data);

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

  useRequestCounter({ isProcessed, code, action: load });
  const feed = session || isAnswered ? DONE : isProcessingFailed && !isProcessing ? FAILED : UNDER_WAY;
  return {
    session,
    resources: [feed, isReady ? DONE : UNDER_WAY, session && !hasPlanets ? UNDER_WAY : DONE],
    onRefresh: load,
  };
}
