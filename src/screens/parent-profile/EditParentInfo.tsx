/*
 * Lets a parent change name, phone and email, and leads on to verification where the service asks
 * for it. The inputs show the stored record with the typed fields laid over it, and the helpers of
 * parentUpdate work out from the two what has changed, whether it can be saved and what goes out.
 * The answer to a save decides what comes next: a verification modal or the way back. A country
 * chosen in the sheet arrives through the data pipe and clears the number.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { EVENTS } from '../../analytics/vocabulary';
import { AppBar } from '../../components/AppBar';
import { Button } from '../../components/Button';
import { MobileInput } from '../../components/inputs/MobileInput';
import { TextInput } from '../../components/inputs/text-input/TextInput';
import { KeyboardForm } from '../../components/KeyboardForm';
import { useLostSave } from '../../components/requests/useLostSave';
import { useRequest } from '../../components/requests/useRequest';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import { TextButton } from '../../components/TextButton';
import { COUNTRIES_MAP } from '../../constants/countries';
import { clock } from '../../device/clock';
import { platform } from '../../device/platform';
import { useCloseRoute, useOpenRoute } from '../../hooks/openRoute';
import { useDataPipe } from '../../hooks/useDataPipe';
import { useDisableDeeplinks } from '../../hooks/useDisableDeeplinks';
import { useKeyboardHeight } from '../../hooks/useKeyboardHeight';
import { useParent } from '../../hooks/useParent';
import {
  COUNTRY_SELECTOR_BSHEET,
  DELETE_ACCOUNT_MODAL,
  EMAIL_VERIFICATION_MODAL,
  type PARENT_PROFILE_EDIT_SCREEN,
  PHONE_VERIFICATION_MODAL,
} from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { useAppSelector } from '../../store/hooks';
import type { AnswerOf } from '../../store/requests/writes';
import { patch } from '../../store/resources/parents';
import { useTheme } from '../../theme/useTheme';
import { getCountryIdFromCode } from '../../utils/countries';
import { getLayoutAnimationConfig } from '../../utils/keyboard';
import { getHomeCountryId } from '../login/countries';
import { canSave, changesOf, fieldsOf, hasChanged, type ParentFields, parentUpdateBody } from './parentUpdate';

export function EditParentInfo({ student, route }: ScreenProps<typeof PARENT_PROFILE_EDIT_SCREEN>) {
  const countryCode = route.params?.countryCode;
  // The uuid is handed to the country sheet when it opens, and its choice comes back as picked.
  // Until then picked is undefined, which the save relies on.
  const { uuid, value: picked } = useDataPipe<string>({ cleanup: true });
  const parent = useParent();
  const ownCode = useAppSelector(({ auth }) => auth.countryCode);
  const open = useOpenRoute();
  const close = useCloseRoute();
  const isFocused = useIsFocused();
  const { CONTAINER_WIDTH } = useTheme().LAYOUT;
  const keyboardHeight = useKeyboardHeight(getLayoutAnimationConfig());

  const stored = fieldsOf(parent);
  // What nobody has typed follows the store: it may have changed on another phone.
  const [typed, setTyped] = useState<Partial<ParentFields>>({});
  const fields = { ...stored, ...typed };
  // After a lost save the store may be behind: what is typed back counts as typed, too.
  const isUnsure = useAppSelector(({ auth }) => auth.isUnsure);
  // Outside the unsure state a field typed back to its stored value drops out of typed and follows
  // the store again: over a stored "Maya Rao", typing "Maya" leaves { name: 'Maya' }, and
  // restoring the full name leaves {}.
  const change = (part: Partial<ParentFields>) =>
    setTyped((now) => (isUnsure ? { ...now, ...part } : changesOf({ ...stored, ...now, ...part }, stored)));
  useDisableDeeplinks(hasChanged(fields, stored));
  // The first code that yields a country wins: the route's, then the account's, then one derived
  // from the time zone. This is worked out on the first render only, and later just the sheet
  // changes it.
  const [countryId, setCountryId] = useState(
    () => getCountryIdFromCode(countryCode) ?? getCountryIdFromCode(ownCode) ?? getHomeCountryId(clock.zone()),
  );
  // Remembers how things stood on opening. Without it isDone would hold from the start for a
  // parent whose number is verified, and the editor would close at once.
  const [wasVerified, setWasVerified] = useState(parent.is_phone_verified);
  const dialCode = COUNTRIES_MAP[countryId]?.code ?? '';

  // Verified in the meantime: there is nothing left to do here.
  const isDone = isFocused && parent.is_phone_verified === true && wasVerified !== true;
  useEffect(() => {
    if (isDone) close();
  }, [isDone, close]);

  // Only an explicit false asks for verification: a flag that is null or absent counts as nothing
  // to do. The phone comes before the email, so with both unverified just the phone modal opens.
  // What was sent is laid over the stored fields, as stored may still hold the old number here.
  const handleDone = (answer: AnswerOf<typeof patch>, sent: Partial<ParentFields>) => {
    const { phone, email } = { ...stored, ...sent };
    const verification = { parent, shouldSendOtp: true, studentId: student.id };
    if (answer?.is_phone_verified === false) {
      // From now on a verified number is news, so isDone can close the editor once the store says
      // so and this screen is in front again.
      setWasVerified(false);
      open(PHONE_VERIFICATION_MODAL, {
        ...verification,
        phone,
        countryCode: dialCode,
        goBackOnEdit: true,
      });
    } else if (answer?.is_email_verified === false) {
      open(EMAIL_VERIFICATION_MODAL, { ...verification, email });
    } else close();
  };
  // A save whose answer was lost counts as done when the store holds all that was sent, nothing
  // else is left unsaved and this screen is in front. The parent's record then stands in for the
  // answer, so handleDone takes the same branches as after an ordinary save.
  const { forgetLost, noteFailed } = useLostSave<Partial<ParentFields>>(
    (sent) => isFocused && !hasChanged({ ...stored, ...sent }, stored) && !hasChanged(fields, stored),
    (sent) => handleDone(parent, sent),
  );
  const { isBusy, send, forget } = useRequest<typeof patch, Partial<ParentFields>>(handleDone, {
    onFailed: noteFailed,
  });
  const saveParentInfo = () => {
    // A new save takes the place of a lost one, which must not call handleDone later on its own.
    forgetLost();
    // Once the sheet has brought a country, its dial code goes out even if the number is the same
    // as before.
    const body = parentUpdateBody(fields, stored, dialCode, picked !== undefined);
    // For the analytics event only: it carries the whole fields before and after, while the body
    // holds just the changes.
    const attributes = {
      parentId: parent.id,
      currentValues: { name: stored.name, countryCode, mobile: stored.phone, email: stored.email },
      updatedValues: { name: fields.name, countryCode: dialCode, mobile: fields.phone, email: fields.email },
    };
    const tells = { event: EVENTS.PARENT_PROFILE_UPDATED, attributes };
    // typed goes along with the request and comes back to handleDone as sent, so typing during the
    // request doesn't alter what the answer is matched with. Without a dial code nothing is sent.
    if (dialCode) send({ action: patch, id: parent.id, body, tells }, typed);
  };

  // The country sheet comes back with its pick: the old number belongs to another country.
  if (picked && picked !== countryId) {
    // State is set while rendering, which React allows as long as it comes to an end: the next
    // render finds countryId equal to picked and skips this block.
    setCountryId(picked);
    change({ phone: '' });
    forget();
  }

  // Only a number known to be verified is locked; with null or false it can still be edited.
  const isLocked = parent.is_phone_verified === true;
  return (
    <KeyboardForm
      keyboardHeight={keyboardHeight}
      header={<AppBar title="Edit Profile" rightComponent={platform.os() === 'ios' ? DeleteAccount : undefined} />}
    >
      <Separator heightX={1} />
      <TextInput
        label="Parent Name"
        value={fields.name}
        onChangeText={(name) => change({ name })}
        autoComplete="name"
        autoCapitalize="words"
      />
      <Separator heightX={1} />
      <MobileInput
        country={dialCode}
        onCountryPress={() => open(COUNTRY_SELECTOR_BSHEET, { countryId, uuid })}
        mobile={fields.phone}
        onMobileChange={(phone) => change({ phone })}
        disabled={isLocked}
        autoFocus={false}
        willShowMessage={false}
      />
      <Separator heightX={1} />
      <TextInput
        label="Email ID"
        value={fields.email}
        onChangeText={(email) => change({ email })}
        autoCorrect={false}
        autoCapitalize="none"
        autoComplete="email"
        keyboardType="email-address"
      />
      <Separator heightX={0.5} />
      <Text renderAs="body3" color="GREY_4">
        Verification code will be send to your email ID
      </Text>
      <Separator heightX={2} />
      <Button
        label="Save"
        width={0.4 * CONTAINER_WIDTH}
        disabled={!canSave(fields, stored, dialCode)}
        busy={isBusy}
        onPress={saveParentInfo}
      />
    </KeyboardForm>
  );
}

/**
 * AppBar gets this as a component and not as an element, so it takes nothing from the editor and
 * opens the modal itself.
 */
function DeleteAccount() {
  const open = useOpenRoute();
  return <TextButton label="Delete account" size="small" onPress={() => open(DELETE_ACCOUNT_MODAL)} />;
}
