import { TextInput } from 'react-native';

/** The text field that somebody writes in. */
export const focusedInput = () => TextInput.State.currentlyFocusedInput();
