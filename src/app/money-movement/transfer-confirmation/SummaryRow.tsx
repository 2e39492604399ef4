import type { ReactNode } from 'react';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';

interface SummaryRowProps {
  label: string;
  value?: string;
  children?: ReactNode;
}

export function SummaryRow({ label, value, children }: SummaryRowProps) {
  return (
    <Block divider py2>
      <CustomText unmask small light>
        {label}
      </CustomText>
      {children ?? (
        <CustomText large medium>
          {value}
        </CustomText>
      )}
    </Block>
  );
}
