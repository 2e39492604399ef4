import { StyleSheet } from 'react-native';
import { useResetToDashboard } from '@/app/frame/navigation/useResetToDashboard';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { InternationalLandingIllustration } from '@/app/ui/artwork/InternationalLandingIllustration';
import { BackButton } from '@/app/ui/header/BackButton';
import { CloseButton } from '@/app/ui/header/CloseButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { AppConstants, formatString, Navigation, strings } from '@/app/vocabulary';
import { InfoCard } from '../steps/InfoCard';
import { AddressLink } from './AddressLink';
import { SupportContacts } from './SupportContacts';

const copy = strings.INTERNATIONAL_LANDING;
const FUNDING_RULES = [copy.BULLET_ONE, copy.BULLET_TWO, copy.BULLET_THREE];

/** Investors outside the United States fund their account by wire, with the support team's help. */
export function InternationalLanding() {
  const { colors } = useTheme();
  const openDashboard = useResetToDashboard();
  const { showBackButton } = useRouteParams(Navigation.InternationalLanding);
  const closeButton = <CloseButton onPress={openDashboard} />;

  return (
    <ScreenLayout
      testID="internationalLandingScreen"
      headerLeftComponent={showBackButton ? <BackButton /> : closeButton}
      headerRightComponent={showBackButton && closeButton}
    >
      <InternationalLandingIllustration color={colors.bodyText} style={styles.illustration} />
      <CustomText unmask role="heading" bold xlarge textCenter my2>
        {copy.WELCOME_HEADER}
      </CustomText>
      <InfoCard bullets={FUNDING_RULES} />
      <CustomText unmask light mt2 style={styles.sentence}>
        {formatString(
          copy.FAQ_OR_LOANS,
          <AddressLink
            noContainer
            kind="FAQ"
            address={AppConstants.INTERNATIONAL_FAQ_URL}
            style={styles.sentence}
          >
            {copy.FAQ}
          </AddressLink>,
          <CustomText unmask noContainer light underline style={styles.sentence}>
            {copy.PREVIEW_LOANS}
          </CustomText>,
        )}
      </CustomText>
      <CustomText unmask role="heading" bold xlarge mt4>
        {copy.GET_STARTED}
      </CustomText>
      <CustomText unmask light mb2>
        {copy.TEAM_WAITING}
      </CustomText>
      <InfoCard>
        <SupportContacts />
      </InfoCard>
      <CustomText unmask light mt2>
        {copy.HOURS_LABEL}
      </CustomText>
      <CustomText unmask light>
        {copy.HOURS_OF_OPERATION}
      </CustomText>
      <CustomText unmask light small mt2>
        {copy.FINE_TEXT}
      </CustomText>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  illustration: { height: 101, alignSelf: 'center' },
  sentence: { lineHeight: 22 },
});
