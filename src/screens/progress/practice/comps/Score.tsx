import { StyleSheet, View } from 'react-native';
import { Container } from '../../../../components/Container';
import { RemoteImage } from '../../../../components/RemoteImage';
import { Separator } from '../../../../components/Separator';
import { Text } from '../../../../components/Text';
import { CROWN_DISABLED_IMG, CROWN_IMG, LONGEST_STREAK_DISABLED_IMG, LONGEST_STREAK_IMG } from '../../../../img';
import type { PictureRecord } from '../../../../img/picture';
import { useTheme } from '../../../../theme/useTheme';
import { toTenths } from '../../../../utils/numbers';
import { Header } from './Header';

type Props = { isLocked: boolean; bestScore?: number; longestStreak?: number };

export function Score({ isLocked, bestScore, longestStreak }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  const looks = { isLocked };
  return (
    <Container inherit={false} gutterX={1}>
      <Header title="BEST PERFORMANCE" isLocked={isLocked} />
      <Separator heightX={1} />
      <View style={styles.row}>
        <Half
          {...looks}
          picture={isLocked ? CROWN_DISABLED_IMG : CROWN_IMG}
          size={1.5 * GUTTER}
          value={bestScore === undefined ? undefined : toTenths(bestScore)}
          unit="/100"
          caption="Best Score"
        />
        <Separator color="GREY_2" width={1} height={3 * GUTTER} />
        <Half
          {...looks}
          picture={isLocked ? LONGEST_STREAK_DISABLED_IMG : LONGEST_STREAK_IMG}
          size={2 * GUTTER}
          value={longestStreak}
          unit={longestStreak === 1 ? ' Day' : ' Days'}
          caption="Longest Streak"
        />
      </View>
    </Container>
  );
}

type HalfProps = {
  isLocked: boolean;
  picture: PictureRecord;
  size: number;
  /** What isn't known is no 0. */
  value?: number;
  unit: string;
  caption: string;
};

function Half({ isLocked, picture, size, value, unit, caption }: HalfProps) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={[styles.half, { gap: GUTTER / 2 }]}>
      <RemoteImage {...picture} width={size} height={size} alt="" />
      <View style={styles.text}>
        <Text renderAs="h5" color={isLocked ? 'GREY_3' : 'BLACK'}>
          {value ?? '—'}
          {value !== undefined && (
            <Text renderAs="body2" color={isLocked ? 'GREY_3' : 'BLACK'} style={styles.unit}>
              {unit}
            </Text>
          )}
        </Text>
        <Text renderAs="body2" color={isLocked ? 'GREY_3' : 'BLACK_75'}>
          {caption}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { flexShrink: 1 },
  unit: { textTransform: 'none', letterSpacing: 0 },
});
