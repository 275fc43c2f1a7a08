/*
 * Shows one question, and its answer as a page of HTML below it. Whether it is open is up to the
 * parent: a press is reported with `onPress`, and the parent may first mark the question as next.
 * The answer is then laid out while the dropdown is still closed, and `onReady` tells the parent
 * once it has a height.
 */
import { StyleSheet, View } from 'react-native';
import { Dropdown } from '../../../components/dropdown/Dropdown';
import { SVGImage } from '../../../components/SVGImage';
import { Text } from '../../../components/Text';
import { HtmlFrame } from '../../../device/HtmlFrame';
import type { TrelDetails } from '../../../store/resources/trelDetails';
import { useTheme } from '../../../theme/useTheme';
import { openURL } from '../../../utils/urls';
import { Down } from '../drawings';
import { answerStyle } from './answerStyle';

type Props = {
  faq: NonNullable<TrelDetails['faq']>[number];
  isOpen: boolean;
  /** Loads its answer, to open when it is here. */
  isNext: boolean;
  onPress: (question: string) => void;
  /**
   * Called for a layout higher than zero while `isNext` holds. The parent has to clear `isNext` in
   * answer, or the next layout would call it again.
   */
  onReady: (question: string) => void;
};

/**
 * The frame is there for `isOpen` or `isNext`, so it stays mounted when one gives way to the
 * other, and the measured answer is not loaded anew.
 */
export function FAQ({ faq: { question, answer }, isOpen, isNext, onPress, onReady }: Props) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  return (
    <Dropdown open={isOpen} onPress={() => onPress(question)} label="Learn FAQ Dropdown">
      <View style={[styles.row, { padding: GUTTER, gap: GUTTER }]}>
        <View style={styles.rest}>
          <Text renderAs="body1">{question}</Text>
        </View>
        <View style={isOpen && styles.turned}>
          <SVGImage
            SVGComponent={Down}
            height={GUTTER / 2}
            fill="none"
            stroke={isOpen ? COLORS.TEXT_REGULAR : COLORS.TEXT_LIGHT}
          />
        </View>
      </View>
      <View style={{ padding: GUTTER }}>
        {(isOpen || isNext) && (
          <View onLayout={({ nativeEvent }) => isNext && nativeEvent.layout.height > 0 && onReady(question)}>
            <HtmlFrame html={answer} css={answerStyle(GUTTER)} title={question} onLink={openURL} />
          </View>
        )}
      </View>
    </Dropdown>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  rest: { flex: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
});
