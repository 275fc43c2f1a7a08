/*
 * Draws the inside of the switcher button: avatar, short name and a small mark that takes the
 * name's colour. It handles no press itself.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { StudentAvatar } from '../../../components/StudentAvatar';
import { SVGImage } from '../../../components/SVGImage';
import { svgPicture } from '../../../components/svgPicture';
import type { StudentRecord } from '../../../constants/records';
import { PLAY_SCREEN } from '../../../routes';
import { useTheme } from '../../../theme/useTheme';
import { getShortName } from '../../../utils/students';

/**
 * A triangle with rounded corners that points down, drawn in a box of 10 by 6.
 */
const SwitcherMark = svgPicture(10, 6, [
  { d: 'M1.1.3h7.8c.9 0 1.4 1.1.7 1.8L5.9 5.6c-.5.5-1.3.5-1.8 0L.4 2.1C-.3 1.4.2.3 1.1.3Z' },
]);

type Props = {
  student: StudentRecord;
  /** A colour value. */
  fontColor: string;
  routeName: string;
};

export function Student({ student, fontColor, routeName }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Just the play tab's route gives the avatar a grey border; for other routes no colour is
  // passed.
  const border = routeName === PLAY_SCREEN.ROUTE ? CLRS.GREY_2 : undefined;
  return (
    <View style={[styles.row, { gap: 0.5 * GUTTER }]}>
      <StudentAvatar student={student} size={2.5 * GUTTER} borderColor={border} />
      <Text size="medium" weight="bold" color={fontColor} numberOfLines={1} style={styles.name}>
        {getShortName(student.name)}
      </Text>
      <View>
        <SVGImage SVGComponent={SwitcherMark} height={0.375 * GUTTER} fill={fontColor} />
      </View>
    </View>
  );
}

/**
 * The name alone may shrink, so a long one is cut to its single line while the avatar and the mark
 * keep their size.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, name: { flexShrink: 1 } });
