/*
 * Draws the bar at the top of a screen, with a back arrow, a title on one line and a component at
 * the right end, each of which can be left out. The theme sets one colour for arrow and title and
 * is handed on to the right component, which has to colour itself. The arrow reads the navigation
 * even when onBackPress is given, so it has to stand inside a navigator.
 */
import { useNavigation } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { uncover } from '../device/pressGuard';
import { useHitSlop } from '../hooks/useHitSlop';
import { useSameHandler } from '../hooks/useSameHandler';
import { picture } from '../img/picture';
import { useTheme } from '../theme/useTheme';
import { getScaledImageByWidth } from '../utils/sizes';
import { Col } from './Col';
import { Pressable } from './Pressable';
import { RemoteImage } from './RemoteImage';
import { Row } from './Row';
import { Separator } from './Separator';
import { Text } from './Text';

const BACK = picture('system_icon_back', [24, 24]);

export type AppBarLook = 'light' | 'dark';

type Props = {
  /**
   * An empty title draws no heading, just like a missing one.
   */
  title?: string;
  /** Begins below the phone's status bar. */
  safearea?: boolean;
  backButton?: boolean;
  onBackPress?: () => void;
  theme?: AppBarLook;
  /**
   * A component, not an element, so that the bar can pass it the theme. Define it outside of the
   * drawing function: a new function each time would mount anew and lose its state.
   */
  rightComponent?: ComponentType<{ theme: AppBarLook }>;
};

export function AppBar({
  title,
  safearea = true,
  backButton = true,
  onBackPress,
  theme = 'light',
  rightComponent: Right,
}: Props) {
  const { APP_BAR_HEIGHT } = useTheme().LAYOUT;
  const { top } = useSafeAreaInsets();
  // The theme names the ground, not the ink: light gives black.
  const color = theme === 'light' ? 'BLACK' : 'WHITE';
  return (
    <>
      {safearea && <Separator height={top} />}
      <Row alignItems="center" height={APP_BAR_HEIGHT} gutterX={1}>
        {backButton && (
          <Col alignSelf="stretch" justifyContent="center">
            <BackIcon color={color} onPress={onBackPress} />
          </Col>
        )}
        {Boolean(title) && (
          <Col auto>
            <Text renderAs="h4" color={color} numberOfLines={1} role="heading">
              {title}
            </Text>
          </Col>
        )}
        {Right && (
          <Col alignSelf="stretch" justifyContent="center" autoRight>
            <Right theme={theme} />
          </Col>
        )}
      </Row>
    </>
  );
}

function BackIcon({ color, onPress }: { color: 'BLACK' | 'WHITE'; onPress?: () => void }) {
  const { LAYOUT, CLRS } = useTheme();
  const navigation = useNavigation();
  const hitSlop = useHitSlop({ all: LAYOUT.GUTTER / 2 });
  // With a gutter of 16, say, the arrow is 24 wide and its touch area is given 8 more.
  const size = getScaledImageByWidth(BACK, 1.5 * LAYOUT.GUTTER);
  // A new one after the first tap would let the second half of a double tap go back once more.
  const press = useSameHandler(() => {
    // The caller's handler replaces the whole default: neither uncover nor goBack runs, so it has
    // to leave the screen itself if that is wanted.
    if (onPress) return onPress();
    uncover();
    navigation.goBack();
  });
  return (
    <Pressable label="AppBar Back Icon" aria-label="Back" hitSlop={hitSlop} onPress={press}>
      <RemoteImage {...BACK} {...size} tintColor={CLRS[color]} />
    </Pressable>
  );
}
