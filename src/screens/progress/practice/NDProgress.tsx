import { useScrollToTop } from '@react-navigation/native';
import { type ComponentRef, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { ChatCTA } from '../../../components/chat-cta/ChatCTA';
import { ChatRoom } from '../../../components/chat-cta/ChatRoom';
import { Separator } from '../../../components/Separator';
import { ScrollViewScreen } from '../../../components/screens/ScrollViewScreen';
import { useResource } from '../../../hooks/useResource';
import type { ND_PROGRESS_SCREEN } from '../../../routes';
import type { ScreenProps } from '../../../routes/props';
import { Graph } from './comps/Graph';
import { Score } from './comps/Score';
import { StartWorkout } from './comps/StartWorkout';

/** Best score, longest streak, and the last five sessions; locked until the first one. */
export function NDProgress({ student }: ScreenProps<typeof ND_PROGRESS_SCREEN>) {
  const { data, resource, load } = useResource('progress', student.id, { reads: 'once' });
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  useScrollToTop(scroll);
  return (
    <ScrollViewScreen
      ref={scroll}
      resource={resource}
      refreshable
      onRefresh={load}
      renderSiblings={() => <ChatCTA />}
      renderScreen={() => {
        const isLocked = !data?.total_sessions;
        return (
          <>
            <Separator heightX={2.5} />
            {isLocked && (
              <>
                <StartWorkout studentId={student.id} />
                <Separator heightX={2.5} />
              </>
            )}
            <Score
              isLocked={isLocked}
              bestScore={isLocked ? 0 : data.best_score_human}
              longestStreak={isLocked ? 0 : data.longest_streak}
            />
            <Separator heightX={2.5} />
            <Graph isLocked={isLocked} sessions={data?.previous_sessions} />
            <Separator heightX={2.5} />
            <ChatRoom />
          </>
        );
      }}
    />
  );
}
