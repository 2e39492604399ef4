/*
 * Derives a loan's legal links and wordings from its fields, with no rendering.
 */
import { strings } from '@/app/vocabulary';
import { settings } from '@/platform/settings';
import type { Loan } from '../Loan';

const copy = strings.LRO_DETAILS;

/**
 * Encoding keeps a slash or space in the id from changing the path.
 */
export const loanAgreementLink = ({ id }: Loan) =>
  `${settings.WEB_APP_URL}/documents/lro/loan/${encodeURIComponent(id ?? '')}`;

export const offeringCircularLink = ({ primeLroIssuer }: Loan) =>
  primeLroIssuer ? settings.PRIME_LRO_OFFERING_CIRCULAR_URL : settings.LRO_OFFERING_CIRCULAR_URL;

/** The backend sends one risk on each line, at times wrapped in list-item tags. */
export const riskFactorLines = ({ riskFactors }: Loan) =>
  (riskFactors ?? '')
    .split('\n')
    .map((line) => line.replace('<li>', '').replace('</li>', ''))
    .filter((line) => line.length > 1);

export function closingCondition({ seniorSecurityPosition, securityPosition }: Loan) {
  // Only null or undefined falls back to securityPosition: an explicit false counts as non-senior
  // even beside "Senior".
  const isSenior = seniorSecurityPosition ?? securityPosition === 'Senior';
  return isSenior ? copy.CLOSING_CONDITIONS_SENIOR : copy.CLOSING_CONDITIONS_NON_SENIOR;
}
