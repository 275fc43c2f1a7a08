/*
 * Draws the phone number form and the other ways to sign in from what useLoginHook returns, and
 * passes presses and digits back to its handlers. It keeps no state of its own. What it works out
 * itself is layout: the time zone decides whether social sign-in is offered, and the keyboard's
 * height whether it is shown at the moment.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '../../../components/Button';
import { Container } from '../../../components/Container';
import { MobileInput } from '../../../components/inputs/MobileInput';
import { KeyboardForm } from '../../../components/KeyboardForm';
import { Logo } from '../../../components/Logo';
import { Row } from '../../../components/Row';
import { SafeAreaMask } from '../../../components/SafeAreaMask';
import { Separator } from '../../../components/Separator';
import { Text } from '../../../components/Text';
import { TextButton } from '../../../components/TextButton';
import { TOVALEN_WEBSITE } from '../../../constants/config';
import { clock } from '../../../device/clock';
import { useTheme } from '../../../theme/useTheme';
import { openURL } from '../../../utils/urls';
import { isSocailSignupEnabled } from '../countries';
import type { useLoginHook } from '../useLoginHook';
import { SocialAuthOptions } from './SocialAuthOptions';

export function LoginView(login: ReturnType<typeof useLoginHook>) {
  const { countryCode, mobile, errorMessage, disabled, keyboardHeight, busyChannel } = login;
  const { GUTTER } = useTheme().LAYOUT;
  const { top } = useSafeAreaInsets();
  // This also turns off the field's autofocus: the keyboard would come up at once and hide the
  // very options that are on offer.
  const hasSocial = useSocialSignup();
  const keyboardIsUp = keyboardHeight > 0;
  // busyChannel names a single request, so this button is busy for 'Mobile' alone, and a kit's
  // request shows on its own icon instead.
  const footer = (
    <>
      <Button
        label="Continue with mobile number"
        disabled={disabled}
        busy={busyChannel === 'Mobile'}
        onPress={login.handlePhoneLogin}
      />
      {hasSocial && !keyboardIsUp && (
        <SocialAuthOptions busy={busyChannel} onPress={login.handleSocialLogin} onEmailPress={login.handleEmailLogin} />
      )}
      <Separator heightX={1} />
      <Row wrap justifyContent="center" offset={0}>
        <Text renderAs="body2">By proceeding, you agree to our </Text>
        <TextButton label="Terms & Conditions" onPress={() => openURL(`${TOVALEN_WEBSITE}/terms/`)} />
      </Row>
    </>
  );
  return (
    <Container>
      <KeyboardForm keyboardHeight={keyboardHeight} footer={footer} spread={keyboardIsUp}>
        <Separator height={top + 2 * GUTTER} />
        <Logo width={5.5 * GUTTER} />
        <Separator heightX={2} />
        <Text renderAs="h2" role="heading">
          Let's Get Started
        </Text>
        <Separator heightX={0.5} />
        <Text renderAs="body1">Continue with mobile number to get the added advantage of tracking your progress!</Text>
        <Separator heightX={1} />
        <MobileInput
          country={countryCode}
          onCountryPress={login.handleCountryPress}
          mobile={mobile}
          onMobileChange={login.handleMobileChange}
          message={errorMessage}
          renderAs={errorMessage ? 'error' : 'primary'}
          autoFocus={!hasSocial}
        />
      </KeyboardForm>
      <SafeAreaMask />
    </Container>
  );
}

/**
 * The zone is read again on every drawing. The directive keeps React Compiler from caching the
 * answer, which depends on no prop or state and would otherwise stay as it first was.
 * Europe/Berlin gives true, Asia/Kolkata false.
 */
function useSocialSignup() {
  // The phone may have travelled since the last drawing.
  'use no memo';
  return isSocailSignupEnabled(clock.zone());
}
