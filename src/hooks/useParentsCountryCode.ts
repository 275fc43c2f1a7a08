import { COUNTRIES_MAP } from '../constants/countries';
import { TIMEZONE_COUNTRY_ID_MAP } from '../constants/timezones';
import { clock } from '../device/clock';
import { useAppSelector } from '../store/hooks';

function dialCodeHere() {
  const country = TIMEZONE_COUNTRY_ID_MAP[clock.zone()] ?? TIMEZONE_COUNTRY_ID_MAP['Asia/Calcutta'];
  return COUNTRIES_MAP[country]?.code ?? COUNTRIES_MAP.IN.code;
}

/** The dial code of the parent's phone, or else of the country that this phone's time zone is in. */
export const useParentsCountryCode = (): string => useAppSelector(({ auth }) => auth.countryCode || dialCodeHere());
