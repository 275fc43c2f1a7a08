/*
 * Asks for the code that was mailed to a parent and, once the server has processed it, marks the
 * email as verified in the store. The component sends nothing itself: it describes the requests as
 * data and hands them to `CodeCard`, with the parent's id as `user_id` in both bodies. A processed
 * check sets the flag through `onOutcome`; `handleVerified` then covers what the parent sees, a
 * snack and the way to the account screen.
 */
import { EVENTS } from '../../analytics';
import type { ModalProps } from '../../components/modal/view';
import { withModal } from '../../components/modal/withModal';
import { APP_CODE } from '../../constants/config';
import { useOpenRoute } from '../../hooks/openRoute';
import { ACCOUNT_SCREEN, type EMAIL_VERIFICATION_MODAL, PARENT_PROFILE_EDIT_SCREEN } from '../../routes';
import { useAppDispatch } from '../../store/hooks';
import { post as sendCode } from '../../store/resources/emailOtpGenerate';
import { patch as checkCode } from '../../store/resources/emailOtpValidate';
import { setIsEmailVerifiedStatus } from '../../store/slices/authFlags';
import { show } from '../../store/slices/snack';
import { CodeCard } from './CodeCard';

function EmailVerification({ route, closeModal }: ModalProps<typeof EMAIL_VERIFICATION_MODAL>) {
  const { parent, email, shouldSendOtp, countryCode } = route.params;
  const dispatch = useAppDispatch();
  const open = useOpenRoute();
  const user_id = parent.id;
  // Shared by the sending and the checking event, so both report the same channel.
  const attributes = { channel: 'Email' };

  const handleVerified = () => {
    dispatch(show({ message: 'Your email ID has been verified!' }));
    // Opening is handed to `closeModal` as a callback instead of being called after it, which
    // leaves the order of closing and opening to the modal.
    closeModal(() => open(ACCOUNT_SCREEN, { emailVerified: true }));
  };
  return (
    <CodeCard
      title="We mailed you a code 😎"
      sentTo="Code sent to"
      target={email}
      onEdit={() => closeModal(() => open(PARENT_PROFILE_EDIT_SCREEN, { countryCode }))}
      ways={[
        {
          label: 'Resend',
          sentText: `Code has been sent to ${email}`,
          request: { action: sendCode, body: { user_id }, tells: { event: EVENTS.OTP_REQUESTED, attributes } },
        },
      ]}
      sendsAtOnce={shouldSendOtp}
      check={(otp) => ({
        action: checkCode,
        id: user_id,
        body: { user_id, otp, app_code: APP_CODE },
        tells: { event: EVENTS.OTP_VERIFIED, attributes },
        // An answer without `isProcessed` dispatches nothing, so a rejected code leaves the flag
        // as it was.
        onOutcome: ({ isProcessed }) => isProcessed && dispatch(setIsEmailVerifiedStatus(true)),
      })}
      onVerified={handleVerified}
    />
  );
}

export const EmailVerificationModal = withModal(EmailVerification, { closeButton: true, keyboardAware: true });
