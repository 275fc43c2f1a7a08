import { StyleSheet } from 'react-native';
import { Text } from '../../../components/Text';
import { useTheme } from '../../../theme/useTheme';
import { heardAs } from './Bubble';

/** Room on the last line for the time and, on own messages, the tick: in gutters, with the bubble's own inset. */
const ROOM = { own: 6.5, other: 5 };

/** Of several, as Android 15 leaves out half of a letter's spacing at the end of a line. */
const BLANKS = 6;
/** In the size of the letters. */
const BLANK = 0.31;

/**
 * A message's text, as high as it is with the time on its last line or, where that is too full, below it. What keeps the
 * room are blanks as wide as both: so the text is laid out once, also where nobody tells how wide its lines are.
 */
export function BubbleText({ text, sentBySelf }: { text: string; sentBySelf: boolean }) {
  const { LAYOUT, TXT } = useTheme();
  const { GUTTER } = LAYOUT;
  const { fontSize, lineHeight } = TXT.body1;
  const room = (ROOM[sentBySelf ? 'own' : 'other'] - 1) * GUTTER - (BLANKS + 1) * BLANK * fontSize;
  return (
    <Text renderAs="body1" selectable aria-label={heardAs(sentBySelf, text)} style={{ lineHeight: GUTTER }}>
      <Text renderAs="body1" style={{ lineHeight }}>
        {/* The blank lets the line break behind the text. */}
        {`${text} `}
      </Text>
      <Text renderAs="body1" aria-hidden style={[styles.room, { lineHeight: GUTTER, letterSpacing: room / BLANKS }]}>
        {'\u00a0'.repeat(BLANKS)}
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create({ room: { userSelect: 'none' } });
