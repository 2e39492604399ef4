import type {
  CreateRecurringFtLinkedInvestmentScheduleInput,
  LinkedFundsTransferInput,
  PlacePurchaseOrderInput,
} from '@/app/api/generated/operations';
import type { ProductInvestment } from '@/app/frame/drafts/ProductInvestment';
import { toWireDateTime } from '@/app/ui/format/calendarDay';
import { SingleTransferScheduleInterval } from '@/app/vocabulary';

export interface RecurringOrder {
  kind: 'schedule';
  input: CreateRecurringFtLinkedInvestmentScheduleInput;
}

export type SingleOrder =
  | { kind: 'deposit'; input: LinkedFundsTransferInput }
  | { kind: 'purchase'; input: PlacePurchaseOrderInput };

/** Only a bank pays on a schedule, whatever frequency was picked before the source changed. */
export function recurringInterval({ fromTarget, interval }: ProductInvestment) {
  const value = fromTarget?.external ? interval?.value : undefined;
  return value === SingleTransferScheduleInterval.OneTime ? undefined : value;
}

/** What the choices amount to, or nothing while the amount, the product or the source is missing. */
export function investmentOrder(
  draft: ProductInvestment,
): RecurringOrder | SingleOrder | undefined {
  const { amountCents, product, fromTarget, toTarget } = draft;
  const source = fromTarget?.fromBankAccount;
  if (!amountCents || !product?.id || !source?.id) return undefined;

  if (!fromTarget?.external) {
    const trustline = source.connectedTrustlines?.[0];
    if (!trustline) return undefined;
    const children = [{ securityId: Number(product.id), amountCents }];
    return { kind: 'purchase', input: { trustlineId: Number(trustline.id), children } };
  }

  const accountId = toTarget?.account?.id ?? '';
  const interval = recurringInterval(draft);
  if (!interval) {
    return {
      kind: 'deposit',
      input: {
        accountId,
        amountCents,
        targetSecurityId: product.id,
        targetSecurityType: product.type,
        fromBankAccountId: source.id,
        toBankAccountId: toTarget?.toBankAccount?.id ?? '',
      },
    };
  }

  return {
    kind: 'schedule',
    input: {
      accountSecureId: accountId,
      recurringTransferScheduleWithTargetSecurity: {
        amountCents,
        interval,
        sourceType: source.__typename,
        destinationType: toTarget?.toBankAccount?.__typename ?? '',
        scheduleStartOn: toWireDateTime(draft.startOnDate),
        targetSecurityId: Number(product.id),
        targetSecurityType: product.type,
      },
    },
  };
}
