/*
 * Runs the times-tables game in a CoronaView and reacts to the events it sends. Without stats the
 * loader is mounted instead, and its figures then start the game. GAME_FINISHED sends the attempt
 * off to be stored; the answer goes back into the game as its summary, and stats moves on to the
 * new figures. GAME_OVER closes the route, and the started, aborted and play-again events go to
 * analytics for the student.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EVENT_ATTRIBUTES, EVENTS, proxyStudentEvent } from '../../../analytics';
import { CoronaView, type CoronaViewHandle } from '../../../components/game-view/CoronaView';
import { useRequest } from '../../../components/requests/useRequest';
import { WayOut } from '../../../components/screens/comps/WayOut';
import { platform } from '../../../device/platform';
import { countPressInGame } from '../../../device/pressGuard';
import { useCloseRoute } from '../../../hooks/openRoute';
import { useDisableDeeplinks } from '../../../hooks/useDisableDeeplinks';
import type { PRACTICE_TABLES_MODAL } from '../../../routes';
import type { ScreenProps } from '../../../routes/props';
import { useAppDispatch } from '../../../store/hooks';
import type { post, TablesGameResult } from '../../../store/resources/games';
import { incrementTablesGameCompletion } from '../../../store/slices/appActions';
import { toggleBottomBarVisiblity } from '../../../store/slices/config';
import { COLORS } from '../../../theme/colors';
import { PracticeTablesLoader } from './PracticeTablesLoader';
import { getSummaryParams, type TablesAttempt } from './summary';
import { afterLastGame, useCountedOnce } from './useCountedOnce';

type Payload = Record<string, unknown>;

const { TABLE_SELECTED, LENGTH_SELECTED, FORWARD_MODE_SELECTED, REVERSE_MODE_SELECTED, DODGE_MODE_SELECTED } =
  EVENT_ATTRIBUTES;

type Choice = { table?: unknown; length?: unknown; forwardMode?: unknown; reverseMode?: unknown; dodgeMode?: unknown };

/**
 * Gives a choice the attribute names that analytics uses. What the caller leaves out stays
 * undefined, and other keys of a wider payload are dropped.
 */
const chosen = ({ table, length, forwardMode, reverseMode, dodgeMode }: Choice) => ({
  [TABLE_SELECTED]: table,
  [LENGTH_SELECTED]: length,
  [FORWARD_MODE_SELECTED]: forwardMode,
  [REVERSE_MODE_SELECTED]: reverseMode,
  [DODGE_MODE_SELECTED]: dodgeMode,
});

/** On Android the bar would stay above the game. */
function useBottomBarHidden() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (platform.os() === 'ios') return;
    dispatch(toggleBottomBarVisiblity({ visible: false }));
    // The bar comes back when the modal unmounts, whichever way the child leaves.
    return () => void dispatch(toggleBottomBarVisiblity({ visible: true }));
  }, [dispatch]);
}

/** The times tables: the game plays, and what was played is stored and comes back as its summary. */
export function PracticeTablesModal({ route, student }: ScreenProps<typeof PRACTICE_TABLES_MODAL>) {
  const { id: studentId } = student;
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  // This stays the very array that the feed brought. useCountedOnce files newer figures under its
  // identity, so a copy would no longer find them.
  const [read, setRead] = useState(route.params?.tableStats);
  // These are the figures the game shows. They start from the last stored game where one is known,
  // since the route's own figures may be older, and undefined here brings up the loader.
  const [stats, setStats] = useState(read && afterLastGame(read));
  const game = useRef<CoronaViewHandle>(null);
  const isOver = useRef(false);
  useBottomBarHidden();
  useDisableDeeplinks();

  const refuse = () => game.current?.sendEvent({ name: 'errorEvent', timestamp: String(performance.now() % 1) });

  // The answer's table_stats become the current figures. Without them the previous ones serve for
  // both sides, so the summary shows an unchanged level.
  const handleDone = (answer: TablesGameResult | undefined, attempt: TablesAttempt) => {
    const prevStats = stats ?? [];
    const currentStats = answer?.table_stats ?? prevStats;
    const params = getSummaryParams({ student, attempt, prevStats, currentStats });
    game.current?.sendEvent({ name: 'changeGameEvent', payload: { game: 'table.summary', params } });
    setStats(currentStats);
  };
  const { isBusy, send } = useRequest<typeof post, TablesAttempt>(handleDone, {
    onFailed: () => void refuse(),
  });

  const countedOnce = useCountedOnce(studentId);

  const finish = (responses?: unknown) => {
    // A second GAME_FINISHED during a running request is dropped, so that two sends don't overlap.
    if (isBusy) return;
    // Without an object there is no attempt to read table_of from, so the game gets its error
    // event and nothing is sent.
    if (typeof responses !== 'object' || responses === null) return refuse();
    const attempt = responses as TablesAttempt;
    const body = { action: 'submit', game_type: 'TG', attempt_data: attempt };
    // The answer's table_of and limit are renamed to what chosen expects, and the mode flags pass
    // through in modes. The default covers an answer that isn't there.
    const attributes = ({ table_of: table, limit: length, ...modes }: TablesGameResult = {}) =>
      chosen({ table, length, ...modes });
    const tells = { event: EVENTS.TABLE_GAME_COMPLETED, proxyOf: studentId, attributes };
    // The attempt also goes along as the second argument, because handleDone needs its table and
    // modes for the summary.
    send({ action: countedOnce(attempt, read ?? []), body, meta: { studentId }, tells }, attempt);
    dispatch(incrementTablesGameCompletion(studentId));
  };

  const handleOnReceiveEvent = ({ type, payload = {} }: { type: string; payload?: Payload }) => {
    if (type === 'GAME_FINISHED') finish(payload.responses);
    else if (type === 'GAME_OVER') {
      // The game answers "closeEvent" with another one.
      if (isOver.current) return;
      // Set before the event goes out, so that the game's reply already finds it true and the
      // route is closed once.
      isOver.current = true;
      game.current?.sendEvent({ name: 'closeEvent' });
      countPressInGame();
      close();
    } else if (type === EVENTS.TABLE_GAME_STARTED)
      proxyStudentEvent(studentId, type, chosen({ table: payload.tableOf, ...payload }));
    else if (type === EVENTS.TABLE_GAME_ABORTED)
      proxyStudentEvent(studentId, type, { [TABLE_SELECTED]: payload.tableOf });
    else if (type === EVENTS.TABLE_GAME_PLAY_AGAIN) proxyStudentEvent(studentId, type);
  };

  return (
    <View style={[styles.screen, { backgroundColor: COLORS.DARK_OVERLAY }]}>
      {stats ? (
        <CoronaView ref={game} game="table" params={{ tables: stats }} onReceiveEvent={handleOnReceiveEvent} />
      ) : (
        <>
          <PracticeTablesLoader
            studentId={studentId}
            onLoaded={({ table_stats }) => {
              // Both states start as the same array here. Later games replace stats alone, and
              // read remains the key.
              setRead(table_stats);
              setStats(table_stats);
            }}
          />
          <WayOut look="dark" />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
