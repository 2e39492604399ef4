import type { FundsTransferTarget, FundsTransferToTarget } from '@/app/api/records';
import type {
  RecurringTransferScheduleInterval,
  SingleTransferScheduleInterval,
} from '@/app/vocabulary';

export interface IntervalOption {
  value: SingleTransferScheduleInterval | RecurringTransferScheduleInterval;
  label: string;
  testID: string;
}

/** The choices made so far in the investment flow. */
export interface ProductInvestment {
  /** `type` is the offering's `__typename`. */
  product?: { id: string; descriptiveName: string; type: string };
  amountCents?: number;
  /** Where the money comes from. */
  fromTarget?: FundsTransferTarget;
  /** The account that will hold the investment. Absent when the money is already on the platform. */
  toTarget?: FundsTransferToTarget;
  interval?: IntervalOption;
  /** An ISO 8601 text once it has been read back from the device. */
  startOnDate?: Date | string;
}
