import {
  RecurringTransferScheduleInterval,
  SingleTransferScheduleInterval,
  TransferActivityType,
} from '@/app/vocabulary';
import { isFlag, isNumber, isText, listOf, oneOf, recordWith } from '../storage/shapes';
import { STORED_FUNDS_TRANSFER_KEY, STORED_PRODUCT_INVESTMENT_KEY } from '../storage/storageKeys';
import { storedRecord } from '../storage/storedValue';
import type { FundsTransferParams } from './FundsTransferParams';
import type { ProductInvestment } from './ProductInvestment';

const interval = oneOf(RecurringTransferScheduleInterval, SingleTransferScheduleInterval);
const withId = recordWith({ id: isText });
const bankAccount = recordWith({
  id: isText,
  bankName: isText,
  descriptiveName: isText,
  connectedTrustlines: listOf(withId),
});

export const storedTransfer = storedRecord<FundsTransferParams | null>(
  STORED_FUNDS_TRANSFER_KEY,
  null,
  {
    transferActivityType: oneOf(TransferActivityType),
    amountCents: isNumber,
    fromAccountDescription: isText,
    toAccountDescription: isText,
    fromBankAccountId: isText,
    toBankAccountId: isText,
    fromAccountType: isText,
    toAccountType: isText,
    fromAccountId: isText,
    toAccountId: isText,
    isWithdraw: isFlag,
    isInternalTransfer: isFlag,
    interval,
    scheduleStartOn: isText,
    id: isText,
    recurringTransferSchedule: recordWith({
      amountCents: isNumber,
      source: bankAccount,
      destination: bankAccount,
      interval,
      scheduleStartOn: isText,
    }),
  },
);

export const storedInvestment = storedRecord<ProductInvestment | null>(
  STORED_PRODUCT_INVESTMENT_KEY,
  null,
  {
    product: recordWith({ id: isText, descriptiveName: isText, type: isText }),
    amountCents: isNumber,
    fromTarget: recordWith({ external: isFlag, fromBankAccount: bankAccount }),
    toTarget: recordWith({ account: withId, toBankAccount: bankAccount }),
    interval: recordWith({ value: interval, label: isText }),
    startOnDate: isText,
  },
);
