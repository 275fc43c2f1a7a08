import { COUNTRIES_MAP } from '../../constants/countries';
import { TIMEZONE_COUNTRY_ID_MAP } from '../../constants/timezones';

const PHONE_ONLY = ['IN', 'AU', 'US', 'NZ', 'SG', 'GB'];

/** Where the family seems to be; phones in zones that nobody lists start in India. */
export const getHomeCountryId = (zone: string): string =>
  TIMEZONE_COUNTRY_ID_MAP[zone] ?? TIMEZONE_COUNTRY_ID_MAP['Asia/Calcutta'];

/** The country sheet's choice, if it is a country. */
export const getChosenCountryId = (id?: unknown): string | undefined =>
  typeof id === 'string' && Object.hasOwn(COUNTRIES_MAP, id) ? id : undefined;

/** In some countries parents sign in by phone only. */
export const isSocailSignupEnabled = (zone: string): boolean =>
  !PHONE_ONLY.includes(TIMEZONE_COUNTRY_ID_MAP[zone] ?? '');
