/** A dialog of the phone's system, drawn without the app's own components, as the app doesn't own it. */
export function ask<Answer>(
  title: string,
  fill: (form: HTMLFormElement, answer: (value: Answer) => void) => void,
  closed: Answer,
) {
  return new Promise<Answer>((done) => {
    const dialog = document.createElement('dialog');
    dialog.setAttribute('aria-label', title);
    dialog.style.cssText =
      'font:16px system-ui;border:0;border-radius:14px;padding:20px;width:min(280px,80vw);box-sizing:border-box';
    const form = document.createElement('form');
    form.style.cssText = 'display:grid;gap:12px;margin:0';
    form.append(paragraph(title, 'font-weight:600;font-size:18px'));
    // The only way to settle the promise. A second call would change nothing, as a promise keeps
    // its first value.
    const end = (value: Answer) => {
      dialog.remove();
      done(value);
    };
    // Otherwise the browser would send the form and load the page anew.
    form.addEventListener('submit', (event) => event.preventDefault());
    // Fires when the browser itself closes the dialog, as by Escape.
    dialog.addEventListener('cancel', () => end(closed));
    fill(form, end);
    dialog.append(form);
    document.body.append(dialog);
    // Has to follow the append: a dialog outside of the document can't be shown as a modal.
    dialog.showModal();
  });
}

export function paragraph(text: string, css = '') {
  const line = document.createElement('div');
  // Set as text, so markup in a title or in notes shows as typed.
  line.textContent = text;
  // The caller's `css` comes last and so wins over these rules.
  line.style.cssText = `white-space:pre-wrap;overflow-wrap:anywhere;${css}`;
  return line;
}

/** Without a `press` it submits the form. */
export function button(label: string, press?: () => void) {
  const made = document.createElement('button');
  // A button in a form submits unless told otherwise, so one with a `press` needs its type set.
  made.type = press ? 'button' : 'submit';
  made.textContent = label;
  made.style.cssText =
    'font:inherit;padding:10px;border:0;border-radius:10px;cursor:pointer;' +
    (press ? 'background:#e8eaee;color:#222' : 'background:#1a56db;color:#fff');
  if (press) made.addEventListener('click', press);
  return made;
}
