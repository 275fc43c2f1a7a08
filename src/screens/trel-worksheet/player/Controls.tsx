/*
 * Shows the buttons that the page's control flags ask for, and turns each tap into an event for
 * the page or a call to open the summary. Player spreads the flags in and adds the labels, the
 * next question and the state of the sheet. Nothing is kept here, so what is in sight changes when
 * new props arrive.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../components/Button';
import { IconButton } from '../../../components/older/widgets/IconButton';
import { useSameHandler } from '../../../hooks/useSameHandler';
import { ARROW_LEFT_CIRCLE_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import type { SendEvent } from './Player';
import type { PlacedQuestion } from './position';
import type { PlayerControls } from './protocol';

type Props = PlayerControls & {
  checkButtonLabel?: string;
  retryButtonLabel?: string;
  /**
   * Absent when there is no position or nothing follows; the Next button then shows as busy and
   * its tap does nothing.
   */
  next?: PlacedQuestion;
  sheetLoaded: boolean;
  sheetSubmitting: boolean;
  sendEvent: SendEvent;
  /**
   * The flag submitSheetButton leads here and not to a submission: its button opens the summary,
   * where the sheet can be handed in.
   */
  onSummary: () => void;
};

/** What the child can do with the question in sight. */
export function Controls(props: Props) {
  // These defaults stand in for undefined alone, so an empty label from the config would be shown
  // as it is.
  const {
    checkButtonLabel = 'Check',
    retryButtonLabel = 'Try again',
    next,
    sheetLoaded,
    sendEvent,
    sheetSubmitting,
  } = props;
  const { GUTTER, GAP } = useTheme().LAYOUT;
  // Shared by the buttons, which spread it first. Check sets disabled again after the spread and
  // so has to repeat sheetSubmitting, or it would stay open to taps during a submission.
  const look = { renderAs: 'secondary', size: 'xsmall', width: 8 * GUTTER, disabled: sheetSubmitting } as const;
  // Made anew with the number of hints or the question, they would count as new actions, and a double tap twice.
  const showHint = useSameHandler(() => sendEvent('SHOW_HINTS'));
  const tryAgain = useSameHandler(() => sendEvent('ENABLE_QUESTION'));
  const check = useSameHandler(() => sendEvent('SUBMIT_QUESTION'));
  const scroll = useSameHandler(() => sendEvent('SCROLL_QUESTION'));
  const goOn = useSameHandler(() => {
    if (next) sendEvent('CHANGE_QUESTION', { itemIndex: next.itemIndex, questionIndex: next.questionIndex });
  });
  return (
    <View style={styles.row}>
      {props.hintsButton && (props.hintsRemaining ?? 0) > 0 && (
        <Cell>
          <Button {...look} label="Hint" onPress={showHint} />
        </Cell>
      )}
      {props.retryButton && (
        <Cell>
          <Button {...look} label={retryButtonLabel} onPress={tryAgain} />
        </Cell>
      )}
      {props.checkButton && (
        <Cell>
          <Button
            {...look}
            label={checkButtonLabel}
            disabled={sheetSubmitting || !props.checkButtonEnabled}
            onPress={check}
          />
        </Cell>
      )}
      {props.scrollButton && (
        <View style={{ marginHorizontal: GAP / 4 }}>
          <IconButton
            aria-label="Scroll down"
            icon={ARROW_LEFT_CIRCLE_IMG}
            iconSize={2 * GUTTER}
            flip
            onPress={scroll}
          />
        </View>
      )}
      {props.nextQuestionButton && (
        <Cell>
          <Button {...look} label="Next" busy={!next?.loaded} onPress={goOn} />
        </Cell>
      )}
      {props.submitSheetButton && (
        <Cell>
          <Button {...look} label="Summary" busy={!sheetLoaded} onPress={props.onSummary} />
        </Cell>
      )}
    </View>
  );
}

/** On a small phone the buttons move together. */
function Cell({ children }: PropsWithChildren) {
  // The button inside is 8 GUTTER wide, so a cell may give up its spare room but never cut into
  // the button. With a GUTTER of 16 the cell shrinks from 160 to 132 around a button of 128.
  const { GUTTER } = useTheme().LAYOUT;
  return <View style={[styles.cell, { width: 10 * GUTTER, minWidth: 8.25 * GUTTER }]}>{children}</View>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', flexShrink: 1 },
  cell: { flexShrink: 1, alignItems: 'center' },
});
