/*
 * Asks for the code that was sent to a phone and marks the number as verified once the server has
 * processed it. Texting, calling and checking are each described as a request for `CodeCard`, with
 * a body that goes through `encrypted` first. The route's params decide the rest: whether a code
 * is sent at once, where editing leads, whether a call is offered and how success is worded.
 */
import { EVENTS } from '../../analytics';
import type { ModalProps } from '../../components/modal/view';
import { withModal } from '../../components/modal/withModal';
import { APP_CODE } from '../../constants/config';
import { clock } from '../../device/clock';
import { platform } from '../../device/platform';
import { useOpenRoute } from '../../hooks/openRoute';
import { PARENT_PROFILE_EDIT_SCREEN, type PHONE_VERIFICATION_MODAL } from '../../routes';
import { useAppDispatch } from '../../store/hooks';
import { post as sendCode } from '../../store/resources/otp';
import { post as checkCode } from '../../store/resources/phoneOtpValidate';
import { setIsPhoneVerifiedStatus } from '../../store/slices/authFlags';
import { show } from '../../store/slices/snack';
import { encrypted } from '../../utils/encryption';
import { CodeCard } from './CodeCard';
import { checkForGamePlaySource } from './source';

function PhoneVerification({ route, closeModal }: ModalProps<typeof PHONE_VERIFICATION_MODAL>) {
  const { phone, countryCode, shouldSendOtp, source, goBackOnEdit } = route.params;
  const dispatch = useAppDispatch();
  const open = useOpenRoute();
  const number = { country_code: countryCode, phone };
  const target = `+${countryCode} ${phone}`;

  // With `goBackOnEdit` closing is enough, as the number is edited in what lies beneath. Otherwise
  // the profile editor is opened through the callback of `closeModal`, with the country code
  // passed on.
  const edit = () => {
    if (goBackOnEdit) closeModal();
    else closeModal(() => open(PARENT_PROFILE_EDIT_SCREEN, { countryCode }));
  };
  const handleVerified = () => {
    // The source decides the wording alone: either way the card just closes and opens nothing,
    // unlike the one for emails.
    const message = checkForGamePlaySource(source)
      ? 'Yay! 👏 👏 👏\nYour profile has been successfully completed.'
      : 'Your phone number has been verified!';
    dispatch(show({ message }));
    closeModal();
  };

  // The body is built anew on each render, so it follows the current params. `sentText` names the
  // bare phone, without the country code.
  const text = {
    label: 'Resend',
    sentText: `Code has been sent to ${phone}`,
    request: {
      action: sendCode,
      body: encrypted({ action: 'get_verification_otp', ...number }),
      tells: { event: EVENTS.OTP_REQUESTED, attributes: { channel: 'Mobile' } },
    },
  };
  // Goes through the same `sendCode` as the text; the `action` inside the body tells them apart.
  // It has no `tells`, so no event is described for a call. It is offered for the country code
  // '91' alone, compared as a string: with the phone 12345, `target` reads "+91 12345".
  const call = {
    label: 'Get code via call',
    sentText: `You will receive a call shortly on ${target}`,
    request: { action: sendCode, body: encrypted({ action: 'get_voice_otp', phone, country_code: countryCode }) },
  };
  return (
    <CodeCard
      title="We texted you a code 😎"
      sentTo={platform.os() === 'android' ? 'Autoreading code sent to' : 'Code has been sent to'}
      target={target}
      onEdit={edit}
      ways={countryCode === '91' ? [text, call] : [text]}
      sendsAtOnce={shouldSendOtp}
      comesByText
      check={(otp) => ({
        action: checkCode,
        body: encrypted({
          action: 'validate_verification_otp',
          app_code: APP_CODE,
          timezone: clock.zone(),
          otp,
          phone,
          country_code: countryCode,
        }),
        tells: { event: EVENTS.OTP_VERIFIED, attributes: { channel: 'Mobile', prompt: source } },
        // The flag is set to true or left alone; a failed check does not reset it.
        onOutcome: ({ isProcessed }) => isProcessed && dispatch(setIsPhoneVerifiedStatus(true)),
      })}
      onVerified={handleVerified}
    />
  );
}

export const PhoneVerificationModal = withModal(PhoneVerification, { closeButton: true, keyboardAware: true });
