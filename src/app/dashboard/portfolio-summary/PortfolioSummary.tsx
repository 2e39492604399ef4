import { StyleSheet } from 'react-native';
import { useApiConfiguration } from '@/app/frame/account-data/useApiConfiguration';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { Section } from '@/app/ui/cards/Section';
import { Block } from '@/app/ui/layout/Block';
import {
  AccountTypeName,
  ApiConfigurations,
  AQ3DashboardModal,
  Navigation,
  strings,
} from '@/app/vocabulary';
import { isHighReturn } from '../balance/isHighReturn';
import { ScreenContext } from './ScreenContext';
import { SummaryItem } from './SummaryItem';
import { summaryItems } from './summaryItems';
import { useSummaryFigures } from './useSummaryFigures';

interface PortfolioSummaryProps {
  accountSecureId: string | null;
  screenContext: ScreenContext;
  /** The header's action, in place of opening the automatic account's runs. */
  onPress?: () => void;
  onPressTooltip?: () => void;
  setShowHighPercentageModal?: (modal: AQ3DashboardModal) => void;
}

/** The selected account's key figures, in two columns. */
export function PortfolioSummary({
  accountSecureId,
  screenContext,
  onPress,
  onPressTooltip,
  setShowHighPercentageModal,
}: PortfolioSummaryProps) {
  const navigation = useAppNavigation();
  const { account } = useAccounts();
  const isAutomatic = account?.type === AccountTypeName.InvestorAuto;
  const { figures, loading } = useSummaryFigures({
    accountSecureId,
    isAutomaticView: isAutomatic && screenContext !== ScreenContext.LroDashboard,
  });
  const { apiConfigurationValue: threshold } = useApiConfiguration(
    ApiConfigurations.HIGH_RETURN_THRESHOLD_PERCENTAGE,
  );
  const closedReturn = account?.startPageAccountSummary?.annualizedReturnOnClosedInvestments;
  const explainReturn = isHighReturn(closedReturn, threshold)
    ? () => setShowHighPercentageModal?.(AQ3DashboardModal.HighPercentage)
    : undefined;

  return (
    <Section
      noFlex
      testID="portfolioSummary"
      label={isAutomatic ? strings.AQ3_PORTFOLIO_SUMMARY.HEADER : strings.LRO_DASHBOARD.LRO_SUMMARY}
      onPress={onPress ?? (() => navigation.navigate(Navigation.AutoInvestorAccountRunHistory))}
      onPressTooltip={onPressTooltip}
    >
      <Block row style={styles.grid}>
        {summaryItems(figures).map((item) => (
          <SummaryItem
            key={item.label}
            item={item}
            loading={loading}
            onPressTooltip={item.isReturn ? explainReturn : undefined}
          />
        ))}
      </Block>
    </Section>
  );
}

const styles = StyleSheet.create({ grid: { flexWrap: 'wrap' } });
