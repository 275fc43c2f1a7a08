import type { Today } from './today.ts';

type Slot = { time: number; status: boolean; product: string; type: string };
export type SlotDay = { date: number; time_slots: Slot[] };

const TIMES = ['09:30', '11:00', '12:00', '14:30', '16:00', '17:00', '17:30', '18:45', '20:00'];
const PEAK = ['16:00', '17:00', '17:30'];
const PRODUCTS = ['MTH_ONLINE_WT_TCHR', 'CODING'];

/** Three weeks in the asked zone: some days are full, some hours are taken, and one class begins at midnight. */
export const demoSlots = ({ at }: Today, zone: string, taken: readonly number[]): SlotDay[] =>
  Array.from({ length: 21 }, (_, day) => {
    const isFull = day === 0 || day % 6 === 4;
    const times = day === 3 ? ['00:00', ...TIMES] : TIMES;
    return {
      date: at(day, '00:00', zone),
      time_slots: times.flatMap((clock, index) => {
        const time = at(day, clock, zone);
        const status = !isFull && (day + index) % 4 !== 3 && !taken.includes(time);
        return PRODUCTS.map((product) => ({ time, status, product, type: PEAK.includes(clock) ? 'PEAK' : 'NORMAL' }));
      }),
    };
  });
