import { StyleSheet } from 'react-native';
import { LoadFailure } from '@/app/ui/banners/LoadFailure';
import { Notification } from '@/app/ui/banners/Notification';
import { SupportLink } from '@/app/ui/buttons/SupportLink';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { useLoadingVeil } from '@/app/ui/overlay/useLoadingVeil';
import { CustomText } from '@/app/ui/text/CustomText';
import { formatString, Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { useBankConnection } from '../linking/useBankConnection';
import { PlaidDisclaimer } from '../plaid/PlaidDisclaimer';
import { BankLinkOptions } from './BankLinkOptions';
import { usePostLinkRouting } from './usePostLinkRouting';

const { LINK_BANK_ACCOUNT, INVESTMENT } = strings;

export function LinkBankAccount() {
  const connection = useBankConnection();
  const { routing } = usePostLinkRouting(connection.bank);
  useLoadingVeil(connection.connecting || routing);

  return (
    <ScreenLayout
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.LinkBankAccount)}
      refreshCallback={connection.reloadBank}
    >
      <LoadFailure inset message={connection.bank.error?.text} onRetry={connection.reloadBank} />
      {connection.bank.hasBankAccountIssue && (
        <Notification unmask isAlert showIcon={false} style={styles.notice}>
          {formatString(
            LINK_BANK_ACCOUNT.HAS_ISSUE_NOTIFICATION,
            <SupportLink inverseColors defaultLineHeight>
              {INVESTMENT.CONTACT_SUPPORT}
            </SupportLink>,
          )}
        </Notification>
      )}
      <CustomText unmask bold mt1 role="heading">
        {LINK_BANK_ACCOUNT.HEADER}
      </CustomText>
      <BankLinkOptions connection={connection} />
      <SupportLink noContainer={false} alignCenter my3>
        {INVESTMENT.CONTACT_SUPPORT}
      </SupportLink>
      <PlaidDisclaimer />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  notice: { marginHorizontal: 0, marginTop: 0 },
});
