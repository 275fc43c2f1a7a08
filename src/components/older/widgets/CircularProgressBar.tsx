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
    <View style={styles.box} role="progressbar" aria-valuemin={0} aria-valuemax={100} aria-valuenow={props.progress}>
      <View style={styles.layer}>
        <ProgressBar {...props} direction={direction} />
      </View>
      <View style={styles.layer}>
        <View style={[hole, { backgroundColor: COLORS.WHITE }]} />
      </View>
    </View>
  );
}

/** Two halves in the stroke's colour, each under a cover that turns away as its half fills. */
function ProgressBar({ progress, radius, strokeColor, bgColor, direction }: Required<Props>) {
  const angle = (Math.min(Math.max(progress, 0), 100) / 100) * 360;
  const sign = direction === 'clockwise' ? 1 : -1;
  const half = (turned: number, covered: boolean) => (
    <View>
      <HalfCircle radius={radius} color={strokeColor} />
      {covered && (
        <View style={[StyleSheet.absoluteFill, turnAboutCentre(sign * turned, radius)]}>
          <HalfCircle radius={radius} color={bgColor} />
        </View>
      )}
    </View>
  );
  return (
    <View style={{ width: 2 * radius, height: 2 * radius }}>
      <View style={[styles.lower, { top: radius }]}>{half(Math.max(angle - 180, 0), angle < 360)}</View>
      <View style={styles.upper}>{half(Math.min(angle, 180), angle < 180)}</View>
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
    <View style={{ width: 2 * radius, height: radius, overflow: 'hidden' }}>
      <View style={disc} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexGrow: 1 },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  upper: { position: 'absolute', top: 0, left: 0 },
  lower: { position: 'absolute', left: 0, transform: [{ rotate: '180deg' }] },
});
