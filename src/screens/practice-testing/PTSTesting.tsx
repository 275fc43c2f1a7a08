/*
 * A form that opens the testing modal for whatever tag, layout and start position are typed in.
 * The three fields are held as text, and launch passes them on as route params. The button stays
 * disabled while the tag or the layout is empty; whether the layout exists is checked by the
 * modal.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { AppBar } from '../../components/AppBar';
import { Button } from '../../components/Button';
import { TextInput } from '../../components/inputs/text-input/TextInput';
import { KeyboardForm } from '../../components/KeyboardForm';
import { keyboard } from '../../device/keyboard';
import { useOpenRoute } from '../../hooks/openRoute';
import { useKeyboardHeight } from '../../hooks/useKeyboardHeight';
import { PTS_TESTING_MODAL } from '../../routes';
import { useTheme } from '../../theme/useTheme';

/** Starts a game for a tag and a layout typed by hand. */
export function PTSTesting() {
  const { GUTTER } = useTheme().LAYOUT;
  const keyboardHeight = useKeyboardHeight();
  const [tag, setTag] = useState('');
  const [layoutType, setLayoutType] = useState('clozetext');
  const [start, setStart] = useState('1');
  const open = useOpenRoute();
  const launch = () => {
    keyboard.dismiss();
    // The start "5" begins with the fifth question. An empty field gives 0 and letters give NaN,
    // and chooseQuestions then plays from the first one.
    open(PTS_TESTING_MODAL, { tag, layoutType, offset: Number(start) });
  };
  // The layout is looked up exactly as typed, so a capital or a correction added by the keyboard
  // would miss it.
  const plain = { autoCapitalize: 'none', autoCorrect: false } as const;
  return (
    <KeyboardForm keyboardHeight={keyboardHeight} header={<AppBar title="PTS Testing" />}>
      <View style={{ gap: GUTTER }}>
        <TextInput {...plain} label="Tag (FACTMUL_3:FACTMUL_3_1_1)" value={tag} onChangeText={setTag} />
        <TextInput {...plain} label="sc_bd" value={layoutType} onChangeText={setLayoutType} />
        <TextInput {...plain} label="Start From" value={start} onChangeText={setStart} />
        <Button label="Launch Game" disabled={!tag || !layoutType} onPress={launch} />
      </View>
    </KeyboardForm>
  );
}
