/**
 * Lists towns whose city, state and zipcode are used together, so that an address agrees with
 * itself. Loans go round the list by turn, so turn 11 is back at the first entry; adding or
 * reordering entries moves existing loans.
 */
export const PLACES = [
  { city: 'Richmond', state: 'VA', stateName: 'Virginia', zipcode: '23220' },
  { city: 'Columbus', state: 'OH', stateName: 'Ohio', zipcode: '43215' },
  { city: 'Tucson', state: 'AZ', stateName: 'Arizona', zipcode: '85701' },
  { city: 'Madison', state: 'WI', stateName: 'Wisconsin', zipcode: '53703' },
  { city: 'Boise', state: 'ID', stateName: 'Idaho', zipcode: '83702' },
  { city: 'Tulsa', state: 'OK', stateName: 'Oklahoma', zipcode: '74103' },
  { city: 'Denver', state: 'CO', stateName: 'Colorado', zipcode: '80202' },
  { city: 'Portland', state: 'OR', stateName: 'Oregon', zipcode: '97205' },
  { city: 'Austin', state: 'TX', stateName: 'Texas', zipcode: '78701' },
  { city: 'New York', state: 'NY', stateName: 'New York', zipcode: '10001' },
  { city: 'Chicago', state: 'IL', stateName: 'Illinois', zipcode: '60601' },
] as const;
