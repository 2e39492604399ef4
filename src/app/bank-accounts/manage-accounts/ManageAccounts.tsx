import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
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

  const isFocused = useIsFocused();

  useEffect(() => {
    if (isFocused) void refetchAccounts();
  }, [isFocused, refetchAccounts]);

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
      {accountsError ? <Notification message={accountsError} /> : null}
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
