/*
 * Asks whether an elective shall be assigned to a child, and assigns it. Names and ids come from
 * the route. "Assign" sends the patch through `useRequest`, and either answer closes the modal;
 * success also shows a snack, while a failure hands its message back.
 */
import { StyleSheet, View } from 'react-native';
import { ModalContainer } from '../../components/modal/ModalContainer';
import type { ModalProps } from '../../components/modal/view';
import { withModal } from '../../components/modal/withModal';
import { Text } from '../../components/older/Text';
import { useRequest } from '../../components/requests/useRequest';
import { Separator } from '../../components/Separator';
import { TextButton } from '../../components/TextButton';
import type { ASSIGN_ELECTIVE_MODAL } from '../../routes';
import { useAppDispatch } from '../../store/hooks';
import { patch } from '../../store/resources/electives';
import { show } from '../../store/slices/snack';
import { useTheme } from '../../theme/useTheme';

/**
 * Sent unchanged with each assignment; only the program and the child vary.
 */
const STREAM = { course_stream: 'MATH', course_type: 'ELECTIVES' };

function Assign({ route, closeModal }: ModalProps<typeof ASSIGN_ELECTIVE_MODAL>) {
  const { studentName, courseName, studentId, programId } = route.params;
  const { GUTTER } = useTheme().LAYOUT;
  const dispatch = useAppDispatch();
  const handleDone = () => {
    dispatch(show({ type: 'success', message: `Yay! 👏👏👏 \nThis elective has been assigned to ${studentName}.` }));
    closeModal();
  };
  // Closes here too, so another try starts from opening the modal again. The message is returned
  // as it came, for `useRequest` to deal with.
  const handleFailed = (message: string) => {
    closeModal();
    return message;
  };
  const { send, rocket } = useRequest<typeof patch>(handleDone, {
    rocket: { size: 'small' },
    onFailed: handleFailed,
  });

  // The student is the record to be patched, so its id goes beside the body, while the program
  // goes inside it.
  const assign = () => {
    const body = { action: 'assign', action_data: STREAM, programId };
    send({ action: patch, id: studentId, body });
  };
  return (
    <ModalContainer gutterX={1.5} gapX={1.5}>
      <Text size="large">{`Interesting choice!\nCan we go ahead and assign\n${courseName} to ${studentName}?`}</Text>
      <Separator heightX={2} />
      <View style={[styles.row, { gap: 1.5 * GUTTER }]}>
        <TextButton label="Not now" color="BLUE_4" underline={false} onPress={() => closeModal()} />
        <TextButton label="Assign" color="BLUE_4" underline={false} onPress={assign} />
      </View>
      {rocket}
    </ModalContainer>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'flex-end' } });

/**
 * `withModal` provides `closeModal`, on which every way out relies.
 */
export const AssignModal = withModal(Assign);
