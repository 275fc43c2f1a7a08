import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { Button } from '../../components/Button';
import { KeyboardForm } from '../../components/KeyboardForm';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import { useKeyboardHeight } from '../../hooks/useKeyboardHeight';
import type { RESCHEDULE_SUBMIT_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { useTheme } from '../../theme/useTheme';
import { BackgroundShapes, Title } from './comps/BackgroundShapes';
import { useRescheduleRequest } from './useRescheduleRequest';

const MAX_LENGTH = 5000;

/** Why the chosen classes have to be moved. */
export function RescheduleSubmit({ route }: ScreenProps<typeof RESCHEDULE_SUBMIT_SCREEN>) {
  const { student, selectedSlots } = route.params;
  const { CLRS } = useTheme();
  const keyboardHeight = useKeyboardHeight();
  const [description, setDescription] = useState('');
  const { isSending, submit, processor } = useRescheduleRequest(student, selectedSlots);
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
          <>
            <Description value={description} onChangeText={setDescription} />
            <Button
              label="Submit"
              size="medium"
              width="100%"
              disabled={isSending || description === ''}
              busy={isSending}
              onPress={() => submit(description)}
            />
            <Separator heightX={0.5} />
            <Text renderAs="body3" align="center">
              {'Please reschedule judiciously as it hampers the study\nmomentum of a child.'}
            </Text>
          </>
        }
      />
      {processor}
    </View>
  );
}

type FieldProps = { value: string; onChangeText: (text: string) => void };

/** Has all the room that is left. */
function Description({ value, onChangeText }: FieldProps) {
  const { LAYOUT, CLRS, TXT } = useTheme();
  const { GUTTER } = LAYOUT;
  const { fontFamily, lineHeight } = TXT.body1;
  return (
    <TextInput
      aria-label="What's your reason?"
      placeholder="  What's your reason?"
      placeholderTextColor={CLRS.GREY_4}
      multiline
      autoFocus
      maxLength={MAX_LENGTH}
      allowFontScaling={false}
      textAlignVertical="top"
      value={value}
      onChangeText={onChangeText}
      style={[
        styles.field,
        { color: CLRS.BLACK, fontFamily, fontSize: GUTTER, lineHeight, minHeight: 2 * lineHeight },
        { marginVertical: 1.5 * GUTTER },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  field: { flexGrow: 1, padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
});
