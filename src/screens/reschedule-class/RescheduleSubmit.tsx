/*
 * Asks for the reason and sends it together with the chosen classes. The text lives in the data
 * pipe whose id came with the route, and each edit is written there. The request hook is given the
 * student and the classes at once, but the text only when Submit is pressed.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/Button';
import { LongTextInput } from '../../components/inputs/LongTextInput';
import { KeyboardForm } from '../../components/KeyboardForm';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import { useDataPipe } from '../../hooks/useDataPipe';
import { useKeyboardHeight } from '../../hooks/useKeyboardHeight';
import type { RESCHEDULE_SUBMIT_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { useTheme } from '../../theme/useTheme';
import { BackgroundShapes, Title } from './comps/BackgroundShapes';
import { useRescheduleRequest } from './useRescheduleRequest';

/** Why the chosen classes have to be moved. */
export function RescheduleSubmit({ route }: ScreenProps<typeof RESCHEDULE_SUBMIT_SCREEN>) {
  // The classes are those that were chosen when the footer of the screen before was pressed.
  const { student, selectedSlots, reasonPipeId } = route.params;
  const { LAYOUT, CLRS } = useTheme();
  const keyboardHeight = useKeyboardHeight();
  // As long as the pipe holds nothing, the text is empty and not undefined. The button compares
  // with `''`, so undefined would leave it enabled, and the input would have no value to show.
  const { value: description = '', update: setDescription } = useDataPipe({ uuid: reasonPipeId });
  // While the request runs, `isBusy` also disables the button, so a second press doesn't send it
  // again.
  const { isBusy, submit } = useRescheduleRequest(student, selectedSlots);
  // The column is kept one gutter from either edge of the container: a width of 400 and a gutter
  // of 16 leave 368.
  return (
    <View style={[styles.fill, { backgroundColor: CLRS.WHITE }]}>
      <KeyboardForm
        keyboardHeight={keyboardHeight}
        spread={false}
        header={
          <>
            <BackgroundShapes />
            <Title>{'Please state your\nreason for rescheduling.'}</Title>
          </>
        }
        footer={
          <View style={[styles.column, { maxWidth: LAYOUT.CONTAINER_WIDTH - 2 * LAYOUT.GUTTER }]}>
            <LongTextInput
              label="What's your reason?"
              placeholder="  What's your reason?"
              value={description}
              onChangeText={setDescription}
            />
            <Button
              label="Submit"
              size="medium"
              width="100%"
              disabled={isBusy || description === ''}
              busy={isBusy}
              onPress={() => submit(description)}
            />
            <Separator heightX={0.5} />
            <Text renderAs="body3" align="center">
              {'Please reschedule judiciously as it hampers the study\nmomentum of a child.'}
            </Text>
          </View>
        }
      />
    </View>
  );
}

/**
 * The column fills the width up to its `maxWidth`, and is centred where the screen is wider.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { flexGrow: 1, width: '100%', alignSelf: 'center' },
});
