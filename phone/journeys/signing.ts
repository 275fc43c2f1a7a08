import type { Phone } from '../phone.ts';

/** From the first page to where the code is awaited. */
export async function askForCode(phone: Phone, number: string) {
  await phone.press('Lets go!');
  await phone.see("Let's Get Started");
  await phone.write('Mobile number', number);
  await phone.press('Continue with mobile number');
  await phone.see('We texted you a code');
}

/** From the first page to the app, with a phone number; a new one leads to the first child's form. */
export async function signIn(phone: Phone, number: string) {
  await askForCode(phone, number);
  await phone.type('1234');
}

export async function logOut(phone: Phone) {
  await phone.press('Account');
  await phone.bring('Logout');
  await phone.press('Logout');
  await phone.press('OK');
  await phone.see('Lets go!');
}
