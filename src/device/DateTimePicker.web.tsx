/*
 * Picks a date or time with the browser's own input. The typed text is kept in state, and `tell`
 * makes a date of it with `picked` and reports it if the input finds it valid. As a spinner, the
 * bare field reports at each change; otherwise a modal dialog reports once the form is submitted.
 * After OK or the Cancel button the dialog stays open until the parent unmounts it.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import type { DateTimePickerProps } from './DateTimePicker.types';

const two = (number: number) => String(number).padStart(2, '0');
/**
 * Written from local parts in the form a date input takes: 5 March 2019 gives `2019-03-05`.
 */
const dateText = (date: Date) =>
  `${String(date.getFullYear()).padStart(4, '0')}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
const timeText = (date: Date) => `${two(date.getHours())}:${two(date.getMinutes())}`;

/** The moment with the picked part replaced, in local time; nothing for an unfinished input. */
function picked(mode: DateTimePickerProps['mode'], text: string, value: Date) {
  // An emptied input gives the single part 0, so `b` is undefined; a time such as `09:30` leaves
  // only `c` undefined.
  const [a, b, c] = text.split(/[-:]/).map(Number);
  if (a === undefined || b === undefined) return undefined;
  // A copy, so the caller's `value` stays unchanged; a new date keeps its time of day.
  const date = new Date(value);
  if (mode === 'time') date.setHours(a, b, 0, 0);
  else date.setFullYear(a, b - 1, c);
  return date;
}

const BUTTON = { font: 'inherit', padding: 10, border: 0, borderRadius: 10, flex: 1 };

export function DateTimePicker(props: DateTimePickerProps) {
  const { mode, value, minimumDate, maximumDate, display, onChange } = props;
  const dialog = useRef<HTMLDialogElement>(null);
  const input = useRef<HTMLInputElement>(null);
  const write = mode === 'date' ? dateText : timeText;
  // Only the first `value` is taken; later ones don't overwrite what is being typed.
  const [text, setText] = useState(write(value));
  useLayoutEffect(() => {
    const own = dialog.current;
    // A spinner renders no dialog, so there is nothing to open then.
    own?.showModal();
    // Closed before it goes, it hands the focus back to the field.
    return () => own?.close();
  }, []);

  const tell = (now: string) => {
    const date = picked(mode, now, value);
    if (date && input.current?.reportValidity()) onChange({ type: 'set' }, date);
  };
  const field = (
    <input
      ref={input}
      type={mode}
      required
      aria-label={mode === 'date' ? 'Date' : 'Time'}
      value={text}
      min={mode === 'date' && minimumDate ? dateText(minimumDate) : undefined}
      max={mode === 'date' && maximumDate ? dateText(maximumDate) : undefined}
      style={{ font: '18px system-ui', padding: 10, border: '1px solid #bbb', borderRadius: 10, alignSelf: 'center' }}
      onChange={(event) => {
        setText(event.target.value);
        if (display === 'spinner') tell(event.target.value);
      }}
    />
  );
  if (display === 'spinner') return field;
  return (
    <dialog
      ref={dialog}
      aria-label={mode === 'date' ? 'Choose a date' : 'Choose a time'}
      onCancel={() => onChange({ type: 'dismissed' })}
      style={{ font: '16px system-ui', border: 0, borderRadius: 14, padding: 20 }}
    >
      <form
        style={{ display: 'grid', gap: 16 }}
        onSubmit={(event) => {
          // Submitting would otherwise load the page anew.
          event.preventDefault();
          tell(text);
        }}
      >
        {field}
        <div style={{ display: 'flex', gap: 8 }}>
          <button type="button" style={BUTTON} onClick={() => onChange({ type: 'dismissed' })}>
            Cancel
          </button>
          <button type="submit" style={{ ...BUTTON, background: '#1a56db', color: '#fff' }}>
            OK
          </button>
        </div>
      </form>
    </dialog>
  );
}
