import { type RouteProp, useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { PatchPayload } from '../../components/requests/payload';
import { RequestProcessorPatch } from '../../components/requests/RequestProcessorPatch';
import type { ActiveStudentProps } from '../../components/screens/withActiveStudent';
import { COUNTRIES_MAP, TIMEZONE_COUNTRY_ID_MAP } from '../../constants/countries';
import { DEEPLINKS } from '../../constants/deeplinks';
import { PHONE_VERIFICATION_MODAL } from '../../constants/routes';
import { clock } from '../../device/clock';
import { useCloseRoute, useOpenRoute } from '../../hooks/openRoute';
import { checkForGamePlaySource } from '../../modals/verification/source';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { patch } from '../../store/resources/parents';
import { show } from '../../store/slices/snack';
import { getCountryIdFromCode } from '../../utils/countries';
import { getLinkedNavArgs } from '../../utils/navigation';
import { PhoneVerificationView } from './PhoneVerificationView';

type Params = { countryId?: string; redirectTo?: string; source?: string };
type Props = ActiveStudentProps & { route: RouteProp<{ route: Params | undefined }> };

const countryHere = () => TIMEZONE_COUNTRY_ID_MAP[clock.zone()] ?? TIMEZONE_COUNTRY_ID_MAP['Asia/Calcutta'] ?? 'IN';

export function PhoneVerificationScreen({ student, route }: Props) {
  const { countryId: picked, redirectTo, source } = route.params ?? {};
  const auth = useAppSelector((state) => state.auth);
  const dispatch = useAppDispatch();
  const open = useOpenRoute();
  const close = useCloseRoute();
  const isFocused = useIsFocused();
  const [phone, setPhone] = useState(auth.phone ?? '');
  const [countryId, setCountryId] = useState(() => picked ?? getCountryIdFromCode(auth.countryCode) ?? countryHere());
  const [request, setRequest] = useState<PatchPayload<typeof patch>>();
  const countryCode = COUNTRIES_MAP[countryId]?.code || auth.countryCode || '';
  const { parent } = auth;

  if (picked && picked !== countryId && COUNTRIES_MAP[picked]) {
    setCountryId(picked);
    setPhone('');
  }

  const leave = useEffectEvent(() => {
    // Only where a link may lead: anybody can write one.
    const target = DEEPLINKS.find((link) => link.route.ROUTE === redirectTo);
    close();
    if (target) open(...getLinkedNavArgs(target));
  });
  const isDone = isFocused && parent?.is_phone_verified === true;
  useEffect(() => {
    if (isDone) leave();
  }, [isDone]);

  const openModal = () =>
    open(PHONE_VERIFICATION_MODAL, {
      parent,
      phone,
      shouldSendOtp: true,
      studentId: student.id,
      countryCode,
      source,
      goBackOnEdit: true,
    });
  const verify = () => {
    if (!parent?.id || request) return;
    if (phone === parent.phone) return openModal();
    const body = { action: 'update_attributes', attributes: { phone, country_code: countryCode } };
    setRequest({ key: 'parents', action: patch, id: parent.id, body });
  };
  const handleComplete = (message: string | null) => {
    setRequest(undefined);
    if (message) dispatch(show({ type: 'error', message }));
    else openModal();
  };
  return (
    <>
      <PhoneVerificationView
        phone={phone}
        onPhoneChange={setPhone}
        countryId={countryId}
        countryCode={countryCode}
        isGamePlayFlow={checkForGamePlaySource(source)}
        busy={!!request}
        onVerify={verify}
      />
      {request && <RequestProcessorPatch payload={request} loader={false} onComplete={handleComplete} />}
    </>
  );
}
