import type { StrategyLoan } from '@/app/api/records';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { DollarText } from '@/app/ui/format/DollarText';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation, strings } from '@/app/vocabulary';

export function PickedLoanRow({ loan, isLast }: { loan: StrategyLoan; isLast: boolean }) {
  const navigation = useAppNavigation();
  const { address, name, investingAmountCents } = loan;
  const place = [address?.city, address?.state].filter(Boolean).join(', ');

  return (
    <Block
      py1
      isTouchableOpacity
      divider={!isLast}
      onPress={() => navigation.navigate(Navigation.PropertyDetails, { loan })}
    >
      <Block row alignCenter>
        <CustomText flex mr3 numberOfLines={1}>
          {place || name}
        </CustomText>
        <DollarText shouldRemoveCents amountCents={investingAmountCents} />
      </Block>
      <Block row justifyBetween>
        <CustomText small light>
          {address?.zipcode}
        </CustomText>
        <CustomText unmask small light>
          {strings.INVESTMENT.INVESTING}
        </CustomText>
      </Block>
    </Block>
  );
}
