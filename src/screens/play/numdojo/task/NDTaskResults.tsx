import { StyleSheet, View } from 'react-native';
import { Button } from '../../../../components/Button';
import { RemoteImage } from '../../../../components/RemoteImage';
import { Stars } from '../../../../components/stars/Stars';
import { Text } from '../../../../components/Text';
import { SILVER_COIN_IMG } from '../../../../img';
import type { PracticeTask } from '../../../../store/resources/records/practice';
import { useTheme } from '../../../../theme/useTheme';
import { titleOf } from '../session/NDTask';

/** What the task has brought. */
export function NDTaskResults({ task, onContinue }: { task: PracticeTask; onContinue: () => void }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const { star_rating: stars = 0, score_human: score = 0, rewards } = task;
  const card = { padding: 2 * GUTTER, gap: 1.5 * GUTTER, borderRadius: GUTTER, backgroundColor: CLRS.WHITE };
  return (
    <View
      style={[styles.over, { padding: GUTTER, backgroundColor: CLRS.REAL_BLACK_50 }]}
      aria-modal
      accessibilityViewIsModal
    >
      <View style={[styles.column, card]}>
        <Text renderAs="h5" role="heading">
          {titleOf(task)}
        </Text>
        <Stars completed={stars} animate />
        <Text renderAs="h3">{`Score ${Math.round(score)}`}</Text>
        <View style={[styles.row, { gap: GUTTER / 2 }]}>
          <RemoteImage {...SILVER_COIN_IMG} width={1.5 * GUTTER} height={1.5 * GUTTER} alt="" />
          <Text renderAs="body1Medium">{`${rewards?.coins ?? 0} coins`}</Text>
        </View>
        <Button label="Continue" alignSelf="center" onPress={onContinue} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  column: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
});
