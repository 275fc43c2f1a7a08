/*
 * Asks the parent to confirm before a deletion ticket goes out, and lists what would be lost. The
 * list depends on whether there are enrolled students. A press on the delete button builds a form
 * and sends it through useRequest, and either outcome closes the card before a message is passed
 * on.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/Button';
import { ModalContainer } from '../../components/modal/ModalContainer';
import type { ModalProps } from '../../components/modal/view';
import { withModal } from '../../components/modal/withModal';
import { RemoteImage } from '../../components/RemoteImage';
import { useRequest } from '../../components/requests/useRequest';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import { TextButton } from '../../components/TextButton';
import { useEnrolledStudents } from '../../hooks/useEnrolledStudents';
import { SYSTEM_ICON_STAR_IMG } from '../../img';
import type { DELETE_ACCOUNT_MODAL } from '../../routes';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { patchMultipart } from '../../store/resources/ticket';
import { show } from '../../store/slices/snack';
import { useTheme } from '../../theme/useTheme';
import { getScaledImageByWidth } from '../../utils/sizes';

/**
 * Each sentence is also its row's key, so no two in a list may be the same.
 */
const LOSSES = ['You will lose all your Num Dojo related data (Wins, coins, badges, etc)'];
const LOSSES_OF_ENROLLED = [
  'You will not be able to attend the classes.',
  'You will not be able to access Trel platform.',
  'You will lose all your Num Dojo, and classes related data (Wins, coins, badges, etc)',
];

const FILED = { message: 'Your account deletion request will be processed \n within 30 days' };
const FAILED = 'Something went wrong. Try again or raise a helpdesk ticket';

/**
 * Builds the ticket's body as a multipart form. These values go to the service and are not what
 * the parent reads on the card.
 */
function deletionTicket() {
  const form = new FormData();
  form.append('category', 'Account Deletion');
  form.append('sub_category', 'Delete my account');
  form.append('description', 'Delete this account');
  return form;
}

/** Files a ticket: people delete the account, and the parent stays signed in. */
function DeleteAccount({ student, closeModal }: ModalProps<typeof DELETE_ACCOUNT_MODAL>) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const dispatch = useAppDispatch();
  // The hook gets all students in auth, not just the one this card was opened for. A single
  // enrolled one among them is enough for the longer list.
  const enrolled = useEnrolledStudents(useAppSelector(({ auth }) => auth.students));
  const handleDone = () => {
    closeModal();
    dispatch(show(FILED));
  };
  // Unlike handleDone this dispatches nothing: the text goes back to useRequest, which asked for
  // it.
  const handleFailed = () => {
    closeModal();
    return FAILED;
  };
  // Who has closed the card hears of it, too: the ticket is filed all the same.
  const options = { onFailed: handleFailed, outlives: true };
  const { isBusy, send } = useRequest<typeof patchMultipart>(handleDone, options);
  // The ticket is filed under the student's id, not the parent's. The form is made at the press,
  // so another try sends a fresh one.
  const ask = () => send({ action: patchMultipart, id: student.id, body: deletionTicket() });

  return (
    <ModalContainer gutterX={1.5} gapX={1.5}>
      <Text renderAs="h4" role="heading">
        Do you want to permanently delete your account?
      </Text>
      <Separator heightX={1} />
      {(enrolled.length ? LOSSES_OF_ENROLLED : LOSSES).map((loss) => (
        <View key={loss} style={[styles.loss, { gap: GUTTER / 2, marginBottom: GUTTER / 2 }]}>
          <View style={{ paddingTop: GUTTER / 4 }}>
            <RemoteImage
              {...SYSTEM_ICON_STAR_IMG}
              {...getScaledImageByWidth(SYSTEM_ICON_STAR_IMG, GUTTER)}
              tintColor={CLRS.RED}
              alt=""
            />
          </View>
          <Text renderAs="body1" color="RED" style={styles.text}>
            {loss}
          </Text>
        </View>
      ))}
      <Separator heightX={1} />
      <View style={[styles.buttons, { gap: GUTTER }]}>
        <TextButton label="Yes, delete" size="medium" alignSelf="center" busy={isBusy} onPress={ask} />
        <Button label="No, don't delete" onPress={closeModal} />
      </View>
    </ModalContainer>
  );
}

/**
 * Text in a row doesn't shrink by itself: without flexShrink a long sentence would run past the
 * card's edge instead of wrapping. The buttons may wrap onto two lines where the card is too
 * narrow for both.
 */
const styles = StyleSheet.create({
  loss: { flexDirection: 'row' },
  text: { flexShrink: 1 },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', flexWrap: 'wrap' },
});

export const DeleteAccountModal = withModal(DeleteAccount);
