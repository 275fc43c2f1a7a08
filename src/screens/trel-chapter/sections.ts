import { NODE_TYPES, SHEET_PEMISSION_CODE } from '../../constants/curriculum';
import type { Id } from '../../constants/records';
import type { ChapterBlock, ChapterSheet } from '../../store/resources/trelChapters';
import { sameId } from '../../utils/sameId';

export type BlockEntry = {
  blockId: string;
  block: ChapterBlock;
  sheets: ChapterSheet[];
  /** From 0, in each section; of goals only. */
  goalIndex?: number;
};
export type BlockSection = { code: string; blocks: BlockEntry[] };

/**
 * In the order in which the keys come, but whole numbers first and in ascending order: an object's own order, which the
 * service counts on.
 */
export function groupBy(sheets: readonly ChapterSheet[], keyOf: (sheet: ChapterSheet) => Id) {
  const groups: Record<string, ChapterSheet[]> = Object.create(null);
  for (const sheet of sheets) {
    const key = String(keyOf(sheet));
    groups[key] ??= [];
    groups[key].push(sheet);
  }
  return Object.entries(groups);
}

/** A brush-up that is still locked neither shows nor counts. */
export const getBlockSheets = (sheets: readonly ChapterSheet[], blockId: Id) =>
  sheets.filter(
    ({ block, node_type, permissions }) =>
      sameId(block.id, blockId) &&
      !(node_type === NODE_TYPES.REMEDIAL && permissions?.can_do?.code === SHEET_PEMISSION_CODE.LOCKED),
  );

function getBlocks(sheets: readonly ChapterSheet[]): BlockEntry[] {
  let goals = 0;
  return groupBy(sheets, ({ block }) => block.id).flatMap(([blockId, group]) => {
    const block = group[0]?.block;
    if (!block) return [];
    const goal = block.block_type === 'GOAL' ? { goalIndex: goals++ } : {};
    return [{ blockId, block, sheets: getBlockSheets(group, blockId), ...goal }];
  });
}

/** The sections as far as their first blocks reach. */
export function getFirstBlocks(sections: readonly BlockSection[], count: number): BlockSection[] {
  let left = count;
  return sections.flatMap((section) => {
    const blocks = section.blocks.slice(0, left);
    left -= blocks.length;
    return blocks.length ? [{ ...section, blocks }] : [];
  });
}

/** The chapter's own sheets, by section and block. */
export function getSections(sheets: readonly ChapterSheet[] | undefined): BlockSection[] {
  const mastery = (sheets ?? []).filter(({ block }) => block.tab_code === 'MASTERY');
  return groupBy(mastery, ({ block }) => block.section_code ?? '').map(([code, group]) => ({
    code,
    blocks: getBlocks(group),
  }));
}
