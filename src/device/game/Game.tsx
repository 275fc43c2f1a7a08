import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { DoubleTapShield } from '../DoubleTapShield';
import { Bar, Frame, GameButton, groundOf, Notice } from './parts';
import { type Play, readGame, responseOf } from './questions';
import { type Answered, Round } from './Round';
import { type GameProps, type Insets, loaded, tellerOf } from './types';

type Loaded = { game: string; insets: Insets; play: Play | null; error: string };

function load(event: GameProps['events']): Loaded {
  const { game, insets, params, error } = loaded(event);
  if (error) return { game, insets, play: null, error };
  try {
    return { game, insets, play: readGame(game, params), error: '' };
  } catch (error) {
    return { game, insets, play: null, error: (error as Error).message };
  }
}

/** What leaving would cost. Answers on their way are stored all the same. */
const WARNINGS = {
  playing: 'You would begin again with the first question.',
  storing: undefined,
  refused: 'Your answers would be lost.',
};

/** A practice game. It tells the app what happens, and closes when it is told. */
export function Game({ events, onReceiveEvent, onReady }: GameProps) {
  const [{ game, insets, play, error }] = useState(() => load(events));
  const [answers, setAnswers] = useState<Answered[]>([]);
  const [phase, setPhase] = useState<'playing' | 'storing' | 'refused'>('playing');
  const [isAsking, setAsking] = useState(false);

  const tell = tellerOf(onReceiveEvent);
  const finish = (all: Answered[]) => {
    setAnswers(all);
    setPhase('storing');
    setAsking(false);
    tell('GAME_FINISHED', { responses: play ? all.map((one) => responseOf(one, play)) : [] });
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

  const leave = () => {
    if (phase === 'playing') tell('NUM_DOJO_TASK_ABORTED', { gameName: game });
    tell('GAME_OVER');
  };

  const theme = play?.theme ?? 'sky';
  const ask = () => setAsking(true);
  return (
    <Frame theme={theme} insets={insets}>
      {play && phase === 'playing' && <Round play={play} onEnd={finish} onLeave={ask} />}
      {!play && <Notice title="This game can’t be played today." text="The cross leads back." />}
      {phase === 'storing' && (
        <Notice title="All done!" text="Your answers fly to the station…">
          <ActivityIndicator color="#FFBA07" />
        </Notice>
      )}
      {phase === 'refused' && (
        <Notice title="That didn’t work" text="Your answers are still here.">
          <GameButton label="Try again" onPress={() => finish(answers)} />
        </Notice>
      )}
      {(!play || phase !== 'playing') && <Bar color={groundOf('sky').ink} onLeave={play ? ask : leave} />}
      {isAsking && (
        <Notice title="Leave the game?" text={WARNINGS[phase]}>
          <GameButton label="Keep playing" onPress={() => setAsking(false)} />
          <GameButton label="Leave" quiet onPress={leave} />
        </Notice>
      )}
      <DoubleTapShield key={`${phase} ${isAsking}`} />
    </Frame>
  );
}
