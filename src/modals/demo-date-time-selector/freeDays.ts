import { getFreeSlots, type SlotDay } from '../../utils/demoProducts';

export type FreeTime = { time: Date; type: string | null };
export type FreeDay = { date: Date; times: FreeTime[] };

const at = (seconds: number) => new Date(seconds * 1000);

/** Days with something free, and what is free on them. */
export const getFreeDays = (days: readonly SlotDay[], now: Date): FreeDay[] =>
  getFreeSlots(days, now).map(({ date, time_slots }) => ({
    date: at(date),
    times: time_slots.map(({ time, type = null }) => ({ time: at(time), type })),
  }));

const clockTime = (date: Date) => date.getHours() * 60 + date.getMinutes();
const [NOON, FIVE] = [12 * 60, 17 * 60];

/** Noon counts as morning still, and five o'clock as afternoon. */
export const checkTimeSlot = (time: Date): 'Morning' | 'Afternoon' | 'Evening' => {
  const minutes = clockTime(time);
  if (minutes <= NOON) return 'Morning';
  return minutes <= FIVE ? 'Afternoon' : 'Evening';
};
