/*
 * Draws the card with the classes left and the day the plan ends, green with a green stopwatch
 * while plenty is left and orange otherwise. It works from its props alone; `now` is handed in, so
 * the colour and the choice between "expires" and "expired" rest on the same moment.
 */
import { StyleSheet, View } from 'react-native';
import { RemoteImage } from '../../../components/RemoteImage';
import { Text } from '../../../components/Text';
import { STOPWATCH_GREEN_IMG, STOPWATCH_ORANGE_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByHeight } from '../../../utils/sizes';
import { classesText, getDay, isPlentyLeft } from '../months';

type Props = { balance?: number; validity?: number; now: Date };

export function ClassesBalance({ balance, validity, now }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // A balance of 0 still gets a card, saying "No classes left", while a `validity` of 0 counts as
  // unknown.
  if (balance === undefined && !validity) return null;
  // 6 classes with 21 days to go are green, 5 are orange however long they last. Without a balance
  // the card is orange.
  const [color, picture] = isPlentyLeft(balance, validity, now)
    ? [CLRS.GREEN_3, STOPWATCH_GREEN_IMG]
    : [CLRS.ORANGE_3, STOPWATCH_ORANGE_IMG];
  const card = { backgroundColor: color, borderRadius: GUTTER, padding: GUTTER, gap: GUTTER };
  return (
    <View style={[styles.card, card]}>
      <View style={styles.texts}>
        {balance !== undefined && (
          <>
            <Text renderAs="h2">{`${classesText(balance)} left`}</Text>
            <View style={{ height: GUTTER / 2 }} />
          </>
        )}
        {validity ? (
          <Text renderAs="body2">
            {`Plan ${validity >= Math.floor(now.getTime() / 1000) ? 'expires' : 'expired'} on ${getDay(validity)}`}
          </Text>
        ) : (
          <Text renderAs="body2" opacity={0.75}>
            {'Plan validity will reflect after \nthe first class'}
          </Text>
        )}
      </View>
      <RemoteImage {...picture} {...getScaledImageByHeight(picture, 5 * GUTTER)} alt="" />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  texts: { flexShrink: 1 },
});
