/*
 * Asks for the code that was texted to a phone and signs in with it. Typed digits and those that
 * useSmsCode finds meet in the same check.enter, and CodeForm shows the result. The timer's end
 * sets canResend, which reveals the resend buttons; a code that was sent resets it.
 */
import { useState } from 'react';
import { useSmsCode } from '../../components/one-time-code/useSmsCode';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import { LOGIN_TYPES } from '../../constants/loginTypes';
import { platform } from '../../device/platform';
import { OBJECT_ILLUSTRATION_DELTA_IMG, OBJECT_ILLUSTRATION_EXPONENT_IMG } from '../../img';
import type { OTP_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { CodeForm } from './comps/CodeForm';
import { EditLink } from './comps/EditLink';
import { ResendButtons } from './comps/ResendButtons';
import { checkPhoneCode } from './messages';
import { useCodeCheck } from './useCodeCheck';

const PICTURES = { right: OBJECT_ILLUSTRATION_DELTA_IMG, left: OBJECT_ILLUSTRATION_EXPONENT_IMG };

/**
 * On iOS the wording never changes. Elsewhere it speaks of autoreading until the timer ends, then
 * admits that this didn't work.
 */
function getSentText(canResend: boolean) {
  if (platform.os() === 'ios') return 'Code has been sent to ';
  return canResend ? 'Couldn’t read code sent to ' : 'Autoreading code sent to ';
}

export function OTPScreen({ route }: ScreenProps<typeof OTP_SCREEN>) {
  const { countryCode, mobile, kbHeight } = route.params;
  const [canResend, setCanResend] = useState(false);
  // A refused code is emptied from the field but its error stays, so the next one can be entered
  // without deleting anything.
  const check = useCodeCheck({
    loginType: LOGIN_TYPES.MOBILE,
    address: { phone: mobile, country_code: countryCode },
    message: (code) => checkPhoneCode(code, { countryCode, mobile }),
    clearsWrongCode: true,
    attributes: { channel: 'Mobile', prompt: 'Login' },
  });
  // A full-length code that arrives this way is checked without a press, just like a typed one.
  useSmsCode(check.enter);
  return (
    <CodeForm
      title={'We texted you a\ncode 😎'}
      label="Code"
      pictures={PICTURES}
      check={check}
      kbHeight={kbHeight}
      canResend={canResend}
      onTimerComplete={() => setCanResend(true)}
    >
      {/* On a line of its own: the text before it changes, and nothing should jump while somebody types. */}
      <Text renderAs="body1">{getSentText(canResend)}</Text>
      <EditLink label="Edit Mobile" text={`+${countryCode} ${mobile}`} />
      <Separator heightX={0.75} />
      <ResendButtons
        countryCode={countryCode}
        mobile={mobile}
        hidden={!canResend}
        onOTPSent={() => setCanResend(false)}
      />
    </CodeForm>
  );
}
