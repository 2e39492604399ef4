/** The root fields for which null means "there is none". */
const MAY_BE_NULL = new Set([
  'configuration',
  'currentReferralCampaign',
  'pushNotificationSubscriptionConfigurationForCurrentUser',
  'taxPayer',
  'termsAndConditionsAcceptances',
  'zazivInvestorProfile',
]);

/** The first root field that the backend failed to answer. */
export function missingRoot(data: object) {
  return Object.entries(data).find(
    ([root, value]) => value === null && !MAY_BE_NULL.has(root),
  )?.[0];
}
