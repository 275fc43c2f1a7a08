/*
 * Offers the other ways to open a sheet, as buttons in a bottom sheet. The options come from
 * `getMenuOptions`; a press closes the bottom sheet, then leaves the menu's route, and then opens
 * the worksheet in the chosen mode.
 */
import { View } from 'react-native';
import { Button } from '../../components/Button';
import type { BottomSheetProps } from '../../components/bottom-sheet/BottomSheet';
import { BottomSheetHeader } from '../../components/bottom-sheet/BottomSheetHeader';
import { withBottomSheet } from '../../components/bottom-sheet/withBottomSheet';
import { useCloseRoute } from '../../hooks/openRoute';
import type { TREL_WORKSHEET_MENU_BOTTOM_SHEET } from '../../routes';
import { useTheme } from '../../theme/useTheme';
import { getMenuOptions } from './sheet';
import { useOpenWorksheet } from './useOpenWorksheet';

/** The second ways into a sheet. */
function Menu({ route, closeBottomSheet }: BottomSheetProps<typeof TREL_WORKSHEET_MENU_BOTTOM_SHEET>) {
  const { sheet } = route.params;
  const { GUTTER } = useTheme().LAYOUT;
  const openWorksheet = useOpenWorksheet();
  const leave = useCloseRoute();
  // The mode can serve as key because `getMenuOptions` gives each mode at most once. With no
  // options only the title is left.
  return (
    <>
      <BottomSheetHeader title={sheet.title ?? ''} numberOfLines={10} />
      <View style={{ gap: GUTTER, marginTop: GUTTER / 2, marginHorizontal: 3.5 * GUTTER, marginBottom: 1.5 * GUTTER }}>
        {getMenuOptions(sheet).map(({ label, mode }) => (
          <Button
            key={mode}
            label={label}
            renderAs="secondary"
            onPress={() =>
              closeBottomSheet(() => {
                // The menu goes first: out of sight it would still lie over the block.
                leave();
                // The label goes along because it ends up in the worksheet's params: 'Review'
                // becomes 'Review Sheet'.
                openWorksheet(sheet, label, mode);
              })
            }
          />
        ))}
      </View>
    </>
  );
}

export const WorksheetMenu = withBottomSheet(Menu);
