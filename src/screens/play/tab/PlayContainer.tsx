/*
 * Joins the play tab to the store: it takes the student's streak and feed, hands them to
 * `PlayView` and keeps the visibility of the streak card in the config slice. The feed is required
 * before anything is drawn, while the streak may still be missing.
 */
import { useScrollToTop } from '@react-navigation/native';
import { type ComponentRef, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { ChatCTA } from '../../../components/chat-cta/ChatCTA';
import { ScrollViewScreen } from '../../../components/screens/ScrollViewScreen';
import { useResource, useResourceList } from '../../../hooks/useResource';
import type { PLAY_SCREEN } from '../../../routes';
import type { ScreenProps } from '../../../routes/props';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { togglePlayScreenStreakVisibility } from '../../../store/slices/config';
import { useTheme } from '../../../theme/useTheme';
import { PlayView } from './PlayView';

/** What there is to play today. The header listens for both records; only pulling asks here. */
export function PlayContainer({ student }: ScreenProps<typeof PLAY_SCREEN>) {
  const { CLRS } = useTheme();
  const { id: studentId } = student;
  const streak = useResource('streakSummary', studentId, { reads: 'never' });
  const feed = useResourceList('feeds', { studentId }, { reads: 'never' });
  const dispatch = useAppDispatch();
  const streakVisible = useAppSelector(({ config }) => config.playScreenStreakVisibile);
  const longest = streak.data?.longest_streak;
  // Shows the streak card once there has been a streak: a longest one of 3 shows it, 0 or missing
  // data hides it. While mounted this runs again only when that number changes, so rendering anew
  // doesn't bring back a card that was closed.
  useEffect(() => {
    dispatch(togglePlayScreenStreakVisibility({ visible: !!longest }));
  }, [dispatch, longest]);
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  // Pressing the tab that is already open scrolls to the top, which needs this same ref on the
  // scroll view.
  useScrollToTop(scroll);
  return (
    <ScrollViewScreen
      ref={scroll}
      resource={[feed.resource, streak.resource]}
      refreshable
      onRefresh={() => {
        streak.load();
        feed.load();
      }}
      overScrollMode="never"
      style={{ backgroundColor: CLRS.BLACK }}
      contentContainerStyle={{ flexGrow: 1 }}
      renderSiblings={() => <ChatCTA />}
      renderScreen={() =>
        feed.data && (
          <PlayView
            feedData={feed.data}
            streakData={streak.data}
            streakVisible={streakVisible}
            onCloseStreakCard={() => dispatch(togglePlayScreenStreakVisibility())}
            studentId={studentId}
          />
        )
      }
    />
  );
}
