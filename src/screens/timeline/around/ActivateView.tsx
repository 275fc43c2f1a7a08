/*
 * Lays a nearly opaque veil over the timeline with a button to activate it. A press sends a change
 * to the student's record that marks the timeline as visited, and the parent screen learns of it
 * through onActivated. Nothing here hides the veil; the parent does that by no longer drawing it.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../components/Button';
import { Text } from '../../../components/older/Text';
import { useRequest } from '../../../components/requests/useRequest';
import { Separator } from '../../../components/Separator';
import { SVGImage } from '../../../components/SVGImage';
import type { StudentRecord } from '../../../constants/records';
import { patchTrelStudent } from '../../../store/resources/students';
import { COLORS } from '../../../theme/colors';
import { toRGBA } from '../../../theme/toRGBA';
import { useTheme } from '../../../theme/useTheme';
import { getShortName } from '../../../utils/students';
import { Activate } from '../icons/drawings';

type Props = { student: StudentRecord; onActivated: () => void };

/** The days shine through, and leave the words alone. */
const VEIL = toRGBA(COLORS.WHITE, 0.96) ?? COLORS.WHITE;

/** Covers the timeline until the parent has asked for it. */
export function ActivateView({ student, onActivated }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  // The callback goes to the request and is not called by the press itself, so the veil stays
  // while the request is under way. Meanwhile isBusy shows on the button.
  const { isBusy, send } = useRequest<typeof patchTrelStudent>(onActivated);
  const activate = () => {
    const { intel_enrollment_id: id } = student;
    // The record is addressed by its enrolment id. For a student without one, a press sends
    // nothing and the veil stays.
    if (id) send({ action: patchTrelStudent, id, body: { is_app_timeline_visited: true } });
  };
  // absoluteFill stretches the veil over its parent, so it has to be drawn after the list to lie
  // on top of it.
  return (
    <View style={[StyleSheet.absoluteFill, styles.middle, { backgroundColor: VEIL }]}>
      <View style={styles.turned}>
        <SVGImage SVGComponent={Activate} width={3.06 * GUTTER} fill="none" />
      </View>
      <Separator heightX={1} />
      <Text size="large" weight="bold" align="center" role="heading">
        {`Activate Timeline \n for the full visibility of \n ${getShortName(student.name)}’s learning!`}
      </Text>
      <Separator heightX={1} />
      <Text align="center" color={COLORS.TEXT_LIGHT}>
        {'Track all the Classwork, & Homework; \n Celebrate each milestone; Track pending \n assignments; And more...'}
      </Text>
      <Separator heightX={2.5} />
      <Button label="Activate Now" size="small" alignSelf="center" busy={isBusy} onPress={activate} />
    </View>
  );
}

/**
 * Without middle the words would start at the veil's top left corner, since the veil fills the
 * whole area. The tilt sits on a wrapper around the drawing, so the text stays level.
 */
const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
  turned: { transform: [{ rotate: '-10deg' }] },
});
