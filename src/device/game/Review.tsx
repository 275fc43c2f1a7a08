/*
 * Shows past mistakes one after another, each with what was said and what is right. The load event
 * is read once into a flat list, and a position in state walks through it. Answers is reused as a
 * locked picture of the options, while a question with a text answer has the sentence alone. The
 * last button reports GAME_FINISHED without responses, and GAME_OVER follows when the app sends
 * closeEvent or the reader leaves.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DoubleTapShield } from '../DoubleTapShield';
import { Answers } from './Answers';
import { Bar, BOLD, COLUMN, Frame, GameButton, Notice } from './parts';
import { type Given, type Play, type Question, readGiven, readQuestion, solutionOf } from './questions';
import { Text } from './Text';
import { type GameProps, type Insets, loaded, tellerOf } from './types';

/**
 * The task's name is repeated with every question, because the list no longer knows its groups.
 */
type Mistake = { task: string; question: Question; given: Given };

/**
 * Fills the fields that Play demands. No clock is drawn in a review, so the 0 seconds have no
 * effect.
 */
const LOOK = { look: 'cards', columns: 2, theme: 'sky', seconds: 0, multiple: false } as const;

/**
 * As in a game, failures are returned as text. One question that can't be read throws and leaves
 * the whole review empty.
 */
function load(event: GameProps['events']): { mistakes: Mistake[]; insets: Insets; error: string } {
  const { insets, params, error } = loaded(event);
  if (error) return { mistakes: [], insets, error };
  try {
    // Tasks with two questions and one question become three mistakes in the same order. A task
    // without name or questions gets the defaults; without any tasks the call throws and is caught
    // below.
    const mistakes = (params.tasks as { name?: unknown; questions?: unknown }[]).flatMap(
      ({ name = '', questions = [] }) =>
        (questions as { given: unknown }[]).map((question) => ({
          task: String(name),
          question: readQuestion(question),
          given: readGiven(question.given),
        })),
    );
    // An empty list isn't an exception, but it is reported to the app like one.
    return { mistakes, insets, error: mistakes.length > 0 ? '' : 'There is nothing to review' };
  } catch (error) {
    return { mistakes: [], insets, error: (error as Error).message };
  }
}

/**
 * Lets solutionOf word the given answer by putting it in the solution's place: options 4, 6, 8 and
 * given [2] read "8". A typed text comes back unchanged.
 */
const said = (question: Question, given: Given) => solutionOf({ ...question, answer: given });

/** Each wrong answer with its question, what was chosen and the solution. */
export function Review({ events, onReceiveEvent, onReady }: GameProps) {
  const [{ mistakes, insets, error }] = useState(() => load(events));
  const [at, setAt] = useState(0);
  const tell = tellerOf(onReceiveEvent);

  // Ready comes first, then the error, which an empty review sends as well.
  const begin = useEffectEvent(() => {
    onReady();
    if (error) tell('UNHANDLED_ERROR', { error: { errorMessage: error, stackTrace: 'review' } });
  });
  useEffect(() => begin(), []);
  // The load event passes through here on mount, too, and matches nothing.
  const hear = useEffectEvent((name: string) => {
    if (name === 'closeEvent') tell('GAME_OVER');
  });
  useEffect(() => hear(events.name), [events]);

  // Undefined if there is nothing to review, which leads to the notice further down.
  const mistake = mistakes[at];
  const isLast = at + 1 >= mistakes.length;
  // Play has one flag for a whole game, but here the questions may come from different ones, so it
  // is set from each answer: a list means several. Answers then draws its Check button as well,
  // disabled because an answer is given.
  const play: Play = { ...LOOK, questions: [], multiple: Array.isArray(mistake?.question.answer) };
  return (
    <Frame theme="sky" insets={insets}>
      <Bar color="#FFFFFF" label="Leave the review" onLeave={() => tell('GAME_OVER')}>
        {mistake && <Text style={styles.task}>{mistake.task}</Text>}
        {mistake && <Text style={styles.count}>{`${at + 1}/${mistakes.length}`}</Text>}
      </Bar>
      {mistake ? (
        <>
          <ScrollView contentContainerStyle={styles.middle} bounces={false}>
            <Text role="heading" style={styles.question}>
              {mistake.question.text}
            </Text>
            <Text style={styles.verdict}>
              {`You said ${said(mistake.question, mistake.given)}. It is ${solutionOf(mistake.question)}.`}
            </Text>
            {typeof mistake.question.answer !== 'string' && (
              <Answers key={at} play={play} question={mistake.question} given={mistake.given} onAnswer={nothing} />
            )}
          </ScrollView>
          <View style={styles.next}>
            <GameButton
              label={isLast ? 'Done' : 'Next'}
              onPress={() => (isLast ? tell('GAME_FINISHED', { responses: [] }) : setAt(at + 1))}
            />
          </View>
        </>
      ) : (
        <Notice title="There is nothing to review.">
          <GameButton label="Go back" onPress={() => tell('GAME_OVER')} />
        </Notice>
      )}
      <DoubleTapShield key={at} />
    </Frame>
  );
}

/**
 * Answers demands a handler, but with a given answer its tiles and its button are disabled.
 */
const nothing = () => {};

const styles = StyleSheet.create({
  task: { flex: 1, fontFamily: BOLD, fontSize: 16, textAlign: 'center', color: '#FFFFFF' },
  count: { fontFamily: BOLD, fontSize: 18, minWidth: 32, textAlign: 'right', color: '#FFFFFF' },
  middle: { ...COLUMN, flexGrow: 1, justifyContent: 'center', gap: 16, padding: 20 },
  question: { fontFamily: BOLD, fontSize: 30, lineHeight: 38, textAlign: 'center', color: '#FFFFFF' },
  verdict: { fontFamily: BOLD, fontSize: 19, lineHeight: 27, textAlign: 'center', color: '#FFDC83' },
  next: { ...COLUMN, paddingHorizontal: 20, paddingTop: 8 },
});
