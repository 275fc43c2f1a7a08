/*
 * Draws a chapter as one card per section, each in its own boundary, and lets the blocks appear
 * bit by bit.
 */
import { CardBoundary } from '../../components/boundary/CardBoundary';
import { useGrowingList } from '../../hooks/useGrowingList';
import type { ChapterBlock, ChapterSheet } from '../../store/resources/trelChapters';
import { SectionCard } from './comps/SectionCard';
import { getFirstBlocks, getSections } from './sections';

/** As many as a phone shows. */
const FIRST = 8;

type Props = { sheets?: readonly ChapterSheet[]; onPress: (block: ChapterBlock) => void };

export function TrelChapter({ sheets, onPress }: Props) {
  const sections = getSections(sheets);
  // Only the length is used: blocks are counted across all sections, and `getFirstBlocks` applies
  // that count to the sections.
  const { length } = useGrowingList(
    sections.flatMap(({ blocks }) => blocks),
    FIRST,
  );
  return getFirstBlocks(sections, length).map((section) => (
    <CardBoundary key={section.code}>
      <SectionCard section={section} onPress={onPress} />
    </CardBoundary>
  ));
}
