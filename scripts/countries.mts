// Writes src/constants/countryData.ts and countryZones.ts. Run it after an update of the two packages or of Node,
// whose Intl knows the countries' names and which zone lies where: npx node scripts/countries.mts
import { writeFileSync } from 'node:fs';
import { getAllTimezones } from 'countries-and-timezones';
import { getCountries, getCountryCallingCode, type MetadataJson } from 'libphonenumber-js/core';
import metadata from 'libphonenumber-js/min/metadata';

const FIRST = ['IN', 'US', 'GB', 'AU', 'NZ', 'SG', 'AE', 'MY'];

/** Places without a numbering plan of their own, and the country whose numbers they use. */
const HOSTS: Record<string, string> = { AQ: 'AU', GS: 'FK', HM: 'AU', PN: 'NZ', TF: 'RE', UM: 'US' };

const phones = metadata as unknown as MetadataJson;
const ids: string[] = getCountries(phones);
const names = new Intl.DisplayNames('en', { type: 'region' });
const shortNames = new Intl.DisplayNames('en', { type: 'region', style: 'short' });
/** "Hong Kong" for "Hong Kong SAR China", "Myanmar" for "Myanmar (Burma)". */
const nameOf = (id: string) => (/SAR|\(/.test(names.of(id) ?? '') ? shortNames : names).of(id) ?? id;
const byName = ids.filter((id) => !FIRST.includes(id)).sort((a, b) => nameOf(a).localeCompare(nameOf(b), 'en'));
const row = (id: string) => `${id} ${getCountryCallingCode(id as never, phones)} ${nameOf(id)}`;

const mains = Object.values(phones.country_calling_codes)
  .filter((sharing) => sharing.length > 1)
  .map(([main]) => main);

// One zone lies in several countries where they share a clock; Intl keeps them apart.
const owners = new Map<string, string>(
  [...ids, ...Object.keys(HOSTS)].flatMap((id) =>
    (new Intl.Locale(`und-${id}`).getTimeZones() ?? []).map((zone) => [zone, HOSTS[id] ?? id] as const),
  ),
);
const countryOf = (zone: string, listed: readonly string[]) => {
  if (/^[CEHMP]ST/.test(zone)) return 'US';
  const known = owners.get(new Intl.DateTimeFormat('en', { timeZone: zone }).resolvedOptions().timeZone);
  return known ?? listed.map((id) => HOSTS[id] ?? id)[0];
};
const zones: Record<string, string[]> = {};
for (const { name, countries } of Object.values(getAllTimezones({ deprecated: true }))) {
  const id = name === 'Factory' ? undefined : countryOf(name, countries);
  if (id) zones[id] = [...(zones[id] ?? []), name];
}

const list = (texts: string[]) => texts.map((text) => `  '${text}',\n`).join('');
writeFileSync(
  new URL('../src/constants/countryData.ts', import.meta.url),
  `// Written by scripts/countries.mts.

/** Id, dial code and name, in the order of the country list. */
export const FIRST_COUNTRIES = [
${list(FIRST.map(row))}];
export const OTHER_COUNTRIES = [
${list(byName.map(row))}];

/** Of the countries that share a dial code, the one that a number without more belongs to. */
export const MAIN_COUNTRIES = '${mains.join(' ')}';
`,
);
writeFileSync(
  new URL('../src/constants/countryZones.ts', import.meta.url),
  `// Written by scripts/countries.mts.

/** A country and the names of its time zones, old ones too. */
export const COUNTRY_ZONES = [
${list(
  Object.keys(zones)
    .sort()
    .map((id) => `${id} ${zones[id]?.join(' ')}`),
)}];
`,
);
