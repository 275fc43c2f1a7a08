/*
 * Shows a turning picture with an optional message, and tells the caller when the loader may go.
 * The turning runs on its own; the completion hook compares the time since mounting with the
 * minimum once `finishLoading` is set. The loader doesn't hide itself: the caller does that in
 * `onLoadingComplete`.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { clock } from '../../../device/clock';
import { ROCKET_LOADING_IMG } from '../../../img';
import { COLORS } from '../../../theme/colors';
import { useTheme } from '../../../theme/useTheme';
import { RemoteImage } from '../../RemoteImage';
import { FlexView } from '../FlexView';
import { Text } from '../Text';

type Props = {
  size?: 'small' | 'large';
  message?: string;
  messageColor?: string;
  /** The loader is seen at least this long, so that it doesn't flash. */
  minimumDurarion?: number;
  finishLoading?: boolean;
  /** Has to stay the same function: a new one is called, too. */
  onLoadingComplete?: () => void;
};

const LARGE = 176;
const TURN = { duration: 1000, easing: Easing.linear };
/**
 * One function for all renders, so the default doesn't make the completion effect run again.
 */
const nothing = () => {};

export function Loader(props: Props) {
  const { size, message, messageColor = COLORS.DODGER_BLUE_XXLIGHT, ...completion } = props;
  const { GAP } = useTheme().LAYOUT;
  useCompletion(completion);
  const small = size === 'small';
  const side = small ? LARGE / 2 : LARGE;
  return (
    <FlexView accessible role="progressbar" aria-label={message || 'Loading'}>
      <Turning>
        <RemoteImage {...ROCKET_LOADING_IMG} width={side} height={side} resizeMode="cover" />
      </Turning>
      {Boolean(message) && (
        <FlexView gap={GAP}>
          <Text weight="bold" align="center" color={messageColor} size={small ? 'medium' : 'xlarge'}>
            {message}
          </Text>
        </FlexView>
      )}
    </FlexView>
  );
}

function Turning({ children }: { children: React.ReactNode }) {
  const turns = useSharedValue(0);
  // One full turn a second without end; the jump from 1 to 0 isn't seen, as 360 degrees look like
  // 0.
  useEffect(() => turns.set(withRepeat(withTiming(1, TURN), -1)), [turns]);
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${turns.get() * 360}deg` }] }));
  return (
    <View style={{ alignItems: 'center' }}>
      <Animated.View style={turning}>{children}</Animated.View>
    </View>
  );
}

function useCompletion(props: Pick<Props, 'minimumDurarion' | 'finishLoading' | 'onLoadingComplete'>) {
  const { minimumDurarion = 1000, finishLoading = false, onLoadingComplete = nothing } = props;
  // The clock's function is passed, not called, so React reads it once on mounting and later
  // renders keep that time.
  const [shownAt] = useState(clock.steady);
  useEffect(() => {
    // Until loading has finished no timer is set, however long the loader has been up.
    if (!finishLoading) return;
    const elapsed = clock.steady() - shownAt;
    if (elapsed > minimumDurarion) return onLoadingComplete();
    // Waits for the rest only: with a minimum of 1000, finishing after 300 ms leaves 700 ms to
    // wait, while after 1500 ms the line above has already called back at once.
    const timer = setTimeout(onLoadingComplete, minimumDurarion - elapsed);
    // Unmounting, or `finishLoading` going back to false, drops a call that is still waiting.
    return () => clearTimeout(timer);
  }, [finishLoading, minimumDurarion, onLoadingComplete, shownAt]);
}
