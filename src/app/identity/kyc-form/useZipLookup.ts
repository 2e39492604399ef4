import { useEffect, useRef, useState } from 'react';
import { useParseError } from '@/app/frame/errors/useParseError';
import { geocoding } from '@/platform/geocoding';
import type { Place } from '@/platform/geocoding/types';
import type { KYCForm } from './KYCKeys';

/**
 * The city and state of a form that has only a zip code and a country, as onboarding leaves it.
 * Each pair is looked up once; one that failed is tried again when the form next changes.
 */
export function useZipLookup(form: KYCForm): Partial<KYCForm> {
  const { parseAndLogError } = useParseError();
  const [places, setPlaces] = useState<Record<string, Place | null>>({});
  const askedPairs = useRef(new Set<string>());

  const { zipcode, countryIsoCode, city, addressState } = form;
  const isWanted = !city && !addressState && zipcode && countryIsoCode;
  const pair = isWanted ? `${zipcode},${countryIsoCode}` : null;

  useEffect(() => {
    if (!pair || askedPairs.current.has(pair)) return;
    askedPairs.current.add(pair);
    geocoding.getCityState(form.zipcode, form.countryIsoCode).then(
      (place) => setPlaces((known) => ({ ...known, [pair]: place })),
      (failure: unknown) => {
        askedPairs.current.delete(pair);
        parseAndLogError(failure);
      },
    );
  }, [form, pair, parseAndLogError]);

  const place = pair ? places[pair] : null;
  return place ? { city: place.city, addressState: place.state } : {};
}
