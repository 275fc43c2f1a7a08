import { StyleSheet, View } from 'react-native';
import { Button } from '../../../components/Button';
import { useInsets } from '../../../device/insets';
import { useTheme } from '../../../theme/useTheme';

type Props = {
  canSubmitForm: boolean;
  isProcessing: boolean;
  isKeyboardShown: boolean;
  handleOnPress: () => void;
};

/** Lies over the form's end. */
export function Submit({ canSubmitForm, isProcessing, isKeyboardShown, handleOnPress }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const { bottom } = useInsets();
  const room = { paddingTop: GUTTER, paddingBottom: GUTTER + (isKeyboardShown ? 0 : bottom) };
  return (
    <View style={[styles.bar, room, { backgroundColor: CLRS.WHITE }]}>
      <Button
        label="Submit"
        width={13.5 * GUTTER}
        alignSelf="center"
        busy={isProcessing}
        disabled={!canSubmitForm || isProcessing}
        onPress={handleOnPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { position: 'absolute', left: 0, right: 0, bottom: 0 } });
