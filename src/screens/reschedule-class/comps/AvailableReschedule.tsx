/*
 * Lists the courses with what is available and what is chosen. It only draws: the numbers come
 * ready from `getShownCourses`.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/Text';
import { useTheme } from '../../../theme/useTheme';
import type { getShownCourses } from '../selection';

type Course = ReturnType<typeof getShownCourses>[number];

/** How many classes of each course may still be moved, and how many of them are chosen. */
export function AvailableReschedule({ courses }: { courses: Course[] }) {
  const { GUTTER } = useTheme().LAYOUT;
  // Otherwise the heading would stand over an empty list.
  if (courses.length === 0) return null;
  return (
    <View style={{ paddingHorizontal: GUTTER, gap: GUTTER }}>
      <Text renderAs="eyebrow2" color="BLACK_75" role="heading">
        AVAILABLE REQUESTS
      </Text>
      {courses.map((course) => (
        <AvailableCourse key={course.id} course={course} />
      ))}
    </View>
  );
}

function AvailableCourse({ course }: { course: Course }) {
  // A course with no known number is shown with (0). Two chosen classes read as a red "-2"; with
  // none chosen a bare black "-" keeps the place, and is hidden from screen readers, for whom it
  // would mean nothing.
  const { courseLabel, availableUnits = 0, selectedReschedules: count } = course;
  return (
    <View style={styles.row}>
      <Text renderAs="body1" style={styles.label}>{`${courseLabel} (${availableUnits})`}</Text>
      <Text renderAs="body1Medium" color={count > 0 ? 'RED' : 'BLACK'} aria-hidden={count === 0}>
        {`-${count || ''}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  label: { flexShrink: 1 },
});
