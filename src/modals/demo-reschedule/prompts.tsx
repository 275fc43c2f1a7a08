/*
 * Holds the two confirmations for moving a demo class, one for when a teacher is already assigned
 * and one for when none is yet. Both take the product from their route params, word their own
 * question and leave the buttons to a shared Prompt. Agreeing closes the modal and then opens the
 * demo form with the student's id and the product to be moved; declining just closes it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LottieView } from '../../components/LottieView';
import { ModalContainer } from '../../components/modal/ModalContainer';
import type { ModalProps } from '../../components/modal/view';
import { withModal } from '../../components/modal/withModal';
import { Text } from '../../components/older/Text';
import { Separator } from '../../components/Separator';
import { TextButton } from '../../components/TextButton';
import type { StudentProduct } from '../../constants/records';
import { useOpenRoute } from '../../hooks/openRoute';
import { useActiveStudent } from '../../hooks/useActiveStudent';
import sorry from '../../lottie/packaged/sorry.lottie.json';
import {
  DEMO_FORM_SCREEN,
  type DEMO_TEACHER_ASSIGNED_RESCHEDULE_MODAL,
  type DEMO_TEACHER_PENDING_RESCHEDULE_MODAL,
} from '../../routes';
import { useTheme } from '../../theme/useTheme';
import { getShortName } from '../../utils/students';

/**
 * The two labels differ between the modals, the actions behind them do not. Each modal passes on
 * its own closeModal, because Prompt is drawn inside the card and is not itself wrapped.
 */
type PromptProps = {
  yes: string;
  no: string;
  activeProduct: StudentProduct;
  closeModal: ModalProps['closeModal'];
  children: ReactNode;
};

/** Are you sure? The form then knows the class that is moved. */
function Prompt({ yes, no, activeProduct, closeModal, children }: PromptProps) {
  const { GUTTER } = useTheme().LAYOUT;
  const { id: studentId } = useActiveStudent();
  const open = useOpenRoute();
  // The form takes a list of products, so the single class is wrapped in an array. Opening waits
  // in closeModal's callback so that the form does not come up under a modal that is still there.
  const move = () => closeModal(() => open(DEMO_FORM_SCREEN, { studentId, rescheduleProduct: [activeProduct] }));
  return (
    <>
      {children}
      <Separator heightX={1.5} />
      <View style={[styles.row, { gap: 1.5 * GUTTER }]}>
        <TextButton label={yes} underline={false} color="BLUE_5" onPress={move} />
        <TextButton label={no} underline={false} color="BLUE_5" onPress={() => closeModal()} />
      </View>
    </>
  );
}

function Assigned({ route, closeModal }: ModalProps<typeof DEMO_TEACHER_ASSIGNED_RESCHEDULE_MODAL>) {
  const { activeProduct, teacherFirstName, genderPronoun } = route.params;
  const { GUTTER } = useTheme().LAYOUT;
  const { name } = useActiveStudent();
  // The face is 9 gutters high and its box is pulled up by 5.5, so 3.5 gutters of it still take up
  // room above the text. Change the two numbers together. The length handed to the animation is
  // its last frame over its frame rate: 90 frames at 30 a second would last 3 seconds.
  const size = 9 * GUTTER;
  return (
    <ModalContainer gutterX={1.5} gapX={1.5} style={styles.uncut}>
      <View style={[styles.face, { marginTop: -5.5 * GUTTER }]}>
        <LottieView source={sorry} duration={sorry.op / sorry.fr} autoPlay style={{ width: size, height: size }} />
      </View>
      <Prompt yes="Reschedule Anyway" no="Cancel" activeProduct={activeProduct} closeModal={closeModal}>
        <Text size="large">
          <Text size="large" weight="bold">{`${teacherFirstName} `}</Text>
          {`was so excited to take ${getShortName(name)}’s class! Rescheduling would replace ${genderPronoun} with another teacher.`}
        </Text>
      </Prompt>
    </ModalContainer>
  );
}

function Pending({ route, closeModal }: ModalProps<typeof DEMO_TEACHER_PENDING_RESCHEDULE_MODAL>) {
  const { name } = useActiveStudent();
  return (
    <ModalContainer gutterX={1.5} gapX={1.5}>
      <Prompt yes="Yes" no="No" activeProduct={route.params.activeProduct} closeModal={closeModal}>
        <Text size="large" weight="medium">
          {`We are about to assign a rockstar Tovalen teacher for ${getShortName(name)}, are you sure you want to reschedule?`}
        </Text>
      </Prompt>
    </ModalContainer>
  );
}

/**
 * The face rises above the card's top edge, so the card must let its overflow show; without that
 * style the raised part could be cut off.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end' },
  uncut: { overflow: 'visible' },
  face: { alignItems: 'center' },
});

export const DemoTeacherAssignedRescheduleModal = withModal(Assigned);
export const DemoTeacherPendingRescheduleModal = withModal(Pending);
