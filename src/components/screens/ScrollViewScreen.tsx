import type { ComponentRef, ReactNode, Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { RefreshControl } from '../../device/RefreshControl';
import { Frame, type FrameProps, splitProps } from './comps/Frame';

type Props = FrameProps &
  Omit<ScrollViewProps, 'children' | 'refreshControl'> & {
    /** Called only while there is something to show. */
    renderScreen: () => ReactNode;
    /** What stands below the scrolling part, such as a button. */
    renderSiblings?: () => ReactNode;
    /** Pull to refresh. */
    refreshable?: boolean;
    ref?: Ref<ComponentRef<typeof ScrollView>>;
  };

export function ScrollViewScreen(props: Props) {
  const [frame, { renderScreen, renderSiblings, refreshable, ...scroll }] = splitProps(props);
  return (
    <Frame
      {...frame}
      renderBody={(refresh) => (
        <>
          <ScrollView
            showsVerticalScrollIndicator={false}
            {...scroll}
            refreshControl={refreshable ? <RefreshControl refreshing={false} onRefresh={refresh} /> : undefined}
          >
            {renderScreen()}
          </ScrollView>
          {renderSiblings?.()}
        </>
      )}
    />
  );
}
