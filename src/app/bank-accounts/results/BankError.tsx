import { useBankAccountInfo } from '@/app/frame/account-data/useBankAccountInfo';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { ExclamationIllustration } from '@/app/ui/artwork/ExclamationIllustration';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { SupportFooter } from '@/app/ui/buttons/SupportFooter';
import { BackButton } from '@/app/ui/header/BackButton';
import { ResultHeading } from '@/app/ui/layout/ResultHeading';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { BankAccountStatus, Navigation, strings } from '@/app/vocabulary';

const { ERROR, RESULTS } = strings;

const EXPLANATIONS: Partial<Record<BankAccountStatus, string>> = {
  [BankAccountStatus.Waiting]: ERROR.BANK_ACCOUNT_NOT_ACTIVE,
  [BankAccountStatus.NeedsUnlink]: ERROR.BANK_ACCOUNT_NEEDS_UNLINK,
  [BankAccountStatus.ReadyToLink]: ERROR.BANK_READY_TO_LINK,
  [BankAccountStatus.ContactSupport]: ERROR.CONTACT_SUPPORT,
  [BankAccountStatus.Suspended]: ERROR.CONTACT_SUPPORT,
};

/** Explains why the selected account's bank cannot be used. */
export function BankError() {
  const { title, ctaText, message } = useRouteParams(Navigation.BankError);
  const { accountSecureId } = useAccounts();
  const { bankAccountStatus, error } = useBankAccountInfo(accountSecureId);
  const navigation = useAppNavigation();
  const explanation = bankAccountStatus && EXPLANATIONS[bankAccountStatus];

  function manageBankAccounts() {
    navigation.resetToTabs(
      { name: Navigation.TransferFunds },
      { name: Navigation.ManageBankAccounts },
    );
  }

  return (
    <ScreenLayout
      testID="bankErrorScreen"
      headerLeftComponent={<BackButton isX />}
      pinnedBottomComponent={
        <>
          <AppButton
            py1
            testID="bankErrorButton"
            title={ctaText || RESULTS.MANAGE_BANK_ACCOUNTS}
            onPress={manageBankAccounts}
          />
          <SupportFooter />
        </>
      }
    >
      <ResultHeading
        picture={ExclamationIllustration}
        pictureWidth={150}
        title={title || RESULTS.ERROR_TITLE}
      />
      <CustomText unmask={!message && !error} light>
        {message || explanation || error?.text || RESULTS.BANK_ERROR_MESSAGE}
      </CustomText>
    </ScreenLayout>
  );
}
