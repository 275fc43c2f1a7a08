/*
 * Shows a calendar event in a dialog and gives "SAVED" when the form is submitted, or "CANCELED"
 * by the button or by closing.
 */
import type { CalendarEvent } from '../calendar.types';
import { ask, button, paragraph } from './dialog';

/**
 * The locale is fixed, but the time zone is the browser's own.
 */
const time = (text: string) => new Date(text).toLocaleString('en', { dateStyle: 'medium', timeStyle: 'short' });

export const confirmEvent = ({ title, startDate, endDate, notes }: CalendarEvent) =>
  ask<'SAVED' | 'CANCELED'>(
    'New event',
    (form, answer) => {
      form.addEventListener('submit', () => answer('SAVED'));
      form.append(
        paragraph(title),
        paragraph(`${time(startDate)} – ${time(endDate)}`, 'color:#555'),
        paragraph(notes ?? '', 'color:#555;font-size:14px'),
        button('Save'),
        button('Cancel', () => answer('CANCELED')),
      );
    },
    'CANCELED',
  );
