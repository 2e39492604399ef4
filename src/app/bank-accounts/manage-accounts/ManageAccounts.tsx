import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useOnFocus } from '@/app/frame/navigation/useOnFocus';
import { LoadFailure } from '@/app/ui/banners/LoadFailure';
import { Notification } from '@/app/ui/banners/Notification';
import { SupportFooter } from '@/app/ui/buttons/SupportFooter';
import { BackButton } from '@/app/ui/header/BackButton';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { AccountItem, AccountItemSkeleton } from './AccountItem';
import { useBankCards } from './useBankCards';
import { useRemoveBank } from './useRemoveBank';

export function ManageAccounts() {
  const { user, accounts, loading, accountsError, refetchAccounts } = useAccounts();
  const { confirmRemoval, removing, failure, clearFailure } = useRemoveBank();
  const heldCards = useBankCards(confirmRemoval);
  // What is held after a failed read may show a bank that has just been removed or replaced.
  const cards = accountsError ? [] : heldCards;

  useOnFocus(refetchAccounts);

  // `loading` stays on after a failure, and for a user who has no account.
  const isWaiting = removing || (loading && !accountsError && (!user || accounts.length > 0));

  return (
    <ScreenLayout
      fullBleed
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.ManageBankAccounts)}
      refreshCallback={refetchAccounts}
      pinnedBottomComponent={
        <SupportFooter>{strings.LINK_BANK_ACCOUNT.CONTACT_SUPPORT}</SupportFooter>
      }
    >
      <LoadFailure message={accountsError} onRetry={refetchAccounts} />
      {failure ? (
        <Notification
          message={failure}
          onPress={/network/i.test(failure) ? undefined : clearFailure}
        />
      ) : null}
      <Block container mt1>
        {isWaiting
          ? Array.from({ length: cards.length || 1 }, (_, row) => <AccountItemSkeleton key={row} />)
          : cards.map(({ id, ...card }) => <AccountItem key={id} {...card} />)}
      </Block>
    </ScreenLayout>
  );
}
