/*
 * Signs parents in by code or by provider token, renews their sessions and ends them. Each way of
 * signing in leads to the same step, which finds the parent at the address or creates one, then
 * starts a session and answers with it. Asking for a code only tells whether the address is new
 * and creates nothing; the account appears at validation. Actions that carry codes are wrapped so
 * that they run on encrypted calls only.
 */
import { Refusal } from '../core/answers.ts';
import { byAction, type Call, type Fields, main, mainSignedOut, type Table } from '../core/endpoint.ts';
import { type Memory, newId } from '../core/memory.ts';
import { loginResponse } from '../core/records.ts';
import { newParent } from '../families/people.ts';
import type { Parent } from '../families/types.ts';

const CODE = '1234';
/**
 * The comparison is strict: a code sent as a number is refused, and so is a missing one.
 */
export const checkCode = (otp: unknown) => {
  if (otp !== CODE) throw new Refusal(400, 'Invalid OTP');
};

type Address = { email?: string; phone?: string; country_code?: string };
type LoginCall = Call<Address & { otp?: string; id_token?: string }>;

/**
 * Dialling codes to countries. Codes not listed, and sign-ins by email that have none, count as
 * GB.
 */
const COUNTRIES: Record<string, string> = { '44': 'GB', '91': 'IN', '1': 'US' };

/** Some write the zero that their country puts before a number, some don't. */
const isPhoneOf = (parent: Parent, { phone, country_code }: Address) =>
  parent.phone.replace(/^0/, '') === phone?.replace(/^0/, '') && parent.country_code === country_code;

/**
 * An email decides alone when there is one, whatever its case, and the phone is then ignored.
 * Otherwise number and country code must both match: "07123" finds a parent stored as "7123" under
 * the same country code.
 */
const parentAt = ({ data }: Memory, address: Address) =>
  Object.values(data.parents).find((parent) =>
    address.email ? parent.email.toLowerCase() === address.email.toLowerCase() : isPhoneOf(parent, address),
  );

/** Whoever is new gets an account without children. */
function signIn(memory: Memory, address: Address) {
  // A phone without its country code isn't enough, as the search compares both.
  if (!address.email && !(address.phone && address.country_code)) throw new Refusal(400, 'An address is missing');
  const { email = '', phone = '', country_code = '' } = address;
  let parent = parentAt(memory, address);
  if (!parent) {
    const cf_ipcountry = COUNTRIES[country_code] ?? 'GB';
    parent = newParent({ id: newId(memory, 'par'), email, phone, country_code, cf_ipcountry });
    // Stored under its id, so that the next sign-in at this address finds this parent instead of
    // making another.
    memory.data.parents[parent.id] = parent;
  }
  return loginResponse(memory, memory.sessions.start(parent.id));
}

const sendCode = ({ memory, body }: LoginCall) => ({ is_new_user: !parentAt(memory, body) });
const signInByCode = ({ memory, body }: LoginCall) => {
  checkCode(body.otp);
  return signIn(memory, body);
};

const signInByProvider =
  (provider: string) =>
  ({ memory, body }: LoginCall) => {
    const [from, email] = String(body.id_token).split(':');
    if (from !== provider || !email) throw new Refusal(400, 'Invalid token');
    return signIn(memory, { email });
  };

const verifyPhone = ({ memory, body, parent }: LoginCall) => {
  checkCode(body.otp);
  // The signed-in parent goes first, in case another account has the same number. If nobody has
  // it, nothing is marked and the call still succeeds.
  const owner = parent && isPhoneOf(parent, body) ? parent : parentAt(memory, body);
  if (owner) owner.is_phone_verified = true;
};

/** Codes and whom they are for never travel in the clear. */
const sealed = (table: Table): Table =>
  Object.fromEntries(
    Object.entries(table).map(([name, run]) => [
      name,
      (call) => {
        // Checked before the action runs, so a refused call changes nothing.
        if (!call.sealed) throw new Refusal(400, 'This has to be encrypted');
        return run(call);
      },
    ]),
  );

export const login = [
  ...mainSignedOut({
    'POST /login/': byAction({
      ...sealed({
        get_otp: sendCode,
        get_voice_otp: sendCode,
        get_email_otp: sendCode,
        get_verification_otp: sendCode,
        validate_otp: signInByCode,
        validate_email_otp: signInByCode,
        validate_verification_otp: verifyPhone,
      }),
      validate_google_token: signInByProvider('google'),
      validate_fb_token: signInByProvider('fb'),
      validate_apple_token: signInByProvider('apple'),
    }),
    'POST /access-token/': ({ memory, body }: Call<{ refresh_token?: string }>) => {
      // A refresh token that gives no session ends in 401, and the parent has to sign in again.
      const session = memory.sessions.renew(body.refresh_token);
      if (!session) throw new Refusal(401, 'Invalid token');
      return loginResponse(memory, session);
    },
  }),
  ...main({
    'POST /logout/': ({ memory, headers }: Call<Fields>) => memory.sessions.end(headers['access-token']),
  }),
];
