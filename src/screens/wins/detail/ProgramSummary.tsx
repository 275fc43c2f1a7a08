/*
 * Draws one row of the belt ladder, whose state comes from comparing its place in beltsData with
 * that of the belt achieved last. Belts up to that one count as earned, and the belt itself is
 * current, with a larger picture, its own background colour and an animation. The last line of
 * text follows the state: how long ago the belt was earned, or how many goals are still to go.
 */
import { StyleSheet, View } from 'react-native';
import { RemoteImage } from '../../../components/RemoteImage';
import { Text } from '../../../components/Text';
import { useNow } from '../../../hooks/useNow';
import { SYSTEM_ICON_LOCK_IMG } from '../../../img';
import { beltsData } from '../../../img/belts';
import type { BeltMilestone } from '../../../store/resources/beltProgramSummary';
import { useTheme } from '../../../theme/useTheme';
import { diffFromCurrentDay } from '../../../utils/dates';
import { BeltAnimation } from '../comps/BeltAnimation';
import { goalsAwayText, goalsForBeltText } from '../texts';

type Props = { belt: BeltMilestone; achievedGoals: number; lastAchievedBelt: string };

/** A step of the ladder: earned, current, or still to come. */
export function ProgramSummary({ belt, achievedGoals, lastAchievedBelt }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const now = useNow(60_000);
  const own = beltsData[belt.type];
  const current = beltsData[lastAchievedBelt];
  // The hooks have all run by this point, so leaving early doesn't change their order between
  // renders.
  if (!own) return null;
  const isCurrent = belt.type === lastAchievedBelt;
  // When the last achieved belt isn't in beltsData, current is undefined and no row counts as
  // earned. Otherwise the orders are compared: with a current order of 3, a belt of order 2 is
  // earned and one of order 4 is not.
  const isEarned = current !== undefined && own.order <= current.order;
  // Black closes the ladder: its row has no line below it and, even when current, no lock, as no
  // further belt follows.
  const isLast = belt.type === 'Black';
  const goals = belt.goals_to_master;
  const picture = isCurrent
    ? { width: 6.375 * GUTTER, height: 5 * GUTTER }
    : { width: 4.5 * GUTTER, height: 3.5 * GUTTER };
  const border = isLast
    ? undefined
    : isCurrent
      ? { borderBottomWidth: GUTTER / 4, borderColor: CLRS.YELLOW_4 }
      : { borderBottomWidth: GUTTER / 16, borderColor: CLRS.GREY_1 };
  // Without as const the colours would widen to string and lose their literal types before they
  // are spread into Text.
  const detail = { color: isEarned ? ('BLACK' as const) : ('GREY_2' as const), opacity: isEarned ? 0.75 : 1 };
  // An earned belt without a timestamp shows an empty line here.
  const when = belt.achieved_on_ts === undefined ? '' : `Earned ${diffFromCurrentDay(belt.achieved_on_ts, now)}`;
  // Both numbers count from the start of the program: a belt at 20 goals with 15 achieved is 5
  // away. The floor of 0 covers a student who is already past the mark, where 12 less 15 would
  // give -3.
  const away = goals === undefined ? '' : goalsAwayText(Math.max(0, goals - achievedGoals));
  return (
    <View>
      <View
        style={[
          styles.row,
          border,
          { minHeight: 5 * GUTTER, gap: GUTTER, paddingHorizontal: isCurrent ? GUTTER / 2 : 1.5 * GUTTER },
          isCurrent && { backgroundColor: own.hex },
        ]}
      >
        <View style={picture}>
          <RemoteImage {...own.image} {...picture} resizeMode="contain" opacity={isEarned ? 1 : 0.4} alt="" />
          {isCurrent && <BeltAnimation width={picture.width} />}
        </View>
        <View style={styles.text}>
          <Text renderAs="body1Medium" color={isEarned ? 'BLACK' : 'GREY_2'}>
            {own.displayName}
          </Text>
          {goals !== undefined && (
            <Text renderAs="body2" {...detail}>
              {goalsForBeltText(isEarned, goals)}
            </Text>
          )}
          <Text renderAs="body3" {...detail}>
            {isEarned ? when : away}
          </Text>
        </View>
      </View>
      {isCurrent && !isLast && <LockBadge />}
    </View>
  );
}

/**
 * The badge is 2 gutters high and hangs 1 gutter below the row, so its middle lies on the row's
 * lower edge and half of it covers the next row. That works only while the list cells stack
 * earlier rows above later ones. The full-width wrapper centres it and lets touches through.
 */
function LockBadge() {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const icon = 1.25 * GUTTER;
  const box = { width: 2 * GUTTER, height: 2 * GUTTER, borderRadius: GUTTER / 2, borderWidth: GUTTER / 8 };
  return (
    <View style={[styles.badge, { bottom: -GUTTER }]}>
      <View style={[styles.lock, box, { backgroundColor: CLRS.YELLOW_3, borderColor: CLRS.YELLOW_4 }]}>
        <RemoteImage {...SYSTEM_ICON_LOCK_IMG} width={icon} height={icon} tintColor={CLRS.BLACK} alt="" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
  badge: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  lock: { alignItems: 'center', justifyContent: 'center' },
});
