/*
 * Builds the loans that a seeded world starts with, working from each loan's position in the
 * sequence, called `turn`, so a loan's terms do not vary by chance. seedLoans turns the position
 * into days since closing; seedLoan derives dates and state from that, and merges in the grade,
 * finances and borrower. Lists of different lengths are rotated by the same turn, which varies the
 * combinations. Changing a multiplier, a list's length or CLOSED_LOANS therefore reshapes many
 * loans at once.
 */
import { photoUrl } from '../services/photos.ts';
import { daysAgo } from '../world/calendar.ts';
import type { Loan } from '../world/types.ts';
import { pick } from './pick.ts';
import { PLACES } from './places.ts';

/**
 * A multiple of the number of grades, which gives each grade the same number of open loans: 21 / 7
 * = 3.
 */
const LOANS_ON_OFFER = 21;
const CLOSED_LOANS = 146;
/**
 * With 146 closed loans, the oldest closed 1460 days ago and the newest 10 days ago.
 */
const DAYS_BETWEEN_CLOSINGS = 10;

const GRADES = [
  { rating: 'A', rate: 6.5 },
  { rating: 'B', rate: 8 },
  { rating: 'C', rate: 10 },
  { rating: 'D', rate: 12 },
  { rating: 'E', rate: 14.5 },
  { rating: 'F', rate: 17.5 },
  { rating: 'G', rate: 21 },
] as const;
const TREES = [
  'Larch',
  'Hawthorn',
  'Quince',
  'Sycamore',
  'Rowan',
  'Tamarack',
  'Linden',
  'Hazel',
] as const;
const WAYS = ['Street', 'Avenue', 'Lane', 'Court', 'Road'] as const;
const PROJECTS = [
  { purpose: 'PURCHASE_AND_RENOVATION', plan: 'buy and renovate a three-bedroom house' },
  { purpose: 'NEW_CONSTRUCTION', plan: 'build a four-bedroom house on a cleared lot' },
  { purpose: 'REFINANCE_AND_RENOVATION', plan: 'refinance a duplex and finish its repairs' },
  { purpose: 'PURCHASE', plan: 'buy a bungalow that is ready to let' },
] as const;
const BORROWERS = [
  { name: 'Plumb Line Homes LLC', firstName: 'Dana', lastName: 'Okafor' },
  { name: 'Second Storey Builders LLC', firstName: 'Luis', lastName: 'Brandt' },
  { name: 'Porchlight Renovations LLC', firstName: 'Mei', lastName: 'Castellano' },
] as const;
/** What investors are told, by the day after closing on which they hear it. */
const UPDATES = [
  { day: 1, html: '<p>The loan has closed, and your investment is earning interest.</p>' },
  { day: 45, html: '<p>The first inspection is done, and the work is <b>on schedule</b>.</p>' },
  {
    day: 120,
    html: '<p>Finished since the last inspection:</p><ul><li>Roof and gutters</li><li>Wiring and plumbing</li></ul>',
  },
];

/**
 * A percentage to one decimal place: 1 of 3 gives 333 / 10 = 33.3.
 */
const percent = (part: number, whole: number) => Math.round((part / whole) * 1000) / 10;

/**
 * The same remainder picks the company and its project count, so a company shows the same record
 * on each of its loans.
 */
function borrower(turn: number) {
  const { name, firstName, lastName } = pick(BORROWERS, turn);
  // Gives 4, 9 or 14. Below 2, repaidLoansCount would go negative.
  const projects = 4 + (turn % BORROWERS.length) * 5;
  return {
    borrowerEntities: [
      {
        name,
        dateOfFormation: daysAgo(1800 + projects * 90),
        totalInventoryValueCents: projects * 9_500_000,
        totalDebtCents: projects * 5_200_000,
        revenueCents: projects * 27_000_000,
        unsoldUnitsCount: 2,
        agedUnsoldUnitsCount: 0,
        completedProjectsCount: projects,
        grossMarginPercentage: 24.5,
      },
    ],
    principals: [
      {
        firstName,
        lastName,
        strategicFocus: 'Renovating and reselling single-family homes',
        fundedOrRepaidLoansCount: projects,
        repaidLoansCount: projects - 2,
        repaymentPercentage: 100,
        annuallyCompletedProjectsAverageCount: 3,
        averageProjectsDurationMonths: 8,
        averageProjectSalesPriceCents: 31_500_000,
        averageProjectCostCents: 23_800_000,
      },
    ],
  };
}

