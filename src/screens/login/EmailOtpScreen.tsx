/*
 * Asks for the code that was mailed to an address and signs in with it. useCodeCheck holds the
 * digits and sends them once the field is full, while CodeForm draws them and runs the timer whose
 * end sets canResend. Then the resend buttons appear, and a newly sent code hides them again.
 */
import { useState } from 'react';
import { Row } from '../../components/Row';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import { LOGIN_TYPES } from '../../constants/loginTypes';
import type { EMAIL_OTP_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { CodeForm } from './comps/CodeForm';
import { EditLink } from './comps/EditLink';
import { EmailResendButtons } from './comps/EmailResendButtons';
import { EMAIL_PICTURES } from './EmailLoginScreen';
import { checkEmailCode } from './messages';
import { useCodeCheck } from './useCodeCheck';

export function EmailOtpScreen({ route }: ScreenProps<typeof EMAIL_OTP_SCREEN>) {
  const { email, kbHeight } = route.params;
  const [canResend, setCanResend] = useState(false);
  const check = useCodeCheck({
    loginType: LOGIN_TYPES.EMAIL,
    address: { email },
    // clearsWrongCode keeps its default here, so a refused code stays in the field and Verify can
    // send it once more.
    message: (code) => checkEmailCode(code, email),
    attributes: { channel: 'Email' },
  });
  // With canResend back at false, CodeForm mounts its timer afresh and the wait starts over.
  const handleSent = () => {
    setCanResend(false);
    // A full field would take no new code. What has been typed since the refusal stays.
    if (check.error) check.enter('');
  };
  return (
    <CodeForm
      title={'We mailed you a\ncode 😎'}
      placeholder="Code"
      pictures={EMAIL_PICTURES}
      check={check}
      kbHeight={kbHeight}
      canResend={canResend}
      onTimerComplete={() => setCanResend(true)}
    >
      <Row wrap offset={0}>
        <Text renderAs="body1">Didn’t recieve code sent to </Text>
        <EditLink label="Edit Email" text={email} />
      </Row>
      {canResend && (
        <>
          <Separator heightX={0.75} />
          <EmailResendButtons email={email} onOTPSent={handleSent} />
        </>
      )}
    </CodeForm>
  );
}
