/*
 * Shows teachers as a carousel of tinted cards under a fixed heading and lead.
 * TeacherSuccessStories picks the width and a colour pair for each card by its position;
 * TeacherSuccessStory lays the card out around a round portrait that stands on its upper edge. The
 * portrait is positioned absolutely, so margin and padding of the card have to make room for it.
 */
import { StyleSheet, View } from 'react-native';
import { Carousel } from '../../../components/lists/Carousel';
import { Quote } from '../../../components/marks';
import { Text } from '../../../components/older/Text';
import { RemoteImage } from '../../../components/RemoteImage';
import { Separator } from '../../../components/Separator';
import { SVGImage } from '../../../components/SVGImage';
import type { TrelDetails } from '../../../store/resources/trelDetails';
import { useTheme } from '../../../theme/useTheme';
import { counted } from '../../../utils/words';
import { Heading, Lead } from './texts';

type Stories = NonNullable<TrelDetails['teacher_stories']>;

/**
 * Each name needs an _XXLIGHT and an _XLIGHT shade in COLORS, as the keys are put together from
 * it. Without as const the names would be plain strings and the built keys would no longer be
 * checked.
 */
const FAMILIES = ['GRASS', 'SKY', 'HEART'] as const;

export function TeacherSuccessStories({ stories = [] }: { stories?: Stories }) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER, CONTAINER_WIDTH, DEVICE_WIDTH } = LAYOUT;
  // Left padding, card and separator come to CONTAINER_WIDTH less one GUTTER (2.75 - 5.25 + 1.5 =
  // -1), which leaves a strip of that width for the next card. With 375 and 16 the card is 291
  // wide.
  const width = CONTAINER_WIDTH - 5.25 * GUTTER;
  return (
    <View>
      <Heading>{'Tovalen has expert\nteachers who care!'}</Heading>
      <Separator heightX={0.5} />
      <Lead>{'Only the top 3% applicants are selected\nand trained to be Tovalen-certified.'}</Lead>
      <Separator heightX={2.25} />
      <Carousel
        data={stories}
        keyExtractor={({ name }) => name}
        itemWidth={width}
        separatorWidth={1.5 * GUTTER}
        leftInset={(DEVICE_WIDTH - CONTAINER_WIDTH) / 2}
        leftPadding={2.75 * GUTTER}
        rightPadding={2.75 * GUTTER}
        renderItem={({ item, index }) => {
          // Colours repeat after the last family: index 3 is GRASS again, index 4 SKY. The
          // remainder stays within the array, so the fallback only satisfies the type.
          const family = FAMILIES[index % FAMILIES.length] ?? 'GRASS';
          return (
            <TeacherSuccessStory
              story={item}
              width={width}
              bgColor={COLORS[`${family}_XXLIGHT`]}
              borderColor={COLORS[`${family}_XLIGHT`]}
            />
          );
        }}
      />
    </View>
  );
}

type Props = { story: Stories[number]; bgColor: string; borderColor: string; width: number };

/** The portrait stands half above the card. */
function TeacherSuccessStory({ story, bgColor, borderColor, width }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  const { name, photo, experience, no_of_students: students, qualification, teaching_style: style } = story;
  const size = 7.5 * GUTTER;
  // With GUTTER 16 the photo is 120 and the ring 128 across. The ring's padding of 4 on each side
  // makes up the difference exactly.
  const ring = size + GUTTER / 2;
  // The top margin keeps the upper half of the ring inside the list item, and the top padding
  // keeps the text clear of the lower half. With GUTTER 16 that is a margin of 64 and a padding of
  // 64 + 20 = 84.
  const face = {
    width,
    marginTop: ring / 2,
    paddingTop: ring / 2 + 1.25 * GUTTER,
    paddingHorizontal: GUTTER,
    borderRadius: GUTTER,
    backgroundColor: bgColor,
    borderColor,
  };
  // Absolute offsets count from inside the card's border, hence the extra -1 in both directions.
  // It puts the ring's centre on the card's outer edge and in the middle of its width. A change of
  // borderWidth in styles.card must be made here too.
  const portrait = {
    top: -ring / 2 - 1,
    left: (width - ring) / 2 - 1,
    width: ring,
    height: ring,
    borderRadius: ring / 2,
    padding: GUTTER / 4,
    backgroundColor: borderColor,
  };
  const tag = { backgroundColor: borderColor, borderRadius: 0.625 * GUTTER, paddingHorizontal: GUTTER / 2 };
  // Number of students and experience are compared with undefined, so a zero is still shown. A
  // plain truth test would hand the bare 0 to the View, and React Native takes text only inside
  // Text.
  return (
    <View style={[styles.card, face]}>
      <View style={{ paddingTop: 1.5 * GUTTER, paddingBottom: 2 * GUTTER }}>
        <View style={styles.mark}>
          <SVGImage SVGComponent={Quote} height={3 * GUTTER} fill={borderColor} />
        </View>
        <Text size="medium" lineHeight={1.25 * GUTTER}>
          {style}
        </Text>
      </View>
      <View style={{ paddingBottom: GUTTER, gap: GUTTER / 8 }}>
        <View style={[styles.row, { gap: GUTTER / 2 }]}>
          <Text size="small" weight="medium" numberOfLines={2} style={styles.rest}>
            {name}
          </Text>
          {students !== undefined && (
            <View style={tag}>
              <Text size="small" weight="bold">
                {counted(students, 'student')}
              </Text>
            </View>
          )}
        </View>
        {experience !== undefined && (
          <Text renderAs="light" size="small">{`${counted(experience, 'year')} of Experience`}</Text>
        )}
        <Text renderAs="light" size="small">
          {qualification}
        </Text>
      </View>
      <View style={[styles.portrait, portrait]}>
        {photo && <RemoteImage url={photo} width={size} height={size} style={{ borderRadius: size / 2 }} alt="" />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, justifyContent: 'space-between' },
  mark: { position: 'absolute', left: 0, top: 0 },
  row: { flexDirection: 'row', alignItems: 'center' },
  rest: { flex: 1 },
  portrait: { position: 'absolute' },
});
