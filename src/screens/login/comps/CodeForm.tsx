/*
 * Draws the form that the phone and email code screens share, with the screen's own children
 * between title and field. It holds neither code nor error: these come in through check, and
 * digits go back through its enter. The footer's timer reports to the screen, which answers by
 * changing canResend.
 */
import type { ComponentProps, PropsWithChildren } from 'react';
import { AppBar } from '../../../components/AppBar';
import { Button } from '../../../components/Button';
import { Container } from '../../../components/Container';
import { NumericInput } from '../../../components/inputs/NumericInput';
import { KeyboardForm } from '../../../components/KeyboardForm';
import { OTPTimer } from '../../../components/one-time-code/OTPTimer';
import { Separator } from '../../../components/Separator';
import { Text } from '../../../components/Text';
import { OTP_LENGTH, OTP_RESEND_WAIT_TIME } from '../../../constants/limits';
import { useKeyboardHeight } from '../../../hooks/useKeyboardHeight';
import { getLayoutAnimationConfig } from '../../../utils/keyboard';
import type { CodeCheck } from '../useCodeCheck';
import { Objects } from './Objects';

/**
 * label and placeholder aren't named in CodeForm's parameters: they travel in the rest props and
 * reach NumericInput as they are.
 */
type Props = PropsWithChildren<
  Pick<ComponentProps<typeof NumericInput>, 'label' | 'placeholder'> & {
    title: string;
    pictures: ComponentProps<typeof Objects>;
    check: CodeCheck;
    /** The keyboard's height on the screen before. */
    kbHeight?: number;
    /**
     * False while the wait runs. Going back to false mounts a new timer with the full wait.
     */
    canResend: boolean;
    onTimerComplete: () => void;
  }
>;

export function CodeForm({ title, pictures, check, kbHeight, canResend, onTimerComplete, children, ...field }: Props) {
  const { code, error, isBusy, enter, checkAgain } = check;
  const keyboardHeight = useKeyboardHeight(getLayoutAnimationConfig(), kbHeight);
  // Verify needs exactly OTP_LENGTH digits. It calls checkAgain because enter sends nothing when
  // the digits equal those already held, so entering the same code again would not check it.
  const footer = (
    <>
      {!canResend && <OTPTimer time={OTP_RESEND_WAIT_TIME} onTimerComplete={onTimerComplete} />}
      <Separator heightX={0.75} />
      {/* The last digit has sent the code already: this is for who wants to try it again. */}
      <Button label="Verify" disabled={code.length !== OTP_LENGTH} busy={isBusy} onPress={checkAgain} />
    </>
  );
  return (
    <Container>
      <Objects {...pictures} />
      <KeyboardForm header={<AppBar />} keyboardHeight={keyboardHeight} footer={footer}>
        <Separator heightX={0.5} />
        <Text renderAs="h2" role="heading">
          {title}
        </Text>
        <Separator heightX={0.75} />
        {children}
        <Separator heightX={0.75} />
        <NumericInput
          {...field}
          value={code}
          onChangeText={enter}
          maxLength={OTP_LENGTH}
          autoComplete="one-time-code"
          message={error}
          renderAs={error ? 'error' : 'primary'}
          autoFocus
        />
      </KeyboardForm>
    </Container>
  );
}
