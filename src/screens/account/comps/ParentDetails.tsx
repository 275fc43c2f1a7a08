/*
 * Shows the parent's name, email and phone, and offers the next step for whatever is missing or
 * unverified. ParentDetails prepares the texts and the actions, and Line chooses among them: no
 * value leads to adding, an unverified one to verifying, a verified one is plain text. Adding and
 * editing share one route, while verifying opens a separate modal for email and for phone with
 * mostly the same parameters.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '../../../components/Pressable';
import { RemoteImage } from '../../../components/RemoteImage';
import { Text } from '../../../components/Text';
import { TextButton } from '../../../components/TextButton';
import type { ParentRecord, StudentRecord } from '../../../constants/records';
import { useOpenRoute } from '../../../hooks/openRoute';
import { SYSTEM_ICON_MAIL_IMG, SYSTEM_ICON_PHONE_IMG } from '../../../img';
import type { PictureRecord } from '../../../img/picture';
import { EMAIL_VERIFICATION_MODAL, PARENT_PROFILE_EDIT_SCREEN, PHONE_VERIFICATION_MODAL } from '../../../routes';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByHeight } from '../../../utils/sizes';

type Props = { parent: ParentRecord; student: StudentRecord; countryCode: string };

/** Who holds the account, and what of it is verified. The click labels keep address and number out of analytics. */
export function ParentDetails({ parent, student, countryCode }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  const open = useOpenRoute();
  // One action for four places: the Edit button, the missing name, the missing email and the
  // missing phone.
  const edit = () => open(PARENT_PROFILE_EDIT_SCREEN, { countryCode });
  // Either may be missing. The phone's value is built behind a check, so that Line gets an empty
  // value and offers to add a number, not a text such as "+91-undefined". With code 91 and phone
  // 5550100 the verified line reads "+91-5550100" and the button "Verify +91 5550100".
  const { email, phone } = parent;
  // A name of nothing but spaces becomes an empty string here and counts as missing, so the prompt
  // to add one shows instead of a blank heading.
  const name = parent.name?.trim();
  // What both verification modals need. Each press adds its own email or phone, and the phone also
  // a source. The student is the active one.
  const verification = { parent, shouldSendOtp: true, studentId: student.id, countryCode };

  return (
    <View style={{ gap: 0.75 * GUTTER }}>
      <View style={styles.name}>
        {name ? (
          <Text renderAs="h6" numberOfLines={1} style={styles.shrinks}>
            {name}
          </Text>
        ) : (
          <Pressable label="Add parent name" feedback alignSelf="center" style={styles.shrinks} onPress={edit}>
            <Text renderAs="h6">Add parent name</Text>
          </Pressable>
        )}
        <TextButton label="Edit" aria-label="Edit parent" onPress={edit} />
      </View>
      <Line
        picture={SYSTEM_ICON_MAIL_IMG}
        value={email}
        isVerified={parent.is_email_verified}
        verify={{
          text: `Verify ${email}`,
          label: 'Verify email',
          // Line offers this press only for a value that is there, so the check mainly narrows the
          // type: the modal gets a string, never undefined. The same holds for the phone below.
          press: () => email && open(EMAIL_VERIFICATION_MODAL, { ...verification, email }),
        }}
        add={{ text: 'Add email', press: edit }}
      />
      <Line
        picture={SYSTEM_ICON_PHONE_IMG}
        value={phone && `+${countryCode}-${phone}`}
        isVerified={parent.is_phone_verified}
        verify={{
          text: `Verify +${countryCode} ${phone}`,
          label: 'Verify mobile number',
          press: () => phone && open(PHONE_VERIFICATION_MODAL, { ...verification, phone, source: 'Account' }),
        }}
        add={{ text: 'Add mobile number', press: edit }}
      />
    </View>
  );
}

type LineProps = {
  picture: PictureRecord;
  /**
   * Undefined and the empty string mean the same: there is nothing yet, and isVerified is not
   * looked at.
   */
  value?: string;
  isVerified?: boolean;
  /**
   * The text is what the parent reads and contains the value; the label is a fixed wording that
   * goes to the button as analyticsLabel. Keep personal data out of the label.
   */
  verify: { text: string; label: string; press: () => void };
  add: { text: string; press: () => void };
};

/**
 * The order of the checks matters: the value comes first, so a verified flag without a value still
 * leads to adding. An undefined isVerified counts as not verified. The content sits in a box that
 * may shrink, so a long address is cut within the row instead of pushing past its edge.
 */
function Line({ picture, value, isVerified, verify, add }: LineProps) {
  const { GUTTER } = useTheme().LAYOUT;
  let content: ReactNode;
  if (!value) content = <TextButton label={add.text} underline={false} onPress={add.press} />;
  else if (isVerified) {
    content = (
      <Text renderAs="body2" numberOfLines={1}>
        {value}
      </Text>
    );
  } else {
    content = <TextButton label={verify.text} analyticsLabel={verify.label} underline={false} onPress={verify.press} />;
  }
  return (
    <View style={[styles.line, { gap: GUTTER / 2 }]}>
      <RemoteImage {...picture} {...getScaledImageByHeight(picture, 1.25 * GUTTER)} alt="" />
      <View style={styles.shrinks}>{content}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  name: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  line: { flexDirection: 'row', alignItems: 'center' },
  shrinks: { flexShrink: 1 },
});
