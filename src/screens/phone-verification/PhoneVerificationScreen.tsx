import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { RequestProcessorPatch } from '../../components/requests/RequestProcessorPatch';
import { COUNTRIES_MAP } from '../../constants/countries';
import { clock } from '../../device/clock';
import { useCloseRoute, useOpenRoute } from '../../hooks/openRoute';
import { useDataPipe } from '../../hooks/useDataPipe';
import { checkForGamePlaySource } from '../../modals/verification/source';
import { COUNTRY_SELECTOR_BSHEET, PHONE_VERIFICATION_MODAL, type PHONE_VERIFICATION_SCREEN } from '../../routes';
import { linkedRoute } from '../../routes/linkChecks';
import type { ScreenProps } from '../../routes/props';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { patch } from '../../store/resources/parents';
import { show } from '../../store/slices/snack';
import { getCountryIdFromCode } from '../../utils/countries';
import { getHomeCountryId } from '../login/countries';
import { PhoneVerificationView } from './PhoneVerificationView';

type Phone = { phone: string; country_code: string };

export function PhoneVerificationScreen({ student, route }: ScreenProps<typeof PHONE_VERIFICATION_SCREEN>) {
  const { redirectTo, source, countryId: given = '' } = route.params ?? {};
  // A link may name a country that doesn't exist.
  const { uuid, value: chosen } = useDataPipe<string>({ value: COUNTRIES_MAP[given] && given, cleanup: true });
  const auth = useAppSelector((state) => state.auth);
  const dispatch = useAppDispatch();
  const open = useOpenRoute();
  const close = useCloseRoute();
  const isFocused = useIsFocused();
  const [phone, setPhone] = useState(auth.phone ?? '');
  const [countryId, setCountryId] = useState(
    () => chosen ?? getCountryIdFromCode(auth.countryCode) ?? getHomeCountryId(clock.zone()),
  );
  /** What the service is being told. */
  const [saving, setSaving] = useState<Phone>();
  const countryCode = COUNTRIES_MAP[countryId]?.code || auth.countryCode || '';
  const { parent } = auth;

  // A number belongs to its country.
  if (chosen && chosen !== countryId) {
    setCountryId(chosen);
    setPhone('');
    setSaving(undefined);
  }

  const leave = useEffectEvent(() => {
    // Only where a link may lead: anybody can write one.
    close();
    if (redirectTo && linkedRoute(redirectTo, [])) open(redirectTo);
  });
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
  const verify = () => {
    if (!parent?.id || saving) return;
    const number = { phone, country_code: countryCode };
    if (phone === parent.phone) openModal(number);
    else setSaving(number);
  };
  const handleComplete = (message: string | null) => {
    setSaving(undefined);
    if (message) dispatch(show({ type: 'error', message }));
    // The field may hold other digits by now.
    else if (saving) openModal(saving);
  };
  return (
    <>
      <PhoneVerificationView
        phone={phone}
        onPhoneChange={setPhone}
        onCountryPress={() => open(COUNTRY_SELECTOR_BSHEET, { countryId, uuid })}
        countryCode={countryCode}
        isGamePlayFlow={checkForGamePlaySource(source)}
        busy={!!saving}
        onVerify={verify}
      />
      {saving && parent && (
        <RequestProcessorPatch
          payload={{
            key: 'parents',
            action: patch,
            id: parent.id,
            body: { action: 'update_attributes', attributes: saving },
          }}
          loader={false}
          onComplete={handleComplete}
        />
      )}
    </>
  );
}
