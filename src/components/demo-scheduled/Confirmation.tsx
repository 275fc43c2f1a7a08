/*
 * Asks the family two questions in turn, each in a bubble of its own. The answers and their busy
 * states come from one hook, and this component only picks the question that is still open. Once
 * both are answered it renders nothing.
 */
import { StyleSheet, View } from 'react-native';
import type { StudentProduct } from '../../constants/records';
import { useOpenRoute } from '../../hooks/openRoute';
import { DEMO_TEACHER_ASSIGNED_RESCHEDULE_MODAL } from '../../routes';
import { useTheme } from '../../theme/useTheme';
import { Button } from '../Button';
import { Text } from '../older/Text';
import { Bubble } from './Bubble';
import { useClassAnswers } from './useClassAnswers';

/**
 * The pronoun isn't used in the texts here; it is handed on to the reschedule modal.
 */
type Props = { activeProduct: StudentProduct; teacherFirstName: string; genderPronoun: 'her' | 'him' };

/** First whether the family will be there, then the calendar, then nothing more. */
export function Confirmation({ activeProduct, teacherFirstName, genderPronoun }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  const answers = useClassAnswers(activeProduct);
  const { hasConfirmed, isAddedInCalendar } = answers;
  const open = useOpenRoute();
  // Has to stay below the hooks, which must run on every render. A class that is in the calendar
  // but not confirmed passes this line and is still asked about.
  if (hasConfirmed && isAddedInCalendar) return null;
  const buttons = [styles.row, { gap: GUTTER / 2, marginTop: GUTTER }];
  // The button's key differs from that of the other question, so React mounts a new button instead
  // of reusing the one just pressed.
  if (hasConfirmed)
    return (
      <Bubble>
        <Text>
          <Text weight="bold">{'Add this class to your calendar '}</Text>
          so that you are timely reminded about it?
        </Text>
        <View style={buttons}>
          <Button
            key="calendar"
            label="Ok Sure!"
            size="xsmall"
            busy={answers.isAdding}
            onPress={answers.addToCalendar}
          />
        </View>
      </Bubble>
    );
  // Rescheduling is offered only beside this first question, and only if the product allows it.
  return (
    <Bubble>
      <Text>
        {'Could you please '}
        <Text weight="bold">{'confirm your attendence? '}</Text>
        {`It would help ${teacherFirstName} plan better.`}
      </Text>
      <View style={buttons}>
        {activeProduct.can_reschedule && (
          <Button
            label="Reschedule"
            renderAs="secondary"
            size="xsmall"
            onPress={() =>
              open(DEMO_TEACHER_ASSIGNED_RESCHEDULE_MODAL, { activeProduct, teacherFirstName, genderPronoun })
            }
          />
        )}
        <Button label="I’ll be there!" size="xsmall" busy={answers.isConfirming} onPress={answers.confirm} />
      </View>
    </Bubble>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'flex-end' } });
