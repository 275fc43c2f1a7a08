/*
 * Draws the bar under an elective's page: a message from getText and, where it applies, a button
 * that opens the assigning modal. Access and code arrive as props, and nothing is decided or
 * stored here beyond what to show. A student who isn't enrolled sees only the message; in the
 * other refused cases the button stays but is disabled.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../components/Button';
import { Container } from '../../../components/Container';
import { MarkupText } from '../../../components/older/widgets/MarkupText';
import type { Id } from '../../../constants/records';
import { useOpenRoute } from '../../../hooks/openRoute';
import { ASSIGN_ELECTIVE_MODAL } from '../../../routes';
import { useTheme } from '../../../theme/useTheme';
import { type AssignState, getText } from './assignText';

/**
 * Whatever is not part of AssignState is gathered into params and goes to the modal as it is, so a
 * prop added here is also sent there.
 */
type Props = AssignState & { studentName: string; studentId: Id; courseName: string; programId: Id };

/** Under the page: whether the child may have this elective, and the way to it. */
export function Assign({ canAssign, code, reason, ...params }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const open = useOpenRoute();
  return (
    <View style={[styles.bar, { minHeight: 5 * GUTTER, backgroundColor: CLRS.WHITE, borderColor: CLRS.GREY_2 }]}>
      <Container inherit={false} gutterX={1} style={[styles.row, { gap: GUTTER }]}>
        <View style={styles.text}>
          <MarkupText html={getText({ canAssign, code, reason }, params.studentName)} />
        </View>
        {code !== 'NOT_ENROLLED' && (
          <Button
            size="small"
            label="Assign"
            analyticsLabel="Assign Elective"
            disabled={!canAssign}
            onPress={() => open(ASSIGN_ELECTIVE_MODAL, params)}
          />
        )}
      </Container>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { justifyContent: 'center', borderTopWidth: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
});
