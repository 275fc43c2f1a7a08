/*
 * Asks the place service for schools that fit a text and for the details of one of them. Both
 * calls go through `ask` and have their answers checked against a shape before use. A failed
 * status, an unfit answer or an aborted signal rejects, so callers have to tell an abort from a
 * failure themselves.
 */
import { GoogleLocationAPI_ID, PLACES_URL } from '../../constants/config';
import { anything, list, must, number, record, text, UNFIT } from '../../utils/accept';

// The place service knows schools by the beginning of their names.

const suggestion = record({ description: text, place_id: must(text) });
const suggestions = record({ predictions: must(list(suggestion)) });
export type Suggestion = { description: string; place_id: string };

const details = record({
  result: must(
    record({
      address_components: list(anything),
      name: text,
      place_id: text,
      rating: number,
      url: text,
      user_ratings_total: number,
      website: text,
    }),
  ),
});

async function ask(what: 'autocomplete' | 'details', query: Record<string, string>, signal: AbortSignal) {
  // Language and key stand after the query and so win over equal names in it.
  const words = Object.entries({ ...query, language: 'en', key: GoogleLocationAPI_ID });
  // Encoding keeps a typed "&" or "=" from ending the value: "Elms, Leeds" becomes
  // "Elms%2C%20Leeds".
  const asked = words.map(([name, value]) => `${name}=${encodeURIComponent(value)}`).join('&');
  const answer = await fetch(`${PLACES_URL}/${what}/json?${asked}`, { signal });
  // `fetch` doesn't reject on an error status, so that is done here.
  if (!answer.ok) throw new Error(`The place service answered ${answer.status}`);
  return answer.json();
}

export async function findSchools(input: string, signal: AbortSignal): Promise<Suggestion[]> {
  const types = 'primary_school|school|secondary_school|university';
  const answer = suggestions(await ask('autocomplete', { input, types }, signal));
  if (answer === UNFIT) throw new Error('The place service answered something else');
  return answer.predictions.map(({ description = '', place_id }) => ({ description, place_id }));
}

/** What a booking tells of the school that was picked. */
export async function getSchool({ description, place_id }: Suggestion, signal: AbortSignal) {
  const answer = details(await ask('details', { place_id }, signal));
  if (answer === UNFIT) throw new Error('The place service answered something else');
  const {
    place_id: placeId,
    website = '',
    address_components = [],
    name,
    rating,
    url,
    user_ratings_total,
  } = answer.result;
  // The outer `placeId` is the suggestion's own; the one within `gmaps` comes from the answer and
  // may be missing.
  return {
    description,
    placeId: place_id,
    label: description,
    gmaps: { address_components, name, placeId, rating, url, user_ratings_total, website },
  };
}
export type SchoolPlaceInfo = Awaited<ReturnType<typeof getSchool>>;
