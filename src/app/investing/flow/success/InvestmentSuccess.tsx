import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useInvestments } from '@/app/frame/drafts/useInvestments';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useInterceptBack } from '@/app/frame/navigation/useInterceptBack';
import { CloseButton } from '@/app/ui/header/CloseButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { CustomText } from '@/app/ui/text/CustomText';
import { sleep } from '@/app/ui/timing/sleep';
import { Navigation, strings } from '@/app/vocabulary';
import { ReferralCertificate } from './ReferralCertificate';

const { TITLE, MESSAGE } = strings.INVESTMENT_FLOW.SUCCESS;

/** Long enough for the certificate to keep its amount while the screen animates away. */
const FORGET_AFTER_MS = 1000;

export function InvestmentSuccess() {
  const navigation = useAppNavigation();
  const { storedProductInvestment, resetStoredInvestments } = useInvestments();
  const { triggerConfetti } = useOverlay();

  useEffect(() => triggerConfetti(), [triggerConfetti]);

  function goToDashboard() {
    navigation.resetToTabs();
    sleep(FORGET_AFTER_MS)
      .then(resetStoredInvestments)
      .catch((failure: unknown) => console.warn('Could not forget the investment', failure));
  }

  // The order is placed, so no way leads back to its summary.
  useInterceptBack(true, goToDashboard);

  return (
    <ScreenLayout
      testID="investmentSuccessScreen"
      headerLeftComponent={<CloseButton onPress={goToDashboard} />}
    >
      <CustomText unmask bold role="heading" maxFontSizeMultiplier={1.4} style={styles.title}>
        {TITLE}
      </CustomText>
      <CustomText unmask mt2 mb3 style={styles.message}>
        {MESSAGE}
      </CustomText>
      <ReferralCertificate
        investmentAmountCents={storedProductInvestment?.amountCents ?? 0}
        onPress={() => navigation.navigate(Navigation.ReferAFriend)}
      />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 38, lineHeight: 46 },
  message: { fontSize: 16, lineHeight: 20 },
});
