import type { Id } from '../constants/records';
import type { Engagement } from '../device/vendors.types';
import type { TovAnalytics } from './engine/TovAnalytics';
import type { Attributes } from './engine/types';
import { plainParams } from './plainParams';
import { type ParentProfile, type StudentProfile, studentAttributes, studentProfile } from './profiles';
import { quietly } from './quietly';
import { safeObject } from './safeObject';
import { type AnswerEvent, APPSFLYER_EVENTS, EVENT_ATTRIBUTES, EVENTS } from './vocabulary';

type Engine = Pick<TovAnalytics, 'trackEvent' | 'trackScreen' | 'trackClick' | 'login' | 'logout'>;

/** What a touchable tells after a press that counted. */
export type TouchClick = { label?: string; analyticsLabel?: string; params?: object };

/** The parent's data in the answer to a login. */
export type LoginUserData = {
  email?: string | null;
  phone?: string | null;
  first_name?: string | null;
  last_name?: string | null;
  country_code?: string | null;
  is_email_verified?: boolean | null;
};

/** An event that counts once a request has done what it was sent for. */
export type ToldLater<Answer> = {
  event: AnswerEvent;
  attributes?: Attributes | ((answer: Answer) => Attributes);
  /** Whom it is about, if not the active child. */
  child?: StudentProfile | null;
  /** Tells it once more, as an event of this child. */
  proxyOf?: Id;
};

/** What the compiler says of the others. */
type OfAMoment<Name extends string> = Name extends AnswerEvent ? 'It hangs on its request, as "tells"' : Name;

type Options = {
  engine: Engine;
  engagement: Pick<Engagement, 'setUser' | 'setUserAttribute'>;
  appVersion: string;
  /** Screen names by route. */
  labels: ReadonlyMap<string, string>;
};

/** The functions by which the whole app reports. Each returns at once and none ever throws. */
export function makeFront({ engine, engagement, appVersion, labels }: Options) {
  type Moment = { screen: { name?: string; params: Attributes }; student?: ReturnType<typeof studentAttributes> };
  let now: Moment = { screen: { name: 'Splash', params: {} } };
  let isEnrolledInIntel = false;

  /** With a child: later events carry it. Without: they carry none. */
  const setCurrentAttributes = (child?: StudentProfile | null) =>
    quietly(() => {
      now = { ...now, student: child ? studentAttributes(child) : undefined };
      isEnrolledInIntel = Boolean(child?.enrolled_in_intel);
    });

  const tell = (name: string, attributes?: Attributes, { screen, student } = now) => {
    const merged = {
      ...screen.params,
      ...attributes,
      [EVENT_ATTRIBUTES.SCREEN_NAME]: screen.name,
      ...student,
      [EVENT_ATTRIBUTES.APP_VERSION]: appVersion,
    };
    engine.trackEvent(name, merged, { appsflyer: APPSFLYER_EVENTS.includes(name) });
  };
  /** The event, and once more as an event of the child. */
  const tellTwice = (studentId: Id, name: string, data?: Attributes, moment = now) => {
    tell(name, data, moment);
    const proxy = {
      [EVENT_ATTRIBUTES.STUDENT_ID]: studentId,
      [EVENT_ATTRIBUTES.PROXY_EVENT_NAME]: name,
      [EVENT_ATTRIBUTES.PROXY_EVENT_DATA]: safeObject({ ...data, ...moment.student }),
      ...data,
    };
    tell(EVENTS.PROXY_STUDENT_EVENT, proxy, moment);
  };

  const trackEvent = <Name extends string>(name: OfAMoment<Name>, attributes?: Attributes) =>
    quietly(() => tell(name, attributes));
  const proxyStudentEvent = <Name extends string>(studentId: Id, name: OfAMoment<Name>, data?: Attributes) =>
    quietly(() => tellTwice(studentId, name, data));

  /** Notes screen and child of this moment: by the answer others may be there. */
  const trackLater = <Answer>({ event, attributes, child, proxyOf }: ToldLater<Answer>) => {
    const moment = child ? { ...now, student: studentAttributes(child) } : now;
    return (answer: Answer) =>
      quietly(() => {
        const own = typeof attributes === 'function' ? attributes(answer) : attributes;
        if (proxyOf === undefined) tell(event, own, moment);
        else tellTwice(proxyOf, event, own, moment);
      });
  };

  const updateStudentProfile = (child: StudentProfile, parent: ParentProfile) =>
    quietly(() => trackEvent(EVENTS.UPDATE_STUDENT_PROFILE, studentProfile(child, parent)));

  /** What is said from now on is said there. */
  const enterScreen = ({ routeName, params }: { routeName: string; params?: object }) =>
    quietly(() => {
      now = { ...now, screen: { name: labels.get(routeName), params: plainParams(params) } };
    });

  const trackScreen = (screen: { routeName: string; params?: object }) => {
    enterScreen(screen);
    const { name, params } = now.screen;
    quietly(() => engine.trackScreen(name, { ...params, isEnrolledInIntel }, { googleAnalytics: true }));
  };

  const trackClick = (cta: string, params?: object) =>
    quietly(() => {
      const attributes = { ...now.screen.params, ...plainParams(params), isEnrolledInIntel };
      engine.trackClick(cta, now.screen.name, attributes, { googleAnalytics: true });
    });

  /** For failures and diagnostics that nobody sees. */
  const trackDebug = (message: string, details?: Attributes) =>
    trackEvent(EVENTS.DEBUG, { [EVENT_ATTRIBUTES.DEBUG_MESSAGE]: message, ...details });

  const onTouchableClick = ({ label, analyticsLabel, params }: TouchClick) => {
    const cta = analyticsLabel || label;
    if (cta) trackClick(cta, params);
  };

  const setEmail = (email: string) => quietly(() => engagement.setUser({ email }));
  const setPhone = (phone: string) => quietly(() => engagement.setUser({ phone }));
  const setFirstName = (firstName: string) => quietly(() => engagement.setUser({ firstName }));
  const setLastName = (lastName: string) => quietly(() => engagement.setUser({ lastName }));
  const setEmailVerified = (flag: boolean) => quietly(() => engagement.setUserAttribute('Email Verified', flag));
  /** The answer to iOS's question whether the app may track. */
  const setATTStatus = (status: string) => quietly(() => engagement.setUserAttribute('ATT Status', status));

  const login = (userId: Id, user?: LoginUserData | null) => {
    quietly(() => engine.login(userId, 'PARENT'));
    if (user?.email) setEmail(user.email);
    if (user?.phone) setPhone(`+${user.country_code || 91}${user.phone}`);
    if (user?.first_name) setFirstName(user.first_name);
    if (user?.last_name) setLastName(user.last_name);
    if (typeof user?.is_email_verified === 'boolean') setEmailVerified(user.is_email_verified);
  };

  const logout = () => quietly(() => engine.logout());

  return {
    setCurrentAttributes,
    trackEvent,
    proxyStudentEvent,
    updateStudentProfile,
    trackLater,
    enterScreen,
    trackScreen,
    trackClick,
    trackDebug,
    onTouchableClick,
    login,
    logout,
    setEmail,
    setPhone,
    setFirstName,
    setLastName,
    setEmailVerified,
    setATTStatus,
  };
}
