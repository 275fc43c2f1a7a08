/*
 * Runs a practice game from its load event until the app is told that it is over. The first event
 * is read once into a play or an error; later events only move the phase. Round hands over the
 * answers with the last one, but stays on screen until its solution has stood long enough. That is
 * why phase, which follows the answers, and isRound, which follows the screen, change separately
 * and are checked together.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { DoubleTapShield } from '../DoubleTapShield';
import { Bar, Frame, GameButton, groundOf, Late, Notice } from './parts';
import { type Play, readGame, responseOf } from './questions';
import { type Answered, Round } from './Round';
import { type GameProps, type Insets, loaded, tellerOf } from './types';

type Loaded = { game: string; insets: Insets; play: Play | null; error: string };

/**
 * Failures come back as text instead of being thrown, so the component can still draw its frame
 * and report the error once it is mounted.
 */
function load(event: GameProps['events']): Loaded {
  const { game, insets, params, error } = loaded(event);
  if (error) return { game, insets, play: null, error };
  try {
    return { game, insets, play: readGame(game, params), error: '' };
  } catch (error) {
    return { game, insets, play: null, error: (error as Error).message };
  }
}

/**
 * It is 'playing' until answers are handed over and 'late' if the time ran out without one.
 * 'storing' waits for the app, 'stored' means the app wants to close while the round still shows,
 * and 'kept' or 'refused' follow an errorEvent.
 */
type Phase = 'playing' | 'late' | 'storing' | 'stored' | 'kept' | 'refused';

/** What leaving would cost. Answers on their way are stored all the same. */
const WARNINGS: { [In in Phase]?: string } = {
  playing: 'You would begin again with the first question.',
  kept: 'Your answers go out by themselves later.',
  refused: 'Your answers would be lost.',
};

/** The app may go on with the answers by itself. */
function isKept(payload: string) {
  // Anything but a clear true counts as not kept, broken JSON included, so in doubt the graver
  // warning is shown.
  try {
    return JSON.parse(payload).isKept === true;
  } catch {
    return false;
  }
}

/** A practice game. It tells the app what happens, and closes when it is told. */
export function Game({ events, onReceiveEvent, onReady }: GameProps) {
  // The initializer runs for the first render only: later events come through the same prop and
  // must not replace the questions.
  const [{ game, insets, play, error }] = useState(() => load(events));
  const [answers, setAnswers] = useState<Answered[]>([]);
  const [phase, setPhase] = useState<Phase>('playing');
  /** The answers are handed over with the last one, while its solution still stands. */
  const [isRound, setRound] = useState(true);
  const [isAsking, setAsking] = useState(false);

  const tell = tellerOf(onReceiveEvent);
  // The answers are also put into state because "Try again" sends the same list once more.
  const finish = (all: Answered[]) => {
    setAnswers(all);
    setPhase('storing');
    tell('GAME_FINISHED', { responses: play ? all.map((one) => responseOf(one, play)) : [] });
  };
  // Reached after the last solution or when the time is up. A close that came during the round is
  // answered now. In other phases past 'playing' the answers are already out, and returning keeps
  // them from going out twice. With the time up, three answers out of ten are handed in as three;
  // none leads to 'late'.
  const endRound = (all: Answered[]) => {
    setAsking(false);
    setRound(false);
    if (phase === 'stored') tell('GAME_OVER');
    if (phase !== 'playing') return;
    if (all.length > 0) finish(all);
    else setPhase('late');
  };
  // Round was unmounted when it ended, so showing it again starts it with fresh state at the first
  // question.
  const again = () => {
    setPhase('playing');
    setRound(true);
  };

  // The app hears that the game is ready even if loading failed, and the error comes after that.
  const begin = useEffectEvent(() => {
    onReady();
    if (error) tell('UNHANDLED_ERROR', { error: { errorMessage: error, stackTrace: game } });
  });
  useEffect(() => begin(), []);

  // A close while the last solution still stands is only noted as 'stored', and endRound sends
  // GAME_OVER later; otherwise it is sent at once. An errorEvent before the answers are handed
  // over changes nothing.
  const hear = useEffectEvent((event: GameProps['events']) => {
    const isPlayed = phase !== 'playing' && phase !== 'late';
    if (event.name === 'errorEvent' && isPlayed) setPhase(isKept(event.payload) ? 'kept' : 'refused');
    if (event.name !== 'closeEvent') return;
    if (isRound && isPlayed) setPhase('stored');
    else tell('GAME_OVER');
  });
  // Depends on the event object and not on its name, so a second error after another try is heard
  // as well.
  useEffect(() => hear(events), [events]);

  // Only a game whose answers haven't been handed over counts as aborted.
  const leave = () => {
    if (phase === 'playing' || phase === 'late') tell('NUM_DOJO_TASK_ABORTED', { gameName: game });
    tell('GAME_OVER');
  };

  const theme = play?.theme ?? 'sky';
  const ask = () => setAsking(true);
  // Later children lie on top: the cross stays within reach above a notice, and the question about
  // leaving covers the cross. The shield's key changes with the screen, which mounts it anew, but
  // not when the phase changes during a round.
  return (
    <Frame theme={theme} insets={insets}>
      {play && isRound && <Round play={play} onLast={finish} onEnd={endRound} onLeave={ask} />}
      {!play && <Notice title="This game can’t be played today." text="The cross leads back." />}
      {!isRound && phase === 'late' && <Late onAgain={again} />}
      {!isRound && phase === 'storing' && (
        <Notice title="All done!" text="Your answers fly to the station…">
          <ActivityIndicator color="#FFBA07" />
        </Notice>
      )}
      {!isRound && (phase === 'kept' || phase === 'refused') && (
        <Notice title="That didn’t work" text="Your answers are still here.">
          <GameButton label="Try again" onPress={() => finish(answers)} />
        </Notice>
      )}
      {!(play && isRound) && <Bar color={groundOf('sky').ink} onLeave={play && phase !== 'late' ? ask : leave} />}
      {isAsking && (
        <Notice title="Leave the game?" text={WARNINGS[phase]}>
          <GameButton label="Keep playing" onPress={() => setAsking(false)} />
          <GameButton label="Leave" quiet onPress={leave} />
        </Notice>
      )}
      <DoubleTapShield key={`${isRound || phase} ${isAsking}`} />
    </Frame>
  );
}
