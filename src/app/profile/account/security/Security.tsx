import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { LoadFailure } from '@/app/ui/banners/LoadFailure';
import { BackButton } from '@/app/ui/header/BackButton';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { BiometricSettings } from './BiometricSettings';
import { MfaSettings } from './MfaSettings';
import { SettingButton } from './SettingButton';
import { useMfaStatus } from './useMfaStatus';

export function Security() {
  const navigation = useAppNavigation();
  const { status, error, loading, reloading, refetch } = useMfaStatus();
  const { email } = status;

  return (
    <ScreenLayout
      testID="securityScreen"
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.Security)}
      topPadding={16}
      loading={loading}
    >
      <Block row alignCenter>
        <Block flex mr2>
          <CustomText unmask bold>
            {strings.SETTINGS.PASSWORD}
          </CustomText>
          <CustomText unmask light aria-hidden>
            {strings.SECURITY.HIDDEN_PASSWORD}
          </CustomText>
        </Block>
        <SettingButton
          testID="updatePasswordLink"
          title={strings.SECURITY.RESET}
          onPress={() => email && navigation.navigate(Navigation.UpdatePassword, { email })}
        />
      </Block>
      <Block divider my3 />
      {error ? (
        <LoadFailure inset message={error} onRetry={refetch} />
      ) : (
        <MfaSettings status={status} reloading={reloading} refetch={refetch} />
      )}
      <BiometricSettings email={email} />
    </ScreenLayout>
  );
}
