/*
 * Takes a phone number and a country, and hands them to the verification modal, after patching the
 * parent's attributes when the number differs from the stored one. The country picked in the sheet
 * comes back through the data pipe, whose uuid is passed to that sheet, and is taken over while
 * rendering. Verification itself is read from the auth state: once the parent counts as verified
 * and the screen has focus, it closes and may move on to the redirect target.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useRequest } from '../../components/requests/useRequest';
import { COUNTRIES_MAP } from '../../constants/countries';
import { clock } from '../../device/clock';
import { useCloseRoute, useOpenRoute } from '../../hooks/openRoute';
import { useDataPipe } from '../../hooks/useDataPipe';
import { checkForGamePlaySource } from '../../modals/verification/source';
import { COUNTRY_SELECTOR_BSHEET, PHONE_VERIFICATION_MODAL, type PHONE_VERIFICATION_SCREEN } from '../../routes';
import { linkedRoute } from '../../routes/linkChecks';
import type { ScreenProps } from '../../routes/props';
import { useAppSelector } from '../../store/hooks';
import { patch } from '../../store/resources/parents';
import { getCountryIdFromCode } from '../../utils/countries';
import { getHomeCountryId } from '../login/countries';
import { PhoneVerificationView } from './PhoneVerificationView';

type Phone = { phone: string; country_code: string };

export function PhoneVerificationScreen({ student, route }: ScreenProps<typeof PHONE_VERIFICATION_SCREEN>) {
  const { redirectTo, source, countryId: given = '' } = route.params ?? {};
  // A link may name a country that doesn't exist.
  const { uuid, value: chosen } = useDataPipe<string>({ value: COUNTRIES_MAP[given] && given, cleanup: true });
  const auth = useAppSelector((state) => state.auth);
  const open = useOpenRoute();
  const close = useCloseRoute();
  const isFocused = useIsFocused();
  const [phone, setPhone] = useState(auth.phone ?? '');
  // An initializer function, so the fallbacks are worked out on the first render alone. The order
  // matters: a valid country from the link wins over the account's, which wins over the one for
  // the device's time zone.
  const [countryId, setCountryId] = useState(
    () => chosen ?? getCountryIdFromCode(auth.countryCode) ?? getHomeCountryId(clock.zone()),
  );
  const countryCode = COUNTRIES_MAP[countryId]?.code || auth.countryCode || '';
  const { parent } = auth;

  // An effect event sees the latest redirectTo without being a dependency, so a changed param
  // can't make the effect below run again.
  const leave = useEffectEvent(() => {
    // Only where a link may lead: anybody can write one.
    close();
    if (redirectTo && linkedRoute(redirectTo, [])) open(redirectTo);
  });
  // Waits for focus, so that a verification which finishes while another route lies on top doesn't
  // close anything until this screen is in front again.
  const isDone = isFocused && parent?.is_phone_verified === true;
  useEffect(() => {
    if (isDone) leave();
  }, [isDone]);

  const openModal = (number: Phone) =>
    parent &&
    open(PHONE_VERIFICATION_MODAL, {
      parent,
      phone: number.phone,
      shouldSendOtp: true,
      studentId: student.id,
      countryCode: number.country_code,
      source,
      goBackOnEdit: true,
    });
  const { isBusy, send, forget } = useRequest<typeof patch, Phone>((_, number) => openModal(number));
  const verify = () => {
    if (!parent?.id || isBusy) return;
    const number = { phone, country_code: countryCode };
    if (phone === parent.phone) openModal(number);
    else send({ action: patch, id: parent.id, body: { action: 'update_attributes', attributes: number } }, number);
  };

  // A number belongs to its country.
  if (chosen && chosen !== countryId) {
    // Setting state during render is allowed here because the next pass finds countryId equal to
    // chosen and skips this block. Without that condition it would render forever.
    setCountryId(chosen);
    setPhone('');
    forget();
  }
  return (
    <PhoneVerificationView
      phone={phone}
      onPhoneChange={setPhone}
      onCountryPress={() => open(COUNTRY_SELECTOR_BSHEET, { countryId, uuid })}
      countryCode={countryCode}
      isGamePlayFlow={checkForGamePlaySource(source)}
      busy={isBusy}
      onVerify={verify}
    />
  );
}
