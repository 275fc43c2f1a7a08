/*
 * Explains how classes run: a film for the given course, followed by a fixed list of points with
 * pictures. The course decides the heading and the film, while ROWS is the same for each. The film
 * plays only while isInViewport is true, and the component is exported through
 * withContentContainer.
 */
import { StyleSheet, View } from 'react-native';
import { Film } from '../../../components/Film';
import { Text } from '../../../components/older/Text';
import { RemoteImage } from '../../../components/RemoteImage';
import { Separator } from '../../../components/Separator';
import { withContentContainer } from '../../../components/withContentContainer';
import { CourseVideoHost } from '../../../constants/config';
import {
  LEARN_CLASS_OVERVIEW_CUES_IMG,
  LEARN_CLASS_OVERVIEW_INTERACTION_IMG,
  LEARN_CLASS_OVERVIEW_PLATFORM_IMG,
  LEARN_CLASS_OVERVIEW_PROGRESS_IMG,
  LEARN_CLASS_OVERVIEW_WORKSHEETS_IMG,
} from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';
import { Heading } from '../comps/texts';

/**
 * The headings are the React keys of the rows, so they have to be unique. Pictures may differ in
 * shape, as each is scaled to the same width of 3.5 * GUTTER.
 */
const ROWS = [
  {
    heading: 'Trel platform',
    description: 'Your teacher holds 2 or more live classes a week, on a platform that we built for it.',
    image: LEARN_CLASS_OVERVIEW_PLATFORM_IMG,
  },
  {
    heading: '1:1 attention',
    description: 'The teacher talks, listens and writes with your child alone.',
    image: LEARN_CLASS_OVERVIEW_INTERACTION_IMG,
  },
  {
    heading: 'Personalised worksheets',
    description: 'Your child works on questions made for today, and the teacher sees every step.',
    image: LEARN_CLASS_OVERVIEW_WORKSHEETS_IMG,
  },
  {
    heading: 'Teacher cues, always',
    description: 'Stuck? The teacher gives a hint, never the answer.',
    image: LEARN_CLASS_OVERVIEW_CUES_IMG,
  },
  {
    heading: 'Extremely fast progress',
    description: 'From the first minute to the last, it is your child who solves the problems.',
    image: LEARN_CLASS_OVERVIEW_PROGRESS_IMG,
  },
];

// The coding film's name has been misspelt on the host from its first day.
const FILMS = { math: 'trel-math.mp4', coding: 'trel-codig.mp4' };

/**
 * The course type comes from the keys of FILMS, so a new course needs its film there before it can
 * be passed. The key is also printed as it is in the heading.
 */
type Props = { course: keyof typeof FILMS; isInViewport: boolean };

export const ClassHighlights = withContentContainer(({ course, isInViewport }: Props) => {
  const { GUTTER, CONTAINER_WIDTH } = useTheme().LAYOUT;
  // Sets the film's frame from a fixed 1440 by 1024 shape, so the rows below do not shift when the
  // film arrives. With a container of 375 and GUTTER 16 the frame is 343 wide and about 244 high.
  const size = getScaledImageByWidth({ width: 1440, height: 1024 }, CONTAINER_WIDTH - 2 * GUTTER);
  return (
    <View style={{ paddingHorizontal: GUTTER }}>
      <Heading>{`How our ${course} classes work`}</Heading>
      <Separator heightX={1.5} />
      <View style={[styles.clipped, size, { borderRadius: GUTTER }]}>
        <Film
          url={`${CourseVideoHost}/static/website_2_0/videos/${FILMS[course]}`}
          plays={isInViewport}
          style={styles.fill}
        />
      </View>
      <Separator heightX={1.5} />
      <View style={{ gap: 1.25 * GUTTER }}>
        {ROWS.map(({ heading, description, image }) => (
          <View key={heading} style={[styles.row, { gap: GUTTER }]}>
            <RemoteImage {...image} {...getScaledImageByWidth(image, 3.5 * GUTTER)} alt="" />
            <View style={styles.fill}>
              <Text weight="bold">{heading}</Text>
              <Text renderAs="light" size="small">
                {description}
              </Text>
            </View>
          </View>
        ))}
      </View>
    </View>
  );
});

/**
 * Clipping is what rounds the film's corners, as the radius is set on the frame and not on the
 * film. The style fill serves twice: it stretches the film over the frame, and gives the text the
 * width left beside the picture.
 */
const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
});
