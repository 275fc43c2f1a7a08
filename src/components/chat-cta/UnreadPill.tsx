/*
 * Shows a number of unread messages as a coloured pill. It doesn't limit the number: callers that
 * want a cap apply it first.
 */
import { StyleSheet, View } from 'react-native';
import { useTheme } from '../../theme/useTheme';
import { Text } from '../Text';

/** How many messages wait; nothing when none does. */
export function UnreadPill({ count }: { count: number }) {
  const { LAYOUT, CLRS } = useTheme();
  const height = 1.25 * LAYOUT.GUTTER;
  if (!count) return null;
  // As wide as high at least, so a single digit sits in a circle and longer numbers stretch it.
  const shape = { height, minWidth: height, borderRadius: height / 2, paddingHorizontal: height / 4 };
  return (
    <View style={[styles.pill, shape, { backgroundColor: CLRS.ORANGE_4 }]}>
      <Text renderAs="eyebrow2" color="WHITE" aria-label={`${count} unread`}>
        {count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ pill: { alignItems: 'center', justifyContent: 'center' } });
