import { COUNTRY_OPTIONS, type CountryOption } from '../../constants/countries';

export const isDivider = ({ id }: CountryOption) => id === 'BREAK';

/** By the beginning of the name, the id or the dial code, as typed. Only the whole list has dividers. */
export function getFilteredCountries(text: string): CountryOption[] {
  if (!text) return COUNTRY_OPTIONS;
  const typed = text.toLowerCase();
  return COUNTRY_OPTIONS.filter(
    (entry) =>
      !isDivider(entry) &&
      (entry.name.toLowerCase().startsWith(typed) ||
        entry.id.toLowerCase().startsWith(typed) ||
        entry.code.startsWith(text)),
  );
}
