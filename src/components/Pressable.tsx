import { type Ref, useState } from 'react';
import type { GestureResponderEvent, PressableProps, StyleProp, View, ViewStyle } from 'react-native';
import { onTouchableClick } from '../analytics';
import { PlatformPressable } from '../device/PlatformPressable';
import { makePressGuard } from '../device/pressGuard';

export type PressTargetProps = Omit<PressableProps, 'style' | 'onPress'> & {
  /** Hears nothing of the event: any function will do, also one with parameters of its own. */
  onPress?: (() => void) | null;
  /** The click's name in analytics. What a screen reader says is the content, or `aria-label`. */
  label?: string;
  analyticsLabel?: string;
  analyticsParams?: object;
  /** Dims while pressed and while disabled. */
  feedback?: boolean;
  feedbackOpacity?: number;
  alignSelf?: ViewStyle['alignSelf'];
  style?: StyleProp<ViewStyle>;
  ref?: Ref<React.ComponentRef<typeof View>>;
};

/** What everything in the kit that can be pressed is made of. */
export function Pressable({
  onPress,
  label,
  analyticsLabel,
  analyticsParams,
  feedback = false,
  feedbackOpacity = 0.5,
  disabled,
  alignSelf = 'stretch',
  style,
  ...rest
}: PressTargetProps) {
  const [counts] = useState(makePressGuard);
  const press = (event: GestureResponderEvent) => {
    if (!counts(performance.now(), [onPress, label, analyticsLabel, analyticsParams], event)) return;
    onPress?.();
    onTouchableClick({ label, analyticsLabel, params: analyticsParams });
  };
  const dimmed = (pressed: boolean) =>
    feedback && (pressed || disabled) ? { alignSelf, opacity: feedbackOpacity } : { alignSelf };
  return (
    <PlatformPressable
      role="button"
      {...rest}
      disabled={disabled}
      onPress={press}
      // A function would have it drawn again by each touch.
      style={feedback ? ({ pressed }) => [dimmed(pressed), style] : [dimmed(false), style]}
    />
  );
}
