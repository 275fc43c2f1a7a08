/*
 * Loads the review of one session and plays its tasks in the game view until the game reports its
 * end. The view is reached through a ref to tell it to close, and its events come back to one
 * handler, which closes the route.
 */
import { useRef } from 'react';
import { FlexView } from '../../components/FlexView';
import { CoronaView, type CoronaViewHandle } from '../../components/game-view/CoronaView';
import { SimpleScreen } from '../../components/screens/SimpleScreen';
import { countPressInGame } from '../../device/pressGuard';
import { useCloseRoute } from '../../hooks/openRoute';
import { useResource } from '../../hooks/useResource';
import type { PRACTICE_SESSION_REVIEW_MODAL } from '../../routes';
import type { ScreenProps } from '../../routes/props';

/** The wrong answers of a session, one after the other, in the game view. */
export function PracticeSessionReviewModal({ route }: ScreenProps<typeof PRACTICE_SESSION_REVIEW_MODAL>) {
  const { sessionId, taskId } = route.params;
  const { data, resource, load } = useResource('sessionReviews', sessionId, { reads: 'once' });
  const game = useRef<CoronaViewHandle>(null);
  // A ref and not state: the next event must see the change at once, before any render.
  const isOver = useRef(false);
  const close = useCloseRoute();

  // Either of the two types ends the review, and other events are ignored.
  const hear = ({ type }: { type: string }) => {
    // The game answers "closeEvent" with "GAME_OVER": the summary beneath stays.
    if (isOver.current || (type !== 'GAME_FINISHED' && type !== 'GAME_OVER')) return;
    // Set before the event is sent, so that the answer to it finds the flag up and can't close a
    // second route.
    isOver.current = true;
    // Sent before the route closes, while the game view is still mounted and the ref still points
    // to it.
    game.current?.sendEvent({ name: 'closeEvent' });
    countPressInGame();
    close();
  };
  return (
    <FlexView inherit background="WHITE">
      <SimpleScreen
        resource={resource}
        onRefresh={load}
        wayOut="light"
        renderScreen={() =>
          data && (
            <CoronaView
              ref={game}
              game="review"
              params={{ taskId, tasks: data.tasks, totalAnswersToReview: data.total_answers_to_review }}
              onReceiveEvent={hear}
            />
          )
        }
      />
    </FlexView>
  );
}
