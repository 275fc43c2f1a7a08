/*
 * Shows a heading and, under it, student stories as the pages of a carousel, one card to a page.
 * StudentSuccessStories hands over the list and pads each page; StudentSuccessStory draws one card
 * from one entry. Both take their measures from the theme's GUTTER, so the cards scale with it.
 */
import { StyleSheet, View } from 'react-native';
import { CarouselPaginated } from '../../../components/lists/CarouselPaginated';
import { Card } from '../../../components/older/Card';
import { Text } from '../../../components/older/Text';
import { RemoteImage } from '../../../components/RemoteImage';
import { Separator } from '../../../components/Separator';
import { gradeLabel } from '../../../constants/grades';
import { STUDENT_SUCCESS_STORY_BG_IMG } from '../../../img';
import type { TrelDetails } from '../../../store/resources/trelDetails';
import { useTheme } from '../../../theme/useTheme';
import { Backdrop } from './Backdrop';
import { Heading } from './texts';

type Stories = NonNullable<TrelDetails['student_stories']>;

/**
 * The name is the list key, so no two stories in a list may share it. An undefined list counts as
 * an empty one.
 */
export function StudentSuccessStories({ heading, stories = [] }: { heading: string; stories?: Stories }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View>
      <Heading gutter={GUTTER}>{heading}</Heading>
      <Separator heightX={2} />
      <CarouselPaginated
        data={stories}
        keyExtractor={({ name }) => name}
        paginatorGapWidth={0.875 * GUTTER}
        renderItem={({ item }) => (
          <View style={[styles.fill, { paddingHorizontal: GUTTER, paddingBottom: GUTTER }]}>
            <StudentSuccessStory story={item} />
          </View>
        )}
      />
    </View>
  );
}

/**
 * The backdrop sits in a clipping layer of its own that repeats the card's corner radius. Name and
 * grade label get a comma between them only if both are non-empty; otherwise the one that is there
 * stands alone.
 */
function StudentSuccessStory({ story: { name, grade, headline, story, photo } }: { story: Stories[number] }) {
  const { LAYOUT, COLORS, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const corners = { borderRadius: 1.5 * GUTTER };
  const size = 10 * GUTTER;
  // With GUTTER 16 the ring is 160 across with a radius of 80. Its 1-point border lies inside that
  // width, so the photo is drawn at 158. Without a photo the white disc remains.
  const round = { width: size, height: size, borderRadius: size / 2, backgroundColor: CLRS.WHITE };
  return (
    <Card gutter={GUTTER} gap={1.5 * GUTTER} alignItems="center" {...corners} style={styles.fill}>
      <View style={[StyleSheet.absoluteFill, styles.clipped, corners]}>
        <Backdrop image={STUDENT_SUCCESS_STORY_BG_IMG} />
      </View>
      <Separator heightX={0.5} />
      <View style={[styles.clipped, styles.ring, round]}>
        {photo && <RemoteImage url={photo} width={size - 2} height={size - 2} alt="" />}
      </View>
      <Separator heightX={1.5} />
      <Text size="large" weight="bold" align="center">
        {[name, gradeLabel(grade)].filter(Boolean).join(', ')}
      </Text>
      <Separator heightX={0.25} />
      <Text weight="bold" color={COLORS.GRASS} align="center">
        {headline}
      </Text>
      <Separator heightX={1} />
      <Text lineHeight={1.25 * GUTTER} align="center">
        {story}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  clipped: { overflow: 'hidden' },
  ring: { borderWidth: 1, borderColor: 'rgba(0, 0, 0, 0.12)' },
});
