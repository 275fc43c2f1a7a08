import type { Id } from '../../constants/records';
import type { RescheduleOccurrence } from '../../routes/params';
import type { RescheduleRequest, RescheduleSlotsData } from '../../store/resources/rescheduleSlots';

/** The service gets the start of each class as its date, and nothing that only the calendar needs. */
export const getRequest = (
  student_service_id: Id,
  slots: RescheduleOccurrence[],
  reason: string,
): RescheduleRequest => ({
  student_service_id,
  data: slots.map((slot) => ({
    student_id: slot.student_id,
    student_course_id: slot.student_course_id ?? '',
    student_slot_id: slot.student_slot_id,
    teacher_slot_id: slot.teacher_slot_id,
    slot_type: slot.slot_type,
    date: slot.reschedule_timestamp,
    type: slot.type,
    source: slot.source,
  })),
  reason,
});

/** Whether the service knows already that all these classes are to be moved. */
export const areRequested = (slots: RescheduleOccurrence[], { reschedules = [] }: RescheduleSlotsData) =>
  slots.every((slot) =>
    reschedules.some(
      (one) =>
        one.student_course_id === slot.student_course_id && one.class_start_date_time === slot.reschedule_timestamp,
    ),
  );
