import { StyleSheet, TextInput, View } from 'react-native';
import { useTheme } from '../../theme/useTheme';

const MAX_LENGTH = 5000;

type Props = { label: string; placeholder?: string; value: string; onChangeText: (text: string) => void };

/** Lines of free text, in all the room that is left. */
export function LongTextInput({ label, placeholder = label, value, onChangeText }: Props) {
  const { LAYOUT, CLRS, TXT } = useTheme();
  const { GUTTER } = LAYOUT;
  const { fontFamily, lineHeight } = TXT.body1;
  return (
    <View style={[styles.room, { minHeight: 2 * lineHeight, marginVertical: 1.5 * GUTTER }]}>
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
        style={[styles.field, { color: CLRS.BLACK, fontFamily, fontSize: GUTTER, lineHeight }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flexGrow: 1 },
  // Phones would let it grow with its text, and push the line that is written out of sight.
  field: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: '100%',
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
