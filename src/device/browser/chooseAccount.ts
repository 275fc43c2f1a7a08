/*
 * Plays a vendor's sign-in as a form in a dialog; closing it counts as "cancel".
 */
import { ask, button } from './dialog';

/** An address, "cancel" or "error". */
export const chooseAccount = (kit: string) =>
  ask<string>(
    `Sign in with ${kit}`,
    (form, answer) => {
      const address = document.createElement('input');
      address.type = 'email';
      // The browser holds the submit back while the field is empty or no e-mail address. "Cancel"
      // and "Fail" don't submit, so they work regardless.
      address.required = true;
      address.value = 'maya@example.com';
      address.setAttribute('aria-label', 'E-mail address');
      address.style.cssText = 'font:inherit;padding:10px;border:1px solid #bbb;border-radius:10px;min-width:0';
      form.addEventListener('submit', () => answer(address.value.trim()));
      form.append(
        address,
        button('Sign in'),
        button('Cancel', () => answer('cancel')),
        button('Fail', () => answer('error')),
      );
    },
    'cancel',
  );
