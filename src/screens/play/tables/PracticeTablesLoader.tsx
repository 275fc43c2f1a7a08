/*
 * Keeps a loader on screen until the student's feed arrives fresh with code 200 and holds a
 * PS_TABLE card, then hands that card's data to onLoaded once the loader reports its completion.
 * Another code leads to further loads, counted in tries. When those are used up, loading fails or
 * the card is absent, an effect shows an error and closes the route.
 */
import { useEffect, useState } from 'react';
import { Loader } from '../../../components/older/widgets/Loader';
import type { Id } from '../../../constants/records';
import { useCloseRoute } from '../../../hooks/openRoute';
import { useRequestCounter } from '../../../hooks/useRequestCounter';
import { useResourceList } from '../../../hooks/useResource';
import { useAppDispatch } from '../../../store/hooks';
import type { TableStats } from '../../../store/resources/records/practice';
import { showFailure } from '../../../store/slices/snack';
import { COLORS } from '../../../theme/colors';

const READY = 200;
const MOST_TRIES = 4;

type Props = { studentId: Id; onLoaded: (data: { table_stats: TableStats }) => void };

/** Waits for the child's feed, which knows how well the tables are known. */
export function PracticeTablesLoader({ studentId, onLoaded }: Props) {
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  // The home tabs read the feed, unless a link has opened the game above one of them that doesn't.
  const { resource, data, load } = useResourceList('feeds', { studentId }, { reads: 'due' });
  const { isProcessed, isProcessingFailed, isStale, __CODE__: code } = resource;
  const [tries, setTries] = useState(0);
  useRequestCounter({
    isProcessed,
    code,
    retryCount: MOST_TRIES,
    action: () => {
      setTries(tries + 1);
      load();
    },
  });

  const isReady = isProcessed && !isStale && code === READY;
  const card = isReady ? data?.find((item) => item.card_type === 'PS_TABLE') : undefined;
  // Another code fails only once tries has reached 4, while a failed request, or a ready feed
  // without the card, fails at once.
  const hasFailed = isProcessingFailed || (isReady && !card) || (isProcessed && code !== READY && tries >= MOST_TRIES);
  useEffect(() => {
    if (!hasFailed) return;
    dispatch(showFailure('Something went wrong', code));
    close();
  }, [hasFailed, code, dispatch, close]);

  const finish = () => {
    // Checking card_type again narrows the card's type, so that its data can be passed on as table
    // stats.
    if (card?.card_type === 'PS_TABLE') onLoaded(card.data);
  };
  return <Loader message="Loading..." messageColor={COLORS.WHITE} finishLoading={!!card} onLoadingComplete={finish} />;
}
