import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { MaintenanceIllustration } from '@/app/ui/artwork/MaintenanceIllustration';
import { SupportLink } from '@/app/ui/buttons/SupportLink';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { formatString, strings } from '@/app/vocabulary';
import { supportChat } from '@/platform/support-chat';
import { useMaintenanceProbe } from './useMaintenanceProbe';

export function MaintenanceMode() {
  const { colors } = useTheme();
  const navigation = useAppNavigation();
  const { navigationState } = useNavigationContext();

  // A late second answer must not take the screen underneath away as well.
  useMaintenanceProbe(() => {
    if (navigation.isFocused()) navigation.goBack();
  });

  useEffect(() => {
    if (navigationState) return;
    supportChat
      .logInAsGuest()
      .catch((failure: unknown) => console.warn('The support chat refused a guest', failure));
  }, [navigationState]);

  return (
    <ScreenLayout>
      <MaintenanceIllustration style={styles.illustration} />
      <CustomText unmask role="heading" bold xlarge textCenter mb2 color={colors.bodyTextLight}>
        {strings.MAINTENANCE_MODE.UH_OH}
      </CustomText>
      <CustomText unmask textCenter mx2 color={colors.bodyTextLight}>
        {formatString(
          strings.MAINTENANCE_MODE.BODY_TEXT,
          <SupportLink primary>{`${strings.MAINTENANCE_MODE.CONTACT_SUPPORT}.`}</SupportLink>,
        )}
      </CustomText>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  illustration: { alignSelf: 'center', width: 85, height: 100, marginTop: 96, marginBottom: 32 },
});
