import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/Text';
import type { ColorName } from '../../../theme/clrs';
import { useTheme } from '../../../theme/useTheme';

type Props = {
  /** Lies over a picture. */
  isImg?: boolean;
  color?: ColorName;
  size?: 1 | 2;
};

const SIZES = {
  1: { frame: { width: 24, height: 16 }, text: { fontSize: 10, lineHeight: 12 } },
  2: { frame: { width: 30, height: 20 }, text: { fontSize: 12, lineHeight: 16 } },
} as const;

/** The framed "HW" that stands for homework. */
export function HomeworkIcon({ isImg = false, color = 'BLACK', size = 2 }: Props) {
  const { CLRS } = useTheme();
  const { frame, text } = SIZES[size];
  return (
    <View style={[styles.frame, frame, isImg && styles.overPicture, { borderColor: CLRS[color] }]}>
      <Text renderAs="eyebrow2" align="center" style={[styles.text, text]}>
        HW
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', borderWidth: 1.67, borderRadius: 4 },
  overPicture: { backgroundColor: 'rgba(255, 255, 255, 0.75)' },
  // A weight beside a face with a weight of its own would bring Android's default font.
  text: { fontFamily: 'Athletics-Black', letterSpacing: 0 },
});
