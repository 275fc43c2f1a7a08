/*
 * Draws a field that shows a value but is not typed into: it gives `BaseTextInput` a pressable box
 * through `renderInput`, and `onPress` leaves the choosing to the parent. The shared value
 * `progress` moves between 0 for empty and 1 for filled, and goes to `BaseTextInput` along with
 * the box.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { SYSTEM_ICON_DOWN_IMG } from '../../img';
import { useTheme } from '../../theme/useTheme';
import { getScaledImageByWidth } from '../../utils/sizes';
import { Pressable } from '../Pressable';
import { RemoteImage } from '../RemoteImage';
import { Text } from '../Text';
import { BaseTextInput, type FieldProps, type InputBox } from './text-input/BaseTextInput';

/**
 * Starts fast and slows down towards the end, over 300 ms.
 */
const FLOAT = { duration: 300, easing: Easing.out(Easing.exp) };

type Props = FieldProps & {
  value?: string;
  onPress?: () => void;
  /**
   * Not read here; it travels on to `BaseTextInput` within `field`.
   */
  focused?: boolean;
  analyticsLabel?: string;
  analyticsParams?: object;
  /** What a screen reader says before the value, where the field shows no label. */
  'aria-label'?: string;
};

/** Looks like a text field; a press asks the screen to open a chooser. */
export function SelectInput({ value, onPress, analyticsLabel, analyticsParams, ...field }: Props) {
  // Without an `aria-label` the visible label is spoken. 'Start Date' with the value '05/03/2027'
  // is read as 'Start Date, 05/03/2027'; an empty part is dropped together with its comma.
  const { label, disabled, 'aria-label': name = label } = field;
  const { LAYOUT, CLRS } = useTheme();
  const floats = value ? 1 : 0;
  // Starts at its resting place, so a field that mounts with a value does not animate in.
  const progress = useSharedValue(floats);
  // Runs when the field turns from empty to filled or back, not when one value replaces another.
  useEffect(() => progress.set(withTiming(floats, FLOAT)), [progress, floats]);

  // Sizes and colours come from `BaseTextInput`, so the box matches a text field. While pressed,
  // an opacity of 0.5 takes the place of the one it gives.
  const renderInput = (box: InputBox) => (
    <Pressable
      label={label || 'Select Input'}
      aria-label={[name, value].filter(Boolean).join(', ')}
      analyticsLabel={analyticsLabel}
      analyticsParams={analyticsParams}
      disabled={disabled}
      onPress={() => onPress?.()}
    >
      {({ pressed }) => (
        <View
          style={[
            styles.box,
            {
              height: box.height,
              paddingLeft: box.paddingLeft,
              paddingRight: box.paddingRight,
              borderRadius: box.borderRadius,
              borderColor: CLRS[box.borderColorName],
              opacity: pressed ? 0.5 : box.opacity,
            },
          ]}
        >
          {value ? (
            <Text renderAs={box.textVariant} color={box.valueColorName} numberOfLines={1}>
              {value}
            </Text>
          ) : null}
        </View>
      )}
    </Pressable>
  );

  // The order of props matters. The padding and the arrow stand before `field`, so a caller can
  // replace them, as `DateInput` does with its calendar icon; `sharedValue` and `renderInput`
  // stand after it and cannot be replaced.
  return (
    <BaseTextInput
      paddingRight={2.75 * LAYOUT.GUTTER}
      renderSibling={({ borderColorName, opacity }) => (
        <RemoteImage
          {...SYSTEM_ICON_DOWN_IMG}
          {...getScaledImageByWidth(SYSTEM_ICON_DOWN_IMG, 1.5 * LAYOUT.GUTTER)}
          tintColor={CLRS[borderColorName]}
          opacity={opacity}
        />
      )}
      {...field}
      sharedValue={progress}
      renderInput={renderInput}
    />
  );
}

const styles = StyleSheet.create({ box: { borderWidth: 1, justifyContent: 'center' } });
