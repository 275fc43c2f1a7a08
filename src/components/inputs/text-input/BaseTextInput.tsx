/*
 * Turns a theme variant and a field's state into the measures and colours of an input, and builds
 * the frame around it. The theme's values and the paddings from `getLayout` are gathered in an
 * `InputBox`, which `renderInput` receives to draw the input itself. The label and the sibling are
 * then laid over that input, and the message goes below it. No state is kept here: focus and the
 * label's progress come from the caller, which has to update both.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { Spoken } from '../../../device/Spoken';
import type { ColorName } from '../../../theme/clrs';
import type { InputVariantName } from '../../../theme/inputConfig';
import type { TextTypeName } from '../../../theme/textTypes';
import { useTheme } from '../../../theme/useTheme';
import { Text } from '../../Text';
import { FloatingLabel } from './FloatingLabel';
import { getLayout } from './getLayout';

/** What the drawn input has to look like. */
export type InputBox = {
  /**
   * The height of a field with one line; `TextInput` adds to it for further lines.
   */
  height: number;
  textVariant: TextTypeName;
  paddingLeft: number;
  paddingRight: number;
  borderRadius: number;
  borderColorName: ColorName;
  valueColorName: ColorName;
  /**
   * `TextInput` gives this colour to its placeholder as well, so that it changes with the label.
   */
  labelColorName: ColorName;
  opacity: number;
};

/** What every field of the kit takes. */
export type FieldProps = {
  label?: string;
  renderAs?: InputVariantName;
  disabled?: boolean;
  /** Keeps room for the message, also while there is none. */
  willShowMessage?: boolean;
  /**
   * Drawn only together with `willShowMessage`; a message alone shows nothing.
   */
  message?: string;
  /** A picture or a small control inside the box. */
  renderSibling?: (look: { borderColorName: ColorName; opacity: number }) => ReactNode;
  siblingPosition?: 'left' | 'right';
  /**
   * Distance from the end of the box where the sibling stands. A 0 is kept, since `getLayout`
   * falls back on the theme only for a missing value.
   */
  siblingOffset?: number;
  /** Without it, touches on the sibling go to the input. */
  canSiblingInteract?: boolean;
  /**
   * Replaces the theme's padding. The sibling lies over the input and isn't measured, so a caller
   * has to ask for enough padding to keep the text clear of it.
   */
  paddingLeft?: number;
  paddingRight?: number;
};

/**
 * `label` and `sharedValue` work as a pair: the floating label is drawn only when both are there.
 */
type Props = FieldProps & {
  renderInput: (box: InputBox) => ReactNode;
  /** How far the label has floated up: 0 to 1. Needed with a label. */
  sharedValue?: SharedValue<number>;
  focused?: boolean;
};

/** The frame of all fields: the label, the sibling and the message around an input that `renderInput` draws. */
export function BaseTextInput(props: Props) {
  const { renderInput, sharedValue, label, renderAs = 'primary', focused = false, disabled = false } = props;
  const { willShowMessage, message, renderSibling, siblingPosition, canSiblingInteract } = props;
  const { INPUT } = useTheme();
  const size = INPUT.sizes.regular;
  // The default above covers a missing `renderAs`; this fallback covers a name for which the theme
  // has no variant.
  const variant = INPUT.variants[renderAs] ?? INPUT.variants.primary;
  const state = focused ? 'active' : 'inactive';
  // Being disabled changes the opacity, while the colours go on following `focused`.
  const opacity = variant.opacity[disabled ? 'disabled' : 'enabled'];
  const borderColorName = variant.borderColorName[state];
  const labelColorName = variant.labelColorName[state];
  const { paddingLeft, paddingRight, siblingOffset } = getLayout(props, size);
  // Becomes the style key, `left` or `right`, that holds the sibling's offset. Without a position
  // the sibling stands on the right, but its offset is the theme's left padding: with paddings of
  // 16 and 12 it lies 16 from the right edge, and 12 if 'right' is asked for by name.
  const siblingEnd = siblingPosition === undefined || siblingPosition === 'right' ? 'right' : 'left';

  return (
    <View style={{ paddingTop: size.marginTop }}>
      <View>
        {renderInput({
          height: size.height,
          textVariant: size.inputTextVariant,
          paddingLeft,
          paddingRight,
          borderRadius: size.borderRadius,
          borderColorName,
          valueColorName: variant.valueColorName[state],
          labelColorName,
          opacity,
        })}
        {label && sharedValue && (
          <FloatingLabel
            label={label}
            progress={sharedValue}
            paddingLeft={paddingLeft}
            color={labelColorName}
            opacity={disabled ? 0.5 : 1}
          />
        )}
        {renderSibling && (
          <View
            style={[
              styles.sibling,
              { [siblingEnd]: siblingOffset, pointerEvents: canSiblingInteract ? 'auto' : 'none' },
            ]}
          >
            {renderSibling({ borderColorName, opacity })}
          </View>
        )}
      </View>
      {willShowMessage && (
        <Spoken
          says={message}
          style={[styles.message, { minHeight: size.marginBottom, paddingLeft: size.paddingLeft }]}
        >
          {message && (
            <Text renderAs={size.messageTextVariant} color={variant.messageColorName[state]} opacity={opacity}>
              {message}
            </Text>
          )}
        </Spoken>
      )}
    </View>
  );
}

/**
 * With `top` and `bottom` at 0 the sibling is as high as the input, also one with several lines,
 * and its content is centred in that height.
 */
const styles = StyleSheet.create({
  sibling: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  message: { justifyContent: 'flex-end' },
});
