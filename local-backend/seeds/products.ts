/*
 * Makes the two pooled investments that a seeded world holds beside its loans. Each call returns a
 * new object with dates reckoned from today, so worlds do not share these objects.
 */
import { photoUrl } from '../services/photos.ts';
import { daysAgo, daysAhead } from '../world/calendar.ts';
import type { World } from '../world/types.ts';

/**
 * The amount sold stays below the maximum, $31.4 million of $75 million, which leaves room to
 * invest. A unit costs one cent, so 5000 cents buy 5000 units.
 */
export const seedCorbel = (): World['corbel'] => ({
  __typename: 'Reit',
  type: 'REIT',
  subtype: 'REIT',
  id: '17',
  name: 'Corbel Portfolio',
  descriptiveTitle: 'Hundreds of real-estate loans in one investment',
  rate: 10.25,
  termMonths: 36,
  amountMaxInvestmentCents: 7_500_000_000,
  soldCents: 3_140_000_000,
  closesAt: daysAhead(365),
  externalCloseOn: daysAhead(365),
  investorsCount: 18_420,
  totalLoanCount: 312,
  rateRange: { min: 8.5, max: 12.5 },
  weightedLoanAverages: { rate: 10.25, term: 14, ltv: 66.4, skinInTheGamePercentage: 17.2 },
  disbursementType: 'weekly',
  imageUrl: photoUrl(0),
  securityAgreementUrl: 'https://www.example.com/corbel/agreement',
  securityPurchaseConfiguration: { unitPriceCents: 1, minUnitsPerAccount: 1 },
  externalPartners: [],
});

/**
 * No longer live: it closed 270 days ago for 12 months, which leaves about three months to run.
 */
export const seedIndexCohort = (): World['indexCohort'] => ({
  __typename: 'GeneralizedSecurity',
  type: 'GENERALIZED_SECURITY',
  subtype: 'JUNIPER_INDEX_COHORT',
  id: '16',
  name: 'Corbel Index',
  rate: 9.75,
  termMonths: 12,
  amountMaxInvestmentCents: 1_500_000_000,
  soldCents: 1_200_000_000,
  closesAt: daysAgo(270),
  isLive: false,
  disbursementType: 'monthly',
  imageUrl: photoUrl(1),
  totalLoanCount: 248,
  totalInvestorCount: 9610,
  rateRange: { min: 9, max: 10.5 },
  loanToCostRange: { min: 58.5, max: 82 },
  weightedLoanAverages: { rate: 9.75, term: 12.5, ltv: 65, skinInTheGamePercentage: 18.4 },
  securityPurchaseConfiguration: { unitPriceCents: 1, minUnitsPerAccount: 1 },
});
