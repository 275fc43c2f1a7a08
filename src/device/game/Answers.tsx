/*
 * Draws a question's options as a grid of tiles and reports the chosen places through onAnswer.
 * Where one option is right, a press answers at once; where several are, presses collect in local
 * state until Check hands them over. As soon as the parent passes a given answer back, the tiles
 * are locked and show the solution. The picks aren't cleared here, so the parent has to set a new
 * key for a new question.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { BOLD, GameButton, groundOf, RIGHT, WRONG } from './parts';
import type { Given, Play, Question } from './questions';
import { Text } from './Text';

type Props = { play: Play; question: Question; given: Given | null; onAnswer: (given: Given) => void };

/** Big things to press: one is right, or several are. */
export function Answers({ play, question, given, onAnswer }: Props) {
  const { look, columns, multiple, theme } = play;
  const { face, ink } = groundOf(theme);
  const [picked, setPicked] = useState<number[]>([]);
  // On short phones the last answer and the button below have to be in sight, too.
  const cardHeight = Math.min(84, useWindowDimensions().height / 10);
  // A single place and a list of places become the same thing: 2 gives [2], and [0, 3] stays as it
  // is. The cast needs a question with options, so callers don't draw this for a text answer.
  const right = [question.answer].flat() as number[];
  const press = (place: number) => {
    // One place goes out as a list, too, because isRight expects a list for questions with
    // options.
    if (!multiple) return onAnswer([place]);
    setPicked(picked.includes(place) ? picked.filter((one) => one !== place) : [...picked, place]);
  };
  // The solution is asked first, so a right option shows even if it wasn't chosen: with answer 1
  // and given [2], place 1 gets RIGHT, place 2 gets WRONG and the others keep the face.
  const colorOf = (place: number) => {
    if (given) return right.includes(place) ? RIGHT : given.includes(place as never) ? WRONG : face;
    return picked.includes(place) ? '#FFDC83' : face;
  };
  return (
    <View style={styles.column}>
      <View style={styles.grid}>
        {question.options.map((option, place) => {
          const color = colorOf(place);
          return (
            <View key={option} style={{ width: `${100 / columns}%`, padding: 6 }}>
              <Pressable
                role={multiple ? 'checkbox' : 'button'}
                aria-checked={multiple ? picked.includes(place) : undefined}
                disabled={given !== null}
                onPress={() => press(place)}
                style={({ pressed }) => [
                  styles.option,
                  SHAPES[look],
                  look === 'cards' && { minHeight: cardHeight },
                  { backgroundColor: color, opacity: pressed ? 0.7 : 1 },
                ]}
              >
                <Text style={[styles.optionText, { color: color === face ? ink : '#2B2B2B' }]}>{option}</Text>
              </Pressable>
            </View>
          );
        })}
      </View>
      {multiple && (
        <GameButton label="Check" disabled={picked.length === 0 || given !== null} onPress={() => onAnswer(picked)} />
      )}
    </View>
  );
}

/**
 * The two top radii win over borderRadius, which leaves 12 for a rocket's lower corners. Cards
 * have no minHeight here, since theirs depends on the window.
 */
const SHAPES = StyleSheet.create({
  cards: { borderRadius: 16 },
  planets: { borderRadius: 70, minHeight: 140, borderWidth: 5, borderColor: 'rgba(255, 255, 255, 0.25)' },
  rockets: { borderTopLeftRadius: 70, borderTopRightRadius: 70, borderRadius: 12, minHeight: 130 },
});

const styles = StyleSheet.create({
  column: { gap: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  option: { alignItems: 'center', justifyContent: 'center', padding: 8 },
  optionText: { fontFamily: BOLD, fontSize: 26, textAlign: 'center' },
});
