/*
 * Draws one sheet in a block's list: a state icon, the title, the report on it, and up to two ways
 * to go on. The dots open a menu that gets the whole sheet, and the button opens the worksheet
 * directly. Which of them appear follows from the flags in the sheet's data; nothing is kept in
 * state here.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../components/Button';
import { Text } from '../../../components/older/Text';
import { IconButton } from '../../../components/older/widgets/IconButton';
import { RemoteImage } from '../../../components/RemoteImage';
import { NODE_LABELS, SHEET_PEMISSION_CODE } from '../../../constants/curriculum';
import { useOpenRoute } from '../../../hooks/openRoute';
import { MORE_DOTS_IMG } from '../../../img';
import { TREL_WORKSHEET_MENU_BOTTOM_SHEET } from '../../../routes';
import type { ChapterSheet } from '../../../store/resources/trelChapters';
import { useTheme } from '../../../theme/useTheme';
import { getButtonLabel, STATE_ICONS } from '../sheet';
import { useOpenWorksheet } from '../useOpenWorksheet';
import { SheetReport } from './SheetReport';

/**
 * The rule is drawn above an item, not below. The first goes without, since the block's header
 * already ends in one.
 */
export function SheetItem({ sheet, isFirst }: { sheet: ChapterSheet; isFirst: boolean }) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const open = useOpenRoute();
  const openWorksheet = useOpenWorksheet();
  // Without the default a nameless sheet would be read out as 'More for undefined'.
  const { title = '', node_type, can_start, can_resume, can_redo, can_review, can_reattempt, permissions } = sheet;
  const code = permissions?.can_do?.code ?? '';
  // A code without an icon leaves its box empty but in place, so titles stay in line. The scale is
  // a transform and moves nothing: with a gutter of 16 the box stays 18 wide, while a scale of
  // 1.475 draws the picture about 26.6 wide.
  const icon = STATE_ICONS[code];
  const nodeLabel = NODE_LABELS[node_type ?? ''];
  // 'Resume' is what remains when neither flag is set. That holds because the button needs one of
  // the three flags, so by then it must be `can_resume`.
  const label = getButtonLabel(can_redo, can_start);

  // The button needs access as well as a flag, while the dots ask only for `can_review` or
  // `can_reattempt`. A locked item is dimmed as a whole, apart from the rule above it.
  return (
    <>
      {!isFirst && <View style={[styles.rule, { marginHorizontal: GUTTER, backgroundColor: COLORS.SILVER_XDARK }]} />}
      <View style={[{ padding: GUTTER, gap: GUTTER }, code === SHEET_PEMISSION_CODE.LOCKED && styles.locked]}>
        <View style={[styles.row, { gap: 0.75 * GUTTER }]}>
          <View style={{ width: 1.125 * GUTTER, height: 1.125 * GUTTER, marginTop: GUTTER / 8 }}>
            {icon && (
              <View style={{ transform: [{ scale: icon.scale }] }}>
                <RemoteImage {...icon.picture} width={1.125 * GUTTER} height={1.125 * GUTTER} alt="" />
              </View>
            )}
          </View>
          <View style={[styles.text, { gap: GUTTER / 2 }]}>
            <Text size="medium" weight="medium">
              {nodeLabel && (
                <Text size="medium" weight="medium" italic>
                  {`${nodeLabel} • `}
                </Text>
              )}
              {title}
            </Text>
            <SheetReport sheet={sheet} />
          </View>
          {(can_review || can_reattempt) && (
            <IconButton
              aria-label={`More for ${title}`}
              icon={MORE_DOTS_IMG}
              width={MORE_DOTS_IMG.width}
              height={MORE_DOTS_IMG.height}
              onPress={() => open(TREL_WORKSHEET_MENU_BOTTOM_SHEET, { sheet })}
            />
          )}
        </View>
        {permissions?.can_do?.access && (can_start || can_resume || can_redo) && (
          <Button
            label={label}
            aria-label={`${label}, ${title}`}
            size="small"
            renderAs="secondary"
            width={8 * GUTTER}
            alignSelf="flex-end"
            onPress={() => openWorksheet(sheet, label)}
          />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  rule: { height: 1, opacity: 0.4 },
  locked: { opacity: 0.5 },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  text: { flex: 1 },
});
