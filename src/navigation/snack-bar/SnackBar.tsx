import { useState } from 'react';
import { Boundary } from '../../components/boundary/Boundary';
import { Image } from '../../components/Image';
import { GIVING_UP_EMOJI, SNACKBAR_EXCLAMATION } from '../../img/local';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { reset, type Snack } from '../../store/slices/snack';
import { SnackStrip } from './SnackStrip';

/** A browser fetches even the pictures that are packed with the app: it has to have these before the line is down. */
const OfflinePictures = () => (
  <>
    <Image source={SNACKBAR_EXCLAMATION.source} width={0} height={0} alt="" />
    <Image source={GIVING_UP_EMOJI.source} width={0} height={0} alt="" />
  </>
);

/** A message that can't be shown is left out; the next one comes. */
export function SnackBar() {
  const latest = useAppSelector((state) => state.snack);
  return (
    <Boundary>
      <Messages latest={latest} />
    </Boundary>
  );
}

/** Shows the store's message. A newer one lets the one on screen slide out first; of several only the last follows. */
function Messages({ latest }: { latest: Snack | null }) {
  const dispatch = useAppDispatch();
  const [shown, setShown] = useState<Snack | null>(null);
  const current = latest && (shown ?? latest);
  if (current !== shown) setShown(current);
  if (!current) return <OfflinePictures />;

  const left = () => {
    if (latest === current) dispatch(reset());
    else setShown(latest);
  };
  return <SnackStrip key={current.id} snack={current} dismiss={latest !== current} onDismiss={left} />;
}
