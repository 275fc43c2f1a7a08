/*
 * Sums up a sheet below its title: tags, the reason for its present state, the accuracy once it is
 * finished, and the picture of its last badge. The choices are made by the helpers in `../sheet`;
 * here they are only turned into views.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { RemoteImage } from '../../../components/RemoteImage';
import { SHEET_PEMISSION_CODE } from '../../../constants/curriculum';
import type { ChapterSheet } from '../../../store/resources/trelChapters';
import { useTheme } from '../../../theme/useTheme';
import {
  BADGES,
  getAccuracyBackgroundColor,
  getNonProntoReward,
  getPills,
  type PillType,
  wholeAccuracy,
} from '../sheet';

/**
 * `undefined` is part of the type so that `includes` takes the code of a sheet without
 * permissions, which is simply not found.
 */
const FINISHED: (string | undefined)[] = [SHEET_PEMISSION_CODE.NOT_CLEARED, SHEET_PEMISSION_CODE.COMPLETED];

export function SheetReport({ sheet }: { sheet: ChapterSheet }) {
  const { GUTTER, CONTAINER_WIDTH } = useTheme().LAYOUT;
  const permission = sheet.permissions?.can_do;
  // No badge, or one that `BADGES` doesn't know, gives no picture, and its place is left out.
  const picture = BADGES[getNonProntoReward(sheet.rewards) ?? ''];
  // The type can be a pill's key since `getPills` names none twice. The accuracy is compared with
  // `undefined`, so a 0 is still shown; an empty reason gives way to the fixed text.
  return (
    <View style={styles.row}>
      <View style={{ gap: GUTTER / 2 }}>
        <View style={[styles.pills, { gap: GUTTER / 2 }]}>
          {getPills(sheet).map((type) => (
            <Pill key={type} type={type} />
          ))}
        </View>
        <Text size="small" style={{ width: 0.58 * CONTAINER_WIDTH }}>
          {permission?.reason || 'Please give me the reason.'}
        </Text>
        {/* A teacher may still have to mark it. */}
        {FINISHED.includes(permission?.code) && sheet.accuracy !== undefined && (
          <SheetAccuracy whole={wholeAccuracy(sheet.accuracy)} />
        )}
      </View>
      {picture && (
        <View style={styles.reward}>
          <RemoteImage {...picture} width={2.5 * GUTTER} height={2.5 * GUTTER} resizeMode="contain" alt="" />
        </View>
      )}
    </View>
  );
}

/**
 * Takes the number already cut, so that text and colour can't disagree: 90.9 arrives as 90 and
 * gets the colour for 90.
 */
function SheetAccuracy({ whole }: { whole: number }) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const chip = { height: GUTTER, width: 7.4 * GUTTER, backgroundColor: getAccuracyBackgroundColor(whole) };
  return (
    <View style={[styles.chip, chip]}>
      <Text size="small" weight="bold" color={COLORS.WHITE}>{`ACCURACY  ${whole}%`}</Text>
    </View>
  );
}

/**
 * Each `PillType` must have its text here, or the file doesn't compile.
 */
const PILL_TEXTS: Record<PillType, string> = {
  INCLASS: 'CW',
  ATHOME: 'HW',
  OPTIONAL: 'OPTIONAL',
  SUBJECTIVE: 'SUBJECTIVE',
};

function Pill({ type }: { type: PillType }) {
  const { LAYOUT, COLORS } = useTheme();
  const isOutlined = type === 'OPTIONAL' || type === 'SUBJECTIVE';
  const fill = type === 'ATHOME' ? COLORS.BLACK : COLORS.DARK_BLUE;
  // A filled pill has a border too, in the colour of its fill, so both looks come out the same
  // size.
  const look = isOutlined
    ? { backgroundColor: COLORS.WHITE, borderColor: COLORS.DARK_BLUE }
    : { backgroundColor: fill, borderColor: fill };
  return (
    <View style={[styles.pill, { paddingHorizontal: LAYOUT.GUTTER / 2 }, look]}>
      <Text size="small" align="center" color={isOutlined ? COLORS.DARK_BLUE : COLORS.WHITE}>
        {PILL_TEXTS[type]}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  pills: { flexDirection: 'row' },
  reward: { alignSelf: 'flex-end' },
  chip: { borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  pill: { borderWidth: 1, borderRadius: 20 },
});
