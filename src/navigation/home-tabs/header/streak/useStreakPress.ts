import { useOpenRoute } from '../../../../hooks/openRoute';
import { PLAY_SCREEN, STREAK_OVERLAY_MODAL } from '../../../../routes';
import { useAppDispatch } from '../../../../store/hooks';
import { togglePlayScreenStreakVisibility } from '../../../../store/slices/config';

type Options = { routeName: string; closeModal?: () => void };

/** The play tab has the streak card on its own screen; over the other tabs it comes and goes as an overlay. */
export function useStreakPress({ routeName, closeModal }: Options) {
  const dispatch = useAppDispatch();
  const open = useOpenRoute();
  return () => {
    if (routeName === PLAY_SCREEN.ROUTE) dispatch(togglePlayScreenStreakVisibility());
    else if (routeName === STREAK_OVERLAY_MODAL.ROUTE) closeModal?.();
    else open(STREAK_OVERLAY_MODAL, { originTab: routeName });
  };
}
