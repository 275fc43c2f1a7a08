import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '../../../components/Image';
import { SVGImage } from '../../../components/SVGImage';
import type { SVGPicture } from '../../../hooks/useSVGDimensions';
import confetti from '../../../img/bg-confetti.png';
import { useTheme } from '../../../theme/useTheme';
import { GetGradient, GradientHelper } from '../share-out/gradients';
import { Fitting } from './Fitting';

/** A square in points, whatever the phone: the picture looks the same from each. */
export const CARD_SIDE = 400;
const BADGE = 80;
const MARGIN = 16;

type Props = {
  subject?: string;
  top: SVGPicture;
  badge: SVGPicture;
  /** Over the badge's lower right corner. */
  mark?: SVGPicture;
  children: ReactNode;
};

/** What the family sends around: nothing on it moves or can be pressed. */
export function ShareCard({ subject, top, badge, mark, children }: Props) {
  const { GAP, GUTTER } = useTheme().LAYOUT;
  const [color1, color2] = GetGradient(subject).colors;
  return (
    <View style={[styles.card, { paddingHorizontal: GUTTER }]}>
      <GradientHelper color1={color1} color2={color2} style={styles.ground} />
      <View style={styles.top}>
        <SVGImage SVGComponent={top} fill="none" />
      </View>
      <View style={[styles.badge, { marginVertical: GAP }]}>
        <Image source={confetti} width={200} height={102} alt="" style={styles.confetti} />
        <View>
          <SVGImage SVGComponent={badge} width={BADGE} fill="none" />
        </View>
        {mark && (
          <View style={styles.mark}>
            <SVGImage SVGComponent={mark} width={32} fill="none" />
          </View>
        )}
      </View>
      <View style={{ paddingHorizontal: 2 * GUTTER }}>
        <Fitting
          width={CARD_SIDE - 6 * GUTTER}
          height={CARD_SIDE - MARGIN - top.size.height - 2 * GAP - BADGE - MARGIN}
        >
          {children}
        </Fitting>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: CARD_SIDE, height: CARD_SIDE, overflow: 'hidden' },
  // A little over the edges, where the picture would else have a seam.
  ground: { position: 'absolute', inset: -1 },
  top: { marginTop: MARGIN, alignSelf: 'flex-end' },
  badge: { width: BADGE, height: BADGE, alignSelf: 'center' },
  confetti: { position: 'absolute', left: -60, top: -11 },
  mark: { position: 'absolute', right: -4, bottom: 0 },
});
