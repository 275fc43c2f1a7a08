/*
 * Lets the parent change the stored email address. The typed address lives in local state, while
 * the stored one and the user id come from the auth state; saving sends a patch through
 * useRequest. On success the card either turns into a notice about the verification link or
 * closes, as the opener chose. A save that failed is noted with useLostSave, which shares the same
 * completion handler.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInput } from '../../components/inputs/text-input/TextInput';
import { ModalContainer } from '../../components/modal/ModalContainer';
import type { ModalProps } from '../../components/modal/view';
import { withModal } from '../../components/modal/withModal';
import * as Older from '../../components/older';
import { useLostSave } from '../../components/requests/useLostSave';
import { useRequest } from '../../components/requests/useRequest';
import { Separator } from '../../components/Separator';
import { TextButton } from '../../components/TextButton';
import { keyboard } from '../../device/keyboard';
import type { EDIT_EMAIL_MODAL } from '../../routes';
import { useAppSelector } from '../../store/hooks';
import { patch } from '../../store/resources/parents';
import { useTheme } from '../../theme/useTheme';
import { isEmailValid } from '../../utils/email';

export function EditEmail({ route, closeModal }: ModalProps<typeof EDIT_EMAIL_MODAL>) {
  // Openers may pass no params at all, hence the empty object; the notice is then shown. Only an
  // undefined flag takes the default, so false is respected.
  const { showVerificationMsg = true } = route.params ?? {};
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const stored = useAppSelector(({ auth }) => auth.email);
  const userId = useAppSelector(({ auth }) => auth.userId);
  // The stored address only seeds the field. When the store changes later, the typed text stays as
  // it is.
  const [email, setEmail] = useState(stored ?? '');
  const [isNoticeShown, setNoticeShown] = useState(false);
  const handleDone = () => {
    if (showVerificationMsg) setNoticeShown(true);
    else closeModal();
  };
  // The check holds when the address that was sent is now the stored one and is still in the
  // field. If 'b' was sent and the store later says 'b', it is true; once the field has been
  // changed to 'c', it is false, and the newer text is not taken for saved.
  const { forgetLost, noteFailed } = useLostSave<string>((sent) => sent === stored && sent === email, handleDone);
  const { isBusy, send, rocket } = useRequest<typeof patch, string>(handleDone, {
    onFailed: noteFailed,
    rocket: { size: 'small', message: 'Updating Email' },
  });

  const save = () => {
    keyboard.dismiss();
    if (userId === undefined) return;
    // What was noted of an earlier failure belongs to an earlier address, so it is dropped before
    // the next one is sent.
    forgetLost();
    send({ action: patch, id: userId, body: { action: 'update_attributes', attributes: { email } } }, email);
  };
  // The form stays mounted under the notice, because its height keeps the card's size and the
  // notice is laid over it absolutely. It is made transparent, hidden from screen readers and
  // closed to touches meanwhile.
  return (
    <ModalContainer gutterX={1.5} gapX={1.5}>
      <View aria-hidden={isNoticeShown} style={isNoticeShown && styles.unseen}>
        <Older.Text size="large" weight="medium" color={COLORS.BLACK} role="heading">
          Your email id
        </Older.Text>
        <Separator heightX={1} />
        <TextInput
          label="Enter Email"
          value={email}
          onChangeText={setEmail}
          autoFocus
          autoComplete="email"
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType="email-address"
        />
        <Separator heightX={1.5} />
        <View style={[styles.buttons, { gap: 1.5 * GUTTER }]}>
          <TextButton label="Cancel" underline={false} onPress={closeModal} />
          <TextButton
            label="Save"
            disabled={!email || !isEmailValid(email) || email === stored || isBusy}
            onPress={save}
          />
        </View>
      </View>
      {isNoticeShown && (
        <View style={[StyleSheet.absoluteFill, styles.notice, { padding: 1.5 * GUTTER }]}>
          <Older.Text size="large" weight="bold" align="center" role="heading">
            Please Verify ✅
          </Older.Text>
          <Older.Text align="center">
            Click on the verification link sent to <Older.Text weight="medium">{email}</Older.Text>
          </Older.Text>
          <TextButton label="Sure!" alignSelf="center" onPress={closeModal} />
        </View>
      )}
      {rocket}
    </ModalContainer>
  );
}

const styles = StyleSheet.create({
  unseen: { opacity: 0, pointerEvents: 'none' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end' },
  notice: { justifyContent: 'space-between' },
});

export const EditEmailModal = withModal(EditEmail, { keyboardAware: true });
