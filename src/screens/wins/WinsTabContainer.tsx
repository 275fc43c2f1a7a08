/*
 * Shows a child's wins as one list that can be refreshed. The winsSummary resource is read for the
 * student, getFlatListItems turns it into typed items, and renderItem puts each into a boundary of
 * its own. A child who isn't enrolled also gets a status bar beside the list; the height it
 * reports is kept in state and reaches both the items and the chat button.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { CardBoundary } from '../../components/boundary/CardBoundary';
import { ChatCTA } from '../../components/chat-cta/ChatCTA';
import { ChatRoom } from '../../components/chat-cta/ChatRoom';
import { DemoStatusBar } from '../../components/demo-status-bar/DemoStatusBar';
import { FlatListScreen } from '../../components/screens/FlatListScreen';
import { useResource } from '../../hooks/useResource';
import type { WINS_SCREEN } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { useTheme } from '../../theme/useTheme';
import { Wins } from './comps/Wins';
import { getFlatListItems, type WinsItem } from './winsItems';

/** All that a child has won, to look at and to touch. */
export function WinsTabContainer({ student }: ScreenProps<typeof WINS_SCREEN>) {
  const { GUTTER } = useTheme().LAYOUT;
  const { resource, data, load } = useResource('winsSummary', student.id, { reads: 'once' });
  const [demoBarHeight, setDemoBarHeight] = useState(0);
  // Only a plain true counts, so a missing value shows the bar as well.
  const isEnrolled = student.enrolled_in_intel === true;
  const list = useRef<FlatList<WinsItem>>(null);
  useScrollToTop(list);
  // The height is handed over in GUTTERs: 64 with a GUTTER of 16 becomes 4. It is 0 until the bar
  // reports its height, and then the items are built anew.
  const items = data ? getFlatListItems(data, demoBarHeight / GUTTER, isEnrolled) : [];
  return (
    <FlatListScreen
      ref={list}
      resource={resource}
      refreshable
      onRefresh={load}
      getData={() => items}
      keyExtractor={({ type }, index) => `${type}-${index}`}
      renderItem={renderItem}
      ListFooterComponent={ChatRoom}
      renderSiblings={() =>
        isEnrolled ? (
          <ChatCTA />
        ) : (
          <>
            <DemoStatusBar
              infoText="Unlock more rewards by enrolling to our classes"
              onHeightChange={setDemoBarHeight}
            />
            <ChatCTA demoBarHeight={demoBarHeight} />
          </>
        )
      }
    />
  );
}

/**
 * Stands outside the component because it needs nothing but the item, so the list gets the same
 * function at each render.
 */
const renderItem = ({ item }: { item: WinsItem }) => (
  <CardBoundary>
    <Wins item={item} />
  </CardBoundary>
);
