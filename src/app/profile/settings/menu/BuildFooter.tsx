import { useBuildNumber } from '@/app/frame/hosts/useBuildNumber';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { settings } from '@/platform/settings';

/** The version and, outside the store build, the environment that the flags come from. */
export function BuildFooter() {
  const { colors } = useTheme();
  const version = useBuildNumber();
  const flagEnvironment = settings.ENV === 'adhoc' ? 'staging' : 'test';

  return (
    <CustomText small textCenter isAdaptive={false} color={colors.gray4}>
      {settings.ENV === 'deploy' ? version : `${version}\nLD ${flagEnvironment} env`}
    </CustomText>
  );
}
