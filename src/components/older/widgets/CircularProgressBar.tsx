import { StyleSheet, View } from 'react-native';
import { COLORS } from '../../../theme/colors';

type Props = {
  /** In per cent. */
  progress: number;
  radius: number;
  /** Colour values. */
  strokeColor: string;
  bgColor: string;
  /** Clockwise from the ring's leftmost point, or the other way round from its rightmost one. */
  direction?: 'clockwise' | 'anticlockwise';
};

export function CircularProgressBar({ direction = 'clockwise', ...props }: Props) {
  const hole = { width: 0.9 * props.radius, height: 0.9 * props.radius, borderRadius: props.radius };
  return (
    <View
      style={styles.box}
      accessible
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={props.progress}
    >
      <View style={styles.layer}>
        <ProgressBar {...props} direction={direction} />
      </View>
      <View style={styles.layer}>
        <View style={[hole, { backgroundColor: COLORS.WHITE }]} />
      </View>
    </View>
  );
}

/** A disc, and for each half of it a half disc in the stroke's colour that turns in as that half fills. */
function ProgressBar({ progress, radius, strokeColor, bgColor, direction }: Required<Props>) {
  const angle = (Math.min(Math.max(progress, 0), 100) / 100) * 360;
  const sign = direction === 'clockwise' ? 1 : -1;
  const size = { width: 2 * radius, height: 2 * radius };
  const half = (filled: number) => (
    <View style={[styles.half, { width: 2 * radius, height: radius }]}>
      <View style={turnAboutCentre(sign * (filled - 180), radius)}>
        <HalfCircle radius={radius} color={strokeColor} />
      </View>
    </View>
  );
  return (
    <View style={[size, { borderRadius: radius, backgroundColor: bgColor }]}>
      {half(Math.min(angle, 180))}
      <View style={styles.lower}>{half(Math.max(angle - 180, 0))}</View>
    </View>
  );
}

/** About the middle of the half's lower edge. */
const turnAboutCentre = (degrees: number, radius: number) => ({
  transform: [{ translateY: radius / 2 }, { rotate: `${degrees}deg` }, { translateY: -radius / 2 }],
});

export function HalfCircle({ radius, color }: { radius: number; color: string }) {
  const disc = { width: 2 * radius, height: 2 * radius, borderRadius: radius, backgroundColor: color };
  return (
    <View style={[styles.half, { width: 2 * radius, height: radius }]}>
      <View style={disc} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1 },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  half: { overflow: 'hidden' },
  lower: { transform: [{ rotate: '180deg' }] },
});
