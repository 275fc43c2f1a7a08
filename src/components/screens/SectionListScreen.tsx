/*
 * Puts a SectionList inside a Frame, which gets its share of the props and hands back the
 * `refresh` for pulling down. The sections are asked for when the body is drawn, not when the
 * screen is. Props spread into the list replace the defaults written before them, while style,
 * sections and refresh control come after and can't be replaced that way.
 */
import type { ComponentRef, ReactNode, Ref } from 'react';
import { SectionList, type SectionListProps, StyleSheet } from 'react-native';
import { Siblings, useEndStyle } from './comps/end';
import { Frame, type FrameProps, splitProps } from './comps/Frame';
import { pullToRefresh } from './comps/pullToRefresh';
import { idKeyExtractor } from './keys';

type ListProps<Item, Section> = SectionListProps<Item, Section>;
/**
 * These are set by the component: sections come from `getSections`, and refreshing goes through
 * `refreshable`.
 */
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
  // `getSections` is passed on uncalled, so it runs when SectionListContent is drawn.
  return <Frame {...frame} renderBody={(refresh) => <SectionListContent {...content} refresh={refresh} />} />;
}

function SectionListContent<Item, Section>(props: ContentProps<Item, Section> & { refresh: () => void }) {
  const { getSections, renderSiblings, refreshable = false, refresh, centerContent, ...list } = props;
  // The default holds only while the caller gives no style of its own; with one, `centerContent`
  // changes nothing.
  const { contentContainerStyle = [styles.content, centerContent && styles.centred] } = list;
  // Worked out from the chosen style and from whether the list is the last thing on the screen.
  const endStyle = useEndStyle(contentContainerStyle, !renderSiblings);
  return (
    <>
      <SectionList<Item, Section>
        keyboardShouldPersistTaps="handled"
        keyExtractor={idKeyExtractor}
        showsVerticalScrollIndicator={false}
        {...list}
        contentContainerStyle={endStyle}
        sections={getSections()}
        refreshControl={pullToRefresh(refreshable && refresh)}
      />
      {renderSiblings && <Siblings render={renderSiblings} />}
    </>
  );
}

/**
 * `centred` needs `content` beside it: without growing to the window's height, a short list has no
 * spare room to be centred in.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 }, centred: { justifyContent: 'center' } });
