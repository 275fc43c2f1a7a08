/*
 * Shows the student on a yellow band: a pattern behind, then avatar, grade and name in a centred
 * column. The pattern is positioned absolutely and comes first, so it takes no room in the column
 * and the rest is painted over it.
 */
import { StyleSheet, View } from 'react-native';
import { FlexView } from '../../../components/FlexView';
import { RemoteImage } from '../../../components/RemoteImage';
import { StudentAvatar } from '../../../components/StudentAvatar';
import { Text } from '../../../components/Text';
import { GRADES } from '../../../constants/grades';
import type { StudentRecord } from '../../../constants/records';
import { PERCENTAGE_PATTERN_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';

type Props = { student: StudentRecord; name?: string; grade?: string | number };

export function StudentInfo({ student, name, grade }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER, DEVICE_WIDTH } = LAYOUT;
  // Compares with undefined and not by truthiness, so that a grade of 0 is still looked up. A
  // grade that GRADES doesn't hold gives no label, and the pill is left out. The pill's negative
  // top margin pulls it up over the avatar's lower edge.
  const label = grade === undefined ? undefined : GRADES[grade];
  return (
    <View style={[styles.band, { height: 14 * GUTTER, backgroundColor: CLRS.YELLOW_1 }]}>
      <View style={styles.pattern}>
        <RemoteImage
          {...PERCENTAGE_PATTERN_IMG}
          {...getScaledImageByWidth(PERCENTAGE_PATTERN_IMG, DEVICE_WIDTH)}
          alt=""
        />
      </View>
      <StudentAvatar student={student} size={4 * GUTTER} />
      {label && (
        <FlexView
          background="YELLOW_2"
          borderRadius={GUTTER}
          gutterX={0.75}
          gapX={0.125}
          style={{ marginTop: -0.75 * GUTTER }}
        >
          <Text renderAs="body3">Grade {label}</Text>
        </FlexView>
      )}
      <Text renderAs="h4" align="center" numberOfLines={1} style={{ marginTop: GUTTER / 2, paddingHorizontal: GUTTER }}>
        {name}
      </Text>
    </View>
  );
}

/**
 * The band's height is fixed at 14 GUTTER, while the pattern's follows from the device width;
 * `overflow` cuts off what is taller.
 */
const styles = StyleSheet.create({
  band: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  pattern: { position: 'absolute', top: 0, left: 0 },
});
