/*
 * Draws the strip above the tabs, below a spacer as high as the top inset: the child and its
 * switcher on the left, coins and streak on the right. The route name steers what is mounted:
 * coins stand on the wins tab or in an overlay opened from it, and the overlay's copy goes without
 * the data listener, so that there is no second one beside the tabs' own. The parts that load a
 * child's data are keyed by its id and begin anew when the child changes.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Boundary } from '../../../components/boundary/Boundary';
import { Pressable } from '../../../components/Pressable';
import type { StudentRecord } from '../../../constants/records';
import { StatusBar } from '../../../device/StatusBar';
import { useOpenRoute } from '../../../hooks/openRoute';
import { PROFILE_SWITCHER_MODAL, STREAK_OVERLAY_MODAL, WINS_SCREEN } from '../../../routes';
import { useTheme } from '../../../theme/useTheme';
import { getShortName } from '../../../utils/students';
import { CoinsContainer } from './CoinsContainer';
import { DataListener } from './DataListener';
import { Student } from './Student';
import { StreakContainer } from './streak/StreakContainer';

type Props = {
  /** The open tab's, or the streak overlay's, which draws a copy of this header. */
  routeName: string;
  student: StudentRecord;
  /**
   * Dark means white text on gray with light status bar content; light means regular text on white
   * with dark content.
   */
  theme: 'dark' | 'light';
  /** The overlay was opened from the wins tab. */
  isWinsTab?: boolean;
  /** Closes the overlay, then goes on with what it is given. */
  closeModal?: (after?: () => void) => void;
};

/**
 * The streak gets closeModal behind a function that drops its arguments, so that a press event,
 * say, can't be taken for the step to run after closing.
 */
export function Header({ routeName, student, theme, isWinsTab, closeModal }: Props) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER, CONTAINER_WIDTH, HOME_TABS_HEADER_HEIGHT } = LAYOUT;
  const { top } = useSafeAreaInsets();
  // False while another screen has the focus; the status bar is then left to that screen.
  const isFocused = useIsFocused();
  const open = useOpenRoute();
  const isDark = theme === 'dark';
  const colors = isDark
    ? { background: COLORS.GRAY, font: COLORS.WHITE }
    : { background: COLORS.WHITE, font: COLORS.TEXT_REGULAR };

  // On the tabs the switcher opens at once. In the overlay it is handed over as the next step,
  // since the overlay has to close first.
  const switchChild = () => {
    const openSwitcher = () => open(PROFILE_SWITCHER_MODAL);
    if (closeModal) closeModal(openSwitcher);
    else openSwitcher();
  };

  return (
    <View style={{ backgroundColor: colors.background, paddingHorizontal: GUTTER }}>
      {isFocused && <StatusBar content={isDark ? 'light' : 'dark'} />}
      {routeName !== STREAK_OVERLAY_MODAL.ROUTE && <DataListener key={student.id} studentId={student.id} />}
      <View style={{ height: top }} />
      <View style={[styles.row, { height: HOME_TABS_HEADER_HEIGHT }]}>
        <View style={[styles.left, { width: 0.575 * CONTAINER_WIDTH }]}>
          <Pressable
            label="Student switcher"
            aria-label={`${getShortName(student.name)}, change child`}
            alignSelf="flex-start"
            style={styles.switcher}
            onPress={switchChild}
          >
            <Student student={student} fontColor={colors.font} routeName={routeName} />
          </Pressable>
        </View>
        <View style={styles.right}>
          <Boundary>
            {(isWinsTab || routeName === WINS_SCREEN.ROUTE) && <CoinsContainer key={student.id} student={student} />}
          </Boundary>
          <Boundary>
            <StreakContainer
              key={student.id}
              student={student}
              theme={theme}
              routeName={routeName}
              closeModal={closeModal && (() => closeModal())}
            />
          </Boundary>
        </View>
      </View>
    </View>
  );
}

/**
 * The left side takes 0.575 of the container, 230 of 400, and may shrink; the switcher can't grow
 * wider than that, so a long name does not push the coins and streak away. The automatic margin
 * holds those at the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  left: { flexShrink: 1 },
  switcher: { maxWidth: '100%' },
  right: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto', gap: 12 },
});
