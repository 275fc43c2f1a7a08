import { differenceInDays } from 'date-fns/differenceInDays';
import { format } from 'date-fns/format';
import type { ClassBalanceEvent } from '../../store/resources/classBalanceAndPayments';
import { monthEnd } from './windows';

const write = (seconds: number | undefined, pattern: string) =>
  seconds === undefined ? '' : format(seconds * 1000, pattern);

/** "Jun 2026" */
const monthKey = (seconds: number) => write(seconds, 'MMM yyyy');

/** 05 Dec 2026 */
export const getDay = (seconds?: number) => write(seconds, 'dd MMM yyyy');
/** 5 Dec */
export const getPaymentDate = ({ paid_on }: ClassBalanceEvent) => write(paid_on, 'd MMM');
/** 5 Dec / 4:30–5:30 PM */
export const getClassTime = ({ class_start_ts, class_end_ts }: ClassBalanceEvent) =>
  class_end_ts === undefined
    ? write(class_start_ts, 'd MMM / h:mm a')
    : `${write(class_start_ts, 'd MMM / h:mm')}–${write(class_end_ts, 'h:mm a')}`;
/** "£ 480 for 8 classes", as far as it is known */
export const getPaymentText = ({ amount, currency_symbol = '', no_of_classes }: ClassBalanceEvent) => {
  const paid = amount === undefined ? '' : `${currency_symbol} ${amount}`;
  const bought = no_of_classes === undefined ? '' : `${no_of_classes} classes`;
  return [paid, bought].filter(Boolean).join(' for ');
};

/** Where no word says what it is, whatever doesn't begin was paid. */
export const isPayment = ({ instance_of, class_start_ts, paid_on }: ClassBalanceEvent) =>
  instance_of === undefined ? !class_start_ts && !!paid_on : instance_of === 'payment';

/** From the month of `now` back to the one that `from` lies in, all in Unix seconds. */
export function monthsBetween(now: number, from: number): string[] {
  const months: string[] = [];
  for (let at = now; at >= from; at = monthEnd(at, 1)) months.push(monthKey(at));
  return months;
}

/** What a month cost, and how many classes it used. */
export type MonthSum = { fee: number; attendance: number; currency: string };

const timeOf = ({ paid_on, class_start_ts }: ClassBalanceEvent) => paid_on || class_start_ts || 0;

/** Keys are numbers, or texts with or without a number in them. */
function newestFirst(one: ClassBalanceEvent, other: ClassBalanceEvent) {
  const [a, b] = [one.events_key, other.events_key];
  if (a === undefined || b === undefined) return timeOf(other) - timeOf(one);
  return Number(b) - Number(a) || (String(a) < String(b) ? 1 : -1);
}

/** A course's events by month, newest first, and each month's sums. */
export function foldEvents(events: readonly ClassBalanceEvent[]) {
  const classLogsMap = new Map<string, ClassBalanceEvent[]>();
  const attendanceAndFeeInfo = new Map<string, MonthSum>();
  for (const event of [...events].sort(newestFirst)) {
    const month = monthKey(timeOf(event));
    const logs = classLogsMap.get(month) ?? [];
    const sum = attendanceAndFeeInfo.get(month) ?? { fee: 0, attendance: 0, currency: '' };
    classLogsMap.set(month, logs);
    attendanceAndFeeInfo.set(month, sum);
    logs.push(event);
    if (isPayment(event)) {
      // Cents: 49.9 and 0.2 are 50.1, not 50.1000001.
      sum.fee = Math.round(100 * (sum.fee + (event.amount ?? 0))) / 100;
      sum.currency = event.currency_symbol ?? '';
    } else if (event.is_deductable) sum.attendance += 1;
  }
  return { classLogsMap, attendanceAndFeeInfo };
}

const ENOUGH_CLASSES = 6;
const ENOUGH_DAYS = 21;

/** Whether nobody has to think of renewing the plan yet. */
export const isPlentyLeft = (balance = 0, validity: number | undefined, now: Date) =>
  balance >= ENOUGH_CLASSES && (!validity || differenceInDays(validity * 1000, now) >= ENOUGH_DAYS);

/** "No classes", "1 class", "8 classes" */
export const classesText = (count = 0) => `${count || 'No'} ${count === 1 ? 'class' : 'classes'}`;
