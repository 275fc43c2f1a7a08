/*
 * Plays the questions in order against one clock and collects an answer with its time for each.
 * Tiles and number keys both end in the same answer function, which stores the response and so
 * starts the pause for the cheer or the solution. After the pause the next question comes, or the
 * round ends. The parent hears onLast as soon as the last answer is in and onEnd after its pause;
 * if the time runs out earlier, onEnd comes alone.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Spoken } from '../Spoken';
import { Answers } from './Answers';
import { Keys } from './Keys';
import { Bar, BOLD, COLUMN, groundOf } from './parts';
import { type Given, isRight, type Play, type Question, solutionOf } from './questions';
import { Text } from './Text';
import { useGameClock } from './useGameClock';
import { useKeys } from './useKeys';

/**
 * Taken in turn by the question's position, so the fifth question has the first cheer again.
 */
const CHEERS = ['Yes!', 'Super!', 'That’s it!', 'Brilliant!'];
/** How long a cheer or a solution stands. */
const PAUSE = { right: 700, wrong: 1800 };

/** So many points around it are its own, too: there the hands rest that hold the phone. */
const BEYOND = 100;

/**
 * The seconds run from the moment the question appeared to its answer, in tenths.
 */
export type Answered = { question: Question; given: Given; seconds: number };

type Props = {
  play: Play;
  /** Hears at once: whoever closes the app while the last solution stands has answered all the same. */
  onLast?: (answers: Answered[]) => void;
  /** All is answered, or the time is up: what was answered counts. */
  onEnd: (answers: Answered[]) => void;
  /**
   * Only passes the wish on: the round itself doesn't stop, and the parent decides what happens.
   */
  onLeave: () => void;
};

/** Question by question against the clock. */
export function Round({ play, onLast, onEnd, onLeave }: Props) {
  const { questions, seconds, theme } = play;
  const [at, setAt] = useState(0);
  const [given, setGiven] = useState<Given | null>(null);
  const [answers, setAnswers] = useState<Answered[]>([]);
  // The reading of the game clock, in milliseconds, when the question appeared. It is a ref
  // because nothing on screen depends on it.
  const shownAt = useRef(0);
  const { left, played } = useGameClock(seconds, () => onEnd(answers));

  const question = questions[at];
  const wasRight = question && given !== null && isRight(question, given);
  // The guard drops a second answer while the solution stands. Shown at 12000 and answered at
  // 15460 makes 3.46 seconds, stored as 3.5. The new list is passed on directly, since the state
  // still holds the old one until the next render.
  const answer = (response: Given) => {
    if (!question || given !== null) return;
    setGiven(response);
    const taken = (played() - shownAt.current) / 1000;
    const all = [...answers, { question, given: response, seconds: Math.round(10 * taken) / 10 }];
    setAnswers(all);
    if (all.length === questions.length) onLast?.(all);
  };
  // Hooks can't depend on a condition, so this also runs for questions with options.
  const keys = useKeys(answer);
  // An effect event, so that the timer finds the current position and answers. Typed text and the
  // given answer are cleared together with the step, or the next question would start out
  // answered.
  const next = useEffectEvent(() => {
    if (at + 1 >= questions.length) return onEnd(answers);
    shownAt.current = played();
    setGiven(null);
    keys.clear();
    setAt(at + 1);
  });
  // The given answer goes back to null between questions, which makes this run again even after
  // two right answers in a row. The cleanup stops the timer when the round is taken away, so it
  // can't end a second time.
  useEffect(() => {
    if (given === null) return;
    const timer = setTimeout(() => next(), wasRight ? PAUSE.right : PAUSE.wrong);
    return () => clearTimeout(timer);
  }, [given, wasRight]);

  // Has to stay below the hooks, which must run in the same order in every render.
  if (!question) return null;
  const verdict = given === null ? undefined : wasRight ? CHEERS[at % CHEERS.length] : `It is ${solutionOf(question)}.`;
  const { ink } = groundOf(theme);
  const color = { color: ink };
  // The type of the answer decides: a text is typed with keys, places are pressed as tiles.
  const hasKeys = typeof question.answer === 'string';
  // Goes below the question when there are tiles, and right above the keys when there are keys.
  // Spoken stays mounted without a verdict, which keeps its room free.
  const said = (
    <Spoken says={verdict} style={styles.verdict}>
      {verdict && <Text style={[styles.words, color]}>{verdict}</Text>}
    </Spoken>
  );
  return (
    <View style={styles.whole} hitSlop={BEYOND} {...keys.touches}>
      <Bar color={ink} onLeave={onLeave}>
        <Clock seconds={seconds} left={left} color={ink} />
        <Text style={[styles.count, color]}>{`${at + 1}/${questions.length}`}</Text>
      </Bar>
      <ScrollView contentContainerStyle={[styles.middle, hasKeys && styles.aboveKeys]} bounces={false}>
        <View style={[styles.asked, hasKeys && styles.above]} pointerEvents="box-only">
          {question.kind && <Text style={[styles.kind, color]}>{question.kind}</Text>}
          <Text
            role="heading"
            style={[styles.question, question.kind ? styles.large : question.text.length > 40 && styles.long, color]}
          >
            {question.text}
          </Text>
          {!hasKeys && said}
        </View>
        {!hasKeys && <Answers key={question.id} play={play} question={question} given={given} onAnswer={answer} />}
      </ScrollView>
      {/* A long question scrolls without them: a finger that scrolls would type. */}
      {hasKeys && (
        <View style={styles.below}>
          {said}
          <Keys keys={keys} question={question} given={given} />
        </View>
      )}
    </View>
  );
}

/** Runs down without a step. */
function Clock({ seconds, left, color }: { seconds: number; left: SharedValue<number>; color: string }) {
  // Reads the shared value inside the animated style, so the bar moves without rendering the round
  // again. At 0.25 a quarter of it is left, at the left edge because of transformOrigin.
  const style = useAnimatedStyle(() => ({ transform: [{ scaleX: left.get() }] }));
  return (
    <View style={[styles.clock, { borderColor: color }]} accessible role="timer" aria-label={`${seconds} seconds`}>
      <Animated.View style={[styles.left, style]} />
    </View>
  );
}

/**
 * The verdict's minHeight equals the line height of its words, so nothing jumps when one line
 * appears or goes.
 */
const styles = StyleSheet.create({
  whole: { flex: 1 },
  clock: { flex: 1, height: 14, borderRadius: 7, borderWidth: 1, overflow: 'hidden' },
  left: { height: '100%', transformOrigin: 'left', backgroundColor: '#FFBA07' },
  count: { fontFamily: BOLD, fontSize: 18, minWidth: 48, textAlign: 'right' },
  middle: { ...COLUMN, flexGrow: 1, justifyContent: 'center', gap: 12, padding: 20 },
  asked: { gap: 12, justifyContent: 'center' },
  aboveKeys: { paddingVertical: 8 },
  above: { flexGrow: 1 },
  kind: { fontFamily: BOLD, fontSize: 16, textAlign: 'center' },
  question: { fontFamily: BOLD, fontSize: 32, lineHeight: 40, textAlign: 'center' },
  long: { fontSize: 24, lineHeight: 30 },
  large: { fontSize: 52, lineHeight: 60 },
  below: { ...COLUMN, gap: 12, paddingHorizontal: 20, paddingBottom: 8 },
  // A thumb may rest there when the words go.
  verdict: { minHeight: 28, pointerEvents: 'none' },
  words: { fontFamily: BOLD, fontSize: 20, lineHeight: 28, textAlign: 'center' },
});
