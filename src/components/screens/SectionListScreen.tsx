import type { ComponentRef, ReactNode, Ref } from 'react';
import { SectionList, type SectionListProps, StyleSheet } from 'react-native';
import { Drawn } from './comps/Drawn';
import { Frame, type FrameProps, splitProps } from './comps/Frame';
import { pullToRefresh } from './comps/pullToRefresh';
import { idKeyExtractor } from './keys';

type ListProps<Item, Section> = SectionListProps<Item, Section>;
type ContentProps<Item, Section> = Omit<
  ListProps<Item, Section>,
  'sections' | 'onRefresh' | 'refreshControl' | 'refreshing'
> & {
  /** Called only while there is something to show. */
  getSections: () => ListProps<Item, Section>['sections'];
  /** What stands below the list, such as a button. */
  renderSiblings?: () => ReactNode;
  /** Pull to refresh. */
  refreshable?: boolean;
  /** Puts a short list in the middle. */
  centerContent?: boolean;
  ref?: Ref<ComponentRef<typeof SectionList<Item, Section>>>;
};

export function SectionListScreen<Item, Section>(props: FrameProps & ContentProps<Item, Section>) {
  const [frame, content] = splitProps(props);
  return <Frame {...frame} renderBody={(refresh) => <SectionListContent {...content} refresh={refresh} />} />;
}

function SectionListContent<Item, Section>(props: ContentProps<Item, Section> & { refresh: () => void }) {
  const { getSections, renderSiblings, refreshable = false, refresh, centerContent, ...list } = props;
  return (
    <>
      <SectionList<Item, Section>
        keyExtractor={idKeyExtractor}
        contentContainerStyle={[styles.content, centerContent && styles.centred]}
        showsVerticalScrollIndicator={false}
        {...list}
        sections={getSections()}
        refreshControl={pullToRefresh(refreshable && refresh)}
      />
      {renderSiblings && <Drawn render={renderSiblings} />}
    </>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 }, centred: { justifyContent: 'center' } });
