import type { TicketCategory } from '../../store/resources/pstCategories';

export type CategoryGroup = { name: string; subcategories: string[] };

/** The issues of each category together, wherever they lay in the list. */
export function groupCategories(categories: readonly TicketCategory[] = []): CategoryGroup[] {
  const groups = new Map<string, string[]>();
  for (const { category, sub_category } of categories) {
    const held = groups.get(category);
    if (held) held.push(sub_category);
    else groups.set(category, [sub_category]);
  }
  return [...groups].map(([name, subcategories]) => ({ name, subcategories }));
}
