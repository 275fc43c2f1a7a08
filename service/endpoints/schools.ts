/*
 * Answers school searches from a fixed table of 30 schools, every name in every town. find gives
 * short predictions, and tell looks up the full entry by the place_id of one of them.
 */
import { type Call, outside } from '../core/endpoint.ts';

// Stands in for the place service: it knows schools by the beginning of any word.

const TOWNS = ['Leeds', 'Bristol', 'York', 'Cardiff', 'Norwich', 'Exeter'];
const NAMES = ['Elm Park Primary', 'St Brannoc’s', 'Hillcrest Academy', 'Riverside Primary', 'Old Mill School'];

/**
 * The figures follow from row and column: Hillcrest Academy in Bristol (row 1, column 2) is
 * place-12, rated 3.5 + 3 / 2 = 5, with 12 + 7 + 2 = 21 ratings.
 */
const SCHOOLS = TOWNS.flatMap((town, row) =>
  NAMES.map((name, column) => ({
    place_id: `place-${row}${column}`,
    name,
    description: `${name}, ${town}, UK`,
    rating: 3.5 + ((row + column) % 4) / 2,
    user_ratings_total: 12 + 7 * row + column,
    url: `https://maps.example/place-${row}${column}`,
    ...(column % 2 === 0 && { website: `https://school-${row}${column}.example` }),
    address_components: [{ long_name: town, short_name: town, types: ['postal_town'] }],
  })),
);

const find = ({ query }: Call) => {
  const words = String(query.input ?? '')
    .toLowerCase()
    .split(/[\s,]+/)
    .filter(Boolean);
  // Every word typed must begin some word of the description, so "elm le" leaves only Elm Park
  // Primary in Leeds.
  const has = (description: string) =>
    words.every((word) =>
      description
        .toLowerCase()
        .split(/[\s,]+/)
        .some((one) => one.startsWith(word)),
    );
  // With no words, has would accept every school, hence the length test. "elm" matches in six
  // towns, of which the first five are returned.
  const predictions = SCHOOLS.filter(({ description }) => words.length > 0 && has(description))
    .slice(0, 5)
    .map(({ description, place_id }) => ({ description, place_id }));
  return { status: predictions.length ? 'OK' : 'ZERO_RESULTS', predictions };
};

const tell = ({ query }: Call) => {
  const school = SCHOOLS.find(({ place_id }) => place_id === query.place_id);
  return school ? { status: 'OK', result: school } : { status: 'NOT_FOUND' };
};

export const schools = outside({
  'GET /maps/api/place/autocomplete/json': find,
  'GET /maps/api/place/details/json': tell,
});
