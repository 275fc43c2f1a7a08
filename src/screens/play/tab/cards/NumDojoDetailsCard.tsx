/*
 * Shows a finished session in the dark frame, with its score, a way to the summary and, if asked,
 * a strip that offers a reminder. The distances between the texts are shares of the card's height,
 * so they scale with the frame. The strip hangs from the frame's bottom and relies on the height
 * that `Background` adds for it.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../../components/Button';
import { RemoteImage } from '../../../../components/RemoteImage';
import { Separator } from '../../../../components/Separator';
import { Text } from '../../../../components/Text';
import { TextButton } from '../../../../components/TextButton';
import type { Id } from '../../../../constants/records';
import { useOpenRoute } from '../../../../hooks/openRoute';
import { ND_REMINDER_ALARM_IMG } from '../../../../img';
import { NUM_DOJO_REMINDER_SCREEN, NUM_DOJO_SUMMARY_SCREEN } from '../../../../routes';
import { useTheme } from '../../../../theme/useTheme';
import { toTenths } from '../../../../utils/numbers';
import { getCardHeight, getSnackBarHeight } from '../playCards';
import { Rocket } from './Background';

type Props = { data?: { id?: Id; session_score?: number }; showReminderSnackBar: boolean };

/**
 * Missing `data` becomes an empty object, so the card still shows. Only an undefined score is left
 * out; a score of 0 is shown.
 */
export function NumDojoDetailsCard({ data = {}, showReminderSnackBar }: Props) {
  const { id: sessionId, session_score: score } = data;
  const { GUTTER, DEVICE_WIDTH } = useTheme().LAYOUT;
  // This is the height without the strip, so the texts keep their place whether it is there or
  // not.
  const height = getCardHeight(DEVICE_WIDTH);
  const open = useOpenRoute();
  return (
    <>
      <Rocket addSnackBarHeight={showReminderSnackBar} />
      <View style={{ paddingHorizontal: 1.5 * GUTTER }}>
        <Separator height={0.168 * height} />
        <Text renderAs="h2" color="WHITE" role="heading">
          {'Today’s\nNum Dojo'}
        </Text>
        <Separator height={0.029 * height} />
        <Text renderAs="body1" color="WHITE">
          Completed
        </Text>
        {score !== undefined && <Text renderAs="body1Medium" color="WHITE">{`SCORE: ${toTenths(score)}`}</Text>}
        <Separator height={0.0396 * height} />
        <TextButton label="View Summary" color="WHITE" onPress={() => open(NUM_DOJO_SUMMARY_SCREEN, { sessionId })} />
      </View>
      {showReminderSnackBar && <NumDojoReminderSnackBar />}
    </>
  );
}

/** The sheet below covers its lower part. */
function NumDojoReminderSnackBar() {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER, DEVICE_WIDTH } = LAYOUT;
  const card = getCardHeight(DEVICE_WIDTH);
  // At a width of 375 the strip is 76 high and ends 40 above the frame's bottom. The sheet covers
  // the lowest 56, and so 16 of the strip; the row inside is shorter than the strip to keep clear
  // of that.
  const height = getSnackBarHeight(DEVICE_WIDTH);
  const isNarrow = DEVICE_WIDTH < 360;
  // The alarm shrinks on narrow phones to leave width for the text: about 48 at 375, but 29 at
  // 340.
  const size = (isNarrow ? 0.08 : 0.1188) * card;
  const open = useOpenRoute();
  return (
    <View style={[styles.strip, { height, bottom: 0.099 * card, backgroundColor: COLORS.TEXT_LIGHT }]}>
      <View style={[styles.row, { height: height - 1.25 * GUTTER, paddingHorizontal: GUTTER, gap: GUTTER / 2 }]}>
        <RemoteImage {...ND_REMINDER_ALARM_IMG} width={size} height={size} alt="" />
        <View style={styles.rest}>
          <Text renderAs={isNarrow ? 'body3' : 'body2'} color="WHITE">
            {`Set daily reminder for${isNarrow ? ' ' : '\n'}Num Dojo`}
          </Text>
        </View>
        <Button label="Set Reminder" size="xsmall" alignSelf="center" onPress={() => open(NUM_DOJO_REMINDER_SCREEN)} />
      </View>
    </View>
  );
}

/**
 * `rest` takes the width between picture and button, so a long text wraps instead of pushing the
 * button out.
 */
const styles = StyleSheet.create({
  strip: { position: 'absolute', left: 0, right: 0 },
  row: { flexDirection: 'row', alignItems: 'center' },
  rest: { flex: 1 },
});
