/*
 * Keeps who is signed in, their children and the active child. An action goes through `change`,
 * which picks a helper by type; `authReducer` then filters the children by the resulting parent
 * and shares equal parts with the old state. Logins and renewals both end in `signedIn`, but a
 * login overwrites what it doesn't tell and a renewal leaves it. The parent's data is held twice,
 * as flat fields and as `parent`, so the helpers that change an email or phone have to write both.
 */
import type { UnknownAction } from 'redux';
import type { LoginType } from '../../constants/loginTypes';
import type { Id, LoginResponse, ParentRecord, RenewedSession, StudentRecord, UserData } from '../../constants/records';
import { TIMEZONE_COUNTRY_ID_MAP } from '../../constants/timezones';
import { sameId } from '../../utils/sameId';
import { errors, REFREST_TOKEN_ACTION } from '../requests/errors';
import { share } from '../requests/share';
import { type ChangedCourse, ACTIONS as courseActions } from '../resources/courses';
import { loginActions } from '../resources/login';
import { ACTIONS as logoutActions } from '../resources/logout';
import { ACTIONS as parentActions } from '../resources/parents';
import { signupActions } from '../resources/signup';
import { ACTIONS as studentActions } from '../resources/students';
import { ACTIONS as FLAGS, type VerifiedAddress } from './authFlags';
import {
  activeChildId,
  addChild,
  holderOf,
  mergeParent,
  ownChildren,
  replaceChild,
  setCourseStatus,
  stillKnown,
} from './family';
import { ACTIONS as PROFILE } from './profile';

/** Who is signed in, and which child the app is for. What is not known is absent. */
export type AuthState = {
  loggedIn: boolean;
  students: StudentRecord[];
  /**
   * Absent until a child is chosen, as after a first login with two children.
   */
  activeProfileId?: Id;
  accessToken?: string;
  refreshToken?: string;
  userId?: Id;
  firstName?: string;
  lastName?: string;
  email?: string;
  phone?: string;
  /** The parent's dial code without "+". */
  countryCode?: string;
  /** The country of the phone's time zone at the login. */
  countryId?: string;
  /** The country that the service saw the login come from. */
  countryIP?: string;
  parent?: ParentRecord;
  /**
   * Null is an answer of its own: a renewal that brings null overwrites the old reminder, whereas
   * an absent one leaves it.
   */
  numdojoReminder?: string | null;
  loginType?: LoginType;
  deviceToken?: string;
  /** The answer to a change of the family was lost: it has to be read. */
  isUnsure?: boolean;
};

export const initialState: AuthState = { loggedIn: false, students: [] };

/**
 * The active child is left out because `signedIn` works it out from the children and sets it
 * itself.
 */
type Fields = Omit<Partial<AuthState>, 'activeProfileId'>;

/**
 * Turns the service's names into those of the state. Without `user_data` its fields come out as
 * undefined: a login writes that over the old values, and a renewal filters it out.
 */
const told = (answer: RenewedSession): Fields => ({
  accessToken: answer.access_token,
  refreshToken: answer.refresh_token,
  userId: answer.id,
  firstName: answer.user_data?.first_name,
  lastName: answer.user_data?.last_name,
  email: answer.user_data?.email,
  phone: answer.user_data?.phone,
  countryCode: answer.user_data?.country_code,
  numdojoReminder: answer.user_data?.numdojo_reminder,
  countryIP: answer.cf_ipcountry,
  students: answer.students,
});

function signedIn(state: AuthState, fields: Fields, zone = ''): AuthState {
  // The old children are passed along because an empty list must not make the app forget them.
  const students = stillKnown(state.students, fields.students);
  // This has to follow the line above: the active child is looked up in the list that is really
  // kept. With st-102 active and only st-101 left, none is active.
  const activeProfileId = activeChildId(students, state.activeProfileId);
  // `students` comes after the spread of `fields`, or the raw list of the answer would win.
  return { ...state, ...fields, loggedIn: true, students, activeProfileId, countryId: TIMEZONE_COUNTRY_ID_MAP[zone] };
}

