/*
 * Plays a game on questions fetched for a tag, outside of normal practice. The layout type selects
 * the game's name and its params; if it has no game, an error is shown and the route closes.
 * Otherwise the questions are loaded, cut to the start position and given to a CoronaView, which
 * is closed as soon as the game reports its end.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CoronaView, type CoronaViewHandle } from '../../components/game-view/CoronaView';
import { GAME_NAMES_MAP, GAME_PARAMS_MAP } from '../../components/game-view/games';
import { SimpleScreen } from '../../components/screens/SimpleScreen';
import { useCloseRoute } from '../../hooks/openRoute';
import { useResourceList } from '../../hooks/useResource';
import type { PTS_TESTING_MODAL } from '../../routes';
import type { ScreenProps } from '../../routes/props';
import { useAppDispatch } from '../../store/hooks';
import { show } from '../../store/slices/snack';
import { useTheme } from '../../theme/useTheme';
import { chooseQuestions, QUESTION_COUNT, TIME_ALLOTTED } from './launch';

type Props = ScreenProps<typeof PTS_TESTING_MODAL>;

/** A practice game without practice: nothing is scored or sent. */
export function PTSTestingModal({ route }: Props) {
  const game = GAME_NAMES_MAP[route.params.layoutType];
  return game ? <Game game={game} {...route.params} /> : <NoGame />;
}

function NoGame() {
  const dispatch = useAppDispatch();
  // As an effect event, the close function can change between renders without running the effect
  // again, which would show the error twice.
  const refuse = useEffectEvent(useCloseRoute());
  useEffect(() => {
    dispatch(show({ type: 'error', message: 'Layout type does not exist' }));
    refuse();
  }, [dispatch]);
  return null;
}

/**
 * The default time applies where the route gives none, as when the game is launched from
 * PTSTesting.
 */
function Game({
  game,
  tag,
  layoutType,
  timeAllotted = TIME_ALLOTTED,
  offset,
}: Props['route']['params'] & { game: string }) {
  const { WHITE } = useTheme().CLRS;
  // Tags are sent in capitals, so one typed in small letters asks for the same questions.
  const params = { tags: tag.toUpperCase(), count: QUESTION_COUNT };
  const { resource, data = [], load } = useResourceList('questions', params, { reads: 'once' });
  const view = useRef<CoronaViewHandle>(null);
  const close = useCloseRoute();
  const hear = ({ type }: { type: string }) => {
    // Either event ends the game here, because no summary follows; what else it sends is ignored.
    if (type !== 'GAME_FINISHED' && type !== 'GAME_OVER') return;
    // The game is told first, while its view is still mounted and the ref is set.
    view.current?.sendEvent({ name: 'closeEvent' });
    close();
  };
  return (
    <View style={[styles.screen, { backgroundColor: WHITE }]}>
      <SimpleScreen
        resource={resource}
        onRefresh={load}
        wayOut="light"
        renderScreen={() => (
          <CoronaView
            ref={view}
            game={game}
            params={{ ...GAME_PARAMS_MAP[layoutType], questions: chooseQuestions(data, offset), timeAllotted }}
            onReceiveEvent={hear}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
