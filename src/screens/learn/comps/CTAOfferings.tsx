/*
 * Offers a button that leads to the page of a course, with the student's grade and, where it
 * applies, a badge for a booked class. `CTAOfferings` gathers the facts for the maths course from
 * the grade and the student's products, and `CTA` draws them and opens the route. `CTA` knows
 * nothing of students or products; it works from plain texts, colours and a flag.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { RectangleButton } from '../../../components/press-depth/RectangleButton';
import { SVGImage } from '../../../components/SVGImage';
import { withContentContainer } from '../../../components/withContentContainer';
import { gradeLabel } from '../../../constants/grades';
import type { StudentProduct } from '../../../constants/records';
import { useOpenRoute } from '../../../hooks/openRoute';
import { useIsDemoScheduled } from '../../../hooks/useIsDemoScheduled';
import type { SVGPicture } from '../../../hooks/useSVGDimensions';
import { CODING_COURSE_OVERVIEW_SCREEN, MATH_COURSE_OVERVIEW_SCREEN } from '../../../routes';
import { useTheme } from '../../../theme/useTheme';
import { Forward, MathCourse } from '../drawings';

type Props = { grade: number; studentProducts: readonly StudentProduct[] };

/** The way to the course's page. */
export const CTAOfferings = withContentContainer(({ grade, studentProducts }: Props) => {
  // `useIsDemoScheduled` is a hook although it is called among the props below. It has to run on
  // every render, so neither it nor the `CTA` around it may be put behind a condition.
  const { LAYOUT, COLORS } = useTheme();
  return (
    <View style={{ paddingHorizontal: 1.5 * LAYOUT.GUTTER }}>
      <CTA
        courseIcon={MathCourse}
        courseName="Math"
        programName={gradeLabel(grade)}
        iconColor={COLORS.SKY_DARK}
        classBooked={useIsDemoScheduled(studentProducts)}
      />
    </View>
  );
});

type CTAProps = {
  courseIcon: SVGPicture;
  /**
   * More than a caption: it also chooses the route. Exactly "Math" opens the maths overview, and
   * any other text opens the coding one, so a translated or reworded name would lead to the wrong
   * page.
   */
  courseName: string;
  programName: string;
  iconColor: string;
  /**
   * Shows or hides the badge only; the button opens the same page either way.
   */
  classBooked: boolean;
};

function CTA({ courseIcon, courseName, programName, iconColor, classBooked }: CTAProps) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const open = useOpenRoute();
  // Sizes follow GUTTER: at 16 the badge has a radius and side padding of 4.
  const badge = { backgroundColor: COLORS.SUN_DARK, borderRadius: GUTTER / 4, paddingHorizontal: GUTTER / 4 };
  return (
    <RectangleButton
      label={`${courseName} course`}
      bgColors={[COLORS.SUN_XLIGHT, COLORS.SUN_XXLIGHT]}
      onPress={() => open(courseName === 'Math' ? MATH_COURSE_OVERVIEW_SCREEN : CODING_COURSE_OVERVIEW_SCREEN)}
    >
      <View style={[styles.row, { padding: GUTTER, gap: GUTTER }]}>
        <SVGImage SVGComponent={courseIcon} height={0.875 * GUTTER} fill={iconColor} />
        <View style={styles.rest}>
          <View style={[styles.row, { gap: GUTTER / 2 }]}>
            <Text size="medium" weight="bold" lineHeight={1.25 * GUTTER}>
              {courseName}
            </Text>
            {classBooked && (
              <View style={badge}>
                <Text renderAs="white" size="small" weight="medium">
                  Class Booked
                </Text>
              </View>
            )}
          </View>
          <Text renderAs="light" size="small" weight="medium" lineHeight={GUTTER}>
            {programName}
          </Text>
        </View>
        <SVGImage SVGComponent={Forward} height={0.625 * GUTTER} stroke={COLORS.TEXT_REGULAR} fill="none" />
      </View>
    </RectangleButton>
  );
}

/**
 * `rest` takes the free width, which pushes the forward arrow to the right edge.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, rest: { flex: 1 } });
