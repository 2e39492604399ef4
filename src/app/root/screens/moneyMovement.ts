import { lazyComponent } from '@/app/ui/lazy/lazyComponent';
import type { ScreenRegistry } from './ScreenRegistry';

export const moneyMovementScreens = {
  TransferFlow: lazyComponent(() =>
    import('@/app/money-movement/flows/TransferFlow').then((m) => m.TransferFlow),
  ),
  MoveFundsFlow: lazyComponent(() =>
    import('@/app/money-movement/flows/MoveMoneyFlow').then((m) => m.MoveMoneyFlow),
  ),
  TransferOptions: lazyComponent(() =>
    import('@/app/money-movement/transfer-options/TransferOptions').then((m) => m.TransferOptions),
  ),
  TransferFunds: lazyComponent(() =>
    import('@/app/money-movement/one-time-transfer/TransferFunds').then((m) => m.TransferFunds),
  ),
  TransferConfirmation: lazyComponent(() =>
    import('@/app/money-movement/transfer-confirmation/TransferConfirmation').then(
      (m) => m.TransferConfirmation,
    ),
  ),
  FundsTransferSuccess: lazyComponent(() =>
    import('@/app/money-movement/transfer-success/FundsTransferSuccess').then(
      (m) => m.FundsTransferSuccess,
    ),
  ),
  TransferPushNotificationPrompt: lazyComponent(() =>
    import('@/app/money-movement/push-prompt/TransferPushNotificationPrompt').then(
      (m) => m.TransferPushNotificationPrompt,
    ),
  ),
  TransferHistory: lazyComponent(() =>
    import('@/app/money-movement/history/TransferHistory').then((m) => m.TransferHistory),
  ),
  RecurringTransfers: lazyComponent(() =>
    import('@/app/money-movement/recurring-transfers/RecurringTransfers').then(
      (m) => m.RecurringTransfers,
    ),
  ),
  MoveFundsInitiation: lazyComponent(() =>
    import('@/app/money-movement/move-funds-initiation/MoveFundsInitiation').then(
      (m) => m.MoveFundsInitiation,
    ),
  ),
  MoveFunds: lazyComponent(() =>
    import('@/app/money-movement/move-funds/MoveFunds').then((m) => m.MoveFunds),
  ),
  TransfersAndInvestments: lazyComponent(() =>
    import('@/app/money-movement/transfers-and-investments/TransfersAndInvestments').then(
      (m) => m.TransfersAndInvestments,
    ),
  ),
} satisfies ScreenRegistry;
