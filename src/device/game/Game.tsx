import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Answers } from './Answers';
import { BOLD, GameButton, groundOf, Notice, Scene } from './parts';
import { type Given, isRight, type Play, readGame, solutionOf } from './questions';
import type { GameProps, Insets } from './types';

const CHEERS = ['Yes!', 'Super!', 'That’s it!', 'Brilliant!'];
/** How long a cheer or a solution stands. */
const PAUSE = { right: 700, wrong: 1800 };

type Loaded = { game: string; insets: Insets; play: Play | null; error: string };
type Response = { question_id: string; response: number | number[] | string };

function load(event: GameProps['events']): Loaded {
  const none = { top: 0, right: 0, bottom: 0, left: 0 };
  if (event.name !== 'loadEvent') return { game: '', insets: none, play: null, error: 'Nothing was loaded' };
  const { game } = event;
  try {
    const { insets = none, ...params } = JSON.parse(event.params);
    try {
      return { game, insets, play: readGame(game, params), error: '' };
    } catch (error) {
      return { game, insets, play: null, error: (error as Error).message };
    }
  } catch (error) {
    return { game, insets: none, play: null, error: (error as Error).message };
  }
}

/** A practice game: question by question against the clock. It tells the app what happens, and closes when it is told. */
export function Game({ events, onReceiveEvent, onReady }: GameProps) {
  const [{ game, insets, play, error }] = useState(() => load(events));
  const [at, setAt] = useState(0);
  const [given, setGiven] = useState<Given | null>(null);
  const [responses, setResponses] = useState<Response[]>([]);
  const [phase, setPhase] = useState<'playing' | 'storing' | 'refused'>('playing');
  const [isAsking, setAsking] = useState(false);

  const tell = (type: string, payload?: object) =>
    onReceiveEvent({ type, payload: payload ? JSON.stringify(payload) : '' });
  const finish = (all: Response[]) => {
    setPhase('storing');
    setAsking(false);
    tell('GAME_FINISHED', { responses: all });
  };

  const begin = useEffectEvent(() => {
    onReady();
    if (error) tell('UNHANDLED_ERROR', { error: { errorMessage: error, stackTrace: game } });
  });
  useEffect(() => begin(), []);

  const hear = useEffectEvent((name: string) => {
    if (name === 'closeEvent') tell('GAME_OVER');
    if (name === 'errorEvent') setPhase('refused');
  });
  useEffect(() => hear(events.name), [events]);

  // Time up: what was answered counts.
  const stop = useEffectEvent(() => {
    if (phase === 'playing') finish(responses);
  });
  const seconds = play?.seconds ?? 0;
  useEffect(() => {
    if (seconds === 0) return;
    const timer = setTimeout(() => stop(), 1000 * seconds);
    return () => clearTimeout(timer);
  }, [seconds]);

  const question = play?.questions[at];
  const wasRight = question && given !== null && isRight(question, given);
  const next = useEffectEvent(() => {
    if (phase !== 'playing') return;
    setGiven(null);
    if (play && at + 1 < play.questions.length) setAt(at + 1);
    else finish(responses);
  });
  useEffect(() => {
    if (given === null) return;
    const timer = setTimeout(() => next(), wasRight ? PAUSE.right : PAUSE.wrong);
    return () => clearTimeout(timer);
  }, [given, wasRight]);

  const answer = (response: Given) => {
    if (!question || given !== null || phase !== 'playing') return;
    setGiven(response);
    const single = Array.isArray(response) && !play.multiple ? (response[0] ?? -1) : response;
    setResponses([...responses, { question_id: question.id, response: single }]);
  };
  const leave = () => {
    if (phase === 'playing') tell('NUM_DOJO_TASK_ABORTED', { gameName: game });
    tell('GAME_OVER');
  };

  const room = { paddingTop: insets.top + 8, paddingBottom: insets.bottom + 12 };
  const theme = play?.theme ?? 'sky';
  const ink = { color: theme === 'sky' || theme === 'terminal' ? '#FFFFFF' : '#2B2B2B' };
  return (
    <View style={[styles.fill, room]}>
      <Scene theme={theme} />
      <View style={styles.bar}>
        <Pressable
          role="button"
          aria-label="Leave the game"
          hitSlop={12}
          onPress={() => (play ? setAsking(true) : leave())}
        >
          <Text style={[styles.cross, ink]}>✕</Text>
        </Pressable>
        {play && <Clock seconds={play.seconds} color={groundOf(theme).ink} />}
        {play && <Text style={[styles.count, ink]}>{`${at + 1}/${play.questions.length}`}</Text>}
      </View>
      {play && question && phase === 'playing' && (
        <ScrollView contentContainerStyle={styles.middle} bounces={false}>
          <Text role="heading" style={[styles.question, ink]}>
            {question.text}
          </Text>
          <Text style={[styles.verdict, ink]} aria-live="polite">
            {given === null ? ' ' : wasRight ? CHEERS[at % CHEERS.length] : `It is ${solutionOf(question)}.`}
          </Text>
          <Answers key={question.id} play={play} question={question} given={given} onAnswer={answer} />
        </ScrollView>
      )}
      {!play && <Notice title="This game can’t be played today." text="The cross leads back." />}
      {phase === 'storing' && (
        <Notice title="All done!" text="Your answers fly to the station…">
          <ActivityIndicator color="#FFBA07" />
        </Notice>
      )}
      {phase === 'refused' && (
        <Notice title="That didn’t work" text="Your answers are still here.">
          <GameButton label="Try again" onPress={() => finish(responses)} />
        </Notice>
      )}
      {isAsking && (
        <Notice
          title="Leave the game?"
          text={phase === 'playing' ? 'You would begin again with the first question.' : undefined}
        >
          <GameButton label="Keep playing" onPress={() => setAsking(false)} />
          <GameButton label="Leave" quiet onPress={leave} />
        </Notice>
      )}
      {phase !== 'playing' && !isAsking && (
        <View style={[styles.bar, styles.over, { top: insets.top + 8 }]}>
          <Pressable role="button" aria-label="Leave the game" hitSlop={12} onPress={() => setAsking(true)}>
            <Text style={[styles.cross, styles.white]}>✕</Text>
          </Pressable>
        </View>
      )}
    </View>
  );
}

/** Runs down without a step. */
function Clock({ seconds, color }: { seconds: number; color: string }) {
  const left = useSharedValue(1);
  useEffect(() => left.set(withTiming(0, { duration: 1000 * seconds, easing: Easing.linear })), [left, seconds]);
  const style = useAnimatedStyle(() => ({ width: `${100 * left.get()}%` }));
  return (
    <View style={[styles.clock, { borderColor: color }]} accessible role="timer" aria-label={`${seconds} seconds`}>
      <Animated.View style={[styles.left, { backgroundColor: '#FFBA07' }, style]} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 20, minHeight: 44 },
  over: { position: 'absolute', left: 0 },
  cross: { fontSize: 26, lineHeight: 32, width: 32 },
  white: { color: '#FFFFFF' },
  clock: { flex: 1, height: 14, borderRadius: 7, borderWidth: 1, overflow: 'hidden' },
  left: { height: '100%' },
  count: { fontFamily: BOLD, fontSize: 18, minWidth: 48, textAlign: 'right' },
  middle: { flexGrow: 1, justifyContent: 'center', gap: 12, padding: 20 },
  question: { fontFamily: BOLD, fontSize: 32, lineHeight: 40, textAlign: 'center' },
  verdict: { fontFamily: BOLD, fontSize: 20, lineHeight: 28, textAlign: 'center' },
});
