import { bankAccounts } from './bankAccounts';
import { common } from './common';
import { corbel } from './corbel';
import { dashboard } from './dashboard';
import { identity } from './identity';
import { investing } from './investing';
import { links } from './links';
import { loanDetails } from './loanDetails';
import { moneyMovement } from './moneyMovement';
import { notifications } from './notifications';
import { onboarding } from './onboarding';
import { portfolio } from './portfolio';
import { profile } from './profile';
import { referrals } from './referrals';
import { signIn } from './signIn';
import { signUp } from './signUp';
import { tooltips } from './tooltips';

/**
 * The app's texts, as `strings.SECTION.KEY`; `formatString` fills the placeholders. One that a single
 * screen or control uses may stand beside it instead. Leading, trailing and doubled spaces belong to
 * a text: screens set other text beside it.
 */
export const strings = {
  ...bankAccounts,
  ...common,
  ...corbel,
  ...dashboard,
  ...identity,
  ...investing,
  ...links,
  ...loanDetails,
  ...moneyMovement,
  ...notifications,
  ...onboarding,
  ...portfolio,
  ...profile,
  ...referrals,
  ...signIn,
  ...signUp,
  ...tooltips,
} as const;
