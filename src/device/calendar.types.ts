export type CalendarEvent = { title: string; startDate: string; endDate: string; notes?: string };

export type Calendar = {
  /** Opens the system's dialog for a new event. Rejects when the phone has none. "SAVED" only when that is sure. */
  add(event: CalendarEvent): Promise<'SAVED' | 'CANCELED'>;
};
