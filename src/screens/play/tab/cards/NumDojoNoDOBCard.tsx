/*
 * Asks for the birthday in place of a session and leads to the profile of the active student. It
 * stands in the same dark frame as the other main cards, but without the rocket.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../../components/Button';
import { Separator } from '../../../../components/Separator';
import { Text } from '../../../../components/Text';
import { useOpenRoute } from '../../../../hooks/openRoute';
import { useActiveStudent } from '../../../../hooks/useActiveStudent';
import { STUDENT_PROFILE_EDIT_SCREEN } from '../../../../routes';
import { useTheme } from '../../../../theme/useTheme';

export function NumDojoNoDOBCard() {
  const { LAYOUT, TXT } = useTheme();
  const { GUTTER, DEVICE_WIDTH } = LAYOUT;
  // Where the first line doesn't fit, a break after it would leave a single word between two.
  const gap = DEVICE_WIDTH < 360 ? ' ' : '\n';
  // There may be no active student, and the button then does nothing, as the profile screen needs
  // an id.
  const { id: studentId } = useActiveStudent();
  const open = useOpenRoute();
  // The greeting borrows the line height of `h2`, because the emoji within it is set in that
  // larger size.
  return (
    <View style={[styles.middle, { padding: 1.5 * GUTTER }]}>
      <Text renderAs="h4" color="WHITE" style={{ lineHeight: TXT.h2.lineHeight }}>
        {'Hi, '}
        <Text renderAs="h2">🌞</Text>
      </Text>
      <Text renderAs="h4" color="WHITE" role="heading">
        {'How many times have you\ngone around the Sun?'}
      </Text>
      <Separator heightX={1} />
      <Text renderAs="body2" color="WHITE">
        {`We need your age to build the right Num Dojo${gap}workout for you.`}
      </Text>
      <Separator heightX={2} />
      <Button
        label="Add Date of Birth"
        alignSelf="center"
        onPress={() => studentId && open(STUDENT_PROFILE_EDIT_SCREEN, { studentId })}
      />
    </View>
  );
}

/**
 * Centres the texts in the fixed height of the frame, so no measured distances are needed here.
 */
const styles = StyleSheet.create({ middle: { flex: 1, justifyContent: 'center' } });
