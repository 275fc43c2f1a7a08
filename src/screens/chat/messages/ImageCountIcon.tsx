/*
 * Draws a round badge with a plus and the count as it is given: the caller takes off the picture
 * that shows, so four pictures come in as 3 and read "+3".
 */
import { StyleSheet } from 'react-native';
import { FlexView } from '../../../components/FlexView';
import { Text } from '../../../components/Text';
import { useTheme } from '../../../theme/useTheme';

/** How many more pictures there are behind the one that shows. */
export function ImageCountIcon({ count }: { count: number }) {
  const { GUTTER } = useTheme().LAYOUT;
  // Half of this is the corner radius, which makes the square a circle.
  const size = 2.25 * GUTTER;
  return (
    <FlexView width={size} height={size} borderRadius={size / 2} background="BLACK_75" style={styles.circle}>
      <Text renderAs="h6" color="WHITE" align="center" style={{ marginTop: 0.5 * GUTTER }}>{`+${count}`}</Text>
    </FlexView>
  );
}

const styles = StyleSheet.create({ circle: { opacity: 0.7 } });
