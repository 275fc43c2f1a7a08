/*
 * Draws a green panel with the class's label and time in front of a monitor picture, and under it
 * a strip that promises a teacher. What to show comes in through `activeProductData`, while the
 * state of the two tasks and their handlers come from `useClassAnswers`. `Row` keeps no state: its
 * press goes up to that hook, and once the answer counts as given the row is drawn again as a
 * tick. When the class has begun, rescheduling and the calendar task disappear, but the WhatsApp
 * row stays.
 */
import { format } from 'date-fns/format';
import { StyleSheet, View } from 'react-native';
import { useOpenRoute } from '../../hooks/openRoute';
import type { SVGPicture } from '../../hooks/useSVGDimensions';
import { MONITOR_IMG } from '../../img';
import { DEMO_TEACHER_PENDING_RESCHEDULE_MODAL } from '../../routes';
import { useTheme } from '../../theme/useTheme';
import type { ActiveProductData } from '../../utils/demoProducts';
import { getScaledImageByWidth } from '../../utils/sizes';
import { Container } from '../Container';
import { FlatButton } from '../FlatButton';
import { Tick } from '../marks';
import { Text } from '../older/Text';
import { Touchable } from '../older/Touchable';
import { CircleButton } from '../press-depth/CircleButton';
import { RemoteImage } from '../RemoteImage';
import { SVGImage } from '../SVGImage';
import { CalendarMark, Message } from './drawings';
import { useClassAnswers } from './useClassAnswers';

/** Booked, and nobody is found yet who will give the class. */
export function TeacherPending({ activeProductData }: { activeProductData: ActiveProductData }) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER, CONTAINER_WIDTH } = LAYOUT;
  // `hasBegun` arrives ready made. There is no clock in this component, so the buttons go away
  // when the parent passes newer data, not by themselves at the starting time.
  const { activeProduct, label, slot, hasBegun } = activeProductData;
  // An answer counts as given when the record says so or when the hook's own flag is set. Those
  // flags don't look at which product is passed, so another class in the same mounted component
  // would inherit the ticks.
  const answers = useClassAnswers(activeProduct);
  const open = useOpenRoute();
  // Asks for 65% of the container's width, which is 260 for a container of 400. The panel's
  // minimum height and the picture's small shift to the right are both derived from the result, so
  // they scale together.
  const monitor = getScaledImageByWidth(MONITOR_IMG, 0.65 * CONTAINER_WIDTH);
  // `as const` keeps 'bold' a literal type; without it the spread would pass a plain string as
  // `weight`.
  const white = { color: COLORS.WHITE, weight: 'bold' } as const;
  // `monitor` is spread after `MONITOR_IMG`, so the scaled size wins over a size the picture
  // brings along. The panel has a minimum height, not a fixed one, and can grow with large text.
  return (
    <Container>
      <View style={{ minHeight: 1.4 * monitor.height, backgroundColor: COLORS.CARIBBEAN_GREEN }}>
        <View style={[styles.monitor, { right: -monitor.width / 60 }]}>
          <RemoteImage {...MONITOR_IMG} {...monitor} alt="" />
        </View>
        <View style={[styles.groups, { padding: 1.5 * GUTTER, gap: GUTTER }]}>
          <View style={styles.start}>
            <Text {...white} size="xlarge" role="heading">{`${label} class booked!`}</Text>
            <Text {...white}>{`${format(slot, 'EEE, d MMM')} / ${format(slot, 'h:mm aaa')}`}</Text>
            {activeProduct.can_reschedule && !hasBegun && (
              <View style={{ marginTop: GUTTER / 2 }}>
                <FlatButton
                  label="Reschedule"
                  size="small"
                  color={COLORS.WHITE}
                  underline
                  onPress={() => open(DEMO_TEACHER_PENDING_RESCHEDULE_MODAL, { activeProduct })}
                />
              </View>
            )}
          </View>
          <View style={[styles.start, { gap: GUTTER }]}>
            {!hasBegun && (
              <Row
                label="Add to Calendar"
                icon={CalendarMark}
                tick={COLORS.WHITE}
                isDone={answers.isAddedInCalendar}
                onPress={answers.addToCalendar}
              />
            )}
            <Row
              label="Get WhatsApp updates"
              icon={Message}
              tick={COLORS.WHITE}
              isDone={answers.getWhatsappMsg}
              onPress={answers.askForMessages}
            />
          </View>
        </View>
      </View>
      <View style={{ padding: GUTTER, backgroundColor: COLORS.FROSTED_MINT }}>
        <Text align="center">{"We'll connect you with your teacher shortly..."}</Text>
      </View>
    </Container>
  );
}

/**
 * `tick` is the colour of the finished mark, not a flag. It matters once `isDone` is true, whereas
 * `icon` and `onPress` are used until then.
 */
type RowProps = { label: string; icon: SVGPicture; tick: string; isDone: boolean; onPress: () => void };

/** Something to do, and later a tick. */
function Row({ label, icon, tick, isDone, onPress }: RowProps) {
  const { LAYOUT, COLORS, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Shared by the button and the finished disc, so the label stays in place when one replaces the
  // other. The disc's radius is half of it: a gutter of 16 gives 32 across and a radius of 16, a
  // full circle.
  const size = 2 * GUTTER;
  // Nothing in this form can be pressed, so a given answer can be neither repeated nor taken back
  // here.
  if (isDone)
    return (
      <View style={[styles.row, { gap: GUTTER }]}>
        <View style={[styles.done, { width: size, height: size, borderRadius: GUTTER }]}>
          <SVGImage SVGComponent={Tick} width={GUTTER} fill="none" stroke={tick} />
        </View>
        <Text color={CLRS.WHITE_70}>{label}</Text>
      </View>
    );
  // The circle and the words run the same `onPress`. The circle is `aria-hidden`, so a screen
  // reader meets the action once, through the words.
  return (
    <View style={[styles.row, { gap: GUTTER }]}>
      <CircleButton label={label} aria-hidden diameter={size} onPress={onPress}>
        <SVGImage SVGComponent={icon} height={GUTTER} fill="none" stroke={COLORS.CARIBBEAN_GREEN} />
      </CircleButton>
      <Touchable label={label} onPress={onPress}>
        <Text color={COLORS.WHITE} weight="medium">
          {label}
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * `groups` grows to the panel's minimum height, and `space-between` then pushes the heading to the
 * top and the tasks to the bottom. The monitor is absolute and takes no room from them.
 */
const styles = StyleSheet.create({
  monitor: { position: 'absolute', bottom: 0 },
  groups: { flexGrow: 1, justifyContent: 'space-between' },
  start: { alignItems: 'flex-start' },
  row: { flexDirection: 'row', alignItems: 'center' },
  done: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(255, 255, 255, 0.3)' },
});
