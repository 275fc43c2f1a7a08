/*
 * Shows a panel with an introductory sentence for the grade and, below it, the curriculum's aims
 * as a bulleted list. The sentence and the aims go through the same BulletPoint, which keeps their
 * text on one left edge. The texts are rendered as markup, and each aim also serves as its own
 * list key, so the aims must differ from one another.
 */
import { StyleSheet, View } from 'react-native';
import { List } from '../../../../components/lists/List';
import { MarkupText } from '../../../../components/older/widgets/MarkupText';
import { Separator } from '../../../../components/Separator';
import { GRADES } from '../../../../constants/grades';
import { useTheme } from '../../../../theme/useTheme';

type Props = { pointers: readonly string[]; grade: number };

/** What the curriculum aims at. */
export function Pointers({ pointers, grade }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  // Grades above zero are written as numbers, for example "grade 3"; zero and below take their
  // name from GRADES, or an empty string when it has none.
  const label = grade > 0 ? `grade ${grade}` : (GRADES[grade] ?? '');
  return (
    <View
      style={[styles.panel, { borderRadius: GUTTER / 2, paddingVertical: 0.75 * GUTTER, paddingHorizontal: GUTTER }]}
    >
      <BulletPoint item={`The Tovalen coding curriculum for ${label} is designed to help students:`} bulletHidden />
      <Separator heightX={0.5} />
      <List
        data={pointers}
        keyExtractor={(pointer) => pointer}
        ItemSeparatorComponent={() => <Separator heightX={0.5} />}
        renderItem={({ item }) => <BulletPoint item={item} />}
      />
    </View>
  );
}

function BulletPoint({ item, bulletHidden = false }: { item: string; bulletHidden?: boolean }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // The top margin centres the dot in the first line of text: (1 - 0.25) / 2 = 0.375 of a gutter,
  // the line height being one gutter. A hidden bullet is transparent rather than left out, so it
  // still takes up its width and the text stays aligned.
  const dot = {
    width: GUTTER / 4,
    height: GUTTER / 4,
    borderRadius: GUTTER / 8,
    marginTop: 0.375 * GUTTER,
    backgroundColor: CLRS.YELLOW_5,
    opacity: bulletHidden ? 0 : 1,
  };
  return (
    <View style={[styles.row, { gap: GUTTER / 2 }]}>
      <View style={dot} />
      <View style={styles.rest}>
        <MarkupText html={item} color={CLRS.WHITE} size="small" lineHeight={GUTTER} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  row: { flexDirection: 'row' },
  rest: { flex: 1 },
});
