import type { ComponentRef, RefObject } from 'react';
import { type TextInput as PlatformInput, View } from 'react-native';
import { MobileInput } from '../../components/inputs/MobileInput';
import { SelectInput } from '../../components/inputs/SelectInput';
import { TextInput } from '../../components/inputs/text-input/TextInput';
import { withContentContainer } from '../../components/withContentContainer';
import { EMAIL_MAX_LENGTH } from '../../constants/limits';
import { useOpenRoute } from '../../hooks/openRoute';
import { useParent } from '../../hooks/useParent';
import { DEMO_CHILD_SELECTION_BSHEET } from '../../routes';
import { useTheme } from '../../theme/useTheme';
import type { DerivedFormData } from '../../utils/demoProducts';
import { getShortName } from '../../utils/students';
import { ConfirmPC } from './comps/ConfirmPC';
import { DateAndTime } from './comps/DateAndTime';
import { GooglePlacesSuggestions } from './comps/GooglePlacesSuggestions';
import type { DemoFormState } from './useDemoForm';

type Field = RefObject<ComponentRef<typeof PlatformInput> | null>;
type Props = {
  form: DemoFormState;
  derived: DerivedFormData;
  fields: Record<'parentName' | 'school' | 'email' | 'mobile', Field>;
};

export const DemoFormView = withContentContainer(({ form, derived, fields }: Props) => {
  const { LAYOUT, BUTTON } = useTheme();
  const { GUTTER } = LAYOUT;
  const open = useOpenRoute();
  const { is_phone_verified: isVerified = false } = useParent();
  const { studentPipeId, selectedSlotPipeId } = form;
  const firstName = getShortName(derived.studentName);
  const room = { paddingHorizontal: GUTTER, paddingTop: 1.5 * GUTTER, gap: 1.5 * GUTTER };
  return (
    // The bar at the end of the screen covers nothing.
    <View style={[room, { paddingBottom: 3 * GUTTER + BUTTON.sizes.regular.height }]}>
      <DateAndTime
        slotsData={derived.mathSlots}
        selectedSlotPipeId={selectedSlotPipeId}
        selectedSlot={form.selectedSlot}
      />
      {form.isLocked ? (
        <TextInput label="Child name" value={firstName} disabled />
      ) : (
        <SelectInput
          label="Child name"
          value={derived.isStudentSelected ? firstName : ''}
          onPress={() => open(DEMO_CHILD_SELECTION_BSHEET, { studentPipeId, selectedSlotPipeId })}
        />
      )}
      <GooglePlacesSuggestions
        ref={fields.school}
        schoolName={form.schoolName}
        setSchool={form.setSchoolName}
        onSchoolSuggestionClick={form.setSchool}
      />
      <TextInput
        ref={fields.parentName}
        label="Parent name"
        value={form.parentName}
        onChangeText={form.setParentName}
        spellCheck={false}
        autoCorrect={false}
        autoComplete="name"
        autoCapitalize="words"
      />
      <TextInput
        ref={fields.email}
        label="Email ID"
        value={form.email}
        onChangeText={form.setEmail}
        maxLength={EMAIL_MAX_LENGTH}
        keyboardType="email-address"
        autoComplete="email"
        autoCorrect={false}
        autoCapitalize="none"
        spellCheck={false}
      />
      <MobileInput
        ref={fields.mobile}
        country={form.countryCode}
        onCountryPress={form.handleCountryPress}
        mobile={form.mobile}
        onMobileChange={form.setMobile}
        disabled={isVerified}
        autoFocus={false}
      />
      {derived.enableLaptopQualifier && <ConfirmPC hasPC={form.hasPC} setHasPC={form.setHasPC} />}
    </View>
  );
});
