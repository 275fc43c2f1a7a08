/*
 * Joins the platform's text input to the kit's frame. `useFloatingLabel` keeps the focus and the
 * label's progress; both go to `BaseTextInput`, which answers with an `InputBox` that `boxStyle`
 * turns into a platform style. Focus events travel the other way: they update that state first and
 * then reach the caller.
 */
import type { ComponentRef, Ref } from 'react';
import { TextInput as PlatformInput, type TextInputProps, type TextStyle } from 'react-native';
import { platform } from '../../../device/platform';
import { useTheme } from '../../../theme/useTheme';
import { BaseTextInput, type FieldProps, type InputBox } from './BaseTextInput';
import { useFloatingLabel } from './useFloatingLabel';

/**
 * Where both types have a prop of the same name, the kit's own definition counts.
 */
type Props = Omit<TextInputProps, keyof FieldProps> &
  FieldProps & {
    /** Without one where it stands in a box that has its own. */
    bordered?: boolean;
    /**
     * Isn't picked out below, so it reaches the platform input with the other props.
     */
    ref?: Ref<ComponentRef<typeof PlatformInput>>;
  };

export function TextInput({
  label,
  renderAs,
  message,
  willShowMessage,
  disabled = false,
  paddingLeft,
  paddingRight,
  renderSibling,
  siblingPosition,
  siblingOffset,
  canSiblingInteract,
  value,
  multiline,
  numberOfLines = 1,
  bordered = true,
  onChangeText,
  onFocus,
  onBlur,
  style,
  ...rest
}: Props) {
  const { TXT, CLRS } = useTheme();
  // The label follows `value`, not what the platform input holds, so a caller has to pass typed
  // text back in.
  const { focused, setFocused, sharedValue } = useFloatingLabel(value);

  // Applied after the caller's `style`, so whatever is set here wins.
  const boxStyle = ({ textVariant, height, ...box }: InputBox): TextStyle => {
    const { fontFamily, fontSize, lineHeight } = TXT[textVariant];
    // Spread last to replace the height of a single line; without `multiline` it adds nothing. A
    // height of 56, a line height of 24 and three lines give a top padding of 16 and a height of
    // 56 + 48 = 104. The first line thus stands where a single one would.
    const lines = multiline && {
      lineHeight,
      paddingTop: (height - lineHeight) / 2,
      height: height + lineHeight * (numberOfLines - 1),
    };
    return {
      fontFamily,
      fontSize,
      height,
      paddingVertical: 0,
      paddingLeft: box.paddingLeft,
      paddingRight: box.paddingRight,
      borderWidth: bordered ? 1 : 0,
      borderRadius: box.borderRadius,
      borderColor: CLRS[box.borderColorName],
      color: CLRS[box.valueColorName],
      opacity: box.opacity,
      // The border shows the focus.
      outlineStyle: 'solid',
      outlineWidth: 0,
      ...lines,
    };
  };

  return (
    <BaseTextInput
      {...{ label, renderAs, message, willShowMessage, disabled, paddingLeft, paddingRight }}
      {...{ renderSibling, siblingPosition, siblingOffset, canSiblingInteract, focused, sharedValue }}
      renderInput={(box) => (
        <PlatformInput
          aria-label={label}
          value={value ?? ''}
          placeholderTextColor={CLRS[box.labelColorName]}
          selectionColor={platform.os() === 'ios' ? CLRS.BLACK : CLRS.BLACK_75}
          editable={!disabled}
          allowFontScaling={false}
          textAlignVertical={multiline ? 'top' : undefined}
          {...rest}
          multiline={multiline}
          // Phones put a blank behind an address that they suggest; a browser leaves it out by itself.
          onChangeText={(text) => onChangeText?.(rest.keyboardType === 'email-address' ? text.trim() : text)}
          onFocus={(event) => {
            // The caller's handler would be lost if it stayed in `rest`, because this one is set
            // after it.
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            // The label sinks back only if `value` is empty; the colours change in either case.
            setFocused(false);
            onBlur?.(event);
          }}
          style={[style, boxStyle(box)]}
        />
      )}
    />
  );
}
