import type { AutoInvestorAccountRun } from '@/app/api/records';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { formatCents } from '@/app/ui/format/formatCents';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Navigation } from '@/app/vocabulary';

type PurchaseOrder = NonNullable<AutoInvestorAccountRun['purchaseOrder']>;
type RunInvestment = NonNullable<PurchaseOrder['investments']>[number];

const CORBEL_PRODUCT_NAME = /Corbel|Index/;

export function RunInvestmentLine({ investment }: { investment: RunInvestment }) {
  const { colors } = useTheme();
  const navigation = useAppNavigation();
  const { security, securityName, purchaseAmountCents } = investment;
  const loanId = security?.__typename === 'RealEstateLoan' ? security.id : undefined;
  const isCorbel =
    security?.__typename === 'GeneralizedSecurity' && CORBEL_PRODUCT_NAME.test(securityName ?? '');

  function openSecurity() {
    if (loanId) navigation.navigate(Navigation.PropertyDetails, { loanId });
    else navigation.navigate(Navigation.CorbelProductDetails);
  }

  return (
    <Block
      row
      alignCenter
      py1
      pl5
      pr2
      isTouchableOpacity
      backgroundColor={colors.backgroundSecondary}
      onPress={loanId || isCorbel ? openSecurity : undefined}
    >
      <CustomText flex mr2 numberOfLines={1}>
        {securityName}
      </CustomText>
      {typeof purchaseAmountCents === 'number' && (
        <CustomText>{formatCents(purchaseAmountCents)}</CustomText>
      )}
    </Block>
  );
}
