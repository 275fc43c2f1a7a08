/*
 * Fills the bottom sheet that explains belts: fixed rows of facts first, then a card for each belt
 * earned in past programs. Those programs are loaded by the student's id and filtered down to the
 * ones whose belt is known. Each remaining program goes to PastProgram, which looks the belt up
 * once more for its picture and colour. When none remain, the second section is left out with its
 * heading.
 */
import { StyleSheet, View } from 'react-native';
import type { BottomSheetProps } from '../../../components/bottom-sheet/BottomSheet';
import { SheetScroll } from '../../../components/bottom-sheet/SheetScroll';
import { withBottomSheet } from '../../../components/bottom-sheet/withBottomSheet';
import { RemoteImage } from '../../../components/RemoteImage';
import { Text } from '../../../components/Text';
import { useResource } from '../../../hooks/useResource';
import {
  VALUE_PROP_ICON_FLAG_IMG,
  VALUE_PROP_ICON_SUCCESS_IMG,
  VALUE_PROP_ICON_TPR_IMG,
  VALUE_PROP_ICON_UPGRADE_IMG,
} from '../../../img';
import { beltsData } from '../../../img/belts';
import type { BELTS_BSHEET } from '../../../routes';
import type { BeltSummary } from '../../../store/resources/records/rewards';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';
import { type InfoRow, InfoRows } from './InfoRows';

/**
 * Each entry is a tuple, so the order of image, number, title and text matters. The rows don't
 * depend on loaded data and show at once.
 */
const ROWS: InfoRow[] = [
  [VALUE_PROP_ICON_SUCCESS_IMG, 4, 'Eligibility', 'Only Students enrolled in Tovalen classes carn earn belts'],
  [VALUE_PROP_ICON_TPR_IMG, 4, 'Significance', 'Your belt in any program shows your level of mastery in that program'],
  [VALUE_PROP_ICON_FLAG_IMG, 3, 'Journey', 'Every program starts with a white belt and ends with a black belt'],
  [VALUE_PROP_ICON_UPGRADE_IMG, 3, 'Upgrade', 'Master more goals in the program to upgrade your belt'],
];

function Belts({ student }: BottomSheetProps<typeof BELTS_BSHEET>) {
  const { GUTTER } = useTheme().LAYOUT;
  // Until the answer arrives the list is empty, so the sheet opens with the fixed rows alone and
  // the past belts appear below them later.
  const { data = [] } = useResource('beltPreviousProgram', student.id, { reads: 'once' });
  // Drops programs with no belt yet and those whose belt type beltsData doesn't have. Filtering
  // here and not only in PastProgram makes earned.length the number of cards really drawn;
  // otherwise the heading could stand over nothing.
  const earned = data.filter(({ last_achieved }) => beltsData[last_achieved ?? '']);
  return (
    <SheetScroll contentContainerStyle={{ paddingBottom: 1.5 * GUTTER }}>
      <InfoRows rows={ROWS} />
      {earned.length > 0 && (
        <View style={{ marginTop: 2 * GUTTER, paddingHorizontal: GUTTER, gap: GUTTER }}>
          <Text renderAs="eyebrow2" role="heading">
            BELTS ACHIEVED IN PAST PROGRAMS
          </Text>
          {earned.map((program) => (
            <PastProgram key={program.program_id} program={program} />
          ))}
        </View>
      )}
    </SheetScroll>
  );
}

function PastProgram({ program }: { program: BeltSummary }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const belt = beltsData[program.last_achieved ?? ''];
  // The filter in Belts has already removed such programs, but the lookup can still be undefined
  // to TypeScript. The return has to stay below useTheme so that the hook runs on every render.
  if (!belt) return null;
  // The card takes the belt's own colour as its background.
  const card = { padding: GUTTER, gap: GUTTER, borderRadius: GUTTER / 2, backgroundColor: belt.hex };
  // A white belt gets a thin grey border to mark the edge of its card. The test is an exact match,
  // so a white written as #FFFFFF or #fff would get none. The scaled size is spread after the
  // image's own props so that it takes their place, and missing counts show as 0, giving 0/0 when
  // both are absent.
  return (
    <View style={[styles.row, card, belt.hex === '#ffffff' && { borderWidth: 1, borderColor: CLRS.GREY_2 }]}>
      <RemoteImage {...belt.image} {...getScaledImageByWidth(belt.image, 4.5 * GUTTER)} alt={belt.displayName} />
      <View style={styles.text}>
        <Text renderAs="body1Medium" numberOfLines={1}>
          {`${program.achieved ?? 0}/${program.total ?? 0} Goals Mastered!`}
        </Text>
        <Text renderAs="body3" color="BLACK_75" numberOfLines={1}>
          {program.program_name}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, text: { flex: 1 } });

export const BeltsRewardInfo = withBottomSheet(Belts, { headerTitle: 'Belts', contentScrollable: true });
