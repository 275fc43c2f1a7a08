/*
 * Asks for an email address and has a code sent to it. Typing fills the state, and the button
 * stays disabled until the address looks valid. A press checks the length, marks the start of the
 * sign-in and posts the encrypted request. Success opens the screen for the code; a failure comes
 * back as a message under the field.
 */
import { useState } from 'react';
import { AppBar } from '../../components/AppBar';
import { Button } from '../../components/Button';
import { Container } from '../../components/Container';
import { TextInput } from '../../components/inputs/text-input/TextInput';
import { KeyboardForm } from '../../components/KeyboardForm';
import { useRequest } from '../../components/requests/useRequest';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import { useOpenRoute } from '../../hooks/openRoute';
import { useKeyboardHeight } from '../../hooks/useKeyboardHeight';
import { OBJECT_ILLUSTRATION_EQUAL_IMG, OBJECT_ILLUSTRATION_PLUS_PINK_IMG } from '../../img';
import { type EMAIL_LOGIN_SCREEN, EMAIL_OTP_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { useAppDispatch } from '../../store/hooks';
import { signInStarted } from '../../store/requests/errors';
import { post } from '../../store/resources/otp';
import { isEmailValid } from '../../utils/email';
import { encrypted, fitsPayload } from '../../utils/encryption';
import { getLayoutAnimationConfig } from '../../utils/keyboard';
import { codeSent } from './codeSent';
import { Objects } from './comps/Objects';
import { checkEmailCode, mailCode } from './messages';

export const EMAIL_PICTURES = { right: OBJECT_ILLUSTRATION_EQUAL_IMG, left: OBJECT_ILLUSTRATION_PLUS_PINK_IMG };

export function EmailLoginScreen({ route }: ScreenProps<typeof EMAIL_LOGIN_SCREEN>) {
  const dispatch = useAppDispatch();
  const open = useOpenRoute();
  // The height the keyboard had on the screen before comes in with the route, and `handleSent`
  // passes the present one on in the same way.
  const keyboardHeight = useKeyboardHeight(getLayoutAnimationConfig(), route.params?.kbHeight);
  const [email, setEmail] = useState('');
  // Also decides the look of the field: any text here turns it to 'error', and an empty message
  // turns it back.
  const [message, setMessage] = useState('');
  // The recipient is the address that was given to `send`, not the one in the field now. If
  // somebody types on while the request runs, the code screen still names the address the code
  // went to.
  const handleSent = (_: unknown, recipient: string) =>
    open(EMAIL_OTP_SCREEN, { kbHeight: keyboardHeight, email: recipient });
  const { isBusy, send } = useRequest<typeof post, string>(handleSent, {
    onFailed: (error) => void setMessage(error),
  });

  // A message belongs to the address it was shown for, so the first change to the text removes it.
  const handleChange = (text: string) => {
    setMessage('');
    setEmail(text);
  };
  const handleContinue = () => {
    // A second press during a request must not ask for another code.
    if (isBusy) return;
    // A longer address would get a code, and then could not send it back.
    if (!fitsPayload(checkEmailCode('0000', email))) return setMessage('This email address is too long');
    // Comes after the checks, so an address that is turned down here does not count as a sign-in
    // begun.
    dispatch(signInStarted());
    // The address goes along twice: encrypted in the body for the server, and plain as the second
    // argument, which returns to `handleSent` as the recipient.
    send({ action: post, body: encrypted(mailCode(email)), tells: codeSent('Email') }, email);
  };

  return (
    <Container>
      <Objects {...EMAIL_PICTURES} />
      <KeyboardForm
        header={<AppBar />}
        keyboardHeight={keyboardHeight}
        footer={<Button label="Continue" disabled={!isEmailValid(email)} busy={isBusy} onPress={handleContinue} />}
      >
        <Separator heightX={0.5} />
        <Text renderAs="h2" role="heading">
          Continue with Email
        </Text>
        <Separator heightX={0.75} />
        <Text renderAs="body1">{"We need this to create an account for you.\nDon't worry, we'll never spam you."}</Text>
        <Separator heightX={0.75} />
        <TextInput
          placeholder="Email ID"
          value={email}
          onChangeText={handleChange}
          keyboardType="email-address"
          autoComplete="email"
          autoCapitalize="none"
          autoCorrect={false}
          willShowMessage
          message={message}
          renderAs={message ? 'error' : 'primary'}
          autoFocus
        />
      </KeyboardForm>
    </Container>
  );
}
