/*
 * Sends the hours and the start day of one course as a patch under the student's id. When that is
 * done, the course's id goes into a pipe named after the student, and the next course in the list
 * takes over the screen, or the learn screen opens after the last one. The button stays disabled
 * until the hours fall on enough different days.
 */
import { Button } from '../../components/Button';
import { useRequest } from '../../components/requests/useRequest';
import type { EnrolledCourse, Id, StudentRecord } from '../../constants/records';
import { clock } from '../../device/clock';
import { useOpenRoute, useReplaceRoute } from '../../hooks/openRoute';
import { useDataPipe } from '../../hooks/useDataPipe';
import { LEARN_SCREEN, SLOT_SELECTOR_SCREEN } from '../../routes';
import { patch } from '../../store/resources/courses';
import { useTheme } from '../../theme/useTheme';
import { classesOf, countDays, getDayTimeMap, getStartDate } from './slots';

/**
 * Spread in only when another course follows; spreading undefined adds nothing, so the plain label
 * keeps the usual width.
 */
const LONG_LABEL = { width: '100%', paddingHorizontalOverride: 0 };

type Props = {
  student: StudentRecord;
  courses: EnrolledCourse[];
  /** Of the course that is being set, in the list. */
  place: number;
  selectedDays: readonly string[];
  startDate: Date;
};

export function SubmitButton({ student, courses, place, selectedDays, startDate }: Props) {
  const course = courses[place];
  // Undefined at the end of the list, which decides the label, the size and where the screen
  // leads.
  const next = courses[place + 1];
  const { GUTTER, DEVICE_WIDTH } = useTheme().LAYOUT;
  const replace = useReplaceRoute();
  const open = useOpenRoute();
  // The learn tab lets the rocket of this course fly.
  const { update: setAllSetCourse } = useDataPipe<Id>({ uuid: `${student.id}_allSetCourseId` });
  const handleDone = (_: unknown, courseId: Id) => {
    setAllSetCourse(courseId);
    // Nobody comes back to a course that has been set.
    if (next) replace(SLOT_SELECTOR_SCREEN, { courses, currCourseId: next.id });
    else open(LEARN_SCREEN);
  };
  const { isBusy, send } = useRequest<typeof patch, Id>(handleDone, {
    onFailed: () => 'Something went wrong',
  });
  if (!course) return null;

  const submit = () => {
    // The day is checked again at the moment of the press, as the prop may stem from an earlier
    // render. It goes out in whole seconds, milliseconds cut off. The keys Mon-9am and Mon-1pm go
    // out as 9 and 13 under Mon, with an empty list for each other day.
    const slot_preferences = {
      start_date: Math.floor(getStartDate(startDate, clock.now()).getTime() / 1000),
      day_time_map: getDayTimeMap(selectedDays),
    };
    const body = { action: 'update_slot_preferences', courseId: course.id, action_data: { slot_preferences } };
    send({ action: patch, id: student.id, body }, course.id);
  };
  return (
    <Button
      label={next ? `Continue to launching ${classesOf(next)}` : 'Submit'}
      alignSelf="center"
      {...(next && LONG_LABEL)}
      // The long label fits on the narrowest phones, too.
      size={next && DEVICE_WIDTH < 22 * GUTTER ? 'small' : 'regular'}
      disabled={countDays(selectedDays) < (course.classes_per_week ?? 1)}
      busy={isBusy}
      onPress={submit}
    />
  );
}
