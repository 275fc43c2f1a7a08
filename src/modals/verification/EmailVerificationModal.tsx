import { EVENT_ATTRIBUTES, EVENTS, trackEvent } from '../../analytics';
import type { ModalProps } from '../../components/modal/view';
import { RequestProcessorPatch } from '../../components/requests/RequestProcessorPatch';
import { RequestProcessorPost } from '../../components/requests/RequestProcessorPost';
import { APP_CODE } from '../../constants/config';
import type { Id, ParentRecord } from '../../constants/records';
import { ACCOUNT_SCREEN, PARENT_PROFILE_EDIT_SCREEN } from '../../constants/routes';
import { useOpenRoute } from '../../hooks/openRoute';
import { useAppDispatch } from '../../store/hooks';
import { post as sendCode } from '../../store/resources/emailOtpGenerate';
import { patch as checkCode } from '../../store/resources/emailOtpValidate';
import { invalidateItem } from '../../store/resources/students';
import { setIsEmailVerifiedStatus } from '../../store/slices/authFlags';
import { show } from '../../store/slices/snack';
import { getHomeScreenNavArgs, getMainScreenNavArgs } from '../../utils/navigation';
import { CodeCard } from './CodeCard';

type Params = {
  parent: ParentRecord;
  email: string;
  studentId: Id;
  shouldSendOtp?: boolean;
  countryCode?: string;
};

export function EmailVerificationModal({ route, closeModal }: ModalProps<Params>) {
  const { parent, email, studentId, shouldSendOtp, countryCode } = route.params;
  const dispatch = useAppDispatch();
  const open = useOpenRoute();
  const user_id = parent.id;

  const handleVerified = () => {
    trackEvent(EVENTS.OTP_VERIFIED, { [EVENT_ATTRIBUTES.CHANNEL]: 'Email' });
    dispatch(setIsEmailVerifiedStatus(true));
    dispatch(invalidateItem(studentId));
    dispatch(show({ message: 'Your email ID has been verified!' }));
    closeModal(() => open(...getHomeScreenNavArgs(ACCOUNT_SCREEN.ROUTE, { emailVerified: true })));
  };
  return (
    <CodeCard
      title="We mailed you a code 😎"
      sentTo="Code sent to"
      target={email}
      onEdit={() => closeModal(() => open(...getMainScreenNavArgs(PARENT_PROFILE_EDIT_SCREEN.ROUTE, { countryCode })))}
      ways={[
        {
          label: 'Resend',
          sentText: `Code has been sent to ${email}`,
          onSent: () => trackEvent(EVENTS.OTP_REQUESTED, { [EVENT_ATTRIBUTES.CHANNEL]: 'Email' }),
          render: (onComplete) => (
            <RequestProcessorPost
              loader={false}
              payload={{ key: 'emailOtpGenerate', action: sendCode, body: { user_id } }}
              onComplete={onComplete}
            />
          ),
        },
      ]}
      sendsAtOnce={shouldSendOtp}
      renderCheck={(otp, onComplete) => (
        <RequestProcessorPatch
          loader={false}
          payload={{
            key: 'emailOtpValidate',
            action: checkCode,
            id: user_id,
            body: { user_id, otp, app_code: APP_CODE },
          }}
          onComplete={onComplete}
        />
      )}
      onVerified={handleVerified}
    />
  );
}
