import { withDeadline } from '../deadline/withDeadline';
import { settings } from '../settings';
import type { Geocoding } from './types';

interface Answer {
  results?: { address_components?: { long_name: string; short_name: string; types: string[] }[] }[];
}

/** Needs no stand-in: the stand-in settings point it at the local backend. */
export const geocoding: Geocoding = {
  async getCityState(zipCode, countryCode) {
    const address = [zipCode, countryCode].map(encodeURIComponent).join(',');
    const key = encodeURIComponent(settings.GOOGLE_MAPS_KEY);
    const url = `${settings.GEOCODING_ORIGIN}/maps/api/geocode/json?address=${address}&key=${key}`;
    const { results } = await withDeadline<Answer>(async (signal) => {
      const response = await fetch(url, { signal });
      if (!response.ok) throw new Error(`Geocoding failed with status ${response.status}`);
      return response.json();
    });

    const components = results?.[0]?.address_components;
    if (!components) return null;

    const component = (type: string) => components.find(({ types }) => types.includes(type));
    return {
      city: component('locality')?.long_name ?? '',
      state: component('administrative_area_level_1')?.short_name ?? '',
    };
  },
};
