/*
 * Puts together the coding curriculum section: pointers, a carousel of courses, an optional link
 * to the detailed curriculum, a note on certificates, and student projects on a darker ground.
 * Data comes in through the props and is handed on to the child components; nothing is kept in
 * state. The arcs join areas of different colour, so each arc's fill has to match the area it
 * continues.
 */
import { StyleSheet, View } from 'react-native';
import { Arc } from '../../../../components/Arc';
import { Container } from '../../../../components/Container';
import { FlatButton } from '../../../../components/FlatButton';
import { Carousel } from '../../../../components/lists/Carousel';
import { Text } from '../../../../components/older/Text';
import { RemoteImage } from '../../../../components/RemoteImage';
import { Separator } from '../../../../components/Separator';
import { GOOGLE_CERTIFICATE_IMG } from '../../../../img';
import type { CodingCourse } from '../../../../store/resources/trelDetails';
import { useTheme } from '../../../../theme/useTheme';
import { getScaledImageByHeight } from '../../../../utils/sizes';
import { isWebAddress, openURL } from '../../../../utils/urls';
import { BandEnd } from '../../comps/BandEnd';
import { Heading } from '../../comps/texts';
import { Course } from './Course';
import { Pointers } from './Pointers';
import { StudentProjects } from './StudentProjects';

/**
 * A missing list or address is no error: the component fills in an empty default for undefined. It
 * does not do so for null.
 */
type Props = {
  curriculum: readonly CodingCourse[];
  detailedCurriculumUrl?: string;
  pointers?: readonly string[];
  projects?: readonly string[];
  grade: number;
};

/** What children learn and build, on a dark band that goes on from the grey one above. */
export function CodingCurriculumOverview(props: Props) {
  // Returns a fragment, so the grey strip and the band are laid out directly by the parent and the
  // strip can lap over whatever stands above it.
  const { curriculum, detailedCurriculumUrl = '', pointers = [], projects = [], grade } = props;
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER, CONTAINER_WIDTH, DEVICE_WIDTH } = LAYOUT;
  // Leaves part of the next course in sight. With a container of 400 and a gutter of 16 a card is
  // 340 wide; padding, card and separator add up to 372, which leaves 28 of the container for the
  // next card. The carousel itself stands outside the Container to use the full screen, and
  // leftInset makes up for that: on a screen 440 wide it is 20, the container's own margin.
  const width = CONTAINER_WIDTH - 3.75 * GUTTER;
  return (
    <>
      <View style={[styles.grey, { height: 2.5 * GUTTER, backgroundColor: CLRS.GREY_1 }]} />
      <View style={styles.band}>
        <Arc width={DEVICE_WIDTH} height={2.5 * GUTTER} fill={CLRS.GREY_1} scrap />
        <Separator heightX={1.5} />
        <Container>
          <Heading color={CLRS.WHITE}>{'Our mastery based\ncoding curriculum'}</Heading>
          <Separator heightX={0.5} />
          <Text color={CLRS.WHITE_70} align="center" lineHeight={1.25 * GUTTER}>
            {'Designed by experts from top tier\ninstitutions like IIT & Cambridge'}
          </Text>
          <Separator heightX={1.5} />
          <View style={{ paddingHorizontal: GUTTER }}>
            <Pointers pointers={pointers} grade={grade} />
          </View>
        </Container>
        <Carousel
          data={curriculum}
          keyExtractor={({ course_name }) => course_name}
          itemWidth={width}
          separatorWidth={GUTTER}
          leftInset={(DEVICE_WIDTH - CONTAINER_WIDTH) / 2}
          leftPadding={GUTTER}
          rightPadding={2.5 * GUTTER}
          renderItem={({ item, index }) => <Course course={item} index={index} width={width} />}
        />
        {isWebAddress(detailedCurriculumUrl) && (
          <View style={[styles.column, { marginTop: 1.5 * GUTTER }]}>
            <FlatButton
              label="View Detailed Curriculum"
              size="small"
              color={CLRS.WHITE}
              underline
              lineHeight={1.25 * GUTTER}
              onPress={() => openURL(detailedCurriculumUrl)}
            />
          </View>
        )}
        <Separator heightX={2} />
        <Container>
          <View style={[styles.row, { paddingHorizontal: 1.5 * GUTTER, gap: GUTTER }]}>
            <RemoteImage
              {...GOOGLE_CERTIFICATE_IMG}
              {...getScaledImageByHeight(GOOGLE_CERTIFICATE_IMG, 4 * GUTTER)}
              alt=""
            />
            <Text color={CLRS.WHITE_70} weight="medium" lineHeight={1.25 * GUTTER} style={styles.rest}>
              The course is adapted from Google for Education, and earns students Google certificates.
            </Text>
          </View>
        </Container>
        <Separator heightX={5} />
        <Arc width={DEVICE_WIDTH} height={2.5 * GUTTER} fill={CLRS.REAL_BLACK_50} />
        <View style={{ backgroundColor: CLRS.REAL_BLACK_50 }}>
          <StudentProjects projects={projects} />
          <BandEnd heightX={2.5} />
        </View>
      </View>
    </>
  );
}

/**
 * The strip comes before the band in the tree, so without the zIndex the band would be painted
 * over the shared edge. The band hides its overflow, which keeps arcs and backgrounds inside it.
 */
const styles = StyleSheet.create({
  // Laps over both neighbours: on half pixels a dark line would show between them.
  grey: { marginVertical: -1, zIndex: 1 },
  band: { backgroundColor: '#323232', overflow: 'hidden' },
  column: { alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  rest: { flex: 1 },
});
