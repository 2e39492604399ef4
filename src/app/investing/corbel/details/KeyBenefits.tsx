import type { ReactNode } from 'react';
import { CashFlowIcon } from '@/app/ui/icons/CashFlowIcon';
import { DiversificationIcon } from '@/app/ui/icons/DiversificationIcon';
import { GrowthIcon } from '@/app/ui/icons/GrowthIcon';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { strings } from '@/app/vocabulary';

const copy = strings.CORBEL_PRODUCT_DETAILS;

interface Benefit {
  icon: ReactNode;
  title: string;
  description: string;
}

const REIT_BENEFITS: Benefit[] = [
  { icon: <CashFlowIcon />, title: copy.CASH_FLOW, description: copy.CASH_FLOW_DESCRIPTION },
  {
    icon: <DiversificationIcon />,
    title: copy.DIVERSIFICATION,
    description: copy.DIVERSIFICATION_DESCRIPTION,
  },
  {
    icon: <GrowthIcon />,
    title: copy.SET_AND_FORGET,
    description: copy.SET_AND_FORGET_DESCRIPTION,
  },
];

const INDEX_BENEFITS: Benefit[] = [
  { icon: <CashFlowIcon />, title: copy.BENEFIT_1, description: copy.BENEFIT_1_DESCRIPTION },
  { icon: <GrowthIcon />, title: copy.BENEFIT_2, description: copy.BENEFIT_2_DESCRIPTION },
  { icon: <DiversificationIcon />, title: copy.BENEFIT_3, description: copy.BENEFIT_3_DESCRIPTION },
];

export function KeyBenefits({ isReit }: { isReit: boolean }) {
  return (
    <Block mb3>
      <CustomText unmask large bold role="heading">
        {copy.KEY_BENEFITS}
      </CustomText>
      {(isReit ? REIT_BENEFITS : INDEX_BENEFITS).map((benefit) => (
        <KeyBenefitItem key={benefit.title} {...benefit} />
      ))}
    </Block>
  );
}

function KeyBenefitItem({ icon, title, description }: Benefit) {
  return (
    <Block row mt2>
      {icon}
      <Block flex ml2>
        <CustomText unmask bold>
          {title}
        </CustomText>
        <CustomText unmask semilight style={{ lineHeight: 22 }}>
          {description}
        </CustomText>
      </Block>
    </Block>
  );
}
