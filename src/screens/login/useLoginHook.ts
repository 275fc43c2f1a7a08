/*
 * Runs the first step of signing in: it keeps the number with its country, asks for a code by text
 * or for a kit's token, and moves on. One useRequest carries both kinds of request, and its note,
 * way, tells which is under way; until that ends, presses on the ways to sign in are ignored. A
 * code on its way is remembered in sentTo, and an effect opens the code screen once this one has
 * focus. After a token's success nothing is left to do here, as signInBy updates the store.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { EVENT_ATTRIBUTES, EVENTS, trackEvent } from '../../analytics';
import { useRequest } from '../../components/requests/useRequest';
import { COUNTRIES_MAP } from '../../constants/countries';
import { clock } from '../../device/clock';
import { useOpenRoute } from '../../hooks/openRoute';
import { useDataPipe } from '../../hooks/useDataPipe';
import { useKeyboardHeight } from '../../hooks/useKeyboardHeight';
import { COUNTRY_SELECTOR_BSHEET, EMAIL_LOGIN_SCREEN, OTP_SCREEN } from '../../routes';
import { useAppDispatch } from '../../store/hooks';
import { signInStarted } from '../../store/requests/errors';
import type { Post } from '../../store/requests/writes';
import { post as postOtp } from '../../store/resources/otp';
import { show } from '../../store/slices/snack';
import { encrypted } from '../../utils/encryption';
import { getLayoutAnimationConfig } from '../../utils/keyboard';
import { validateMobile } from '../../utils/phone';
import { codeSent } from './codeSent';
import { getHomeCountryId } from './countries';
import { checkToken, type Phone, textCode } from './messages';
import { signInBy } from './signInBy';
import { askKit, SOCIAL, type SocialChannel } from './social';

/** What the one sign-in request under way is about: where the code goes, as the field may hold other digits by then. */
type Way = { channel: 'Mobile'; phone: Phone } | { channel: SocialChannel };

const KIT_FAILED = 'Looks like something went wrong! 😵😵😵\nPlease try again in some time.';

export function useLoginHook() {
  const dispatch = useAppDispatch();
  const open = useOpenRoute();
  const keyboardHeight = useKeyboardHeight(getLayoutAnimationConfig());
  const { uuid, value: chosen } = useDataPipe<string>({ cleanup: true });
  const [home] = useState(() => getHomeCountryId(clock.zone()));
  // The country sheet answers through the pipe that uuid names. Until then the home country
  // counts, read once so that it can't change under a half-typed number.
  const countryId = chosen ?? home;

  // The country is stored with the number so that a later drawing can tell that the two no longer
  // match.
  const [entered, setEntered] = useState({ countryId, mobile: '', errorMessage: '' });
  // A ref, because way stays empty while the kit's dialog is open, and a second press may come
  // before any redraw.
  const kitIsOpen = useRef(false);

  const { mobile, errorMessage } = entered;
  const countryCode = COUNTRIES_MAP[countryId]?.code ?? '';

  // The sheet of countries may be open when the answer comes: who leaves it with the same country goes on then.
  const [sentTo, setSentTo] = useState<Phone>();
  const isFocused = useIsFocused();
  // Reads the latest keyboard height without making the effect depend on it. sentTo is emptied
  // first, or coming back to this screen would open the code screen again.
  const goOn = useEffectEvent((phone: Phone) => {
    setSentTo(undefined);
    open(OTP_SCREEN, { ...phone, kbHeight: keyboardHeight });
  });
  useEffect(() => {
    if (isFocused && sentTo) goOn(sentTo);
  }, [isFocused, sentTo]);

  const reportError = (channel: Way['channel'], message: string) =>
    trackEvent(EVENTS.LOGIN_ERROR, { [EVENT_ATTRIBUTES.ERROR_MESSAGE]: message, [EVENT_ATTRIBUTES.CHANNEL]: channel });
  const handleDone = (_: unknown, way: Way) => {
    if (way.channel === 'Mobile') setSentTo(way.phone);
  };
  // A phone's failure goes under the field. Other channels have no field, so their message is
  // returned to useRequest instead.
  const handleFailed = (message: string, _: unknown, { channel }: Way) => {
    reportError(channel, message);
    if (channel !== 'Mobile') return message;
    setEntered({ countryId, mobile, errorMessage: message });
  };
  const { note: way, send, forget } = useRequest<Post, Way>(handleDone, { onFailed: handleFailed });

  // A number belongs to its country, and so does the code that is being asked for.
  if (entered.countryId !== countryId) {
    // Set while drawing, so React draws again before the old number can be seen; the new entry
    // holds the current country, which ends the loop. Going from IN with 98765 typed to AU empties
    // the field and drops a code request, but a social one goes on.
    setEntered({ countryId, mobile: '', errorMessage: '' });
    setSentTo(undefined);
    if (way?.channel === 'Mobile') forget();
  }

  return {
    countryCode,
    mobile,
    errorMessage,
    keyboardHeight,
    busyChannel: way?.channel,
    disabled: validateMobile(mobile, countryCode) !== null,

    // Typing removes the last error, as it was about other digits.
    handleMobileChange: (digits: string) => setEntered({ countryId, mobile: digits, errorMessage: '' }),
    handleCountryPress: () => open(COUNTRY_SELECTOR_BSHEET, { countryId, uuid }),

    handleEmailLogin() {
      if (!way) open(EMAIL_LOGIN_SCREEN, { kbHeight: keyboardHeight });
    },

    handlePhoneLogin() {
      if (way) return;
      dispatch(signInStarted());
      const phone = { countryCode, mobile };
      const payload = { action: postOtp, body: encrypted(textCode(phone)), tells: codeSent('Mobile') };
      // The note comes back as way in handleDone, which takes the phone from there and not from
      // the field.
      send(payload, { channel: 'Mobile', phone });
    },

    async handleSocialLogin(channel: SocialChannel) {
      if (way || kitIsOpen.current) return;
      kitIsOpen.current = true;
      dispatch(signInStarted());
      const answer = await askKit(channel);
      // This line is reached even after a failure, since askKit doesn't throw; otherwise the
      // social buttons would stay dead.
      kitIsOpen.current = false;
      const { action, loginType } = SOCIAL[channel];
      // Another request may have started behind the kit's dialog: that one goes on.
      if (answer.kind === 'token')
        send({ action: signInBy(loginType), body: checkToken(action, answer.token) }, { channel });
      // The user gets a fixed text, while analytics gets the kit's own message.
      if (answer.kind === 'failed') {
        dispatch(show({ type: 'error', message: KIT_FAILED }));
        reportError(channel, answer.message);
      }
    },
  };
}
