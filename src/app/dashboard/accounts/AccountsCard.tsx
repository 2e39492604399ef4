import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useIsAwaitingAccounts } from '@/app/frame/refresh/useIsAwaitingAccounts';
import { strings } from '@/app/vocabulary';
import { LabelledCard } from '../page/LabelledCard';
import { AccountSection } from './AccountSection';
import { ProductSection } from './ProductSection';

/** Every account's balance, and the products of the one that is selected. */
export function AccountsCard() {
  const { accounts, selectedAccountId } = useAccounts();
  const isAwaitingAccounts = useIsAwaitingAccounts();

  return (
    <LabelledCard pb1 label={strings.DASHBOARD.USER_ACCOUNTS_LABEL}>
      {accounts.length === 0 && <AccountSection loading={isAwaitingAccounts} showDivider={false} />}
      {accounts.map((account, index) => (
        <AccountSection
          key={account.id}
          account={account}
          showDivider={index < accounts.length - 1}
        >
          {account.id === selectedAccountId && <ProductSection account={account} />}
        </AccountSection>
      ))}
    </LabelledCard>
  );
}
