/*
 * Draws the page on which a table is picked: ROWS gives the grid, and each tile shows a table's
 * number and level and hands the number to onPick. faceOf turns a level into a colour and is
 * shared with the summary.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { BOLD, COLUMN } from '../parts';
import { Text } from '../Text';
import { Tile } from './Tile';

/** The better a table is known, the more golden it gets. */
const FACES = ['#FFFFFF', '#FFF1CC', '#FFDC83', '#FFCF56', '#FFBA07'];
/**
 * Levels count from 1 and may be fractions: 2.6 gives the second colour, 5 and above the last.
 * Below 1, or for NaN, the index finds nothing and the first colour steps in.
 */
export const faceOf = (level: number) => FACES[Math.min(Math.floor(level), FACES.length) - 1] ?? FACES[0];

/**
 * Five rows of four, from 1 to 20. They do not follow TABLES, so the two must change together.
 */
const ROWS = [1, 5, 9, 13, 17].map((first) => [first, first + 1, first + 2, first + 3]);

/** All tables, each with its level. */
export const Tables = ({ levels, onPick }: { levels: number[]; onPick: (tableOf: number) => void }) => (
  <ScrollView contentContainerStyle={styles.page} bounces={false}>
    <Text role="heading" style={styles.title}>
      Pick a table
    </Text>
    {ROWS.map((row) => (
      <View key={row[0]} style={styles.row}>
        {row.map((table) => {
          // Table 7 has its level at index 6.
          const level = levels[table - 1] ?? 1;
          return (
            <View key={table} style={styles.cell}>
              <Tile label={`Table of ${table}, level ${level}`} color={faceOf(level)} onPress={() => onPick(table)}>
                <Text style={styles.number}>{table}</Text>
                <Text style={styles.level}>{`Level ${level}`}</Text>
              </Tile>
            </View>
          );
        })}
      </View>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { ...COLUMN, flexGrow: 1, paddingHorizontal: 16, paddingBottom: 8, gap: 12 },
  title: { fontFamily: BOLD, fontSize: 28, lineHeight: 36, textAlign: 'center', color: '#FFFFFF' },
  row: { flexGrow: 1, flexDirection: 'row', gap: 12 },
  cell: { flex: 1, minHeight: 68, maxHeight: 128 },
  number: { fontFamily: BOLD, fontSize: 30, lineHeight: 36, color: '#2B2B2B' },
  level: { fontFamily: BOLD, fontSize: 12, lineHeight: 16, color: '#2B2B2B' },
});
