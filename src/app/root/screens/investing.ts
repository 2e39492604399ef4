import { lazyComponent } from '@/app/ui/lazy/lazyComponent';
import type { ScreenRegistry } from './ScreenRegistry';

export const investingScreens = {
  InvestmentFlow: lazyComponent(() =>
    import('@/app/investing/flow/InvestmentFlow').then((m) => m.InvestmentFlow),
  ),
  InvestmentProductChoice: lazyComponent(() =>
    import('@/app/investing/flow/product-choice/InvestmentProductChoice').then(
      (m) => m.InvestmentProductChoice,
    ),
  ),
  InvestmentAmount: lazyComponent(() =>
    import('@/app/investing/flow/amount/InvestmentAmount').then((m) => m.InvestmentAmount),
  ),
  InvestmentConfiguration: lazyComponent(() =>
    import('@/app/investing/flow/configuration/InvestmentConfiguration').then(
      (m) => m.InvestmentConfiguration,
    ),
  ),
  InvestmentVerification: lazyComponent(() =>
    import('@/app/investing/flow/verification/InvestmentVerification').then(
      (m) => m.InvestmentVerification,
    ),
  ),
  RecurringInvestmentEdit: lazyComponent(() =>
    import('@/app/investing/flow/recurring-edit/RecurringInvestmentEdit').then(
      (m) => m.RecurringInvestmentEdit,
    ),
  ),
  InvestmentSuccess: lazyComponent(() =>
    import('@/app/investing/flow/success/InvestmentSuccess').then((m) => m.InvestmentSuccess),
  ),
  CorbelProductDetails: lazyComponent(() =>
    import('@/app/investing/corbel/details/CorbelProductDetails').then(
      (m) => m.CorbelProductDetails,
    ),
  ),
  CorbelDisbursementHistory: lazyComponent(() =>
    import('@/app/investing/corbel/disbursements/CorbelDisbursementHistory').then(
      (m) => m.CorbelDisbursementHistory,
    ),
  ),
  AutoInvestorAccountRunHistory: lazyComponent(() =>
    import('@/app/investing/aq3/run-history/AutoInvestorAccountRunHistory').then(
      (m) => m.AutoInvestorAccountRunHistory,
    ),
  ),
  ChooseAmount: lazyComponent(() =>
    import('@/app/investing/lro-wizard/amount/ChooseAmount').then((m) => m.ChooseAmount),
  ),
  ChooseRisk: lazyComponent(() =>
    import('@/app/investing/lro-wizard/risk/ChooseRisk').then((m) => m.ChooseRisk),
  ),
  ReviewAndPurchaseInvestments: lazyComponent(() =>
    import('@/app/investing/lro-wizard/review/ReviewAndPurchaseInvestments').then(
      (m) => m.ReviewAndPurchaseInvestments,
    ),
  ),
  InvestingComplete: lazyComponent(() =>
    import('@/app/investing/lro-wizard/complete/Complete').then((m) => m.Complete),
  ),
  AQ3Settings: lazyComponent(() =>
    import('@/app/investing/aq3/settings/AQ3Settings').then((m) => m.AQ3Settings),
  ),
  AQ3CreateAccountSuccess: lazyComponent(() =>
    import('@/app/investing/aq3/account-created/AQ3CreateAccountSuccess').then(
      (m) => m.AQ3CreateAccountSuccess,
    ),
  ),
  CorbelUpgradeModal: lazyComponent(() =>
    import('@/app/investing/aq3/corbel-upgrade/CorbelUpgradeModal').then(
      (m) => m.CorbelUpgradeModal,
    ),
  ),
} satisfies ScreenRegistry;
