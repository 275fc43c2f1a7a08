/*
 * Lists an elective's questions under a heading, each one a dropdown that opens on its answers.
 * Every Question keeps its own open state, so several can be open at once and opening one leaves
 * the others alone.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dropdown } from '../../../../components/dropdown/Dropdown';
import { Chevron } from '../../../../components/marks';
import { Text } from '../../../../components/older/Text';
import { SVGImage } from '../../../../components/SVGImage';
import { useTheme } from '../../../../theme/useTheme';

/**
 * The texts themselves serve as React keys: a question must be unique in the list, and an answer
 * within its question.
 */
type Entry = { question: string; answers: string[] };

export function Faq({ questions }: { questions?: Entry[] }) {
  const { GUTTER } = useTheme().LAYOUT;
  // Only a missing list hides the block; an empty one would still show the heading.
  if (!questions) return null;
  return (
    <View style={{ paddingHorizontal: GUTTER, gap: GUTTER / 2 }}>
      <Text size="large" weight="medium" align="center" role="heading">
        FAQs
      </Text>
      {questions.map((entry) => (
        <Question key={entry.question} {...entry} />
      ))}
    </View>
  );
}

/**
 * Starts closed. The first child is the row that is always seen, with a chevron turned half round
 * while open; the second holds the answers.
 */
function Question({ question, answers }: Entry) {
  const { GUTTER } = useTheme().LAYOUT;
  const [isOpen, setOpen] = useState(false);
  return (
    <Dropdown open={isOpen} onPress={() => setOpen(!isOpen)} label="Elective FAQ Dropdown">
      <View style={[styles.row, { gap: GUTTER, padding: GUTTER }]}>
        <Text size="medium" style={styles.question}>
          {question}
        </Text>
        <View style={isOpen && styles.turned}>
          <SVGImage SVGComponent={Chevron} width={GUTTER} stroke="#2B2B2B" />
        </View>
      </View>
      <View style={{ gap: GUTTER / 2, padding: GUTTER }}>
        {answers.map((answer) => (
          <Text key={answer} weight="bold">
            {answer}
          </Text>
        ))}
      </View>
    </Dropdown>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  question: { flex: 1 },
  turned: { transform: [{ rotate: '-180deg' }] },
});
