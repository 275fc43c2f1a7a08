/*
 * Shows the number of the current item and the total between a backward and a forward arrow, with
 * a link to the summary beneath. The neighbours come ready made in the Position props, so an arrow
 * just hands the indexes of its question to onChangeQuestion. The number changes when a new
 * position comes down from Player, not on the tap itself. During a submission the arrows are
 * disabled and the link is gone.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '../../../components/older/Card';
import { Text } from '../../../components/older/Text';
import { Touchable } from '../../../components/older/Touchable';
import { IconButton } from '../../../components/older/widgets/IconButton';
import { RemoteImage } from '../../../components/RemoteImage';
import { useSameHandler } from '../../../hooks/useSameHandler';
import { ARROW_LEFT_CIRCLE_IMG, WORKSHEET_VIEW_ALL_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import { itemNumber, type PlacedQuestion, type Position } from './position';

type Props = Position & {
  sheetLoaded: boolean;
  sheetSubmitting: boolean;
  onChangeQuestion: (itemIndex: number, questionIndex: number) => void;
  onSummary: () => void;
};

/**
 * Widens the touch area of the small VIEW ALL link without changing the layout.
 */
const BEYOND = { top: 12, bottom: 16, left: 8, right: 8 };

/** Where the child is, between two arrows. */
export function Navigation(props: Props) {
  const { previous, next, itemIndex, questionIndex, sheetSubmitting, onChangeQuestion } = props;
  const { LAYOUT, BTN, COLORS } = useTheme();
  const { GAP, GUTTER } = LAYOUT;
  // useMeasures in Player counts the same sum into the height of the bar, so the two have to
  // change together.
  const height = BTN.HEIGHT.xsmall + 4;
  // Leaves GAP / 4 above and below the icon, the same as the padding at the sides. With a GAP of
  // 16 and a height of 36 the icon is 28.
  const iconSize = height - GAP / 2;
  // At either end of the sheet there is no neighbour, and the tap then sends nothing.
  const go = (question?: PlacedQuestion) => question && onChangeQuestion(question.itemIndex, question.questionIndex);
  // A double tap is one step.
  const goBack = useSameHandler(() => go(previous));
  const goOn = useSameHandler(() => go(next));
  // Index 0 gives a and index 2 gives c, so the third question of an item reads as its number and
  // c. The letters reach as far as index 25. A lonely question goes by its number alone.
  const letter = props.lonelyQuestion ? '' : ` ${String.fromCharCode(97 + questionIndex)}`;
  return (
    <Card borderRadius={height / 2} height={height} style={[styles.row, { gap: GAP / 4, paddingHorizontal: GAP / 4 }]}>
      <IconButton
        aria-label="Backward"
        icon={ARROW_LEFT_CIRCLE_IMG}
        iconSize={iconSize}
        disabled={props.backwardDisabled || sheetSubmitting}
        onPress={goBack}
      />
      <View style={[styles.middle, { minWidth: 5 * GUTTER }]}>
        <Text size="small" lineHeight={13}>
          <Text size="small" weight="bold" lineHeight={13}>{`${itemNumber(itemIndex)}${letter}`}</Text>
          {' of  '}
          <Text size="small" weight="bold" lineHeight={13}>
            {props.totalItems}
          </Text>
        </Text>
        {props.sheetLoaded && !sheetSubmitting && (
          <Touchable label="VIEW ALL" hitSlop={BEYOND} style={[styles.row, styles.link]} onPress={props.onSummary}>
            <RemoteImage {...WORKSHEET_VIEW_ALL_IMG} tintColor={COLORS.PERSIAN_BLUE} alt="" />
            <Text size="small" weight="bold" lineHeight={13} color={COLORS.PERSIAN_BLUE}>
              VIEW ALL
            </Text>
          </Touchable>
        )}
      </View>
      <IconButton
        aria-label="Forward"
        icon={ARROW_LEFT_CIRCLE_IMG}
        iconSize={iconSize}
        flip
        disabled={props.forwardDisabled || sheetSubmitting}
        onPress={goOn}
      />
    </Card>
  );
}

/**
 * The card keeps its full width because row doesn't shrink; on a narrow screen the Controls beside
 * it give way instead.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 0 },
  middle: { alignItems: 'center' },
  link: { gap: 4, marginTop: 2 },
});
