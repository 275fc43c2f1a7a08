/*
 * Draws the page on which a table's length and order are set before the start. It holds no state:
 * a press builds a new choice from the current one and sends it through onChange, and the page
 * changes when the parent passes that choice back. One length is chosen at a time, while the
 * orders can be combined. Starting needs at least one order.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { BOLD, COLUMN, GameButton } from '../parts';
import { Text } from '../Text';
import { Tile } from './Tile';
import { type Choice, LENGTHS, MODES, type Mode } from './tables';

type Props = {
  /**
   * Read but not changed in place; the tiles take their marks from it.
   */
  choice: Choice;
  /**
   * Only shown; nothing on this page depends on it.
   */
  level: number;
  /**
   * Gets a complete choice, not just the changed part, so the parent can store it as it is.
   */
  onChange: (choice: Choice) => void;
  /**
   * Can't be reached while no order is chosen, because the button is disabled then.
   */
  onStart: () => void;
  /**
   * Called by "Another table"; what was set on this page isn't passed along.
   */
  onBack: () => void;
};

/**
 * Marks the chosen length and the chosen orders. Other tiles pass undefined and leave the colour
 * to Tile.
 */
const CHOSEN = '#FFCF56';

/**
 * Only the example for R follows the chosen length: 10 gives "10, 9, 8 …". The other two are fixed
 * texts.
 */
const exampleOf = (mode: Mode, length: number) =>
  ({ F: '1, 2, 3 …', D: '4, 9, 2 …', R: `${length}, ${length - 1}, ${length - 2} …` })[mode];

/** How far the table goes, and in which order it is asked. */
export function Options({ choice, level, onChange, onStart, onBack }: Props) {
  const { tableOf, length, modes } = choice;
  // Takes a chosen order out and adds a new one at the end, so the list follows the presses and
  // not the order of MODES. From F, pressing D gives F, D; pressing F then leaves D. The last one
  // can be taken out as well, which leaves an empty list and disables Start.
  const toggle = (mode: Mode) =>
    onChange({ ...choice, modes: modes.includes(mode) ? modes.filter((one) => one !== mode) : [...modes, mode] });
  // The roles tell a screen reader the same as the marks: a radio group for the length, where a
  // press replaces the old value, and checkboxes for the orders, which are switched one by one.
  return (
    <ScrollView contentContainerStyle={styles.page} bounces={false}>
      <View>
        <Text role="heading" style={styles.title}>{`Table of ${tableOf}`}</Text>
        <Text style={styles.level}>{`Level ${level}`}</Text>
      </View>
      <View style={styles.part} role="radiogroup" aria-label="How far?">
        <Text style={styles.question}>How far?</Text>
        <View style={styles.row}>
          {LENGTHS.map((one) => (
            <View key={one} style={styles.cell}>
              <Tile
                role="radio"
                label={`Up to ${one}`}
                checked={one === length}
                color={one === length ? CHOSEN : undefined}
                onPress={() => onChange({ ...choice, length: one })}
              >
                <Text style={styles.name}>{`Up to ${one}`}</Text>
                <Text style={styles.example}>{`${tableOf} × ${one}`}</Text>
              </Tile>
            </View>
          ))}
        </View>
      </View>
      <View style={styles.part}>
        <Text style={styles.question}>In which order?</Text>
        <View style={styles.row}>
          {MODES.map(({ mode, name }) => {
            const isChosen = modes.includes(mode);
            // Without a tick a blank stands in its line, so a tile keeps its height when it is
            // chosen.
            return (
              <View key={mode} style={styles.cell}>
                <Tile
                  role="checkbox"
                  label={name}
                  checked={isChosen}
                  color={isChosen ? CHOSEN : undefined}
                  onPress={() => toggle(mode)}
                >
                  <Text style={styles.name}>{name}</Text>
                  <Text style={styles.example}>{exampleOf(mode, length)}</Text>
                  <Text style={styles.tick}>{isChosen ? '✓' : ' '}</Text>
                </Tile>
              </View>
            );
          })}
        </View>
      </View>
      <View style={styles.part}>
        <GameButton label="Start" disabled={modes.length === 0} onPress={onStart} />
        <GameButton label="Another table" quiet onPress={onBack} />
      </View>
    </ScrollView>
  );
}

/**
 * flexGrow with space-evenly spreads the parts over a tall screen, while on a short one the page
 * grows beyond it and scrolls. Cells share a row equally through flex, however many there are.
 */
const styles = StyleSheet.create({
  page: { ...COLUMN, flexGrow: 1, justifyContent: 'space-evenly', gap: 16, paddingHorizontal: 20, paddingVertical: 8 },
  title: { fontFamily: BOLD, fontSize: 34, lineHeight: 42, textAlign: 'center', color: '#FFFFFF' },
  level: { fontFamily: BOLD, fontSize: 18, lineHeight: 24, textAlign: 'center', color: '#FFCF56' },
  part: { gap: 12 },
  question: { fontFamily: BOLD, fontSize: 18, lineHeight: 24, textAlign: 'center', color: '#FFFFFF' },
  row: { flexDirection: 'row', gap: 12 },
  cell: { flex: 1, minHeight: 72 },
  name: { fontFamily: BOLD, fontSize: 17, lineHeight: 22, color: '#2B2B2B' },
  example: { fontFamily: 'Athletics-Regular', fontSize: 13, lineHeight: 18, color: '#2B2B2B' },
  tick: { fontFamily: BOLD, fontSize: 16, lineHeight: 20, color: '#2B2B2B' },
});
