import { COUNTRY_ZONES } from './countryZones';

/** Country ids by the zone names that phones report, old names too. */
export const TIMEZONE_COUNTRY_ID_MAP = Object.fromEntries(
  COUNTRY_ZONES.flatMap((row) => {
    const [id, ...zones] = row.split(' ');
    return zones.map((zone) => [zone, id]);
  }),
) as Record<'Asia/Calcutta', string> & Record<string, string>;