function finances(turn: number) {
  // Whole thousands of dollars from $120,000 to $379,000: turn 1 gives 120 + 37 = 157, or
  // $157,000. Round amounts keep the divisions below in whole cents.
  const amountCents = (120 + ((turn * 37) % 260)) * 100_000;
  const borrowerEquityCents = amountCents / 5;
  // Falls from 165% of the loan for grade A to 135% for grade G, so the loan is 60.6% of the value
  // at A and 74.1% at G.
  const afterRepairValueCents = (amountCents / 100) * (165 - (turn % GRADES.length) * 5);
  const purchasePriceCents = (amountCents / 10) * 9;
  const loanToArvPercentage = percent(amountCents, afterRepairValueCents);
  // Lower ratios score higher: 60.6% gives 10 - 6 = 4, and 74.1% gives 10 - 7 = 3.
  const loanToArvScore = 10 - Math.floor(loanToArvPercentage / 10);
  return {
    amountMaxInvestmentCents: amountCents,
    totalAmountCents: amountCents,
    amountWithDrawOffsetsCents: amountCents,
    soldCents: (amountCents / 100) * (20 + ((turn * 13) % 60)),
    borrowerEquityCents,
    afterRepairValueCents,
    purchasePriceCents,
    valuationValue: afterRepairValueCents,
    valuationLabel: 'After Repair Value',
    valuationLtv: loanToArvPercentage,
    loanToArvPercentage,
    loanToValuePercentage: loanToArvPercentage,
    loanToProjectCostsPercentage: percent(amountCents, amountCents + borrowerEquityCents),
    loanToArvScore,
    loanToValueScore: loanToArvScore,
    skinInTheGameScore: GRADES.length - (turn % GRADES.length),
    locationScore: 4,
    borrowerExperienceScore: 3 + (turn % 3),
    borrowerCommitmentScore: 1,
    qualityOfValuationReportScore: 3,
  };
}

/** `closedDaysAgo` is negative for a loan that is still on offer. */
function seedLoan(turn: number, closedDaysAgo: number): Loan {
  const id = String(1001 + turn);
  const { city, state, zipcode } = pick(PLACES, turn);
  const { purpose, plan } = pick(PROJECTS, turn);
  // 173 shares no factor with 4800, so house numbers do not repeat within 4800 turns, and names
  // and slugs stay distinct. Turn 1 is 273 Hawthorn Avenue.
  const name = `${100 + ((turn * 173) % 4800)} ${pick(TREES, turn)} ${pick(WAYS, turn)}`;
  const summary = `The borrower will ${plan} in ${city}, and repay the loan from its sale or refinancing.`;
  const termMonths = pick([12, 9, 15, 6, 12], turn);
  // A month counts as 30 days, and up to 24 days are taken off the term. A negative result is
  // still to come: turn 145 closed 10 days ago for 12 months, so 10 - 360 + 15 = -335, and 12
  // months remain after rounding up.
  const maturedDaysAgo = closedDaysAgo - termMonths * 30 + ((turn * 7) % 25);
  const funded = closedDaysAgo > 0;
  const closesAt = daysAgo(closedDaysAgo);
  // An offer opens 30 days before closing. The furthest closing is 25 days ahead, so each loan on
  // offer is already live.
  const goLiveAt = daysAgo(closedDaysAgo + 30);
  return {
    ...pick(GRADES, turn),
    ...finances(turn),
    ...borrower(turn),
    __typename: 'RealEstateLoan',
    type: 'LOAN',
    subtype: 'LOAN',
    id,
    name,
    slug: name.toLowerCase().replaceAll(' ', '-'),
    descriptiveTitle: `${name}, ${city}`,
    address: { id: `loan-${id}`, address1: name, city, state, zipcode },
    purpose,
    summary,
    description: summary,
    state: maturedDaysAgo >= 0 ? 'repaid' : funded ? 'funded' : 'funding',
    funded,
    paymentType: turn % 3 === 0 ? 'PAY_MONTHLY' : 'DEFERRED_TILL_DUE',
    securityPosition: turn % 9 === 8 ? 'Junior' : 'Senior',
    valuationAbbrev: 'ARV',
    sourceOfValuationReport: 'Independent appraisal',
    riskFactors:
      '<li>The work may cost more or take longer than planned.</li>\n' +
      '<li>The property may sell for less than its estimated value.</li>',
    termMonths,
    projectedTermMonths: termMonths,
    remainingTermMonths: Math.min(termMonths, Math.max(0, Math.ceil(-maturedDaysAgo / 30))),
    goLiveAt,
    propertyPurchasedOn: goLiveAt,
    closesAt,
    externalCloseOn: closesAt,
    daysBeforeClosing: Math.max(0, -closedDaysAgo),
    fundsPostedAt: funded ? closesAt : null,
    maturesAt: daysAgo(maturedDaysAgo),
    actualMaturityDate: daysAgo(maturedDaysAgo),
    investorsCount: 140 + ((turn * 53) % 900),
    investorUpdates: UPDATES.filter(({ day }) => day < closedDaysAgo).map(({ day, html }) => ({
      id: `${id}-${day}`,
      html,
      lastUpdatedAt: daysAgo(closedDaysAgo - day),
    })),
    coverImageUrl: photoUrl(turn),
    propertyPhotos: [1, 2, 3].map((view) => ({
      id: `${id}-${view}`,
      url: photoUrl(turn + view),
      fileType: 'image/png',
    })),
    securityPurchaseConfiguration: { unitPriceCents: 1000, minUnitsPerAccount: 1 },
  };
}

/** Four years of closed loans, oldest first, then three on offer of each grade. */
export const seedLoans = () =>
  Array.from({ length: CLOSED_LOANS + LOANS_ON_OFFER }, (_, turn) => {
    // Reaches zero at the first open loan. Taking off 5 more keeps open loans' closings in the
    // future: turn 146 closes in 5 days, turn 166 in 25.
    const toCome = CLOSED_LOANS - turn;
    return seedLoan(turn, toCome > 0 ? toCome * DAYS_BETWEEN_CLOSINGS : toCome - 5);
  });
