import { COUNTRY_ZONES } from './countryZones';

const countryIn = (zone: string) => COUNTRY_ZONES.find((row) => `${row} `.includes(` ${zone} `))?.slice(0, 2);

/** Country ids by the zone names that phones report, old names too. A phone asks for one or two: each is looked for then. */
export const TIMEZONE_COUNTRY_ID_MAP = new Proxy({} as Record<'Asia/Calcutta', string> & Record<string, string>, {
  get: (_, zone) => countryIn(String(zone)),
});
