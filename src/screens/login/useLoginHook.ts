import { useRef, useState } from 'react';
import { EVENT_ATTRIBUTES, EVENTS, trackEvent } from '../../analytics';
import { COUNTRIES_MAP } from '../../constants/countries';
import { clock } from '../../device/clock';
import { useOpenRoute } from '../../hooks/openRoute';
import { useDataPipe } from '../../hooks/useDataPipe';
import { useKeyboardHeight } from '../../hooks/useKeyboardHeight';
import { COUNTRY_SELECTOR_BSHEET, EMAIL_LOGIN_SCREEN, OTP_SCREEN } from '../../routes';
import { useAppDispatch } from '../../store/hooks';
import { signInStarted } from '../../store/requests/errors';
import { show } from '../../store/slices/snack';
import { getLayoutAnimationConfig } from '../../utils/keyboard';
import { validateMobile } from '../../utils/phone';
import { getHomeCountryId } from './countries';
import type { Phone } from './messages';
import { askKit, type SocialChannel } from './social';

/** The one sign-in request under way. */
type Request = { channel: 'Mobile'; phone: Phone } | { channel: SocialChannel; token: string };

const KIT_FAILED = 'Looks like something went wrong! 😵😵😵\nPlease try again in some time.';

export function useLoginHook() {
  const dispatch = useAppDispatch();
  const open = useOpenRoute();
  const keyboardHeight = useKeyboardHeight(getLayoutAnimationConfig());
  const { uuid, value: chosen } = useDataPipe<string>({ cleanup: true });
  const [home] = useState(() => getHomeCountryId(clock.zone()));
  const countryId = chosen ?? home;

  const [entered, setEntered] = useState({ countryId, mobile: '', errorMessage: '' });
  const [request, setRequest] = useState<Request | null>(null);
  const kitIsOpen = useRef(false);

  // A number belongs to its country, and so does the code that is being asked for.
  if (entered.countryId !== countryId) {
    setEntered({ countryId, mobile: '', errorMessage: '' });
    if (request?.channel === 'Mobile') setRequest(null);
  }

  const { mobile, errorMessage } = entered;
  const countryCode = COUNTRIES_MAP[countryId]?.code ?? '';

  const reportError = (channel: Request['channel'], message: string) =>
    trackEvent(EVENTS.LOGIN_ERROR, { [EVENT_ATTRIBUTES.ERROR_MESSAGE]: message, [EVENT_ATTRIBUTES.CHANNEL]: channel });
  const showError = (message: string) => dispatch(show({ type: 'error', message }));

  return {
    countryCode,
    mobile,
    errorMessage,
    keyboardHeight,
    request,
    disabled: validateMobile(mobile, countryCode) !== null,

    handleMobileChange: (digits: string) => setEntered({ countryId, mobile: digits, errorMessage: '' }),
    handleCountryPress: () => open(COUNTRY_SELECTOR_BSHEET, { countryId, uuid }),

    handleEmailLogin() {
      if (!request) open(EMAIL_LOGIN_SCREEN, { kbHeight: keyboardHeight });
    },

    handlePhoneLogin() {
      if (request) return;
      dispatch(signInStarted());
      setRequest({ channel: 'Mobile', phone: { countryCode, mobile } });
    },

    /** `phone` is where the code went: the field may hold other digits by now. */
    handlePhoneRequestComplete(phone: Phone, error: string | null, answer?: { is_new_user?: boolean }) {
      setRequest(null);
      if (error) {
        setEntered({ countryId, mobile, errorMessage: error });
        reportError('Mobile', error);
        return;
      }
      trackEvent(EVENTS.OTP_REQUESTED, {
        [EVENT_ATTRIBUTES.IS_NEW_USER]: answer?.is_new_user,
        [EVENT_ATTRIBUTES.CHANNEL]: 'Mobile',
      });
      open(OTP_SCREEN, { ...phone, kbHeight: keyboardHeight });
    },

    async handleSocialLogin(channel: SocialChannel) {
      if (request || kitIsOpen.current) return;
      kitIsOpen.current = true;
      dispatch(signInStarted());
      const answer = await askKit(channel);
      kitIsOpen.current = false;
      // Another request may have started behind the kit's dialog.
      if (answer.kind === 'token') setRequest((underWay) => underWay ?? { channel, token: answer.token });
      if (answer.kind === 'failed') {
        showError(KIT_FAILED);
        reportError(channel, answer.message);
      }
    },

    handleSocialRequestComplete(channel: SocialChannel, error: string | null) {
      setRequest(null);
      if (!error) return;
      showError(error);
      reportError(channel, error);
    },
  };
}
