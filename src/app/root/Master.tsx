import { AccountsProvider } from '@/app/frame/accounts/AccountsProvider';
import { InvestmentProvider } from '@/app/frame/drafts/InvestmentProvider';
import { UserPreferencesProvider } from '@/app/frame/preferences/UserPreferencesProvider';
import { OneSignalProvider } from '@/app/frame/push/OneSignalProvider';
import { KYCProvider } from '@/app/identity/kyc-form/KYCProvider';
import { MainStack } from './navigation/MainStack';

/** The signed-in app. Signing out tears it down, with all that these providers hold. */
export function Master() {
  return (
    <AccountsProvider>
      <KYCProvider>
        <InvestmentProvider>
          <UserPreferencesProvider>
            <OneSignalProvider>
              <MainStack />
            </OneSignalProvider>
          </UserPreferencesProvider>
        </InvestmentProvider>
      </KYCProvider>
    </AccountsProvider>
  );
}
