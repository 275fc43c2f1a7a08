import { memo, type ReactElement, type ReactNode, type Ref } from 'react';
import { type FlatList, View } from 'react-native';
import { CardBoundary } from '../../components/boundary/CardBoundary';
import { FlatListScreen } from '../../components/screens/FlatListScreen';
import { InView, useIsInView, useItemsInView } from '../../hooks/useItemsInView';
import { useTheme } from '../../theme/useTheme';
import type { SectionItem } from './sections';

type Props = {
  resource: Parameters<typeof FlatListScreen>[0]['resource'];
  onRefresh: () => void;
  wayOut?: Parameters<typeof FlatListScreen>[0]['wayOut'];
  sections: SectionItem[];
  header?: ReactElement;
  renderSiblings?: () => ReactNode;
  /** What ends the page, above the room for the bar. */
  footer?: ReactNode;
  /** What the bar at the screen's end covers. */
  barHeight: number;
  /** In heights of the screen. */
  windowSize: number;
  ref?: Ref<FlatList<SectionItem>>;
};

/** A long page that tells about the classes, section by section. */
export function LearnPage({ sections, header, footer, barHeight, ...page }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  const [inView, viewability] = useItemsInView(10);
  return (
    <InView value={inView}>
      <FlatListScreen<SectionItem>
        {...page}
        refreshable
        getData={() => sections}
        renderItem={renderSection}
        initialNumToRender={page.windowSize}
        // One by one and at once: a quick finger ran into the end of what was drawn, and the page stood still.
        maxToRenderPerBatch={1}
        updateCellsBatchingPeriod={10}
        {...viewability}
        ListHeaderComponent={header}
        ListFooterComponent={
          <>
            {footer}
            <View style={{ height: 1.5 * GUTTER + barHeight }} />
          </>
        }
      />
    </InView>
  );
}

const renderSection = ({ item }: { item: SectionItem }) => <Section item={item} />;

const Section = memo(function Section({ item }: { item: SectionItem }) {
  const { Component, marginTopX = 0, marginBottomX = 0, plays, props } = item;
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={{ paddingTop: marginTopX * GUTTER, paddingBottom: marginBottomX * GUTTER }}>
      <CardBoundary>{plays ? <Playing item={item} /> : <Component {...props} />}</CardBoundary>
    </View>
  );
});

function Playing({ item: { id, Component, props } }: { item: SectionItem }) {
  return <Component {...props} isInViewport={useIsInView(id)} />;
}
