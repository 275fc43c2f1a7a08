import { EVENT_ATTRIBUTES, EVENTS, trackEvent } from '../../analytics';
import type { ModalProps } from '../../components/modal/view';
import { APP_CODE } from '../../constants/config';
import type { Id, ParentRecord } from '../../constants/records';
import { PARENT_PROFILE_EDIT_SCREEN } from '../../constants/routes';
import { clock } from '../../device/clock';
import { platform } from '../../device/platform';
import { useOpenRoute } from '../../hooks/openRoute';
import { EncryptedPost } from '../../screens/login/EncryptedPost';
import { useAppDispatch } from '../../store/hooks';
import { post as sendCode } from '../../store/resources/otp';
import { post as checkCode } from '../../store/resources/phoneOtpValidate';
import { invalidateItem } from '../../store/resources/students';
import { setIsPhoneVerifiedStatus } from '../../store/slices/authFlags';
import { show } from '../../store/slices/snack';
import { getMainScreenNavArgs } from '../../utils/navigation';
import { CodeCard } from './CodeCard';
import { checkForGamePlaySource } from './source';

export type PhoneVerificationParams = {
  parent: ParentRecord;
  /** Without the dial code. */
  phone: string;
  countryCode: string;
  studentId: Id;
  shouldSendOtp?: boolean;
  source?: string;
  /** The opener holds the number: to change it is to go back. */
  goBackOnEdit?: boolean;
};

export function PhoneVerificationModal({ route, closeModal }: ModalProps<PhoneVerificationParams>) {
  const { phone, countryCode, studentId, shouldSendOtp, source, goBackOnEdit } = route.params;
  const dispatch = useAppDispatch();
  const open = useOpenRoute();
  const number = { country_code: countryCode, phone };
  const target = `+${countryCode} ${phone}`;

  const edit = () => {
    if (goBackOnEdit) closeModal();
    else closeModal(() => open(...getMainScreenNavArgs(PARENT_PROFILE_EDIT_SCREEN.ROUTE, { countryCode })));
  };
  const handleVerified = () => {
    dispatch(setIsPhoneVerifiedStatus(true));
    dispatch(invalidateItem(studentId));
    const message = checkForGamePlaySource(source)
      ? 'Yay! 👏 👏 👏\nYour profile has been successfully completed.'
      : 'Your phone number has been verified!';
    dispatch(show({ message }));
    trackEvent(EVENTS.OTP_VERIFIED, { [EVENT_ATTRIBUTES.CHANNEL]: 'Mobile', [EVENT_ATTRIBUTES.PROMPT]: source });
    closeModal();
  };

  const text = {
    label: 'Resend',
    sentText: `Code has been sent to ${phone}`,
    onSent: () => trackEvent(EVENTS.OTP_REQUESTED, { [EVENT_ATTRIBUTES.CHANNEL]: 'Mobile' }),
    render: (onComplete: (error: string | null) => void) => (
      <EncryptedPost
        payload={{ key: 'otp', action: sendCode, body: { action: 'get_verification_otp', ...number } }}
        onComplete={onComplete}
      />
    ),
  };
  const call = {
    label: 'Get code via call',
    sentText: `You will receive a call shortly on ${target}`,
    render: (onComplete: (error: string | null) => void) => (
      <EncryptedPost
        payload={{ key: 'otp', action: sendCode, body: { action: 'get_voice_otp', phone, country_code: countryCode } }}
        onComplete={onComplete}
      />
    ),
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
      renderCheck={(otp, onComplete) => (
        <EncryptedPost
          payload={{
            key: 'phoneOtpValidate',
            action: checkCode,
            body: {
              action: 'validate_verification_otp',
              app_code: APP_CODE,
              timezone: clock.zone(),
              otp,
              phone,
              country_code: countryCode,
            },
          }}
          onComplete={onComplete}
        />
      )}
      onVerified={handleVerified}
    />
  );
}
