/*
 * Shows the "Submit" button, or the reasons why nothing can be booked, in a bar fixed to the end
 * of the screen.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../components/Button';
import { Text } from '../../../components/Text';
import { useInsets } from '../../../device/insets';
import { useTheme } from '../../../theme/useTheme';

type Props = {
  /** Stands in place of a button that could never be pressed. */
  whyNot: string[];
  canSubmitForm: boolean;
  /**
   * Disables the button as well as marking it busy, so a second press sends nothing.
   */
  isProcessing: boolean;
  isKeyboardShown: boolean;
  handleOnPress: () => void;
};

/** Lies over the form's end. */
export function Submit({ whyNot, canSubmitForm, isProcessing, isKeyboardShown, handleOnPress }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const { bottom } = useInsets();
  // The inset is left out while the keyboard is shown. With a GUTTER of 16 and an inset of 34 the
  // bottom padding is 50 without the keyboard and 16 with it.
  const room = {
    paddingHorizontal: GUTTER,
    paddingTop: GUTTER,
    paddingBottom: GUTTER + (isKeyboardShown ? 0 : bottom),
  };
  return (
    <View style={[styles.bar, room, { backgroundColor: CLRS.WHITE }]}>
      {whyNot.length > 0 ? (
        <Text renderAs="body1" align="center">
          {whyNot.join('\n')}
        </Text>
      ) : (
        <Button
          label="Submit"
          width={13.5 * GUTTER}
          alignSelf="center"
          busy={isProcessing}
          disabled={!canSubmitForm || isProcessing}
          onPress={handleOnPress}
        />
      )}
    </View>
  );
}

/**
 * Taken out of the layout, so the form has to leave room for it in its own bottom padding.
 */
const styles = StyleSheet.create({ bar: { position: 'absolute', left: 0, right: 0, bottom: 0 } });
