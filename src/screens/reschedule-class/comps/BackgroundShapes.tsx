/*
 * Draws the coloured top that the screens of rescheduling share, and the title upon it. The ground
 * is positioned absolutely and takes no room, so the app bar and whatever follows are laid out as
 * if it weren't there. The menu takes the student from the current route, so a screen that shows
 * these shapes needs `student` in its params.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AppBar } from '../../../components/AppBar';
import { Container } from '../../../components/Container';
import { Pressable } from '../../../components/Pressable';
import { RemoteImage } from '../../../components/RemoteImage';
import { Text } from '../../../components/Text';
import type { StudentRecord } from '../../../constants/records';
import { useInsets } from '../../../device/insets';
import { useOpenRoute } from '../../../hooks/openRoute';
import { useHitSlop } from '../../../hooks/useHitSlop';
import { STAR_BURST_2_IMG, SYSTEM_ICON_MORE_VERTICAL_IMG } from '../../../img';
import { RESCHEDULE_CLASS_MORE_ITEMS } from '../../../routes';
import { useTheme } from '../../../theme/useTheme';

/** The orange top with the way out, also while nothing else is there. The white part lies over its lower end. */
export function BackgroundShapes() {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER, APP_BAR_HEIGHT } = LAYOUT;
  const { top } = useInsets();
  // With a gutter of 16 the picture is 500 wide, and is moved about 91 up and 210 to the left, so
  // that only a part of it shows.
  const size = 31.25 * GUTTER;
  return (
    <>
      <View
        style={[styles.ground, { height: top + APP_BAR_HEIGHT + 5.5 * GUTTER, backgroundColor: CLRS.ORANGE_4 }]}
        pointerEvents="none"
      >
        <View style={{ marginTop: -5.68 * GUTTER, marginLeft: -13.125 * GUTTER }}>
          <RemoteImage {...STAR_BURST_2_IMG} width={size} height={size} tintColor={CLRS.ORANGE_3} alt="" />
        </View>
      </View>
      <AppBar rightComponent={MoreItems} />
    </>
  );
}

/**
 * Handed to the app bar as a component, without props from here; that is why it finds the student
 * itself.
 */
function MoreItems() {
  const { GUTTER } = useTheme().LAYOUT;
  // The type is only asserted: nothing checks at run time that the route has such params.
  const { student } = useRoute<RouteProp<{ route: { student: StudentRecord } }>>().params;
  const open = useOpenRoute();
  return (
    <Pressable
      label="more items"
      aria-label="More"
      hitSlop={useHitSlop({ all: GUTTER / 2 })}
      onPress={() => open(RESCHEDULE_CLASS_MORE_ITEMS, { student })}
    >
      <RemoteImage {...SYSTEM_ICON_MORE_VERTICAL_IMG} width={1.5 * GUTTER} height={1.5 * GUTTER} alt="" />
    </Pressable>
  );
}

/** Stands on the orange, and ends with the round upper edge of the white part. */
export function Title({ children }: { children: string }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Smaller than the height of the strip below (20 against 24 with a gutter of 16), so the curves
  // end within it and its sides meet the white part straight.
  const radius = 1.25 * GUTTER;
  return (
    <>
      <Container inherit={false} gutterX={1} style={{ paddingBottom: 1.5 * GUTTER }}>
        <Text renderAs="h4" role="heading">
          {children}
        </Text>
      </Container>
      <View
        style={{
          height: 1.5 * GUTTER,
          backgroundColor: CLRS.WHITE,
          borderTopLeftRadius: radius,
          borderTopRightRadius: radius,
        }}
      />
    </>
  );
}

/**
 * Without `overflow` the picture would stick out below the coloured ground.
 */
const styles = StyleSheet.create({ ground: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden' } });
