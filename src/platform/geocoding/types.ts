export interface Place {
  city: string;
  /** The short name, which in the United States is the two-letter abbreviation. */
  state: string;
}

export interface Geocoding {
  /** Null when the service knows no such place. A part that it leaves out is empty. */
  getCityState(zipCode: string, countryCode: string): Promise<Place | null>;
}
