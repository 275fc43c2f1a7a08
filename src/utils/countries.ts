import { COUNTRIES_MAP } from '../constants/countries';

/** Of the countries that share a dial code the last one in the table, which is the main one. */
export const getCountryIdFromCode = (dialCode?: string | number | null): string | undefined =>
  Object.keys(COUNTRIES_MAP).findLast((id) => COUNTRIES_MAP[id]?.code === String(dialCode));
