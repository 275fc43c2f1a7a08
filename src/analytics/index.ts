import * as routes from '../constants/routes';
import { environment } from '../device/environment';
import { makeFront } from './front';

const nothing = () => {};

export const {
  setCurrentAttributes,
  trackEvent,
  proxyStudentEvent,
  updateStudentProfile,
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
} = makeFront({
  engine: { trackEvent: nothing, trackScreen: nothing, trackClick: nothing, login: nothing, logout: nothing },
  engagement: { setUser: nothing, setUserAttribute: nothing },
  appVersion: environment.APP_VERSION,
  labels: new Map(Object.values(routes).map(({ ROUTE, LABEL }) => [ROUTE, LABEL])),
});

export type { LoginUserData, TouchClick } from './front';
export { EVENT_ATTRIBUTES, EVENTS } from './vocabulary';
