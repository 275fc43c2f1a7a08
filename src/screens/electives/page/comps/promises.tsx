/*
 * Shows two short promises about the courses, each as a remote animation above a line of text.
 * `CertificateLottie` and `BrainLottie` only choose animation and words; `Promised` does the
 * drawing and starts or pauses the player as the section comes into view or leaves it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LottieViewHandle } from '../../../../components/LottieView';
import { Text } from '../../../../components/older/Text';
import { RemoteLottie } from '../../../../components/RemoteLottie';
import { type AnimationRecord, ELECTIVE_BRAIN_LOTTIE, ELECTIVE_CERTIFICATE_LOTTIE } from '../../../../lottie';
import { useTheme } from '../../../../theme/useTheme';

type Props = { isInViewPort: boolean };

/**
 * The line breaks in both texts are part of the layout.
 */
const CERTIFICATE = 'Earn reward points upon completion \nof sheets in this course';
const BRAIN = 'Our courses are designed by Industry Experts\nand PhD scholars from prestigious universities';

export const CertificateLottie = ({ isInViewPort }: Props) => (
  <Promised animation={ELECTIVE_CERTIFICATE_LOTTIE} text={CERTIFICATE} isInViewPort={isInViewPort} />
);
export const BrainLottie = ({ isInViewPort }: Props) => (
  <Promised animation={ELECTIVE_BRAIN_LOTTIE} text={BRAIN} isInViewPort={isInViewPort} />
);

/** It moves while it is seen, also when its file comes late. */
function Promised({ animation, text, isInViewPort }: Props & { animation: AnimationRecord; text: string }) {
  const { GUTTER } = useTheme().LAYOUT;
  // Kept in state and not in a ref object: when the player arrives, `setPlayer` causes a render
  // and the effect runs again. A plain ref would change unnoticed, and a late animation would not
  // be started.
  const [player, setPlayer] = useState<LottieViewHandle | null>(null);
  useEffect(() => {
    if (!player || !isInViewPort) return;
    player.resume();
    return player.pause;
  }, [player, isInViewPort]);
  return (
    <View style={[styles.middle, { gap: GUTTER / 2 }]}>
      <RemoteLottie {...animation} ref={setPlayer} width={12 * GUTTER} />
      <Text size="medium" align="center">
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ middle: { alignItems: 'center' } });
