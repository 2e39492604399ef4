import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import type { TransferActivityType } from '@/app/vocabulary';

interface TransferFormParams {
  initialAmountCents?: number;
  transferActivityType?: TransferActivityType;
  /** Holds the schedule being edited. */
  fundsTransferParams?: FundsTransferParams;
}

interface FundsTransferSuccessParams {
  title?: string;
  message?: string;
  transactionId?: string;
  transactionAmountInCents?: number;
}

interface TransferPushNotificationPromptParams {
  isRecurringTransfer?: boolean;
  transactionId?: string;
}

interface BackButtonParams {
  /** True when absent. */
  showBackButton?: boolean;
}

export type MoneyMovementParamList = {
  TransferFlow: undefined;
  MoveFundsFlow: undefined;
  TransferHistory: undefined;
  TransferOptions: BackButtonParams | undefined;
  TransfersAndInvestments: BackButtonParams | undefined;
  MoveFundsInitiation: BackButtonParams | undefined;
  TransferFunds: { initialAmountCents?: number } | undefined;
  RecurringTransfers: TransferFormParams | undefined;
  MoveFunds: TransferFormParams | undefined;
  TransferConfirmation: { fundsTransferParams?: FundsTransferParams } | undefined;
  FundsTransferSuccess: FundsTransferSuccessParams | undefined;
  TransferPushNotificationPrompt: TransferPushNotificationPromptParams | undefined;
};
