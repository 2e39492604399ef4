import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';

interface PortfolioAmountRowProps {
  label: string;
  amount: string;
  isTotal?: boolean;
}

export function PortfolioAmountRow({ label, amount, isTotal }: PortfolioAmountRowProps) {
  return (
    <Block row alignCenter justifyBetween mt1 testID={label}>
      <CustomText unmask shrink mr1 large={isTotal} bold={isTotal}>
        {label}
      </CustomText>
      <CustomText large={isTotal} bold={isTotal} semiBold={!isTotal}>
        {amount}
      </CustomText>
    </Block>
  );
}
