/*
 * Runs the times tables from the pick of a table to the summary, with phase deciding what is on
 * the screen. A play goes from tables through options to playing; a round with answers is then
 * stored, and one without ends as late. While storing, the game waits for an event from the app: a
 * summary shows the result, an error leads to refused, from where the same answers can be sent
 * again. What happens is told to the app through tell, and an unfinished round must be told as
 * aborted once, whichever way it is left.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { DoubleTapShield } from '../../DoubleTapShield';
import { Bar, Frame, GameButton, groundOf, Late, Notice } from '../parts';
import { type Answered, Round } from '../Round';
import { type GameProps, loaded, tellerOf } from '../types';
import { Options } from './Options';
import { SummaryPage } from './SummaryPage';
import { Tables } from './Tables';
import { attemptOf, type Choice, levelsIn, playOf, readSummary, type Summary } from './tables';

type Phase = 'tables' | 'options' | 'playing' | 'late' | 'storing' | 'refused' | 'summary';

/** The times tables: pick one, play it, see how it went, and again. */
export function TablesGame({ events, onReceiveEvent, onReady }: GameProps) {
  // Read once only: later events take the place of the load event, and loaded would make empty
  // params and zero insets of them.
  const [{ insets, params }] = useState(() => loaded(events));
  const [levels, setLevels] = useState(() => levelsIn(params.tables));
  const [choice, setChoice] = useState<Choice>({ tableOf: 1, length: 10, modes: ['F'] });
  // Only fills the state until start puts a new play here, before the first Round is drawn.
  const [play, setPlay] = useState(() => playOf(choice));
  // Kept after sending, so that "Try again" can send the very same answers.
  const [attempt, setAttempt] = useState<object>();
  const [summary, setSummary] = useState<Summary>();
  const [phase, setPhase] = useState<Phase>('tables');
  const [isAsking, setAsking] = useState(false);
  // A ref, because leaving must be known at once and needs no new drawing.
  const hasLeft = useRef(false);
  const { tableOf, length, modes } = choice;
  const tell = tellerOf(onReceiveEvent);

  const begin = useEffectEvent(onReady);
  useEffect(() => begin(), []);

  const hear = useEffectEvent((event: GameProps['events']) => {
    if (event.name === 'closeEvent') tell('GAME_OVER');
    if (event.name === 'errorEvent') setPhase('refused');
    // Events with a payload for something else, or an unreadable one, give null and leave the
    // phase as it is.
    const told = event.name === 'changeGameEvent' && readSummary(event.payload);
    if (!told) return;
    setSummary(told);
    setLevels(told.levels);
    setPhase('summary');
  });
  // Also runs on mounting, where the load event matches none of the names and changes nothing.
  useEffect(() => hear(events), [events]);

  const abort = () => tell('TABLE_GAME_ABORTED', { tableOf });
  const leave = () => {
    // Set before anything is told, so that vanish does not report the same round as aborted a
    // second time.
    hasLeft.current = true;
    if (phase === 'playing') abort();
    tell('GAME_OVER');
  };
  // Android's back key takes the whole game away.
  const vanish = useEffectEvent(() => {
    if (phase === 'playing' && !hasLeft.current) abort();
  });
  // The cleanup runs on unmounting; as an effect event, vanish sees the phase of that moment and
  // not that of the first render.
  useEffect(() => () => vanish(), []);

  const start = () => {
    // Made anew for each start, so Dodge gets a fresh order when the same choice is played again.
    setPlay(playOf(choice));
    setPhase('playing');
    const has = (mode: Choice['modes'][number]) => modes.includes(mode);
    const picked = { forwardMode: has('F'), reverseMode: has('R'), dodgeMode: has('D') };
    tell('TABLE_GAME_STARTED', { tableOf, length, ...picked });
  };
  const store = (responses: object) => {
    setAttempt(responses);
    setPhase('storing');
    tell('GAME_FINISHED', { responses });
  };
  const end = (answered: Answered[]) => {
    // Round stays mounted behind the question about leaving, so it can end there; the question
    // must not lie over the next phase.
    setAsking(false);
    if (answered.length > 0) return store(attemptOf(choice, answered));
    abort();
    setPhase('late');
  };
  const again = () => {
    tell('TABLE_GAME_PLAY_AGAIN');
    setPhase('options');
  };

  // Asks only where answers would be lost, in playing and refused; from the other phases the bar
  // leaves at once.
  const ask = () => setAsking(true);
  // The shield's key is made of phase and isAsking, so each change of either mounts a new shield.
  return (
    <Frame theme="field" insets={insets}>
      {phase === 'playing' && <Round play={play} onEnd={end} onLeave={ask} />}
      {phase === 'late' && <Late onAgain={() => setPhase('options')} />}
      {phase === 'storing' && (
        <Notice title="All done!" text="Let’s see how it went…">
          <ActivityIndicator color="#FFBA07" />
        </Notice>
      )}
      {phase === 'refused' && attempt && (
        <Notice title="That didn’t work" text="Your answers are still here.">
          <GameButton label="Try again" onPress={() => store(attempt)} />
        </Notice>
      )}
      {phase !== 'playing' && <Bar color={groundOf('field').ink} onLeave={phase === 'refused' ? ask : leave} />}
      {phase === 'tables' && (
        <Tables
          levels={levels}
          onPick={(picked) => {
            // Length and modes stay as they were last chosen; only the table changes.
            setChoice({ ...choice, tableOf: picked });
            setPhase('options');
          }}
        />
      )}
      {phase === 'options' && (
        <Options
          choice={choice}
          level={levels[tableOf - 1] ?? 1}
          onChange={setChoice}
          onStart={start}
          onBack={() => setPhase('tables')}
        />
      )}
      {phase === 'summary' && summary && <SummaryPage summary={summary} onAgain={again} onDone={leave} />}
      {isAsking && (
        <Notice title="Leave the game?" text="Your answers would be lost.">
          <GameButton label="Keep playing" onPress={() => setAsking(false)} />
          <GameButton label="Leave" quiet onPress={leave} />
        </Notice>
      )}
      <DoubleTapShield key={`${phase} ${isAsking}`} />
    </Frame>
  );
}
