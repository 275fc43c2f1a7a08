/*
 * Shows what students said about a course, as cards in a paginated carousel under a shared
 * heading. `StudentTestimonials` picks a look for each card by its position, and `Said` draws the
 * card in those colours with a round portrait across its top edge. The look also names the avatar
 * that stands in when a testimonial has no picture. Without testimonials the whole section is left
 * out.
 */
import { StyleSheet, View } from 'react-native';
import { CarouselPaginated } from '../../../../components/lists/CarouselPaginated';
import { Quote } from '../../../../components/marks';
import { Text } from '../../../../components/older/Text';
import { RemoteImage } from '../../../../components/RemoteImage';
import { Separator } from '../../../../components/Separator';
import { SVGImage } from '../../../../components/SVGImage';
import { MEDIA_URL } from '../../../../constants/config';
import type { ElectiveRecord } from '../../../../store/resources/electives';
import { COLORS } from '../../../../theme/colors';
import { useTheme } from '../../../../theme/useTheme';
import { Voices } from '../drawings';
import { SectionHeading } from './SectionHeading';

/**
 * Taken from the record's type, so it follows any change there: `NonNullable` removes the missing
 * case of the list and `[number]` picks one entry.
 */
type Testimonial = NonNullable<ElectiveRecord['tov_program']['user_testimonials']>[number];

/**
 * Both the first look and the fallback for every card past the end of `LOOKS`.
 */
const SUNNY = { color: COLORS.SKY_XXLIGHT, quote: COLORS.SKY_XLIGHT, avatar: 'sunny' };
/**
 * Chosen by the card's index and not repeated in turn: cards 0 to 3 get these four, and card 4 and
 * later get `SUNNY`. The fourth has the first one's colours with another avatar.
 */
const LOOKS = [
  SUNNY,
  { color: COLORS.SUN_XXLIGHT, quote: COLORS.SUN_XLIGHT, avatar: 'flora' },
  { color: COLORS.HEART_XXLIGHT, quote: COLORS.HEART_XLIGHT, avatar: 'skyler' },
  { ...SUNNY, avatar: 'grassy' },
];

export function StudentTestimonials({ testimonials }: { testimonials: Testimonial[] }) {
  const { GUTTER } = useTheme().LAYOUT;
  if (testimonials.length === 0) return null;
  return (
    <View style={{ paddingVertical: 1.5 * GUTTER }}>
      <SectionHeading picture={Voices} text="What the students are saying about this course..." />
      <CarouselPaginated
        data={testimonials}
        keyExtractor={({ student_details, feedback }) => student_details ?? feedback}
        renderItem={({ item, index }) => <Said testimonial={item} look={LOOKS[index] ?? SUNNY} />}
      />
    </View>
  );
}

function Said({ testimonial, look }: { testimonial: Testimonial; look: typeof SUNNY }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // The portrait's diameter; half of it stands above the card. With a GUTTER of 16 it is 100, so
  // the card moves down by 50 and its content starts 66 below its top edge: 50 for the lower half
  // and 16 of padding.
  const size = 6.25 * GUTTER;
  const { student_image_url, feedback, student_name, student_details } = testimonial;
  // `||` and not `??`, so that an empty address also falls back to the avatar.
  const url = student_image_url || `${MEDIA_URL}/media/pendra_avatars/${look.avatar}.png`;
  const card = { marginTop: size / 2, marginHorizontal: GUTTER, padding: GUTTER, paddingTop: size / 2 + GUTTER };
  return (
    <View style={[styles.card, card, { borderRadius: GUTTER, backgroundColor: look.color }]}>
      <View
        style={[
          styles.avatar,
          { top: -size / 2, width: size, height: size, borderRadius: size / 2, borderColor: CLRS.REAL_BLACK_10 },
        ]}
      >
        <RemoteImage url={url} width={size} height={size} alt="" />
      </View>
      <SVGImage SVGComponent={Quote} width={1.5 * GUTTER} fill={look.quote} />
      <Separator heightX={0.5} />
      <Text size="medium">{feedback}</Text>
      <Separator heightX={1} />
      {student_name && (
        <Text size="medium" weight="bold" numberOfLines={1}>
          {student_name}
        </Text>
      )}
      {student_details && <Text numberOfLines={1}>{student_details}</Text>}
    </View>
  );
}

/**
 * `overflow: 'hidden'` crops the square picture to the circle that the radius describes.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1 },
  avatar: { position: 'absolute', alignSelf: 'center', overflow: 'hidden', borderWidth: 1 },
});
