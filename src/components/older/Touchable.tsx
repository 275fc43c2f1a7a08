/*
 * Makes an area to press that dims while it is held, and reports each press that counts to the
 * context's `onPress`.
 */
import { createContext, use, useState } from 'react';
import type { GestureResponderEvent, PressableProps, StyleProp, ViewStyle } from 'react-native';
import { onTouchableClick, type TouchClick } from '../../analytics';
import { PlatformPressable } from '../../device/PlatformPressable';
import { makePressGuard } from '../../device/pressGuard';

/**
 * Without a provider presses go to analytics; a provider can send them elsewhere.
 */
export const TouchableContext = createContext<{ onPress: (click: TouchClick) => void }>({ onPress: onTouchableClick });

type Props = Omit<PressableProps, 'style' | 'onPress'> & {
  /** Hears nothing of the event: any function will do, also one with parameters of its own. */
  onPress?: (() => void) | null;
  /** The click's name in analytics. */
  label?: string;
  analyticsLabel?: string;
  feedback?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function Touchable({ onPress, label, analyticsLabel, feedback = true, style, ...rest }: Props) {
  const { onPress: report } = use(TouchableContext);
  // The initializer runs once, so one guard lives through all renders of this button and can
  // compare a press with earlier ones.
  const [counts] = useState(makePressGuard);
  const press = (event: GestureResponderEvent) => {
    // A press that the guard turns down neither runs the handler nor is reported.
    if (!counts(performance.now(), [onPress, label, analyticsLabel], event)) return;
    onPress?.();
    report({ label, analyticsLabel });
  };
  // The caller's properties may change the role, but not `press`, which is set after them.
  return (
    <PlatformPressable
      role="button"
      {...rest}
      onPress={press}
      style={({ pressed }) => [{ opacity: feedback && pressed ? 0.5 : 1 }, style]}
    />
  );
}
