/*
 * Draws one section of a chapter as a card, with its code as the heading and its blocks below.
 * Here the sheets of a block turn into statuses: getBlockStatus runs for each block at each
 * render, and its results are spread into BlockItem as plain strings, which memo can compare by
 * value.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { Card } from '../../../components/older/Card';
import { Separator } from '../../../components/older/Separator';
import { Text } from '../../../components/older/Text';
import type { ChapterBlock } from '../../../store/resources/trelChapters';
import { useTheme } from '../../../theme/useTheme';
import { getBlockStatus } from '../blockStatus';
import type { BlockSection } from '../sections';
import { BlockItem } from './BlockItem';

type Props = { section: BlockSection; onPress: (block: ChapterBlock) => void };

/**
 * Without a code there is no heading. A separator precedes each block, so the first one also parts
 * the heading from the list.
 */
export function SectionCard({ section, onPress }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <Card borderRadius={20} style={{ marginHorizontal: GUTTER, overflow: 'hidden' }}>
      {section.code && (
        <View style={{ padding: GUTTER }}>
          <Text size="medium" weight="medium" role="heading">
            {section.code}
          </Text>
        </View>
      )}
      {section.blocks.map(({ blockId, block, sheets, goalIndex }) => (
        <Fragment key={blockId}>
          <Separator />
          <BlockItem
            block={block}
            goalIndex={goalIndex}
            {...getBlockStatus(sheets, block.block_type)}
            onPress={onPress}
          />
        </Fragment>
      ))}
    </Card>
  );
}
