import { PLACES } from '../seeds/places.ts';
import { json, type Reply } from '../server/messages.ts';

/** Knows the zip codes of the seeded places, and finds nothing for any other. */
export function geocode(query: URLSearchParams): Reply {
  const place = PLACES.find(({ zipcode }) => query.get('address') === `${zipcode},US`);
  if (!place) return json(200, { status: 'ZERO_RESULTS', results: [] });
  const components = [
    { long_name: place.city, short_name: place.city, types: ['locality', 'political'] },
    {
      long_name: place.stateName,
      short_name: place.state,
      types: ['administrative_area_level_1', 'political'],
    },
  ];
  return json(200, { status: 'OK', results: [{ address_components: components }] });
}
