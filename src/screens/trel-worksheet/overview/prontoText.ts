import { formatBirthdayString } from '../../../utils/dates';

/** `dueDate` in Unix seconds. Without one there is nothing to miss. */
export function getProntoText(dueDate: number | undefined, now: Date) {
  const isOpen = dueDate === undefined || now.getTime() < dueDate * 1000;
  const text = isOpen ? 'Win a Pronto' : 'You missed the Pronto!';
  if (dueDate === undefined) return { isOpen, text };
  const { date } = formatBirthdayString(dueDate * 1000, now);
  return { isOpen, text, date: isOpen ? `(Submit by ${date})` : `(last Date ${date})` };
}
