import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { UnorderedListItem } from '@/app/ui/controls/UnorderedListItem';
import { BackButton } from '@/app/ui/header/BackButton';
import { CorbelUpgradeIcon } from '@/app/ui/icons/CorbelUpgradeIcon';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { formatString, Navigation, strings } from '@/app/vocabulary';
import { CorbelQuestionsLink } from '../../corbel/CorbelQuestionsLink';
import { CorbelTermsText } from '../corbel-terms/CorbelTermsText';
import { useUpgradeModal } from './useUpgradeModal';

const copy = strings.TOOLTIP.CORBEL_UPGRADE;
const TEST_ID = 'CorbelUpgradeModal';

export function CorbelUpgradeModal() {
  const { colors } = useTheme();
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { upgrade, dismiss, isUpgrading, isUpgraded } = useUpgradeModal(TEST_ID);
  const learnMore = () => navigation.navigate(Navigation.CorbelProductDetails);

  return (
    <ScreenLayout
      testID={TEST_ID}
      headerRightComponent={<BackButton isX doNotGoBack onPress={dismiss} />}
      pinnedBottomComponent={
        <>
          <Block row>
            <AppButton secondary flex py1 mr2 title={copy.LEFT_BUTTON} onPress={learnMore} />
            <AppButton
              flex
              py1
              title={copy.RIGHT_BUTTON}
              enabled={!isUpgraded}
              loading={isUpgrading}
              onPress={upgrade}
            />
          </Block>
          <CustomText unmask light textCenter mb1>
            {formatString(
              copy.SUBTEXT,
              <CorbelQuestionsLink bold>{copy.SUBTEXT_LINK}</CorbelQuestionsLink>,
            )}
          </CustomText>
        </>
      }
    >
      <Block alignCenter>
        <CorbelUpgradeIcon style={styles.icon} />
      </Block>
      <CustomText unmask xlarge bold textCenter mt3 mb2 role="heading">
        {copy.HEADER}
      </CustomText>
      <CustomText unmask textCenter mb2>
        {copy.MESSAGE}
      </CustomText>
      <Block style={styles.benefits}>
        {[copy.BULLET_1, copy.BULLET_2, copy.BULLET_3].map((benefit) => (
          <UnorderedListItem key={benefit} bulletColor={colors.bodyText}>
            <CustomText unmask>{benefit}</CustomText>
          </UnorderedListItem>
        ))}
      </Block>
      <CorbelTermsText light textCenter mt3 style={styles.legal}>
        {copy.LEGAL_MESSAGE}
      </CorbelTermsText>
    </ScreenLayout>
  );
}

const useStyles = makeStyles(({ sizes }) => ({
  icon: { width: 100, height: 100 },
  benefits: { alignSelf: 'center', width: 264, maxWidth: '100%' },
  legal: { lineHeight: sizes.bodyTextLarge + 4 },
}));
