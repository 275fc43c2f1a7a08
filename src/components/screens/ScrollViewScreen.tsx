/*
 * Puts a screen's content into a ScrollView inside a Frame. The props are split between the two;
 * Frame calls `renderBody` with the `refresh` that pulling down triggers. What `renderScreen`
 * draws can read from `EndNear` whether the end of the scrolling part is near, and siblings stand
 * below, outside what scrolls.
 */
import type { ComponentRef, ReactNode, Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { EndNear } from '../../hooks/useGrowingList';
import { Drawn } from './comps/Drawn';
import { Siblings, useEndStyle } from './comps/end';
import { Frame, type FrameProps, splitProps } from './comps/Frame';
import { pullToRefresh } from './comps/pullToRefresh';
import { useEndNear } from './comps/useEndNear';

/**
 * Children and the refresh control are left out because the component sets both itself.
 */
type ContentProps = Omit<ScrollViewProps, 'children' | 'refreshControl'> & {
  /** Called only while there is something to show. */
  renderScreen: () => ReactNode;
  /** What stands below the scrolling part, such as a button. */
  renderSiblings?: () => ReactNode;
  /** Pull to refresh. */
  refreshable?: boolean;
  ref?: Ref<ComponentRef<typeof ScrollView>>;
};

export function ScrollViewScreen(props: FrameProps & ContentProps) {
  const [frame, content] = splitProps(props);
  return <Frame {...frame} renderBody={(refresh) => <ScrollContent {...content} refresh={refresh} />} />;
}

function ScrollContent(props: ContentProps & { refresh: () => void }) {
  const { renderScreen, renderSiblings, refreshable = false, refresh, ...scroll } = props;
  // The handlers are spread after the caller's props and win over those of the same name, so the
  // hook is given the caller's props to begin with.
  const { isEndNear, handlers } = useEndNear(scroll);
  // The second argument tells whether the scrolling part is the last thing on the screen, which it
  // isn't when siblings follow.
  const endStyle = useEndStyle(scroll.contentContainerStyle, !renderSiblings);
  return (
    <>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        {...scroll}
        {...handlers}
        contentContainerStyle={endStyle}
        refreshControl={pullToRefresh(refreshable && refresh)}
      >
        <EndNear value={isEndNear}>
          <Drawn render={renderScreen} />
        </EndNear>
      </ScrollView>
      {renderSiblings && <Siblings render={renderSiblings} />}
    </>
  );
}
