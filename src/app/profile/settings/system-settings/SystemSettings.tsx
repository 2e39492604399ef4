import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useUserPreferences } from '@/app/frame/preferences/useUserPreferences';
import { PushPromptBell } from '@/app/frame/push/PushPromptBell';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { TextButton } from '@/app/ui/buttons/TextButton';
import { CloseButton } from '@/app/ui/header/CloseButton';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { strings } from '@/app/vocabulary';
import { openSystemSettings } from './openSystemSettings';

const { SYSTEM_SETTINGS } = strings;

/** Shown when notifications are wanted, but the system no longer lets the app ask for them. */
export function SystemSettings() {
  const navigation = useAppNavigation();
  const { setHasDismissedSoftPrompt } = useAccounts();
  const { setDoNotSoftPromptPushNotificationsAgain } = useUserPreferences();

  const leaveAfter = (step: () => unknown) => () => {
    step();
    navigation.resetToTabs();
  };

  return (
    <ScreenLayout
      testID="systemSettingsScreen"
      headerLeftComponent={
        <CloseButton onPress={leaveAfter(() => setHasDismissedSoftPrompt(true))} />
      }
      pinnedBottomComponent={
        <Block mb4>
          <AppButton py1 title={SYSTEM_SETTINGS.BUTTON} onPress={leaveAfter(openSystemSettings)} />
          <TextButton
            unmask
            underline
            px2
            onPress={leaveAfter(() => setDoNotSoftPromptPushNotificationsAgain(true))}
          >
            {SYSTEM_SETTINGS.TEXT_BUTTON}
          </TextButton>
        </Block>
      }
    >
      <Block flex alignCenter justifyCenter>
        <Block my4>
          <PushPromptBell />
        </Block>
        <CustomText unmask role="heading" xlarge bold primary textCenter mb2>
          {SYSTEM_SETTINGS.TITLE}
        </CustomText>
        <CustomText unmask textCenter>
          {SYSTEM_SETTINGS.DETAIL}
        </CustomText>
      </Block>
    </ScreenLayout>
  );
}
