import type { ComponentRef, ReactNode, Ref } from 'react';
import { SectionList, type SectionListProps, StyleSheet } from 'react-native';
import { RefreshControl } from '../../device/RefreshControl';
import { Frame, type FrameProps, splitProps } from './comps/Frame';
import { idKeyExtractor } from './keys';

type Props<Item, Section> = FrameProps &
  Omit<SectionListProps<Item, Section>, 'sections' | 'onRefresh' | 'refreshControl' | 'refreshing'> & {
    /** Called only while there is something to show. */
    getSections: () => SectionListProps<Item, Section>['sections'];
    /** What stands below the list, such as a button. */
    renderSiblings?: () => ReactNode;
    /** Pull to refresh. */
    refreshable?: boolean;
    /** Puts a short list in the middle. */
    centerContent?: boolean;
    ref?: Ref<ComponentRef<typeof SectionList<Item, Section>>>;
  };

export function SectionListScreen<Item, Section>(props: Props<Item, Section>) {
  const [frame, { getSections, renderSiblings, refreshable, centerContent, ...list }] = splitProps(props);
  return (
    <Frame
      {...frame}
      renderBody={(refresh) => (
        <>
          <SectionList<Item, Section>
            keyExtractor={idKeyExtractor}
            contentContainerStyle={[styles.content, centerContent && styles.centred]}
            showsVerticalScrollIndicator={false}
            {...list}
            sections={getSections()}
            refreshControl={refreshable ? <RefreshControl refreshing={false} onRefresh={refresh} /> : undefined}
          />
          {renderSiblings?.()}
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 }, centred: { justifyContent: 'center' } });
