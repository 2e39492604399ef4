import { StyleSheet } from 'react-native';
import { PlaidButton } from '@/app/bank-accounts/plaid/PlaidButton';
import { PlaidDisclaimer } from '@/app/bank-accounts/plaid/PlaidDisclaimer';
import { usePlaidConnection } from '@/app/bank-accounts/plaid/usePlaidConnection';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import backdrop from '@/app/images/Png/LinkBankHeaderImage.png';
import { LinkBankIllustration } from '@/app/ui/artwork/LinkBankIllustration';
import { SupportLink } from '@/app/ui/buttons/SupportLink';
import { TextButton } from '@/app/ui/buttons/TextButton';
import { BackButton } from '@/app/ui/header/BackButton';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation, strings } from '@/app/vocabulary';
import { useFirstBankConnection } from './useFirstBankConnection';
import { useMoveOnWhenLinked } from './useMoveOnWhenLinked';

const { ONBOARDING_HEADER, ONBOARDING_DETAIL } = strings.LINK_BANK_ACCOUNT;

export function OnboardingLinkBankAccount() {
  const { isInternationalInvestor } = useAccounts();
  const navigation = useAppNavigation();
  const connection = useFirstBankConnection();
  const plaid = usePlaidConnection(connection);
  const { completing } = useMoveOnWhenLinked(connection.bank);

  return (
    <ScreenLayout
      testID="onboardingLinkBankAccount"
      backgroundImage={backdrop}
      headerLeftComponent={<BackButton />}
      loading={connection.connecting || completing}
      pinnedBottomComponent={
        <>
          {isInternationalInvestor && (
            <TextButton
              unmask
              underline
              textCenter
              onPress={() =>
                navigation.navigate(Navigation.InternationalLanding, { showBackButton: true })
              }
            >
              No US bank account? Fund by wire
            </TextButton>
          )}
          <PlaidButton isBottomButton testID="plaidButton" {...plaid} />
          <SupportLink noContainer={false} alignCenter mb1 containerStyle={styles.support}>
            {strings.INVESTMENT.CONTACT_SUPPORT}
          </SupportLink>
          <PlaidDisclaimer textCenter pb1 />
        </>
      }
    >
      <CustomText unmask xxlarge semiBold role="heading">
        {ONBOARDING_HEADER}
      </CustomText>
      <CustomText unmask mt1 style={styles.detail}>
        {ONBOARDING_DETAIL}
      </CustomText>
      <Block alignCenter justifyCenter pt2 style={styles.picture}>
        <LinkBankIllustration style={styles.illustration} />
      </Block>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  detail: { lineHeight: 22 },
  picture: { flexGrow: 1 },
  illustration: { width: 220, height: 64 },
  support: { marginTop: -16 },
});
