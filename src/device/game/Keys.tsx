/*
 * Draws the typed text and the number keys for a question with a gap. It keeps no state of its
 * own: typed text, pressed keys and the press handler come from the NumberKeys object, whose touch
 * handlers Round puts on its outer view. Once an answer is given, the field shows whether it was
 * right and the keys are disabled.
 */
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { BOLD, RIGHT, WRONG } from './parts';
import { type Given, isRight, type Question } from './questions';
import { Text } from './Text';
import { KEYS, type NumberKeys } from './useKeys';

type Props = { keys: NumberKeys; question: Question; given: Given | null };

/** What was typed for a gap, and the keys below it. */
export function Keys({ keys: { grid, typed, down, press }, question, given }: Props) {
  // White while the question is open. isRight compares texts exactly, so "07" isn't right where
  // "7" is asked.
  const color = given === null ? '#FFFFFF' : isRight(question, given) ? RIGHT : WRONG;
  // As big as the phone allows, with the question still above them.
  const minHeight = Math.min(72, Math.max(44, useWindowDimensions().height / 12));
  // A window 600 high gives keys of 50; one of 480 stops at 44 instead of 40, and one of 1000 at
  // 72 instead of 83. With nothing typed, a blank keeps the field at the height of a line.
  return (
    <View style={styles.column}>
      <Text style={[styles.typed, { backgroundColor: color }]} aria-label={`Your answer: ${typed || 'nothing yet'}`}>
        {typed || ' '}
      </Text>
      <View ref={grid} style={styles.grid}>
        {KEYS.map((key) => (
          <View key={key} style={styles.third}>
            <Pressable
              role="button"
              aria-label={key === '⌫' ? 'Delete' : key}
              disabled={given !== null}
              onPress={(event) => press(key, event)}
              style={({ pressed }) => [
                styles.key,
                key === 'OK' && styles.ok,
                // For the phone a key is pressed until the last finger has gone.
                { minHeight, opacity: down.includes(key) || (pressed && down.length === 0) ? 0.6 : 1 },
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

/**
 * Three times 33.33% stays just below the full width. If it came to more, the third key would wrap
 * into the next row.
 */
const styles = StyleSheet.create({
  column: { gap: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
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
