/*
 * Lists the support issues by category and leads on to the ticket form with the chosen issue. The
 * categories are loaded for the child from the route, and that same child is passed along, so both
 * steps concern one child. Pulling the list down loads it again.
 */
import { useState } from 'react';
import { AppBar } from '../../components/AppBar';
import { Separator } from '../../components/Separator';
import { FlatListScreen } from '../../components/screens/FlatListScreen';
import { useOpenRoute } from '../../hooks/openRoute';
import { useResourceList } from '../../hooks/useResource';
import { PST_CREATE_SCREEN, type PST_ISSUE_SELECTION_SCREEN } from '../../routes';
import type { TicketIssue } from '../../routes/params';
import type { ScreenProps } from '../../routes/props';
import { groupCategories } from './categories';
import { CategoryItem } from './comps/CategoryItem';

/**
 * Used between the items and also above the first and below the last, so the spacing is even all
 * the way.
 */
const Gap = () => <Separator heightX={1} />;

/** What a ticket is about. It belongs to the child it is opened for, whoever is active. */
export function PSTIssueSelectionScreen({ route }: ScreenProps<typeof PST_ISSUE_SELECTION_SCREEN>) {
  const { student } = route.params;
  const { resource, data, load } = useResourceList('pstCategories', { studentId: student.id });
  // Holds one name, so at most one category is open, and opening another closes it. The empty text
  // stands for none. The name is also the list key, so it must be unique among the grouped
  // categories.
  const [openedCategory, setOpenedCategory] = useState('');
  const open = useOpenRoute();
  const select = (issue: TicketIssue) => open(PST_CREATE_SCREEN, { issue, student });
  return (
    <>
      <AppBar title="Select Issue" />
      <FlatListScreen
        resource={resource}
        refreshable
        onRefresh={load}
        getData={() => groupCategories(data)}
        keyExtractor={({ name }) => name}
        renderItem={({ item }) => (
          <CategoryItem
            category={item}
            isOpen={item.name === openedCategory}
            setOpenedCategory={setOpenedCategory}
            onIssueSelect={select}
          />
        )}
        windowSize={30}
        ListHeaderComponent={Gap}
        ItemSeparatorComponent={Gap}
        ListFooterComponent={Gap}
      />
    </>
  );
}
