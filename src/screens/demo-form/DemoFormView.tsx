/*
 * Draws the fields of the free-class form from two objects that its caller owns: `form` holds what
 * is typed, `offer` what can be booked and for which child. It keeps no state of its own. A change
 * in a field goes back through `write` as just the part that changed. Day, time and child are
 * picked on other routes instead, which are opened with the pipe ids from `offer`.
 */
import { View } from 'react-native';
import { MobileInput } from '../../components/inputs/MobileInput';
import { SelectInput } from '../../components/inputs/SelectInput';
import { TextInput } from '../../components/inputs/text-input/TextInput';
import { Text } from '../../components/Text';
import { withContentContainer } from '../../components/withContentContainer';
import { COUNTRIES_MAP } from '../../constants/countries';
import { EMAIL_MAX_LENGTH } from '../../constants/limits';
import { useOpenRoute } from '../../hooks/openRoute';
import { useParent } from '../../hooks/useParent';
import { DEMO_CHILD_SELECTION_BSHEET } from '../../routes';
import { useTheme } from '../../theme/useTheme';
import { getShortName } from '../../utils/students';
import { ConfirmPC } from './comps/ConfirmPC';
import { DateAndTime } from './comps/DateAndTime';
import { GooglePlacesSuggestions } from './comps/GooglePlacesSuggestions';
import type { useFields } from './useFields';
import type { Offer } from './useOffer';

/**
 * `form` takes its type from the hook itself, so a change to what `useFields` returns shows up
 * here when types are checked.
 */
type Props = {
  form: ReturnType<typeof useFields>;
  offer: Offer;
};

/**
 * The child is a disabled text while the offer is locked, otherwise a select that stays empty
 * until a child is selected. A country id that the map lacks gives an empty code instead of an
 * error.
 */
export const DemoFormView = withContentContainer(({ form, offer }: Props) => {
  const { LAYOUT, BUTTON } = useTheme();
  const { GUTTER } = LAYOUT;
  const open = useOpenRoute();
  // A parent without this flag counts as unverified and may still edit the number; once verified,
  // the number's field is disabled.
  const { is_phone_verified: isVerified = false } = useParent();
  const { fields, write } = form;
  const { derived, studentPipeId, selectedSlotPipeId } = offer;
  // Has to stay below the hooks, whose number and order may not change between renders, and above
  // the lines that read `derived`.
  if (!derived) return null;
  const firstName = getShortName(derived.studentName);
  // With a GUTTER of 16 the top padding and the gaps are 24. The bottom padding set below is then
  // 48 plus a button's height, of which the bar in `Submit` takes 32 plus the button, and the
  // device's bottom inset while no keyboard is shown.
  const room = { paddingHorizontal: GUTTER, paddingTop: 1.5 * GUTTER, gap: 1.5 * GUTTER };
  return (
    // The bar at the end of the screen covers nothing.
    <View style={[room, { paddingBottom: 3 * GUTTER + BUTTON.sizes.regular.height }]}>
      {offer.product && <Text renderAs="body1">{`This is for a free ${offer.course} class.`}</Text>}
      <DateAndTime slotsData={derived.mathSlots} selectedSlotPipeId={selectedSlotPipeId} selectedSlot={offer.slot} />
      {offer.isLocked ? (
        <TextInput label="Child name" value={firstName} disabled />
      ) : (
        <SelectInput
          label="Child name"
          value={derived.isStudentSelected ? firstName : ''}
          onPress={() => open(DEMO_CHILD_SELECTION_BSHEET, { studentPipeId, selectedSlotPipeId })}
        />
      )}
      <GooglePlacesSuggestions
        schoolName={fields.schoolName}
        setSchool={(schoolName) => write({ schoolName })}
        onSchoolSuggestionClick={(school) => write({ school })}
      />
      <TextInput
        label="Parent name"
        value={fields.parentName}
        onChangeText={(parentName) => write({ parentName })}
        spellCheck={false}
        autoCorrect={false}
        autoComplete="name"
        autoCapitalize="words"
      />
      <TextInput
        label="Email ID"
        value={fields.email}
        onChangeText={(email) => write({ email })}
        maxLength={EMAIL_MAX_LENGTH}
        keyboardType="email-address"
        autoComplete="email"
        autoCorrect={false}
        autoCapitalize="none"
        spellCheck={false}
      />
      <MobileInput
        country={COUNTRIES_MAP[fields.countryId]?.code ?? ''}
        onCountryPress={form.chooseCountry}
        mobile={fields.mobile}
        onMobileChange={(mobile) => write({ mobile })}
        disabled={isVerified}
        autoFocus={false}
      />
      {derived.enableLaptopQualifier && <ConfirmPC hasPC={fields.laptop} setHasPC={(laptop) => write({ laptop })} />}
    </View>
  );
});
