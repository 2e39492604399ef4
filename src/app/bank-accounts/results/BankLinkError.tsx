import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { BankAlertIllustration } from '@/app/ui/artwork/BankAlertIllustration';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { SupportLink } from '@/app/ui/buttons/SupportLink';
import { TextButton } from '@/app/ui/buttons/TextButton';
import { CloseButton } from '@/app/ui/header/CloseButton';
import { ResultHeading } from '@/app/ui/layout/ResultHeading';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { formatString, Navigation, strings } from '@/app/vocabulary';

const { LINK_BANK_ACCOUNT, LINK_MICRODEPOSITS } = strings;

/** An attempt to link a bank has failed. */
export function BankLinkError() {
  const { title, message, message2, ctaText, linkText, shouldResetNavigation } = useRouteParams(
    Navigation.BankLinkError,
  );
  const navigation = useAppNavigation();

  function tryAgain() {
    if (shouldResetNavigation) {
      navigation.resetToTabs(
        { name: Navigation.TransferFunds },
        { name: Navigation.LinkBankAccount },
      );
    } else if (navigation.isFocused()) {
      navigation.goBack();
    }
  }

  function tryAnotherWay() {
    navigation.navigate(
      message === LINK_BANK_ACCOUNT.TRY_MICRODEPOSIT
        ? Navigation.LinkMicroDeposit
        : Navigation.LinkBankAccount,
    );
  }

  return (
    <ScreenLayout
      headerLeftComponent={<CloseButton onPress={tryAgain} />}
      pinnedBottomComponent={
        <>
          <AppButton
            py1
            testID="tryAgainButton"
            title={ctaText ?? LINK_BANK_ACCOUNT.CTA_TRY_AGAIN}
            onPress={tryAgain}
          />
          {linkText ? (
            <TextButton unmask underline onPress={tryAnotherWay}>
              {linkText}
            </TextButton>
          ) : null}
        </>
      }
    >
      <ResultHeading
        picture={BankAlertIllustration}
        pictureWidth={150}
        title={title ?? LINK_MICRODEPOSITS.SORRY}
      />
      <CustomText unmask light textCenter>
        {message2 ?? formatString(LINK_MICRODEPOSITS.LINK_FAILURE, <SupportLink />)}
      </CustomText>
      <CustomText unmask light textCenter mt2>
        {message}
      </CustomText>
    </ScreenLayout>
  );
}
