import { use } from 'react';
import { CustomText, type CustomTextProps } from '@/app/ui/text/CustomText';
import { LinkFailureContext } from '@/app/ui/text/LinkFailureContext';
import { useOpenLink } from '@/app/ui/text/useOpenLink';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { AppConstants, strings } from '@/app/vocabulary';
import { supportChat } from '@/platform/support-chat';

/**
 * Opens the support chat, or the help centre when the chat cannot open. It runs inline by default:
 * pass `noContainer={false}` to use the layout flags.
 */
export function SupportLink({
  children = strings.INVESTMENT.CONTACT_US,
  inverseColors,
  primary,
  style,
  ...textProps
}: Omit<CustomTextProps, 'link' | 'onPress'>) {
  const { colors } = useTheme();
  const reportFailure = use(LinkFailureContext);
  const openLink = useOpenLink();

  async function contactSupport() {
    try {
      await supportChat.present();
    } catch (error) {
      reportFailure(error);
      openLink(AppConstants.AQ_SUPPORT_FAQ_URL);
    }
  }

  return (
    <CustomText
      unmask
      underline
      noContainer
      {...textProps}
      onPress={contactSupport}
      style={[
        inverseColors && { color: colors.bodyTextInverse },
        primary && { color: colors.bodyText },
        style,
      ]}
    >
      {children}
    </CustomText>
  );
}