const loggedIn = (state: AuthState, answer: LoginResponse, zone?: string) => {
  // The holder is built from this login alone; the empty last argument keeps names of an earlier
  // state out.
  const holder = mergeParent({ id: answer.id }, answer.user_data ?? {}, {});
  // A login brings the family afresh, so the doubt about a lost answer ends here.
  return signedIn(state, { ...told(answer), parent: holderOf(holder, answer.parent), isUnsure: undefined }, zone);
};

/** What a renewal doesn't tell stays as it is. */
function renewed(state: AuthState, answer: RenewedSession, zone?: string) {
  // Only undefined is dropped; null and empty text count as told.
  const fields = Object.entries(told(answer)).filter(([, value]) => value !== undefined);
  const { id = state.userId, parent } = answer;
  // The known holder goes first. If there is none, the id alone stands in for one, and without an
  // id there is no holder.
  const holder = state.parent ?? (id === undefined ? undefined : { id });
  return signedIn(state, { ...Object.fromEntries(fields), parent: holderOf(holder, parent) }, zone);
}

function childChanged(state: AuthState, answer?: StudentRecord): AuthState {
  if (!answer) return state;
  const changed = { ...state, students: replaceChild(state.students, answer) };
  // The answer may name another adult, or only an id: the account holder stays who it is.
  if (!state.parent || !sameId(answer.parent?.id, state.parent.id)) return changed;
  // Fields that the answer names win over the old ones. An answer with just { id: "par-1",
  // ref_link: "r2" } changes the link, and the email stays.
  return { ...changed, parent: { ...state.parent, ...answer.parent }, email: answer.parent?.email ?? state.email };
}

function familyRead(state: AuthState, students: StudentRecord[]): AuthState {
  // Usually a read replaces the children only; the parent's data is taken from it just when an
  // earlier change may have been lost.
  if (!state.isUnsure) return { ...state, students };
  // The doubt ends even if no child in the list names the holder as parent.
  const read = { ...state, students, isUnsure: undefined };
  const { parent: holder } = state;
  // The children's records carry their parent, so the first one that names the account holder
  // tells the holder's present data.
  const parent = students.find((child) => sameId(child.parent?.id, holder?.id))?.parent;
  if (!holder || !parent) return read;
  // The defaults step in for undefined only, so a null in the record would be taken over.
  const { email = state.email, phone = state.phone, country_code: countryCode = state.countryCode } = parent;
  // `id` stands last, so the holder keeps the id already known here.
  return { ...read, parent: { ...holder, ...parent, id: holder.id }, email, phone, countryCode };
}

function parentChanged(state: AuthState, value?: Partial<ParentRecord & UserData> | null): AuthState {
  // With no parent there is nobody to change, and the same state goes back.
  if (!state.parent) return state;
  const answer = value ?? {};
  // An empty email, code, phone or first name counts as not told and the old one stays. The last
  // name uses `??`, so it can be emptied. `mergeParent` also gets the old state, from which a
  // missing half of the full name can come.
  return {
    ...state,
    email: answer.email || state.email,
    countryCode: answer.country_code || state.countryCode,
    phone: answer.phone || state.phone,
    firstName: answer.first_name || state.firstName,
    lastName: answer.last_name ?? state.lastName,
    parent: mergeParent(state.parent, answer, state),
  };
}

/**
 * Returning the same state when there is no parent keeps a flag from creating a record without an
 * id.
 */
const withParent = (state: AuthState, flags: Partial<ParentRecord>): AuthState =>
  state.parent ? { ...state, parent: { ...state.parent, ...flags } } : state;

type Answer<Type, Value> = { type: Type; payload: { value: Value } };
type Simple<Type, Payload> = { type: Type; payload: Payload };

/**
 * `type` tells the members apart, which gives each case of `change` its own payload type. A new
 * case needs its member here.
 */
