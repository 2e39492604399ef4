import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import type { TransferActivityType } from '@/app/vocabulary';

interface TransferFundsParams {
  initialAmountCents?: number;
}

export interface RecurringTransfersParams extends TransferFundsParams {
  transferActivityType?: TransferActivityType;
  /** Holds the schedule being edited. */
  fundsTransferParams?: FundsTransferParams;
}

type MoveFundsParams = RecurringTransfersParams;

interface TransferConfirmationParams {
  /** Confirmed in place of the stored transfer. */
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

type TransferOptionsParams = BackButtonParams;

export type MoneyMovementParamList = {
  TransferFlow: undefined;
  MoveFundsFlow: undefined;
  TransferHistory: undefined;
  TransferOptions: TransferOptionsParams | undefined;
  TransfersAndInvestments: BackButtonParams | undefined;
  MoveFundsInitiation: BackButtonParams | undefined;
  TransferFunds: TransferFundsParams | undefined;
  RecurringTransfers: RecurringTransfersParams | undefined;
  MoveFunds: MoveFundsParams | undefined;
  TransferConfirmation: TransferConfirmationParams | undefined;
  FundsTransferSuccess: FundsTransferSuccessParams | undefined;
  TransferPushNotificationPrompt: TransferPushNotificationPromptParams | undefined;
};
