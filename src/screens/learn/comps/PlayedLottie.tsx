import { useEffect, useState } from 'react';
import type { LottieViewHandle } from '../../../components/LottieView';
import { RemoteLottie } from '../../../components/RemoteLottie';
import type { AnimationRecord } from '../../../lottie';

type Props = AnimationRecord & { width: number; plays: boolean };

/** Starts from its first frame whenever it may play, also when the file comes late; else it shows where it stopped. */
export function PlayedLottie({ plays, ...animation }: Props) {
  const [player, setPlayer] = useState<LottieViewHandle | null>(null);
  useEffect(() => {
    if (!player || !plays) return;
    player.play();
    return player.pause;
  }, [player, plays]);
  return <RemoteLottie {...animation} ref={setPlayer} />;
}
