/*
 * Draws the page of one block: a card with the block's status, its trophy and a row for each sheet
 * shown so far, and a picture at the bottom. The status is worked out from the whole list, while
 * the rows come from `useGrowingList`. Each row is memoized and has a boundary of its own. Without
 * sheets only the picture is left.
 */
import { type ComponentProps, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardBoundary } from '../../components/boundary/CardBoundary';
import { Card } from '../../components/older/Card';
import { RemoteImage } from '../../components/RemoteImage';
import { useGrowingList } from '../../hooks/useGrowingList';
import { VANDU_FOOTER_IMG } from '../../img';
import type { ChapterSheet } from '../../store/resources/trelChapters';
import { useTheme } from '../../theme/useTheme';
import { BLOCK_STATUS, getBlockStatus } from '../trel-chapter/blockStatus';
import { BlockStatus, Trophy } from '../trel-chapter/comps/BlockStatus';
import { SheetItem } from './comps/SheetItem';

/** As many as a phone shows. */
const FIRST = 5;

export function TrelBlock({ blockType, sheets }: { blockType?: string; sheets: ChapterSheet[] }) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER, GAP } = LAYOUT;
  // Takes all `sheets`, not `shown`: otherwise the status could change while the list grows.
  const { blockStatus, optionalStatus } = getBlockStatus(sheets, blockType);
  const shown = useGrowingList(sheets, FIRST);
  // The empty `View` drawn for a block that isn't begun holds the left place. With `space-between`
  // a lone trophy would move to the left.
  const isBegun = blockStatus !== BLOCK_STATUS.ADDED;
  return (
    <View style={[styles.page, { paddingTop: GAP }]}>
      {sheets.length > 0 && (
        <Card borderRadius={20} style={{ marginHorizontal: GUTTER }}>
          <View style={[styles.header, { padding: GUTTER, minHeight: 3 * GUTTER }]}>
            {isBegun ? <BlockStatus blockStatus={blockStatus} /> : <View />}
            <Trophy status={optionalStatus} />
          </View>
          <View style={[styles.rule, { backgroundColor: COLORS.SILVER_XDARK }]} />
          {shown.map((sheet, place) => (
            <Row key={sheet.worksheet_id ?? place} sheet={sheet} isFirst={place === 0} />
          ))}
        </Card>
      )}
      <View style={styles.mascot}>
        <RemoteImage {...VANDU_FOOTER_IMG} alt="" />
      </View>
    </View>
  );
}

/** Drawn again only when its own sheet changes. */
const Row = memo(function Row(props: ComponentProps<typeof SheetItem>) {
  // `memo` compares the props by identity, so this helps only while the parent passes the same
  // sheet object. A changed sheet has to be a new object, or the row stays as it was.
  return (
    <CardBoundary>
      <SheetItem {...props} />
    </CardBoundary>
  );
});

/**
 * The automatic margin takes up the free height. There is some only because `page` grows, and the
 * container around it must grow too.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  rule: { height: 1, opacity: 0.4 },
  // Looks over the edge of the screen, however short the list.
  mascot: { alignItems: 'flex-end', marginTop: 'auto' },
});
