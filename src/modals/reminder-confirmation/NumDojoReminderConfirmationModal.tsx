/*
 * Tells that a reminder is set, shows its time on a gradient card, and leads on to the play
 * screen. The hour, minutes and part of the day come ready in the route's params; nothing is
 * fetched or saved here. The one way out that this view draws is the round button, which hands the
 * opening of the play screen to closeModal. Sizes that depend on the theme are worked out in the
 * render, the fixed ones sit in the style sheet.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import type { ModalProps } from '../../components/modal/view';
import { withModal } from '../../components/modal/withModal';
import { Text } from '../../components/older/Text';
import { Touchable } from '../../components/older/Touchable';
import { RemoteImage } from '../../components/RemoteImage';
import { Separator } from '../../components/Separator';
import { useOpenRoute } from '../../hooks/openRoute';
import { TICK_IMG, VANDU_RED_IMG } from '../../img';
import { type NUM_DOJO_REMINDER_CONIRM_MODAL, PLAY_SCREEN } from '../../routes';
import { useTheme } from '../../theme/useTheme';

function Confirmation({ route, closeModal }: ModalProps<typeof NUM_DOJO_REMINDER_CONIRM_MODAL>) {
  // Minutes come as a number and are padded to two digits, hours are not: 5, 7 and 'PM' read "5:07
  // PM".
  const { hours, minutes, dayPortion } = route.params;
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER, CONTAINER_WIDTH } = LAYOUT;
  const open = useOpenRoute();
  // A third of what is left after three gutters. With a container of 360 and a gutter of 16 it is
  // (360 - 48) / 3 = 104, so the radius is 52 and the tick 52 wide.
  const badge = (CONTAINER_WIDTH - 3 * GUTTER) / 3;
  const closeLook = { backgroundColor: COLORS.WHITE, borderColor: COLORS.DODGER_BLUE_XXLIGHT };
  return (
    <View>
      <View style={[styles.mascot, { right: 2.5 * GUTTER }]}>
        <RemoteImage {...VANDU_RED_IMG} width={57} height={60} alt="" />
      </View>
      <LinearGradient
        colors={[COLORS.MALIBU, COLORS.PERSIAN_BLUE]}
        start={{ x: 0.2, y: 0 }}
        end={{ x: 0.8, y: 1 }}
        style={[styles.card, { borderColor: COLORS.BRIGHT_SUN_LIGHT, padding: 2 * GUTTER, gap: GUTTER }]}
      >
        <LinearGradient
          colors={[COLORS.ENERGY_YELLOW, COLORS.ECSTASY]}
          style={[styles.centred, { width: badge, height: badge, borderRadius: badge / 2 }]}
        >
          <RemoteImage {...TICK_IMG} width={badge / 2} height={(8 / 22) * badge} alt="" />
        </LinearGradient>
        <Text renderAs="white" size="medium" align="center" role="heading">
          {'Reminder successfully\n set for tomorrow'}
        </Text>
        <Text renderAs="white" size="xxlarge" weight="bold">
          {`${hours}:${String(minutes).padStart(2, '0')} ${dayPortion}`}
        </Text>
        <View style={styles.rule} />
      </LinearGradient>
      <Separator heightX={1.5} />
      <View style={styles.centred}>
        <Touchable aria-label="Close" onPress={() => closeModal(() => open(PLAY_SCREEN))}>
          <View style={[styles.centred, styles.close, closeLook]}>
            <Text size="xlarge" color={COLORS.AZURE_RADIANCE_XLIGHT}>
              x
            </Text>
          </View>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The mascot is 60 high and starts 45 above the card, so its lowest 15 fall behind the card, which
 * is drawn after it.
 */
const styles = StyleSheet.create({
  mascot: { position: 'absolute', top: -45 },
  card: { borderWidth: 1, borderStyle: 'dashed', borderRadius: 20, alignItems: 'center' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  rule: { alignSelf: 'stretch', height: 1, backgroundColor: 'white' },
  close: { width: 64, height: 64, borderRadius: 32, borderWidth: 1 },
});

export const NumDojoReminderConfirmationModal = withModal(Confirmation);
