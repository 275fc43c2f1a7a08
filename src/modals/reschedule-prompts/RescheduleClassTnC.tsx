/*
 * Shows the rescheduling terms for one enrollment in a bottom sheet. Terms loads the config by the
 * enrollment id from the route and gives the resource to the scroll screen, which can load it
 * again on refresh. TnCView turns the loaded config into sentences, and Point sets each of them
 * beside a star.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BottomSheetProps } from '../../components/bottom-sheet/BottomSheet';
import { withBottomSheet } from '../../components/bottom-sheet/withBottomSheet';
import { MarkupText } from '../../components/MarkupText';
import { RemoteImage } from '../../components/RemoteImage';
import { ScrollViewScreen } from '../../components/screens/ScrollViewScreen';
import { useInsets } from '../../device/insets';
import { useResource } from '../../hooks/useResource';
import { SYSTEM_ICON_STAR_IMG } from '../../img';
import type { RESCHEDULE_CLASS_TNC_BSHEET } from '../../routes';
import type { RescheduleConfig } from '../../store/resources/rescheduleConfig';
import { useTheme } from '../../theme/useTheme';
import { counted } from '../../utils/words';

function Terms({ route }: BottomSheetProps<typeof RESCHEDULE_CLASS_TNC_BSHEET>) {
  // The sheet has a fixed share of the screen, so its height doesn't depend on how many packs
  // there are: 600 on a device 800 high.
  const { DEVICE_HEIGHT, GUTTER } = useTheme().LAYOUT;
  const { bottom } = useInsets();
  const { resource, data, load } = useResource('rescheduleConfig', route.params.intelEnrollmentId);
  // The terms go on behind the home bar, and end above it.
  return (
    <View style={{ height: 0.75 * DEVICE_HEIGHT, marginBottom: -bottom }}>
      <ScrollViewScreen
        resource={resource}
        onRefresh={load}
        contentContainerStyle={{ paddingHorizontal: GUTTER, paddingBottom: 0.75 * GUTTER, gap: GUTTER }}
        renderScreen={() => data && <TnCView config={data} />}
      />
    </View>
  );
}

function TnCView({ config }: { config: RescheduleConfig }) {
  const { can_reschedule_before_x_hours: hours, reschedule_month_multiplier: extra, packs } = config;
  // The sentences need all three values, so nothing is drawn when one is missing. A zero for the
  // hours or the extra counts as missing too; an empty list of packs doesn't, and leaves its
  // heading without lines. Durations serve as keys below and so must differ from pack to pack.
  if (!hours || !extra || !packs) return null;
  return (
    <>
      <Point>
        <MarkupText html="Reschedules are gaps that are designed to mimic the school system and provide the parents with some flexibility in scheduling." />
      </Point>
      <Point>
        <MarkupText
          html={`Students can reschedule classes <b>${counted(hours, 'hr')} before</b> the commencement of the class.`}
        />
      </Point>
      <Point>
        <MarkupText html="Each course pack comes with a fixed number of reschedules as mentioned below:" />
        {packs.map(({ duration, reschedules }) => (
          <MarkupText
            key={duration}
            html={`- ${counted(duration, 'month')} pack: <b>${counted(reschedules, 'reschedule')}</b>`}
          />
        ))}
        <MarkupText html={`You also get extra <b>${counted(extra, 'reschedule')}/month</b>`} />
      </Point>
      <Point>
        <MarkupText html="The requested classes will be rescheduled to a later date by the teacher and if they are unable to reschedule, then your tenure will be extended accordingly." />
      </Point>
      <Point>
        <MarkupText html="Allocated reschedules will not be carried forward on renewal" />
      </Point>
    </>
  );
}

function Point({ children }: PropsWithChildren) {
  const { GUTTER } = useTheme().LAYOUT;
  // With a gutter of 16 the star is 12 wide and set 6 lower, to stand beside the first line of
  // text.
  const size = 0.75 * GUTTER;
  return (
    <View style={[styles.point, { gap: 0.75 * GUTTER }]}>
      <View style={{ marginTop: 0.375 * GUTTER }}>
        <RemoteImage {...SYSTEM_ICON_STAR_IMG} width={size} height={size} alt="" />
      </View>
      <View style={styles.text}>{children}</View>
    </View>
  );
}

/**
 * The text takes the width that the star leaves, so long sentences wrap inside the row.
 */
const styles = StyleSheet.create({ point: { flexDirection: 'row' }, text: { flex: 1 } });

export const RescheduleClassTnC = withBottomSheet(Terms, {
  headerTitle: 'Terms & conditions',
  contentScrollable: true,
});
