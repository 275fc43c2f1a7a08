import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { BOLD, GameButton, groundOf } from './parts';
import { type Given, isRight, type Play, type Question } from './questions';
import { Text } from './Text';

type Props = { play: Play; question: Question; given: Given | null; onAnswer: (given: Given) => void };

const RIGHT = '#3DD771';
const WRONG = '#FF7E3B';

/** Big things to press: one is right, or several are, or a gap wants a number. */
export function Answers({ play, question, given, onAnswer }: Props) {
  return typeof question.answer === 'string' ? (
    <Keys question={question} given={given} onAnswer={onAnswer} />
  ) : (
    <Options play={play} question={question} given={given} onAnswer={onAnswer} />
  );
}

function Options({ play, question, given, onAnswer }: Props) {
  const { look, columns, multiple, theme } = play;
  const { face, ink } = groundOf(theme);
  const [picked, setPicked] = useState<number[]>([]);
  const right = [question.answer].flat() as number[];
  const press = (place: number) => {
    if (!multiple) return onAnswer([place]);
    setPicked(picked.includes(place) ? picked.filter((one) => one !== place) : [...picked, place]);
  };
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

const KEYS = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '⌫', '0', 'OK'];

function Keys({ question, given, onAnswer }: Omit<Props, 'play'>) {
  const [typed, setTyped] = useState('');
  const color = given === null ? '#FFFFFF' : isRight(question, given) ? RIGHT : WRONG;
  // As big as the phone allows, with the question still above them.
  const minHeight = Math.min(72, Math.max(52, useWindowDimensions().height / 12));
  const press = (key: string) => {
    if (key === 'OK') return typed && onAnswer(typed);
    setTyped(key === '⌫' ? typed.slice(0, -1) : (typed + key).slice(0, 5));
  };
  return (
    <View style={styles.column}>
      <Text style={[styles.typed, { backgroundColor: color }]} aria-label={`Your answer: ${typed || 'nothing yet'}`}>
        {typed || ' '}
      </Text>
      <View style={styles.grid}>
        {KEYS.map((key) => (
          <View key={key} style={styles.third}>
            <Pressable
              role="button"
              aria-label={key === '⌫' ? 'Delete' : key}
              disabled={given !== null}
              onPress={() => press(key)}
              style={({ pressed }) => [
                styles.key,
                key === 'OK' && styles.ok,
                { minHeight, opacity: pressed ? 0.6 : 1 },
              ]}
            >
              <Text style={styles.keyText}>{key}</Text>
            </Pressable>
          </View>
        ))}
      </View>
    </View>
  );
}

const SHAPES = StyleSheet.create({
  cards: { borderRadius: 16, minHeight: 84 },
  planets: { borderRadius: 70, minHeight: 140, borderWidth: 5, borderColor: 'rgba(255, 255, 255, 0.25)' },
  rockets: { borderTopLeftRadius: 70, borderTopRightRadius: 70, borderRadius: 12, minHeight: 130 },
});

const styles = StyleSheet.create({
  column: { gap: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  option: { alignItems: 'center', justifyContent: 'center', padding: 8 },
  optionText: { fontFamily: BOLD, fontSize: 26, textAlign: 'center' },
  typed: {
    alignSelf: 'center',
    minWidth: 140,
    paddingVertical: 8,
    borderRadius: 14,
    overflow: 'hidden',
    fontFamily: BOLD,
    fontSize: 34,
    textAlign: 'center',
    color: '#2B2B2B',
  },
  third: { width: '33.33%', padding: 5 },
  key: { borderRadius: 14, alignItems: 'center', justifyContent: 'center', backgroundColor: '#8DD5F1' },
  ok: { backgroundColor: '#FFBA07' },
  keyText: { fontFamily: BOLD, fontSize: 24, color: '#2B2B2B' },
});
