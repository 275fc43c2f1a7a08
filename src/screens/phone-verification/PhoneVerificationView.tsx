/*
 * Draws the verification form from its props and reports typing, the country press and the Verify
 * press back to its owner, which holds the values. The flow picks one of two sets of texts, and
 * the keyboard's height decides whether the picture or a small separator stands on top.
 */
import { StyleSheet, View } from 'react-native';
import { AppBar } from '../../components/AppBar';
import { Button } from '../../components/Button';
import { MobileInput } from '../../components/inputs/MobileInput';
import { KeyboardForm } from '../../components/KeyboardForm';
import { RemoteImage } from '../../components/RemoteImage';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import { useKeyboardHeight } from '../../hooks/useKeyboardHeight';
import { PHONE_VERIFICATION_IMG } from '../../img';
import { useTheme } from '../../theme/useTheme';
import { getLayoutAnimationConfig } from '../../utils/keyboard';
import { validateMobile } from '../../utils/phone';

/**
 * Has the same keys as TO_BOOK, so the view can take either apart in the same way. The undefined
 * title leaves the app bar without one.
 */
const TO_PLAY = {
  title: undefined,
  heading: 'Verify your number\nto continue playing.',
  text: 'Student progress will be linked to this number.\nDon’t worry, we’ll never make it public.',
};
const TO_BOOK = {
  title: 'Book a free class',
  heading: '\uFE0FLet’s verify\nyour number!',
  text: 'This is a crucial step prior to booking a free class & will help us communicate with you better.',
};

type Props = {
  phone: string;
  onPhoneChange: (digits: string) => void;
  onCountryPress: () => void;
  /**
   * Used for checking as well as for display: Verify stays disabled while the number is empty or
   * validateMobile returns anything but null for this code.
   */
  countryCode: string;
  isGamePlayFlow: boolean;
  busy: boolean;
  onVerify: () => void;
};

export function PhoneVerificationView(props: Props) {
  const { phone, onPhoneChange, onCountryPress, countryCode, isGamePlayFlow, busy, onVerify } = props;
  // Both decide the picture's size. With a GUTTER of 16, a height of 640 or more gives 15 × 16 =
  // 240, while a height of 568 gives 568 − 400 = 168.
  const { GUTTER, DEVICE_HEIGHT } = useTheme().LAYOUT;
  const keyboardHeight = useKeyboardHeight(getLayoutAnimationConfig());
  const { title, heading, text } = isGamePlayFlow ? TO_PLAY : TO_BOOK;
  // An open keyboard takes the picture's room, so a separator replaces it and the input stays
  // within reach.
  const isUp = keyboardHeight > 0;
  // Smaller on the smallest phones, so that the number stands above the button.
  const pictureSize = Math.min(15 * GUTTER, DEVICE_HEIGHT - 25 * GUTTER);
  return (
    <KeyboardForm
      keyboardHeight={keyboardHeight}
      header={<AppBar title={title} />}
      footer={
        <Button
          label="Verify"
          width={12.5 * GUTTER}
          disabled={!phone || validateMobile(phone, countryCode) !== null}
          busy={busy}
          onPress={onVerify}
        />
      }
    >
      {isUp ? (
        <Separator heightX={2.5} />
      ) : (
        <View style={[styles.centred, { marginTop: GUTTER }]}>
          <RemoteImage {...PHONE_VERIFICATION_IMG} width={pictureSize} height={pictureSize} resizeMode="cover" alt="" />
        </View>
      )}
      <Text renderAs="h2" role="heading">
        {heading}
      </Text>
      <Separator heightX={0.5} />
      <Text renderAs="body2" color="BLACK_75">
        {text}
      </Text>
      <Separator heightX={1} />
      <MobileInput
        country={countryCode}
        onCountryPress={onCountryPress}
        mobile={phone}
        onMobileChange={onPhoneChange}
        autoFocus={false}
      />
    </KeyboardForm>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center' } });
