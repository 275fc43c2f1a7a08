/*
 * Offers the reminder on the white sheet and opens the screen where it is set.
 */
import { View } from 'react-native';
import { Button } from '../../../../components/Button';
import { Separator } from '../../../../components/Separator';
import { Text } from '../../../../components/Text';
import { useOpenRoute } from '../../../../hooks/openRoute';
import { NUM_DOJO_REMINDER_SCREEN } from '../../../../routes';
import { useTheme } from '../../../../theme/useTheme';

/**
 * It doesn't check whether the offer still makes sense; `PlayView` mounts it only while
 * `offersReminder` holds. Once `auth.numdojoReminder` is filled, that turns false and the card
 * goes.
 */
export function NumDojoReminderCard() {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const open = useOpenRoute();
  return (
    <View style={{ padding: 1.5 * GUTTER, borderRadius: GUTTER, backgroundColor: COLORS.SKY_XXLIGHT }}>
      <Text renderAs="h5" align="center" role="heading">
        Get to the Num Dojo daily!
      </Text>
      <Separator heightX={0.5} />
      <Text renderAs="body2" align="center">
        Set a reminder so that we can remind you to practice math everyday.
      </Text>
      <Separator heightX={1} />
      <Button
        label="Set Reminder"
        renderAs="secondary"
        size="xsmall"
        alignSelf="center"
        onPress={() => open(NUM_DOJO_REMINDER_SCREEN)}
      />
    </View>
  );
}
