/*
 * Shows the booked class once a teacher is known: greeting, day and time, portrait, then the open
 * questions and the instructions for joining. All class data comes ready in one prop, and the
 * parts below get only what they need. When the class has begun the questions go, but the
 * instructions stay for those who join late. A decorative sky lies behind it all.
 */
import { format } from 'date-fns/format';
import { StyleSheet, View } from 'react-native';
import { useOpenRoute } from '../../hooks/openRoute';
import type { SVGPicture } from '../../hooks/useSVGDimensions';
import { CLOUD_IMG, ROCKET_LIGHT_IMG } from '../../img';
import { teacherAvatar } from '../../img/teachers';
import { TEACHER_PROFILE_SCREEN } from '../../routes';
import { useTheme } from '../../theme/useTheme';
import type { ActiveProductData } from '../../utils/demoProducts';
import { getScaledImageByWidth } from '../../utils/sizes';
import { Button } from '../Button';
import { Container } from '../Container';
import { Text } from '../older/Text';
import { RemoteImage } from '../RemoteImage';
import { Separator } from '../Separator';
import { SVGImage } from '../SVGImage';
import { Confirmation } from './Confirmation';
import { CalendarMark, ClockMark } from './drawings';
import { Instructions } from './Instructions';

/**
 * 0 gives "today", 1 gives "in 1 day" and 3 gives "in 3 days". It expects whole days from 0.
 */
const whenOf = (days: number) => (days === 0 ? 'today' : `in ${days} ${days === 1 ? 'day' : 'days'}`);

type Props = { activeProductData: ActiveProductData; username?: string };

/** The family meets the teacher, and gets all it needs to be there. */
export function TeacherAssigned({ activeProductData, username }: Props) {
  const { GUTTER, DEVICE_WIDTH } = useTheme().LAYOUT;
  const { activeProduct, label, slot, daysRemaining, hasBegun } = activeProductData;
  // The empty object keeps the destructuring from throwing when there is no profile; `teacher` and
  // `photo` are then undefined.
  const { teacher, profile_pic_url: photo } = activeProduct.teacher_profile ?? {};
  // Any other value, also a missing one, leads to "He" and "him".
  const isHer = teacher?.gender === 'FEMALE';
  const teacherFirstName = teacher?.first_name?.trim() ?? '';
  const open = useOpenRoute();
  const size = 5 * GUTTER;
  // Screens narrower than 360 get smaller side margins, which leaves more room for text beside the
  // portrait. At exactly 360 the wide margin applies. It overrides the general padding on the left
  // and right only.
  const side = (DEVICE_WIDTH < 360 ? 1 : 1.5) * GUTTER;
  return (
    <Container>
      <Background />
      <View style={{ padding: 1.5 * GUTTER, paddingHorizontal: side, gap: 1.5 * GUTTER }}>
        <View style={[styles.row, { gap: GUTTER }]}>
          <View style={styles.rest}>
            <Text size="xlarge" weight="bold" role="heading">
              {`Hello,\nmeet ${teacherFirstName}!`}
            </Text>
            <Separator heightX={0.5} />
            <Text>{`${isHer ? 'She' : 'He'} will be taking your ${label} class ${whenOf(daysRemaining)}`}</Text>
            <Separator heightX={0.75} />
            <When icon={CalendarMark} text={format(slot, 'EEE, d MMM')} />
            <When icon={ClockMark} text={format(slot, 'h:mm aaa')} />
          </View>
          <View style={[styles.portrait, { gap: GUTTER }]}>
            <RemoteImage
              {...teacherAvatar({ gender: teacher?.gender, photo })}
              width={size}
              height={size}
              style={{ borderRadius: size / 2 }}
              alt={teacherFirstName}
            />
            <Button label="About Me" renderAs="secondary" size="xsmall" onPress={() => open(TEACHER_PROFILE_SCREEN)} />
          </View>
        </View>
        {!hasBegun && (
          <Confirmation
            activeProduct={activeProduct}
            teacherFirstName={teacherFirstName}
            genderPronoun={isHer ? 'her' : 'him'}
          />
        )}
        <Instructions username={username} />
      </View>
    </Container>
  );
}

/**
 * A small mark with a text beside it, used for the day and for the time. The mark is drawn in
 * outline: it has a stroke but no fill.
 */
function When({ icon, text }: { icon: SVGPicture; text: string }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  return (
    <View style={[styles.line, { gap: GUTTER / 2, paddingVertical: GUTTER / 8 }]}>
      <SVGImage SVGComponent={icon} height={GUTTER} fill="none" stroke={CLRS.GREY_4} />
      <Text weight="medium">{text}</Text>
    </View>
  );
}

function Background() {
  const { GUTTER, CONTAINER_WIDTH } = useTheme().LAYOUT;
  // Sizes follow the container and not the gutter: at a width of 360 the rocket is 216 wide and a
  // cloud 129.6 before its own scale.
  const rocket = getScaledImageByWidth(ROCKET_LIGHT_IMG, 0.6 * CONTAINER_WIDTH);
  const cloud = getScaledImageByWidth(CLOUD_IMG, 0.36 * CONTAINER_WIDTH);
  // One picture drawn three times. The scale is also the key in the list, so each cloud needs a
  // different one. A transform leaves the layout box as it was and shrinks towards its centre, so
  // `top` and `right` place the unscaled box. The negative `right` lets one cloud stick out over
  // the edge, where it is clipped.
  const clouds = [
    { scale: 0.5, mirrored: true, top: 0, right: 0.5 * CONTAINER_WIDTH },
    { scale: 0.6, mirrored: false, top: 5 * GUTTER, right: -GUTTER },
    { scale: 1, mirrored: true, top: 7 * GUTTER, right: 0.42 * CONTAINER_WIDTH },
  ];
  // It must stay the first child of the container: what is rendered later is drawn on top.
  return (
    <View style={styles.behind}>
      <View style={styles.rocket}>
        <RemoteImage {...ROCKET_LIGHT_IMG} {...rocket} opacity={0.9} alt="" />
      </View>
      {clouds.map(({ scale, mirrored, ...place }) => (
        <View key={scale} style={[styles.cloud, place, { transform: [{ scale }, { scaleX: mirrored ? -1 : 1 }] }]}>
          <RemoteImage {...CLOUD_IMG} {...cloud} alt="" />
        </View>
      ))}
    </View>
  );
}

/**
 * `behind` takes the sky out of the layout, cuts off what sticks out and lets touches through to
 * the buttons. `rest` gives the greeting the width that the portrait leaves.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  rest: { flex: 1 },
  portrait: { alignItems: 'center' },
  line: { flexDirection: 'row', alignItems: 'center' },
  behind: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  rocket: { position: 'absolute', top: 0, right: 0 },
  cloud: { position: 'absolute' },
});
