import { FIRST_COUNTRIES, MAIN_COUNTRIES, OTHER_COUNTRIES } from './countryData';

/** An entry of the country list; one with the id "BREAK" is a divider. */
export type CountryOption = { id: string; name: string; code: string; icon: string };

const flag = (id: string) => String.fromCodePoint(...[...id].map((letter) => 0x1f1a5 + letter.charCodeAt(0)));

function option(row: string): CountryOption {
  const [id = '', code = '', ...name] = row.split(' ');
  return { id, name: name.join(' '), code, icon: flag(id) };
}

const DIVIDER: CountryOption = { id: 'BREAK', name: '', code: '', icon: '' };

export const COUNTRY_OPTIONS = [...FIRST_COUNTRIES.map(option), DIVIDER, ...OTHER_COUNTRIES.map(option)];

type Code = { code: string };
type NamedCountry = 'IN' | 'US' | 'AE' | 'MY' | 'SG' | 'AU' | 'NZ' | 'GB';

const isMain = ({ id }: CountryOption) => MAIN_COUNTRIES.includes(id);
const countries = COUNTRY_OPTIONS.filter((entry) => entry !== DIVIDER);

/** Dial codes without "+", by country id. Of countries that share a code the main one stands last: it is taken for a stored number. */
export const COUNTRIES_MAP = Object.fromEntries(
  [...countries.filter((entry) => !isMain(entry)), ...countries.filter(isMain)].map(({ id, code }) => [id, { code }]),
) as Record<NamedCountry, Code> & Record<string, Code>;
