export const Businesses = {
  businessTypes: [
    { value: 'soleProprietorship', label: 'Sole Proprietorship' },
    { value: 'corporation', label: 'Corporation' },
    { value: 'llc', label: 'LLC' },
    // The capital S is the backend's spelling.
    { value: 'partnerShip', label: 'Partnership' },
  ],

  businessClassifications: [
    'Real estate - other',
    'Construction - residential building',
    'Other investment pools and funds',
    'Other financial investment activities',
  ].map((name) => ({ value: name, label: name })),
};
