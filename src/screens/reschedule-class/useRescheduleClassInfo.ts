/*
 * Holds the ticked types and the chosen classes for the reschedule screen, next to what the
 * service offers. Loaded data goes through useOffer, then keepAhead drops classes by the current
 * time, and keepOffered cuts the choice down to what remains. Because the last two run in each
 * render, a new minute or a new answer corrects the choice without anyone writing to the state.
 */
import { useState } from 'react';
import type { StudentRecord } from '../../constants/records';
import { useNow } from '../../hooks/useNow';
import { useResource } from '../../hooks/useResource';
import type { RescheduleOccurrence } from '../../routes/params';
import type { RescheduleSlotsData } from '../../store/resources/rescheduleSlots';
import {
  getCourseSummaries,
  getRescheduleReducedData,
  hasBothTypes,
  keepAhead,
  OPTION_IDS,
  type OptionId,
} from './occurrences';
import { keepOffered } from './selection';

const MINUTE = 60_000;

/** A hook, so that a tap on a day counts none of it again. */
function useOffer({ calendar_range, slots, student_courses, reschedules }: Partial<RescheduleSlotsData>) {
  'use memo';
  const availableCoursesAndReschedules = getCourseSummaries(student_courses);
  return {
    rescheduleReducedData: getRescheduleReducedData(calendar_range, slots, student_courses, reschedules),
    availableCoursesAndReschedules,
    isCourseSelection: hasBothTypes(availableCoursesAndReschedules),
  };
}

/** The classes that a child could move, and those that the parent has chosen. */
export function useRescheduleClassInfo({ id, intel_enrollment_id }: StudentRecord) {
  const query = { student_service_id: id };
  const { resource, data, load } = useResource('rescheduleSlots', intel_enrollment_id, { query, reads: 'once' });
  // Until data arrives the offer is worked out from an empty object, so callers get the same shape
  // from the first render on.
  const offer = useOffer(data ?? {});
  const rescheduleReducedData = keepAhead(offer.rescheduleReducedData, useNow(MINUTE));
  const [selectedCourses, setSelectedCourses] = useState<readonly OptionId[]>(OPTION_IDS);
  // The list as it was last set. Callers get it only after keepOffered, so it may still hold
  // classes that are no longer offered.
  const [chosen, setSelectedSlots] = useState<RescheduleOccurrence[]>([]);
  return {
    ...offer,
    rescheduleReducedData,
    rescheduleResource: resource,
    fetchRescheduleData: load,
    calendarRange: data?.calendar_range,
    selectedCourses,
    setSelectedCourses,
    selectedSlots: keepOffered(chosen, rescheduleReducedData),
    setSelectedSlots,
  };
}

export type RescheduleClassInfo = ReturnType<typeof useRescheduleClassInfo>;
