import { useEffect, useEffectEvent } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation, strings } from '@/app/vocabulary';

const copy = strings.INVESTOR_CREATE_ACCOUNT_SUCCESS;

export function InvestorCreateAccountSuccess() {
  const { investorAccounts, setSelectedAccountId } = useAccounts();
  const navigation = useAppNavigation();
  const accountId = investorAccounts[0]?.id;

  const select = useEffectEvent(setSelectedAccountId);
  useEffect(() => {
    if (accountId) select(accountId);
  }, [accountId]);

  return (
    <ScreenLayout
      headerLeftComponent={
        <BackButton isX doNotGoBack onPress={() => navigation.navigate(Navigation.Dashboard)} />
      }
      pinnedBottomComponent={
        <AppButton
          py1
          title={copy.BUTTON}
          onPress={() => navigation.navigate(Navigation.LinkBankAccount)}
        />
      }
    >
      <CustomText unmask role="heading" large bold mb2>
        {copy.SUCCESS}
      </CustomText>
      <CustomText unmask>{copy.SUCCESS_MESSAGE}</CustomText>
    </ScreenLayout>
  );
}
