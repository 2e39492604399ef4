// DRAFT WORDING: NEEDS LEGAL REVIEW BEFORE RELEASE.
//
// No lawyer has seen the texts in this file. Keep the placeholders when rewording: the screens put
// links and names there.

const paragraphs = (...texts: string[]) => texts.join('\n\n');

const limitsOfTheOffer =
  'Nothing in this app is an offer to sell, or a request for an offer to buy, securities in any ' +
  'place where the issuer is not qualified to make that offer. Alderquay offers securities under ' +
  'Tier 1 or Tier 2 of Regulation A. The tier decides where an offering is available and how much ' +
  'an investor who is not accredited may put into it. Some offerings are open only to accredited ' +
  'investors, who';

const filingsAndRisk =
  'The offering circulars and their post-qualification amendments are filed with the Securities ' +
  'and Exchange Commission. Read the latest version, including its risk factors, before you ' +
  'invest. Returns are not guaranteed, and you could lose some or all of the money you invest.';

const forwardLookingStatements =
  'Projections, targets and other statements about the future rest on what Alderquay expects ' +
  'today. They are not promises. Actual results may be very different, and Alderquay is not ' +
  'obliged to update these statements unless the law requires it.';

const unqualifiedOfferings =
  'Alderquay is not asking for money for any offering that has not yet been qualified, and will ' +
  'not accept money or an offer to buy for it until it is. Telling us that you are interested in ' +
  'such an offering does not commit you to anything.';

const summaryOnly =
  'What this app says about an offering is only a summary. The offering circular holds the full ' +
  'terms, and it prevails wherever the two differ.';

const thirdPartyContent =
  'Articles and links from other sources are here for your convenience. Alderquay has not checked ' +
  'them, is not responsible for them, and does not offer them as advice or as part of any offering.';

const noRegulatorApproval =
  'No federal or state regulator has approved these securities or confirmed that this information ' +
  'is accurate or complete. Alderquay’s offerings are not crowdfunding under Title III of the ' +
  'JOBS Act.';

export const draftWording = {
  // Accredited investors
  accreditationConditions: paragraphs(
    'To be an accredited investor, you must meet one of these conditions:',
    'Your net worth, alone or with your spouse, is over $1 million, not counting your primary residence.',
    'You have earned $200k a year, or $300k with your spouse, for the last 2 years, and expect no change this year.',
  ),
  netWorthCriterion:
    'Your individual or joint net worth is over $1 million at the time of purchase, not counting your primary residence.',
  incomeCriterion:
    'Your income was over $200,000, or your joint income over $300,000, in each of the two most recent years, and you expect the same this year.',
  accreditationStatement:
    'I understand what an accredited investor is, and I represent and warrant that I am one. I will tell Alderquay if my status changes.',
  accreditationSignature:
    'By signing with my initials, I confirm that I meet the requirement described above.',

  // Accounts
  /** {0}: the subscription agreement. {1}: the offering circular. */
  corbelTermsInvitation: paragraphs(
    'Your Auto Investor Account can now direct its investments to the Corbel Portfolio.',
    'By accepting, you agree to the terms of the {0} and acknowledge receipt of these agreements and the {1}.',
  ),
  /** {0}: the account's name. */
  autoInvestorAccountOpened: paragraphs(
    'The next step is to add funds to your {0}. They are invested automatically once they arrive.',
    'Your {0} spreads your money across our active loan portfolio, so there are no loans to pick.',
    'To keep some cash ready to withdraw, set a Passive Income target. That amount is set aside instead of being invested.',
  ),
  /** {0}: the link to Plaid's privacy policy, with its own full stop. */
  plaidDisclaimer:
    '* NOTE: Alderquay relies on Plaid to collect your data from your financial institution. When ' +
    'you link a bank account this way, you allow Alderquay and Plaid to act for you in accessing ' +
    'and sending your personal and financial information, and you agree that Plaid handles it ' +
    'under the {0}',

  // The legal notice
  whoMayInvest:
    'OUR REGULATION A OFFERINGS ARE OPEN TO RESIDENTS OF THOSE STATES IN WHICH THE ISSUER HAS FILED NOTICE.',
  /** {0}: a link that ends the sentence, beginning with "may". */
  limitsOfTheOffer: `${limitsOfTheOffer} {0}`,
  filingsAndRisk,
  forwardLookingStatements,
  unqualifiedOfferings,
  summaryOnly,
  thirdPartyContent,
  noRegulatorApproval,

  // Loans
  /** {0}: the offering circular. */
  loanFootnote: paragraphs(
    '(*) When we use the term "loan" for something you invest in, we mean a Limited Recourse Obligation (LRO): a debt security whose payments follow the repayments of a real estate loan.',
    'The full definition of LRO can be found in our {0}.',
  ),
  borrowerFootnote:
    '*The borrower supplies this information and warrants that it is accurate. Alderquay has not verified it.',
  californiaNotice:
    'CALIFORNIA’S COMMISSIONER OF BUSINESS OVERSIGHT NEITHER RECOMMENDS NOR ENDORSES BUYING THESE SECURITIES.',
  /** {0}: `whoMayInvest`. {1}: a link that ends its sentence. {2}: `californiaNotice`. */
  loanOfferingNotice: paragraphs(
    '{0}',
    `${limitsOfTheOffer} may {1}`,
    filingsAndRisk,
    '{2}',
    forwardLookingStatements,
    unqualifiedOfferings,
    summaryOnly,
    thirdPartyContent,
    noRegulatorApproval,
  ),
};
