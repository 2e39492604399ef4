import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { BankAlertIllustration } from '@/app/ui/artwork/BankAlertIllustration';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { SupportFooter } from '@/app/ui/buttons/SupportFooter';
import { SupportLink } from '@/app/ui/buttons/SupportLink';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { formatString, Navigation, strings } from '@/app/vocabulary';
import { screensToLeave } from './screensToLeave';

const { RESULTS, LINK_BANK_ACCOUNT } = strings;

/** Where any feature that cannot go on sends the user, with a text that says why. */
export function ErrorScreen() {
  const { message, title, ctaText, linkText, fromScreen } = useRouteParams(Navigation.Error);
  const navigation = useAppNavigation();
  const { colors } = useTheme();
  const styles = useStyles();

  function tryAgain() {
    // The button is still there while the screen fades out, and must not leave the next one too.
    if (navigation.isFocused()) navigation.pop(screensToLeave(message, fromScreen));
  }

  return (
    <ScreenLayout
      pinnedBottomComponent={
        <>
          <AppButton
            py1
            title={ctaText ?? RESULTS.TRY_AGAIN}
            testID="tryAgainButton"
            onPress={tryAgain}
          />
          <SupportFooter>{linkText ?? LINK_BANK_ACCOUNT.CONTACT_SUPPORT}</SupportFooter>
        </>
      }
    >
      <Block alignCenter mt5>
        <BankAlertIllustration color={colors.largeIcon} style={styles.illustration} />
        <CustomText role="heading" large bold textCenter unmask color={colors.largeIcon}>
          {title ?? RESULTS.ERROR_TITLE}
        </CustomText>
      </Block>
      <CustomText unmask={!message} light left mt2>
        {String(message ?? RESULTS.ERROR_MESSAGE)}{' '}
        {formatString(RESULTS.ERROR_CONTACT_SUPPORT_PRE, <SupportLink />)}
      </CustomText>
    </ScreenLayout>
  );
}

const useStyles = makeStyles(({ sizes }) => ({
  illustration: { width: 150, maxHeight: 150, marginBottom: sizes.base * 2 },
}));
