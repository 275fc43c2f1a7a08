export type DateTimePickerProps = {
  mode: 'date' | 'time';
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /** "spinner" stands in the page and tells each turn; else a dialog opens and answers once, which iPhones don't have. */
  display?: 'default' | 'spinner';
  is24Hour?: boolean;
  /** Without a date when the dialog was dismissed. */
  onChange: (event: { type: 'set' | 'dismissed' }, date?: Date) => void;
};
