import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { Notification } from '@/app/ui/banners/Notification';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { formatString, Navigation, strings } from '@/app/vocabulary';

const { AQ3_DASHBOARD } = strings;

export function PausedInvestingAlert() {
  const navigation = useAppNavigation();
  const { sizes } = useTheme();

  return (
    <Notification
      unmask
      isAlert
      style={{ marginTop: sizes.base }}
      message={formatString(
        AQ3_DASHBOARD.PAUSED_NOTIFICATION,
        <CustomText noContainer bold inverseColors defaultLineHeight>
          {AQ3_DASHBOARD.PAUSED_BOLD}
        </CustomText>,
      )}
      actionText={AQ3_DASHBOARD.SETTINGS}
      onPress={() => navigation.navigate(Navigation.AQ3Settings)}
    />
  );
}
