/*
 * Draws one button of the bottom bar: an icon, its label underneath and, when there is news, a red
 * dot beside the icon. The look comes from a table keyed by route name, and whether the tab is
 * open follows from comparing two indexes, so nothing is kept in state here. A press is only
 * reported through the callback, along with the tab's focus, name and key; whether to navigate is
 * left to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { FlexView } from '../../components/FlexView';
import { Pressable } from '../../components/Pressable';
import { SVGImage } from '../../components/SVGImage';
import { Text } from '../../components/Text';
import type { SVGPicture } from '../../hooks/useSVGDimensions';
import { ACCOUNT_SCREEN, LEARN_SCREEN, PLAY_SCREEN, PROGRESS_TABS, WINS_SCREEN } from '../../routes';
import type { ColorName } from '../../theme/clrs';
import { useTheme } from '../../theme/useTheme';
import { Bars, Book, Cup, Gamepad, Person } from './icons';

type Look = { label: string; Icon: SVGPicture; color: ColorName };

/**
 * A route that joins the bar needs an entry here: Tab looks its name up without a fallback, and
 * taking the label from a missing entry throws.
 */
const LOOKS: Record<string, Look> = {
  [PLAY_SCREEN.ROUTE]: { label: PLAY_SCREEN.LABEL, Icon: Gamepad, color: 'ORANGE_4' },
  [LEARN_SCREEN.ROUTE]: { label: LEARN_SCREEN.LABEL, Icon: Book, color: 'YELLOW_4' },
  [WINS_SCREEN.ROUTE]: { label: WINS_SCREEN.LABEL, Icon: Cup, color: 'PURPLE_4' },
  [PROGRESS_TABS.ROUTE]: { label: PROGRESS_TABS.LABEL, Icon: Bars, color: 'GREEN_4' },
  [ACCOUNT_SCREEN.ROUTE]: { label: ACCOUNT_SCREEN.LABEL, Icon: Person, color: 'BLUE_4' },
};

type Props = {
  routeName: string;
  routeKey: string;
  /** Of the tab that is open. */
  stateIndex: number;
  index: number;
  /** There is something new behind it. */
  hasDot: boolean;
  onPress: (isFocused: boolean, routeName: string, routeKey: string) => void;
};

export function Tab({ routeName, routeKey, stateIndex, index, hasDot, onPress }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER, HOME_TABS_HEIGHT } = LAYOUT;
  // With stateIndex 1, the tab at index 1 gets its colour as fill and a black outline; the others
  // stay transparent with a grey outline.
  const isFocused = stateIndex === index;
  const { label, Icon, color } = LOOKS[routeName] as Look;
  return (
    <Pressable
      role="tab"
      aria-selected={isFocused}
      aria-label={hasDot ? `${label}, new` : label}
      label={`Home Tab: ${label}`}
      onPress={() => onPress(isFocused, routeName, routeKey)}
    >
      <FlexView height={HOME_TABS_HEIGHT} alignItems="center" justifyContent="center">
        <View>
          <SVGImage
            SVGComponent={Icon}
            height={1.75 * GUTTER}
            fill={isFocused ? CLRS[color] : CLRS.TRANSPARENT}
            stroke={isFocused ? CLRS.BLACK : CLRS.GREY_4}
            strokeWidth={1.75}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          {hasDot && (
            <FlexView
              background="RED"
              width={0.375 * GUTTER}
              height={0.375 * GUTTER}
              borderRadius={0.25 * GUTTER}
              style={[styles.dot, { top: 0.25 * GUTTER, right: -0.75 * GUTTER }]}
            />
          )}
        </View>
        <Text renderAs={isFocused ? 'cta3' : 'body3'} color={isFocused ? 'BLACK' : 'BLACK_75'} numberOfLines={1}>
          {label}
        </Text>
      </FlexView>
    </Pressable>
  );
}

/**
 * Out of the flow, so the icon stays centred whether or not the dot is there.
 */
const styles = StyleSheet.create({ dot: { position: 'absolute' } });