type AuthAction =
  | (Answer<typeof loginActions.POST_SUCCESS, LoginResponse> & { zone?: string })
  | (Answer<typeof REFREST_TOKEN_ACTION, RenewedSession> & { zone?: string })
  | Answer<typeof signupActions.POST_SUCCESS, Pick<LoginResponse, 'parent' | 'students'>>
  | (Answer<typeof studentActions.GET_ALL_SUCCESS, StudentRecord[]> & { isOutdated?: boolean })
  | Answer<typeof studentActions.POST_SUCCESS, StudentRecord>
  | (Answer<typeof studentActions.PATCH_SUCCESS, StudentRecord | undefined> & { isOutdated?: boolean })
  | Answer<typeof parentActions.PATCH_SUCCESS, Partial<ParentRecord & UserData> | null | undefined>
  | Answer<typeof courseActions.PATCH_SUCCESS, ChangedCourse | undefined>
  | Simple<typeof logoutActions.POST_SUCCESS | (typeof errors)[401], unknown>
  | Simple<typeof PROFILE.SET_ACTIVE_PROFILE, { profileId: Id }>
  | Simple<typeof PROFILE.SET_NUMDOJO_REMINDER, { numdojoReminder: string }>
  | Simple<typeof FLAGS.SET_UNSURE, undefined>
  | Simple<typeof FLAGS.SET_LOGIN_TYPE, LoginType>
  | Simple<typeof FLAGS.SET_VERIFIED_ADDRESS, VerifiedAddress>
  | Simple<typeof FLAGS.SET_DEVICE_TOKEN, string>
  | Simple<typeof FLAGS.SET_IS_PHONE_VERIFIED | typeof FLAGS.SET_IS_EMAIL_VERIFIED, boolean>;

function change(state: AuthState, action: AuthAction): AuthState {
  const { type, payload } = action;
  switch (type) {
    case loginActions.POST_SUCCESS:
      return loggedIn(state, payload.value, action.zone);
    case REFREST_TOKEN_ACTION:
      return renewed(state, payload.value, action.zone);
    case signupActions.POST_SUCCESS: {
      const { parent, students } = payload.value;
      // No earlier choice is passed on, so the active child follows from the new children alone.
      // The tokens and `loggedIn` are left as they were.
      return { ...state, parent: holderOf(state.parent, parent), students, activeProfileId: activeChildId(students) };
    }
    case logoutActions.POST_SUCCESS:
    case errors[401]:
      // This drops `deviceToken` and `loginType` too, which a login would have kept.
      return initialState;
    case PROFILE.SET_ACTIVE_PROFILE:
      return { ...state, activeProfileId: payload.profileId };
    case PROFILE.SET_NUMDOJO_REMINDER:
      return { ...state, numdojoReminder: payload.numdojoReminder };
    case studentActions.GET_ALL_SUCCESS:
      // An outdated answer is dropped whole, so it cannot end the doubt set by SET_UNSURE either.
      return action.isOutdated ? state : familyRead(state, stillKnown(state.students, payload.value));
    case studentActions.POST_SUCCESS:
      return { ...state, students: addChild(state.students, payload.value) };
    case studentActions.PATCH_SUCCESS:
      return action.isOutdated ? state : childChanged(state, payload.value);
    case parentActions.PATCH_SUCCESS:
      return parentChanged(state, payload.value);
    case courseActions.PATCH_SUCCESS:
      return payload.value ? { ...state, students: setCourseStatus(state.students, payload.value) } : state;
    case FLAGS.SET_LOGIN_TYPE:
      return { ...state, loginType: payload };
    // The address fills a gap only: one already known stays, and otherwise `parentChanged` writes
    // it to both the field and the parent's record.
    case FLAGS.SET_VERIFIED_ADDRESS:
      // The login's answer may not say it.
      return ('email' in payload ? state.email : state.phone) ? state : parentChanged(state, payload);
    case FLAGS.SET_DEVICE_TOKEN:
      return { ...state, deviceToken: payload };
    case FLAGS.SET_IS_PHONE_VERIFIED:
      return withParent(state, { is_phone_verified: payload });
    case FLAGS.SET_IS_EMAIL_VERIFIED:
      return withParent(state, { is_email_verified: payload });
    // Stays set through renewals, until a read of the children or a new login clears it.
    case FLAGS.SET_UNSURE:
      return { ...state, isUnsure: true };
    default:
      return state;
  }
}

/** Each renewal brings the whole family again: what is equal stays the same object, and nothing is drawn anew. */
export function authReducer(state = initialState, action: UnknownAction): AuthState {
  // The cast is no check: every action of the app arrives here, and those of other slices fall
  // through to `default`.
  const next = change(state, action as AuthAction);
  // An untouched state leaves at once, without filtering or comparing. Otherwise the children are
  // filtered by `next.parent`, so a parent that came with this same action already counts.
  return next === state ? state : share(state, { ...next, students: ownChildren(next.students, next.parent) });
}
