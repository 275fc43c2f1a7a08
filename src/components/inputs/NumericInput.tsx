import type { ComponentProps } from 'react';
import { latinDigits } from '../../utils/numbers';
import { TextInput } from './text-input/TextInput';

/** A field for digits: whatever else is typed or pasted is left out. */
export const NumericInput = ({ onChangeText, ...rest }: ComponentProps<typeof TextInput>) => (
  <TextInput
    willShowMessage
    keyboardType="number-pad"
    {...rest}
    onChangeText={(text) => onChangeText?.(latinDigits(text))}
  />
);
