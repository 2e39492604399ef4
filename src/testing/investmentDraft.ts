import { FundsTransferTargetsDocument } from '@/app/api/generated/operations';
import type { ProductInvestment } from '@/app/frame/drafts/ProductInvestment';
import { intervalDropdownOptions } from '@/app/money-movement/interval-picker/intervalDropdownOptions';
import { createBackend } from '../../local-backend/createBackend.ts';
import { signedInAs } from '../../local-backend/testing/clientOf.ts';
import { dayOf, daysAhead } from '../../local-backend/world/calendar.ts';

/** $123.45 of the `funded` investor. Every backend seeds the same ids, so it holds for any. */
export async function investmentDraft(
  payer: 'bank' | 'account',
  frequency?: string,
): Promise<ProductInvestment> {
  const answer = await signedInAs(createBackend(), 'funded').send(FundsTransferTargetsDocument);
  const target = answer.fundsTransferTargets?.find((each) => each.external === (payer === 'bank'));
  const __typename = payer === 'bank' ? 'DwollaBankAccount' : 'AlderquayInvestorAccount';
  const toTarget = payer === 'bank' ? target?.toTargets?.[0] : undefined;
  // The app's client asks for the kinds of record, and this one does not.
  Object.assign(target?.fromBankAccount ?? {}, { __typename });
  Object.assign(toTarget?.toBankAccount ?? {}, { __typename: 'AlderquayInvestorAccount' });

  return {
    product: { id: '17', descriptiveName: 'Corbel Portfolio', type: 'Reit' },
    amountCents: 12_345,
    fromTarget: target,
    toTarget,
    interval: intervalDropdownOptions.find(({ value }) => value === frequency),
    startOnDate: dayOf(daysAhead(3)),
  };
}
