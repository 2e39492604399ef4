import { StyleSheet } from 'react-native';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { SupportLink } from '@/app/ui/buttons/SupportLink';
import { CheckCircleIcon } from '@/app/ui/icons/CheckCircleIcon';
import { Block } from '@/app/ui/layout/Block';
import { PageIndicator } from '@/app/ui/layout/PageIndicator';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { formatString, Navigation, strings } from '@/app/vocabulary';
import { WizardConstants } from '../WizardConstants';
import { useFinishWizard } from './useFinishWizard';

const copy = strings.INVESTMENT;
const PAGE_COUNT = WizardConstants.INVESTMENT_WIZARD_PAGE_COUNT;

export function Complete() {
  const { colors } = useTheme();
  const { investingAmountCents } = useRouteParams(Navigation.InvestingComplete);
  const { email } = useAccounts();
  const { finish, isFinishing } = useFinishWizard(investingAmountCents);

  return (
    <ScreenLayout
      pinnedBottomComponent={
        <>
          <AppButton
            py1
            testID="investDoneButton"
            title={copy.DONE}
            loading={isFinishing}
            onPress={finish}
          />
          <CustomText unmask small light textCenter my1>
            {formatString(copy.EMAIL_FAILURE, <SupportLink small />)}
          </CustomText>
        </>
      }
    >
      <PageIndicator mt3 count={PAGE_COUNT} index={PAGE_COUNT} />
      <Block flex alignCenter justifyCenter p2>
        <CheckCircleIcon color={colors.largeIcon} style={styles.icon} />
        <CustomText unmask xlarge bold textCenter mt3 role="heading" color={colors.largeIcon}>
          {copy.CONGRATULATIONS}
        </CustomText>
        <CustomText medium textCenter mt2>
          {formatString(copy.SUCCESSFUL_INVESTMENT, investingAmountCents / 100)}
        </CustomText>
        <CustomText light textCenter mt2>
          {formatString(copy.CONFIRMATION_EMAIL, email || 'your email')}
        </CustomText>
      </Block>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({ icon: { width: 100, height: 100 } });
