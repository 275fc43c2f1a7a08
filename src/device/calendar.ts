import {
  CalendarDialogResultActions,
  createEventInCalendarAsync,
  EntityTypes,
  getCalendarsAsync,
  getEventsAsync,
  requestCalendarPermissionsAsync,
} from 'expo-calendar/legacy';
import { Platform } from 'react-native';
import type { Calendar, CalendarEvent } from './calendar.types';

/** Android's calendar doesn't tell what became of the dialog, so the event itself is looked for. */
async function isThere({ title, startDate, endDate }: CalendarEvent) {
  const ids = (await getCalendarsAsync(EntityTypes.EVENT)).map((calendar) => calendar.id);
  const found = await getEventsAsync(ids, new Date(startDate), new Date(endDate));
  return found.some((event) => event.title === title);
}

/** Android's permission is for looking afterwards only; iOS wants one for its dialog before version 17. */
const asksFirst = () => Platform.OS === 'android' || Number.parseInt(Platform.Version as string, 10) < 17;

export const calendar: Calendar = {
  async add(event) {
    const android = Platform.OS === 'android';
    const granted = asksFirst() && (await requestCalendarPermissionsAsync()).granted;
    const { title, notes } = event;
    const [startDate, endDate] = [new Date(event.startDate), new Date(event.endDate)];
    // As a task of its own, Android's dialog would count as done as soon as it opens.
    const presentation = { startNewActivityTask: false };
    const { action } = await createEventInCalendarAsync({ title, notes, startDate, endDate }, presentation);
    const saved = android ? granted && (await isThere(event)) : action === CalendarDialogResultActions.saved;
    return saved ? 'SAVED' : 'CANCELED';
  },
};
