import { StyleSheet, TextInput } from 'react-native';
import { useTheme } from '../../theme/useTheme';

const MAX_LENGTH = 5000;

type Props = { label: string; placeholder?: string; value: string; onChangeText: (text: string) => void };

/** Lines of free text, in all the room that is left. */
export function LongTextInput({ label, placeholder = label, value, onChangeText }: Props) {
  const { LAYOUT, CLRS, TXT } = useTheme();
  const { GUTTER } = LAYOUT;
  const { fontFamily, lineHeight } = TXT.body1;
  return (
    <TextInput
      aria-label={label}
      placeholder={placeholder}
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

const styles = StyleSheet.create({ field: { flexGrow: 1, padding: 0, outlineStyle: 'solid', outlineWidth: 0 } });
