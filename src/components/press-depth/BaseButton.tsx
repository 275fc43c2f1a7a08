/*
 * Builds a key whose face sinks towards its base under a finger and acts once it is up again; two
 * render functions supply the looks. Touch events go to the press logic from `makePressDepth`,
 * which moves the face through one shared value and decides when the current `onPress` runs. The
 * separator below keeps room for the part of the base that shows under the face.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { LAYOUT } from '../../theme/layout';
import { FlexView } from '../older/FlexView';
import { Separator } from '../older/Separator';
import { Pressable, type PressTargetProps } from '../Pressable';
import { makePressDepth } from './pressDepth';

export type BaseButtonProps = Omit<PressTargetProps, 'onPress' | 'children' | 'style' | 'feedback'> & {
  width?: number;
  /** Centres the button instead of stretching it. */
  autoWidth?: boolean;
  /** How far the base shows below the face, and how far the face sinks. */
  depth?: number;
  onPress?: () => void;
  renderBackground: (props: { style: ViewStyle }) => ReactNode;
  renderForeground: (props: { style: ViewStyle }) => ReactNode;
};

const MOVE = { duration: 100, easing: Easing.inOut(Easing.quad) };

export function BaseButton({
  width = 0,
  autoWidth,
  depth = LAYOUT.BTN_DEPTH,
  disabled,
  onPress,
  renderBackground,
  renderForeground,
  ...rest
}: BaseButtonProps) {
  // 0 is the face at rest, 1 the face fully down; at 0.5 and a travel of 4 it stands 2 lower.
  const sunk = useSharedValue(0);
  const [travel] = useState(depth);
  // Kept in state because it remembers the press in progress: made anew on a render, it would
  // forget that a finger is down.
  const [key] = useState(() => {
    const moveTo = (place: number) => (done: () => void) =>
      sunk.set(
        withTiming(place, MOVE, (arrived) => {
          'worklet';
          // A move that another one replaces ends with `arrived` false, so its `done` is not
          // called. The callback runs on the UI thread and has to hand `done` back to the
          // JavaScript thread.
          if (arrived) scheduleOnRN(done);
        }),
      );
    return makePressDepth({ sink: moveTo(1), rise: moveTo(0) });
  });
  useEffect(() => {
    // A new handler takes effect even in the middle of a press. The cleanup empties the action, so
    // a face still rising at unmount sets nothing off.
    key.setAction(onPress);
    return () => key.setAction(undefined);
  }, [key, onPress]);
  useEffect(() => {
    if (disabled) key.giveUp();
  }, [key, disabled]);

  const sinking = useAnimatedStyle(() => ({ transform: [{ translateY: sunk.get() * travel }] }));
  // A width of 0 means none was given: the button then stretches, unless `autoWidth` centres it.
  const ownWidth = width > 0 ? { width } : undefined;
  return (
    <FlexView {...ownWidth} alignSelf={autoWidth || ownWidth ? 'center' : 'stretch'}>
      <Pressable
        {...rest}
        disabled={disabled}
        onPressIn={() => key.pressIn()}
        onPress={key.press}
        onPressOut={() => key.pressOut()}
      >
        {renderBackground({ style: { ...StyleSheet.absoluteFill, transform: [{ translateY: depth }] } })}
        <Animated.View style={[ownWidth, sinking]}>{renderForeground({ style: styles.face })}</Animated.View>
      </Pressable>
      <Separator height={depth} transparent />
    </FlexView>
  );
}

const styles = StyleSheet.create({ face: { overflow: 'hidden' } });
