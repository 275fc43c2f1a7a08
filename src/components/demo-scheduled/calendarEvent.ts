/*
 * Turns a product's class time and an email address into the plain event that `useClassAnswers`
 * hands to the device's calendar.
 */
import type { StudentProduct } from '../../constants/records';
import type { CalendarEvent } from '../../device/calendar.types';
import { CLASS_LENGTH } from '../../utils/demoProducts';

/** The same moment everywhere: the calendar shows it in its own zone. */
export function calendarEvent({ last_demoed_on = 0 }: StudentProduct, email = ''): CalendarEvent {
  // Seconds become the milliseconds `Date` expects, so 60 becomes 60,000. A product without a time
  // counts from 0, the start of the Unix epoch.
  const start = last_demoed_on * 1000;
  return {
    title: 'Tovalen Class',
    startDate: new Date(start).toISOString(),
    endDate: new Date(start + CLASS_LENGTH * 1000).toISOString(),
    notes: `Login with the link sent to ${email} through your laptop/desktop.\n- Test your mic & camera.\n- Use Google Chrome browser only.\n- Don’t use Phone or Tablet.`,
  };
}
