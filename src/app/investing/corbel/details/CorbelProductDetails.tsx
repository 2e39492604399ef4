import { useBankAccountInfo } from '@/app/frame/account-data/useBankAccountInfo';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { CloseButton } from '@/app/ui/header/CloseButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { DarkFlag, formatString, Navigation, strings } from '@/app/vocabulary';
import { CorbelQuestionsLink } from '../CorbelQuestionsLink';
import { useCorbelPortfolioV2 } from '../useCorbelPortfolioV2';
import { About } from './About';
import { Chart } from './Chart';
import { ChartItem } from './ChartItem';
import { KeyBenefits } from './KeyBenefits';
import { portfolioFigures } from './portfolioFigures';
import { useJuniperIndex } from './useJuniperIndex';

const copy = strings.CORBEL_PRODUCT_DETAILS;

export function CorbelProductDetails() {
  const { showBottomChart } = useRouteParams(Navigation.CorbelProductDetails);
  const navigation = useAppNavigation();
  const { accountSecureId } = useAccounts();
  const { getBooleanFeatureFlag } = useFeatureFlag();
  const { juniperIndexData } = useJuniperIndex({ accountSecureId });
  const { corbelPortfolioV2, corbelProduct } = useCorbelPortfolioV2({ accountSecureId });
  const { minimumFirstTransferAmountDollars: minimumDollars } = useBankAccountInfo(accountSecureId);

  const isReit = getBooleanFeatureFlag(DarkFlag.EnableReitv2Investment);
  // The index stands in when no REIT is on offer, but not while that is unknown.
  const index = isReit && !corbelPortfolioV2 ? undefined : juniperIndexData;
  const figures = portfolioFigures(isReit ? corbelProduct : undefined, index);
  const indexValues = [figures.lowestRate, figures.highestRate, minimumDollars];

  return (
    <ScreenLayout
      testID="corbelProductDetailsScreen"
      headerNavigationTitle={copy.TITLE}
      headerRightComponent={<CloseButton onPress={navigation.goBack} />}
      topPadding={16}
    >
      {isReit ? (
        <About
          summary={copy.CORBEL_PORTFOLIO_V2_DESCRIPTION}
          more={copy.CORBEL_PORTFOLIO_V2_DESCRIPTION_DESCRIPTION_EXPANDED}
        />
      ) : (
        <>
          <Chart label={copy.OVERVIEW_METRICS}>
            <ChartItem moreInfo title={copy.TARGET_RATE} value="9.0% - 10.5%" />
            <ChartItem title={copy.DISBURSEMENT_CADENCE} value="Monthly" />
            <ChartItem title={copy.MAX_LOAN_TERM} value="36 months" />
          </Chart>
          <About
            summary={formatString(copy.ABOUT_DESCRIPTION, ...indexValues)}
            more={formatString(copy.ABOUT_DESCRIPTION_EXPANDED, ...indexValues)}
          />
        </>
      )}

      <KeyBenefits isReit={isReit} />

      {showBottomChart && (
        <Chart label={copy.PORTFOLIO_SPECIFICS}>
          {!isReit && <ChartItem title={copy.LOAN_TO_COST_RANGE} value={figures.loanToCostRange} />}
          <ChartItem title={copy.MEDIAN_LOAN_TERM} value={figures.loanTerm} />
          <ChartItem title={copy.AVERAGE_LTV} value={figures.loanToValue} />
        </Chart>
      )}

      <CustomText unmask semilight>
        {formatString(
          copy.QUESTIONS,
          <CorbelQuestionsLink unmask semilight underline>
            {copy.HELP_CENTER}
          </CorbelQuestionsLink>,
        )}
      </CustomText>
    </ScreenLayout>
  );
}
