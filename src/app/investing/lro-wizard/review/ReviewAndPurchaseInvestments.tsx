import { useEffect, useEffectEvent } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { DollarText } from '@/app/ui/format/DollarText';
import { BackButton } from '@/app/ui/header/BackButton';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import {
  AnalyticsEvent,
  Navigation,
  navigationTitle,
  strings,
  type PredefinedInvestmentStrategyName,
} from '@/app/vocabulary';
import { useWizardEvents } from '../useWizardEvents';
import { Consents } from './Consents';
import { GradeItem } from './GradeItem';
import { useStrategyPurchase } from './useStrategyPurchase';

const copy = strings.INVESTMENT;

const STRATEGIES: Partial<
  Record<PredefinedInvestmentStrategyName, { heading: string; event: AnalyticsEvent }>
> = {
  CONSERVATIVE: { heading: copy.CONSERVATIVE_REVIEW, event: AnalyticsEvent.SelectConservative },
  MODERATE: { heading: copy.MODERATE_REVIEW, event: AnalyticsEvent.SelectModerate },
  DYNAMIC: { heading: copy.DYNAMIC_REVIEW, event: AnalyticsEvent.SelectDynamic },
};

export function ReviewAndPurchaseInvestments() {
  const { sizes } = useTheme();
  const { sendWizardEvent } = useWizardEvents();
  const investment = useAccounts().storedActiveInvestment ?? {};
  const { invest, isPurchasing, buttonTitle } = useStrategyPurchase(investment);

  const { strategy, gradeData = [], investingAmountCents = 0 } = investment;
  const chosen = strategy && STRATEGIES[strategy];
  const loanCount = gradeData.flatMap(({ loans }) => loans).length;

  const reportChoice = useEffectEvent(() => chosen && sendWizardEvent(chosen.event));
  useEffect(() => {
    reportChoice();
  }, []);

  return (
    <ScreenLayout
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.ReviewAndPurchaseInvestments)}
      pinnedBottomComponent={
        <>
          <Block divider />
          <Consents />
          <AppButton
            py1
            mt1
            testID="investButton"
            title={buttonTitle}
            loading={isPurchasing}
            onPress={invest}
          />
        </>
      }
    >
      {gradeData.length === 0 && (
        <CustomText unmask textCenter my2>
          {copy.NO_LOANS}
        </CustomText>
      )}
      <CustomText unmask bold role="heading">
        {chosen?.heading ?? 'no strategy selected'}
      </CustomText>
      {investingAmountCents > 0 && loanCount > 0 && (
        <>
          {gradeData.map((group) => (
            <GradeItem key={group.grade} item={group} />
          ))}
          <Block row alignCenter justifyBetween mt2>
            <CustomText unmask light>
              {copy.MATCHING_LOANS}
            </CustomText>
            <CustomText bold>{loanCount}</CustomText>
          </Block>
          <Block row alignCenter justifyBetween mt1>
            <CustomText unmask light>
              {copy.TOTAL_TO_INVEST}
            </CustomText>
            <DollarText
              shouldRemoveCents
              fontSize={sizes.bodyTextLarge}
              amountCents={investingAmountCents}
            />
          </Block>
        </>
      )}
    </ScreenLayout>
  );
}
