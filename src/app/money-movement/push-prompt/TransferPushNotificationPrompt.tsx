import { StyleSheet } from 'react-native';
import { useInvestments } from '@/app/frame/drafts/useInvestments';
import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { useUserPreferences } from '@/app/frame/preferences/useUserPreferences';
import { NotificationPromptMedium } from '@/app/frame/push/NotificationPromptMedium';
import { PushPromptBell } from '@/app/frame/push/PushPromptBell';
import { useOneSignal } from '@/app/frame/push/useOneSignal';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { TextButton } from '@/app/ui/buttons/TextButton';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { CustomText } from '@/app/ui/text/CustomText';
import { DarkFlag, Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { InvestmentConfirmationBottomSheet } from './InvestmentConfirmationBottomSheet';

const SCREEN = Navigation.TransferPushNotificationPrompt;
const copy = strings.FUNDS_TRANSFER_SUCCESS;

function useAnswers() {
  const navigation = useAppNavigation();
  const { softPromptOnPress } = useOneSignal();
  const { setDoNotSoftPromptPushNotificationsAgain } = useUserPreferences();
  const { storedProductInvestment, setStoredProductInvestment } = useInvestments();
  const { triggerConfetti, expandBottomSheet } = useOverlay();
  const { submit, locked } = useSubmitGuard();

  function goToDashboard() {
    triggerConfetti();
    if (storedProductInvestment) {
      expandBottomSheet(
        <InvestmentConfirmationBottomSheet
          storedProductInvestment={storedProductInvestment}
          setStoredProductInvestment={setStoredProductInvestment}
        />,
      );
    }
    navigation.resetToTabs();
  }

  // Refusing the system's own question is an answer too, and no failure to report.
  const accept = () =>
    submit(() =>
      softPromptOnPress(SCREEN, NotificationPromptMedium.Screen).then(goToDashboard, () =>
        navigation.replace(Navigation.SystemSettings),
      ),
    );

  function decline() {
    setDoNotSoftPromptPushNotificationsAgain(true);
    goToDashboard();
  }

  return { accept, decline, locked };
}

export function TransferPushNotificationPrompt() {
  const { isRecurringTransfer, transactionId } = useRouteParams(SCREEN);
  const { getBooleanFeatureFlag } = useFeatureFlag();
  const { accept, decline, locked } = useAnswers();

  const oneTimeMessage = getBooleanFeatureFlag(DarkFlag.ShowNewUsersVerifyTransferConsentCheckbox)
    ? copy.MESSAGE_ALT
    : copy.MESSAGE;

  return (
    <ScreenLayout
      headerNavigationTitle={navigationTitle(
        isRecurringTransfer ? Navigation.RecurringTransferPushNotificationPrompt : SCREEN,
      )}
      pinnedBottomComponent={
        <>
          <AppButton
            py1
            title={strings.PUSH_NOTIFICATION_PROMPT.CTA}
            loading={locked}
            onPress={accept}
          />
          <TextButton unmask underline disabled={locked} onPress={decline}>
            {strings.PUSH_NOTIFICATION_PROMPT.SKIP}
          </TextButton>
          {transactionId ? (
            <CustomText small light textCenter>
              {transactionId}
            </CustomText>
          ) : null}
        </>
      }
    >
      <Block alignCenter justifyCenter px1 style={styles.body}>
        <PushPromptBell />
        <CustomText unmask textCenter my2 style={styles.paragraph}>
          {isRecurringTransfer ? copy.RECURRING_TRANSFER_MESSAGE : oneTimeMessage}
        </CustomText>
        <CustomText unmask bold textCenter style={styles.paragraph}>
          {copy.PUSH_NOTIFICATION_PROMPT_MESSAGE}
        </CustomText>
      </Block>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({ body: { flexGrow: 1 }, paragraph: { lineHeight: 22 } });
